#include <algorithm>
#include <charconv>
#include <cmath>
#include <memory>
#include <string>

#include "clips/clips.h"
#include "clips/controls.h"
#include "engine/document.h"
#include "engine/engine.h"
#include "engine/log.h"
#include "engine/progress.h"
#include "engine/words.h"
#include "save/saved_games.h"
#include "shell/minigames.h"
#include "task_kinds/scheduler.h"
#include "world/item.h"
#include "world/music.h"
#include "world/variables.h"
#include "world/world.h"

// The last fight. Vude hides behind six trees. He looks out from behind one of them, comes out, strikes and
// goes back; he prefers to attack the hero from behind. The drawings tell on which frames a fighter can be
// hit, and on which one his blow lands. Neither fighter's clip plays by itself: each step moves both on by
// one frame, so that no frame is ever missed.

namespace {

constexpr int trees = 6, owlsTree = 5;
constexpr double stride = 14, leftEnd = -376.7, rightEnd = 366.3;
constexpr int vudeBears = 8;  // blows

// In steps.
constexpr int walkCycle = 11, strikeTime = 10, hurtTime = 25, fallTime = 18;  // the hero's
constexpr int holdTime = 10, vudeHurtTime = 20;

// Frames of Vude on which an action ends.
constexpr int isOut = 11, hasStruck = 21, isBack = 53, isBackHurt = 59;
// The same actions, done over the hero's head, are this many frames later.
constexpr int overhead = 59;

struct State {
    enum Hero { Standing, Walking, Striking, Hurt, Falling, Won };
    enum Vude { Hidden, Peeking, ComingOut, Attacking, Holding, GoingBack, VudeHurt, GoingBackHurt, Winner };

    int hero = Standing, heroWait = 0, heroBlows = 0;  // blows that he has taken
    int vude = Hidden, vudeWait = 0, vudeBlows = 0;
    int tree = 1, onRight = 0;  // where Vude is, or was last
    int isAngry = 0;            // he was hit, and hasn't come out since
};

struct Saved {
    int State::*number;
    int least, most;
};
constexpr Saved saved[] = {
    {&State::hero, 0, State::Won},    {&State::heroWait, 0, hurtTime}, {&State::heroBlows, 0, 12},
    {&State::vude, 0, State::Winner}, {&State::vudeWait, 0, 50},       {&State::vudeBlows, 0, vudeBears},
    {&State::tree, 1, trees},         {&State::onRight, 0, 1},         {&State::isAngry, 0, 1},
};

class Fight {
public:
    Fight(Engine& game, Clip clip) : engine(game), room(clip) {}

    void SetUp() {
        registration = engine.minigames.AddMinigame("VUDE", room);
        controls.listen(engine.stage);
        for (const On event : {On::keyDown, On::pointerDown, On::touchBegin})
            engine.stage.root().listen(event, "fight", [this](const Event&) { beginIfAsked(); });
        engine.stage.root().listen(On::focusLost, "fight", [this](const Event&) {
            if (registration->State == Minigame::Running) Wait();
        });
        hero = room.child("mcWendral");
        heroBar = room.child("mcEnergias").child("mcVidaWendral").child("movBarra");
        vudeBar = room.child("mcEnergias").child("mcVidaVude").child("movBarra");
        fullBar = heroBar.width();
        // The room shows these buttons before the fight begins, even to players who use keys.
        if (!engine.stage.touchPoints())
            for (const char* button : {"mcRightButton", "mcLeftButton", "mcAttackButton"})
                room.child(button).setAlpha(0);
        Reset();
    }

    void Start() {
        controls.forgetTaps();
        registration->State = Minigame::Running;
    }

    // After a pause, a load or another window, the player first has to find his keys. The fight stands still
    // behind the board that shows them, as at the beginning.
    void Wait() {
        stop();
        board().show();
        board().toTop();
    }

    void Reset() {
        stop();
        now = {};
        for (int number = 1; number <= trees; ++number)
            for (const char* side : {"mcVude_I", "mcVude_D"}) {
                tree(number).child(side).goTo("Muestra", Then::stop);
                tree(number).child(side).hide();
            }
        now.vudeWait = steps(5, 50);
        hero.setX(0);
        hero.goTo("Parado", Then::stop);
        showEnergy();
    }

    void FightStep() {
        hideUselessButtons();
        const auto [way, strikes] = wish();
        controls.forgetTaps();

        // When the hero begins to strike, or a blow lands, nothing else moves in this step.
        if (!moveHero(way, strikes) && !heroIsHit() && !vudeIsHit()) {
            suffer();
            if (registration->State == Minigame::Running) moveVude();
        }
        if (registration->State == Minigame::Running) makeRoom();
    }

    std::string save() const {
        std::string record;
        for (const Saved& each : saved) record += std::to_string(now.*each.number) + ";";
        return record;
    }

    // If the fight can't go on, the player gets the button for a new one.
    void load(const std::string& record) {
        if (read(record)) return showEnergy();
        engine.log.Trace("the fight can't be read: " + record);
        const bool wasFighting = registration->State != Minigame::Stopped;
        Reset();
        if (wasFighting) Wait();
    }

private:
    // --- the player

    struct Wish {
        int way;  // -1: left, 1: right
        bool strikes;
    };
    Wish wish() const {
        Clip right = room.child("mcRightButton"), left = room.child("mcLeftButton"),
             strike = room.child("mcAttackButton");
        const bool goesRight = controls.holds(right, {39, 'D', 'S'}),
                   goesLeft = controls.holds(left, {37, 'A'});
        return {goesRight ? 1 : goesLeft ? -1 : 0, controls.holds(strike, {17, ' '})};
    }

    // Without a touch screen. The room shows them again and again.
    void hideUselessButtons() {
        if (engine.stage.touchPoints()) return;
        for (const char* button : {"mcRightButton", "mcLeftButton", "mcAttackButton"})
            room.child(button).hide();
    }

    // Each key and button of the fight does the same as a tap on the board.
    void beginIfAsked() {
        if (!board().visible() || engine.progress.GameState != Progress::GameStatePlaying) return;
        controls.forgetTaps();
        hideUselessButtons();
        if (const auto [way, strikes] = wish(); way || strikes)
            engine.scheduler.Start(engine.world.GetItem("BOTON_EMPEZAR")->MouseFriend);
    }
    Clip board() const { return room.child("mcBotonEmpezar"); }

    // --- the hero

    // True if he begins to strike.
    bool moveHero(int way, bool strikes) {
        if (now.hero == State::Striking && runsOut(hero, now.heroWait))
            stand(now.vudeBlows >= vudeBears ? State::Won : State::Standing);
        if (now.hero != State::Standing && now.hero != State::Walking) return false;
        if (strikes) {
            begin(State::Striking, isOverhead() ? "AtacaArriba" : "Ataca", strikeTime);
            return true;
        }
        if (!way) {
            if (now.hero == State::Walking) stand(State::Standing);
            return false;
        }
        if (now.hero == State::Standing || runsOut(hero, now.heroWait))
            begin(State::Walking, "Camina", walkCycle);
        hero.setX(std::clamp(hero.x() + way * stride, leftEnd, rightEnd));
        hero.setScaleX(way * std::abs(hero.scaleX()));
        return false;
    }

    bool heroIsHit() {
        Clip vude = vudeClip();
        if (!hero.child("mcHit1").touches(vude.child("mcHit2"))) return false;
        ++now.heroBlows;
        begin(State::Hurt, isOverhead() ? "RecibeArriba" : "RecibeGolpe", hurtTime);
        if (now.heroBlows >= heroBears()) {
            now.vude = State::Winner;
            vudeShows(hasStruck);
            const Clip mark = vude.child("mcGuia");
            Point words = vude.convert({mark.x(), mark.y()}, room);
            // On the ground the balloon stands beside his head: above it may be an eye of the moon.
            if (!isOverhead()) words.x -= std::copysign(160, words.x);
            room.child("mcGuiaPanelVude").setPlace(words);
        }
        blowLands("golpe_wendral");
        return true;
    }

    void suffer() {
        if (now.hero == State::Hurt && isOver(now.heroWait)) {
            if (now.heroBlows < heroBears())
                stand(State::Standing);
            else
                fall();
        } else if (now.hero == State::Falling && runsOut(hero, now.heroWait)) {
            giveAdvice();
            end("DELAY_CUARTO_VUDE_PIERDE");
        }
    }

    // Go near him, strike before he does, or turn round after a hit; never the same twice running.
    void giveAdvice() {
        std::string advice = !now.vudeBlows ? "CERCA" : now.vudeBlows < 3 ? "ESPERA" : "ESPALDA";
        if (engine.variables.GetVar("VUDE_CONSEJO") == advice)
            advice = advice == "ESPERA" ? "ESPALDA" : "ESPERA";
        engine.variables.SetVar("VUDE_CONSEJO", advice);
    }

    // He falls backwards; near an edge he turns first, or only his shoes would stay in the picture.
    void fall() {
        constexpr double nearEdge = 275;
        if (std::abs(hero.x()) > nearEdge) hero.setScaleX(std::copysign(hero.scaleX(), hero.x()));
        begin(State::Falling, "Muere", fallTime);
    }

    void begin(State::Hero state, const char* label, int time) {
        now.hero = state;
        now.heroWait = time;
        hero.goTo(label, Then::stop);
    }
    void stand(State::Hero state) { begin(state, "Parado", 0); }
    int heroBears() const { return engine.document.TestVersion ? 4 : 12; }

    // --- Vude

    bool vudeIsHit() {
        Clip vude = vudeClip();
        if (!vude.visible() || !hero.child("mcHit2").touches(vude.child("mcHit1"))) return false;
        ++now.vudeBlows;
        now.isAngry = true;
        now.vude = State::VudeHurt;
        now.vudeWait = vudeHurtTime;
        vudeShows(vude.frameAt("RecibeGolpe"));
        blowLands("golpe_vude");
        return true;
    }

    void moveVude() {
        if (now.vude == State::Hidden && isOver(now.vudeWait)) {
            chooseTree();
            now.vude = State::Peeking;
            makeRoom();  // while he can't be seen yet
            vudeClip().show();
            now.vudeWait = steps(12, 20);
        } else if (now.vude == State::Peeking && isOver(now.vudeWait)) {
            vudeGoes(State::ComingOut, "Sale");
        } else if (now.vude == State::ComingOut && reaches(isOut)) {
            vudeGoes(State::Attacking, "Ataca");
        } else if (now.vude == State::Attacking && reaches(hasStruck)) {
            now.vude = State::Holding;
            now.vudeWait = holdTime;
        } else if (now.vude == State::Holding && isOver(now.vudeWait)) {
            vudeGoes(State::GoingBack, "Oculta");
        } else if (now.vude == State::VudeHurt && isOver(now.vudeWait)) {
            if (now.vudeBlows >= vudeBears) return lose();
            vudeGoes(State::GoingBackHurt, "OcultaGolpeado");
        } else if ((now.vude == State::GoingBack && reaches(isBack)) ||
                   (now.vude == State::GoingBackHurt && reaches(isBackHurt))) {
            vudeClip().goTo("Muestra", Then::stop);
            vudeClip().hide();
            now.vude = State::Hidden;
            now.vudeWait = steps(5, 50);
        }
    }

    // The room's script makes Vude fall, and has to know where.
    void lose() {
        engine.variables.SetVar("VUDE_ARBOL", tree(now.tree).name());
        engine.variables.SetVar("VUDE_MOVIE", vudeClip().name());
        engine.variables.SetVar("VUDE_CAIDA", isOverhead() ? "CaeArriba" : "Muere");
        end("DELAY_CUARTO_VUDE_GANA_WENDRAL");
    }

    // Half of the time Vude chooses any tree, on the side that faces the hero. Otherwise, and always when he
    // is angry, he chooses the next tree behind the hero's back.
    void chooseTree() {
        const bool anywhere = !now.isAngry && engine.stage.chance() <= .5;
        now.isAngry = false;
        if (anywhere) {
            now.tree = std::min(1 + int(trees * engine.stage.chance()), trees);
            now.onRight = hero.x() > tree(now.tree).x();
        } else if (hero.x() < tree(1).x() || hero.x() >= tree(trees).x()) {
            now.onRight = hero.x() > 0;
            now.tree = now.onRight ? trees : 1;
        } else {
            now.onRight = hero.scaleX() >= 0;
            now.tree = std::clamp(nearestTree() + (now.onRight ? -1 : 1), 1, trees);
        }
        toFront(tree(now.tree));  // so that no other tree covers him
    }

    // Both must be visible: where the hero comes too close, Vude hangs from the leaves above him. Only the
    // picture changes; Vude strikes, and can be hit, as on the ground.
    void makeRoom() {
        constexpr double place = 38, near = 86, far = 98;  // place: of Vude's body, beside the tree
        const double body = tree(now.tree).x() + (now.onRight ? place : -place);
        const double apart = std::abs(hero.x() - body);
        const bool up = isOverhead();
        if (now.vude != State::Hidden && (up ? apart > far : apart < near)) {
            vudeClip().goTo(vudeClip().frame() + (up ? -overhead : overhead), Then::stop);
            if (vudeClip().visible()) showStreak(body);
        }
        stack();
    }

    // Shows that Vude has moved; otherwise he would seem to vanish, and another one to appear.
    void showStreak(double x) {
        Clip streak = room.child("mcRastro");
        streak.setX(x);
        streak.goTo("Salta", Then::play);
    }

    // On the ground Vude is in front of the hero, but no trunk covers the hero, or where his blow lands.
    void stack() {
        constexpr double trunk = 48;
        Clip his = tree(now.tree);
        const bool before = now.vude != State::Hidden && !isOverhead() && now.hero <= State::Walking &&
                            std::abs(hero.x() - his.x()) > trunk;
        if (before != (his.index() > hero.index())) toFront(before ? his : hero);
        // When Vude is hit, his clip has a star of its own.
        hero.child("mcChasquido").setVisible(now.vude != State::VudeHurt);
    }
    void toFront(Clip figure) {
        figure.toTop();
        for (const char* next :
             {"mcRastro", "mcHierba", "mcEnergias", "mcAttackButton", "mcRightButton", "mcLeftButton"})
            room.child(next).toTop();
    }

    int nearestTree() const {
        int nearest = 1;
        for (int number = 2; number <= trees; ++number)
            if (std::abs(tree(number).x() - hero.x()) <= std::abs(tree(nearest).x() - hero.x()))
                nearest = number;
        return nearest;
    }

    void vudeGoes(State::Vude state, const char* label) {
        now.vude = state;
        vudeShows(vudeClip().frameAt(label));
    }
    bool reaches(int frame) {
        Clip vude = vudeClip();
        vude.goTo(vude.frame() + 1, Then::stop);
        return vude.frame() >= frame + (isOverhead() ? overhead : 0);
    }
    bool isOverhead() const { return vudeClip().frame() > overhead; }
    // `frame` is the one on the ground; over the hero's head, Vude shows the equivalent one.
    void vudeShows(int frame) { vudeClip().goTo(frame + (isOverhead() ? overhead : 0), Then::stop); }

    // --- both

    static bool isOver(int& wait) { return !wait || (--wait, false); }
    static bool runsOut(Clip figure, int& wait) {
        figure.goTo(figure.frame() + 1, Then::stop);
        return --wait <= 0;
    }
    int steps(int least, int most) const {
        return least + int(std::ceil((most - least) * engine.stage.chance()));
    }

    // The owl keeps the score, but looks away at every blow. Some of the audience duck.
    void blowLands(const char* sound) {
        engine.music.PlaySound(sound, 1, 0, true);
        showEnergy();
        tree(owlsTree).child("mcBuho").goTo("Aparta", Then::play);
        room.child("mcPublico").goTo("Golpe", Then::play);
    }
    void showEnergy() {
        heroBar.setWidth(fullBar * std::max(heroBears() - now.heroBlows, 0) / heroBears());
        vudeBar.setWidth(fullBar * (vudeBears - now.vudeBlows) / vudeBears);
        tree(owlsTree).child("mcCuenta").goTo(1 + now.vudeBlows, Then::stop);
    }

    void stop() {
        registration->State = Minigame::Stopped;
        controls.forgetAll();
    }
    void end(const char* what) {
        stop();
        engine.scheduler.AbortAll();
        engine.scheduler.Start(engine.world.GetItem("DELAY_CUARTO_VUDE")->FindFriend(what));
    }

    bool read(const std::string& record) {
        const std::vector<std::string> numbers = split(record, ';');
        if (numbers.size() != std::size(saved) + 1 || !numbers.back().empty()) return false;
        State was;
        for (size_t i = 0; i < std::size(saved); ++i) {
            const char *text = numbers[i].data(), *textEnd = text + numbers[i].size();
            int& number = was.*saved[i].number;
            const auto [end, error] = std::from_chars(text, textEnd, number);
            if (error != std::errc() || end != textEnd) return false;
            if (number < saved[i].least || number > saved[i].most) return false;
        }
        now = was;
        return true;
    }

    Clip tree(int number) const { return room.child("mcArbol" + std::to_string(number)); }
    Clip vudeClip() const { return tree(now.tree).child(now.onRight ? "mcVude_D" : "mcVude_I"); }

    Engine& engine;
    Clip room, hero, heroBar, vudeBar;
    Controls controls;
    Minigame* registration = nullptr;
    double fullBar = 0;
    State now;
};

}  // namespace

ClipClass CuartoVudeClip(Engine& engine, Clip room) {
    const auto fight = std::make_shared<Fight>(engine, room);
    if (SaveHook* hook = engine.saves.AddSaveHook("VUDE")) {
        hook->Save = [fight] { return fight->save(); };
        hook->Load = [fight](const std::string& record) { fight->load(record); };
    }
    ClipClass rules;
    rules.frames["1"] = [fight] { fight->SetUp(); };
    rules.functions["Start"] = [fight] { fight->Start(); };
    rules.functions["Restart"] = [fight] { fight->Wait(); };
    rules.functions["Reset"] = [fight] { fight->Reset(); };
    rules.functions["Process"] = [fight] { fight->FightStep(); };
    return rules;
}
