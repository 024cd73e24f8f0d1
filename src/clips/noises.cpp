/*
 * Plays sounds at fixed frames of the drawings. A table ties each sound to a drawing, a label in
 * it and a number of frames after that label. SetNoises registers one factory per drawing with the
 * stage; when the stage calls it with a clip, noisesOf turns the rows for that drawing into
 * handlers, keyed by frame number. A handler asks isSeen before it plays anything, so what is
 * heard depends on the state of the game at that moment, not on the state when the clip got its
 * class.
 */
#include "clips/noises.h"

#include <set>
#include <string>
#include <string_view>

#include "clips/clips.h"
#include "engine/engine.h"
#include "save/saved_games.h"
#include "world/music.h"
#include "world/world.h"

// Whoever moves a blow in a drawing moves its noise here. Most begin on the very frame; a whoosh begins three
// earlier, for air is slow, and what winds itself up ends on it.

namespace {

// One animation may have several rows: "Golpea" of mcJackC has its whoosh 17 frames after the
// label and its bonk at 20. The first two names must match the drawings exactly, for they are
// looked up as text. Two rows of one drawing that add up to the same frame share a key in
// noisesOf, and the lower row replaces the upper, so give them different frames. The table lives
// as long as the program, and the handlers and the span from noises() rely on that.
constexpr Noise all[] = {
    // the hero
    {"mcWendralman", "ComeEspinaca", 10, "munch"},
    {"mcWendralman", "ApareceTentaculos", 10, "laser_transforma"},
    {"mcWendralman", "DejaDisquet", 12, "diskette"},
    {"mcWendralman", "DejaDisquetNaranja", 12, "diskette"},
    {"mcWendralman", "SacaDisquet", 10, "click"},
    {"mcWendralman", "SacaDisquetNaranja", 10, "click"},

    // who comes after him
    {"mcEyeless", "Agarra", 9, "growl"},
    {"mcEyeless", "Agarra", 30, "thud"},
    {"mcJackC", "Golpea", 17, "whoosh"},
    {"mcJackC", "Golpea", 20, "bonk"},

    // the doctor
    {"mcCuartoDoctor.mcDoctorMesa.mcGraph", "Reduce", 16, "laser_transforma"},
    {"mcCuartoDoctor.mcDoctorMesa.mcGraph", "Reduce", 40, "slide_down"},
    {"mcCuartoDoctor.mcDoctorMesa.mcGraph", "Crece", 12, "laser_transforma"},
    {"mcCuartoDoctor.mcDoctorMesa.mcGraph", "Crece", 38, "cartoon_sube_go_up"},
    {"mcCuartoDoctor.mcDoctorMesa.mcGraph", "Crece2", 12, "laser_transforma"},
    {"mcCuartoDoctor.mcDoctorMesa.mcGraph", "Crece2", 38, "cartoon_sube_go_up"},

    // the mouse, his bomb and his matches
    {"mcCuartoMouse.mcMouse.mcGraph", "PrendeFosforo", 8, "scratch"},
    {"mcCuartoMouse.mcMouse.mcGraph", "PrendeFosforo", 14, "match"},
    {"mcCuartoMouse.mcMouse.mcGraph", "Apaga", 0, "puff"},
    {"mcCuartoMouse.mcMouse.mcGraph", "ExplotaBomba", 18, "boom"},
    {"mcCuartoMouse.mcMouse.mcGraph", "SinFosforos", 40, "beaten"},

    // the rat in the trap
    {"mcCuartoRaton.mcRaton02.mcGraph", "AbreTrampa", 28, "cage"},

    // the blackboard
    {"mcCuartoHerobrine.mcHerobrine.mcGraph", "Golpea", 18, "thud"},
    {"mcCuartoHerobrine.mcHerobrine.mcGraph", "Golpea", 33, "bonk"},
    {"mcCuartoHerobrine.mcHerobrine.mcGraph", "Desvanecer", 17, "whoosh"},
    {"mcCuartoHerobrine.mcHerobrine.mcGraph", "Desvanecer", 22, "puff"},
    {"mcCuartoHerobrine.mcHerobrine.mcGraph", "Desvanecer", 31, "beaten"},

    // the juggler
    {"mcCuartoJack.mcJack.mcGraph", "Golpea", 18, "whoosh"},
    {"mcCuartoJack.mcJack.mcGraph", "Golpea", 21, "bonk"},
    {"mcCuartoJack.mcJack.mcGraph", "LanzaBomba", 7, "whoosh"},
    {"mcCuartoJack.mcJack.mcGraph", "LanzaBomba", 27, "whoosh"},
    {"mcCuartoJack.mcJack.mcGraph", "LanzaBomba", 43, "boom"},
    {"mcCuartoJack.mcJack.mcGraph", "LanzaBombaPintada", 6, "whoosh"},
    {"mcCuartoJack.mcJack.mcGraph", "Pierde2", 12, "boom"},
    {"mcCuartoJack.mcJack.mcGraph", "Pierde2", 20, "beaten"},

    // the electric one
    {"mcCuartoPikachu.mcPikachu.mcGraph", "Elektrocuta1", 18, "zap"},
    {"mcCuartoPikachu.mcPikachu.mcGraph", "Elektrocuta2", 6, "zap"},
    {"mcCuartoPikachu.mcPikachu.mcGraph", "Pierde2", 0, "zap"},
    {"mcCuartoPikachu.mcPikachu.mcGraph", "Pierde2", 11, "puff"},
    {"mcCuartoPikachu.mcPikachu.mcGraph", "Pierde2", 26, "beaten"},
    {"mcCuartoPikachu.mcPikachu.mcGraph", "Atrapa", 8, "whoosh"},
    {"mcCuartoPikachu.mcPikachu.mcGraph", "Atrapa", 16, "gulp"},
    {"mcCuartoPikachu.mcHuecoPikachu", "DejaAgua", 12, "pour"},

    // the circus
    {"mcCuartoCirco.mcCaseta.mcGraph", "Baja", 7, "squeak"},
    {"mcCuartoCirco.mcCaseta.mcGraph", "Corta", 4, "snip"},
    {"mcCuartoCirco.mcRueda.mcGraph.mcVagon3", "Lanza", 16, "boom"},
    {"mcCuartoCirco.mcRueda.mcGraph.mcVagon3", "Lanza", 43, "thud"},

    // the dream: the coffin opens, and is nailed up again
    {"mcCuartoPrevioEyeless.mcCaeEyeless.mcGraph", "GolpeaMartillo", 48, "bonk"},
    {"mcCuartoPrevioEyeless.mcCaeEyeless.mcGraph", "GolpeaMartillo", 68, "bonk"},
    {"mcCuartoPrevioEyeless.mcCaeEyeless.mcGraph", "GolpeaMartillo", 90, "beaten"},

    // the rake, and the ring that he can't resist
    {"mcCuartoRake.mcRake.mcGraph", "Salta", 33, "growl"},
    {"mcCuartoRake.mcRake.mcGraph", "Salta2", 3, "growl"},
    {"mcCuartoRake.mcRake.mcGraph", "TiraAnillo", 13, "ring"},
    {"mcCuartoRake.mcRake.mcGraph", "Adsorbe", 2, "vacuum"},
    {"mcCuartoRake.mcRake.mcGraph", "Adsorbe", 23, "gulp"},
    {"mcCuartoRake.mcRake.mcGraph", "Adsorbe", 47, "gulp"},
    {"mcCuartoRake.mcRake.mcGraph", "Adsorbe", 62, "beaten"},

    // the cow that is a vacuum cleaner
    {"mcCuartoAspiradora.mcAspiradoraEsc.mcGraph", "Aspira", 2, "vacuum"},
    {"mcCuartoAspiradora.mcAspiradoraEsc.mcGraph", "Aspira", 37, "gulp"},
    {"mcCuartoAspiradora.mcAspiradoraEsc.mcGraph", "Desmaya", 0, "vacuum_stops"},
    {"mcCuartoAspiradora.mcAspiradoraEsc.mcGraph", "Desmaya", 41, "beaten"},

    // the garden
    {"mcCuartoTeletubie.mcTeletubie.mcGraph", "Ataca", 13, "growl"},
    {"mcCuartoTeletubie.mcTeletubie.mcGraph", "Ataca2", 4, "gulp"},
    {"mcCuartoTeletubie.mcTeletubie.mcGraph", "Ataca2", 50, "burp"},
    {"mcCuartoTeletubie.mcTeletubie.mcGraph", "TiraFormula", 9, "whoosh"},
    {"mcCuartoTeletubie.mcTeletubie.mcGraph", "Quema", 48, "fire"},
    {"mcCuartoTeletubie.mcTeletubie.mcGraph", "Quema2", 0, "boom"},
    {"mcCuartoTeletubie.mcTeletubie.mcGraph", "Quema2", 26, "beaten"},
    {"mcCuartoTeletubie.mcArbolTele", "Baja", 0, "slide_down"},
    {"mcCuartoTeletubie.mcLupaTele.mcGraph", "Sube", 2, "cartoon_sube_go_up"},

    // the snail
    {"mcCuartoPrevioSonic.mcSonicAtaca2", "Siembra", 3, "pour"},
    {"mcCuartoPrevioSonic.mcSonicAtaca2", "Siembra", 18, "cartoon_sube_go_up"},
    {"mcCuartoPrevioSonic.mcSonicAtaca2", "Ataca", 23, "whoosh"},
    {"mcCuartoPrevioSonic.mcSonicAtaca2", "Pierde", 0, "thud"},
    {"mcCuartoPrevioSonic.mcSonicAtaca2", "Pierde", 19, "beaten"},
    {"mcCuartoSonic.mcSonicAtaca", "Ataca", 13, "whoosh"},
    {"mcCuartoSonic.mcSonicAtaca", "Ataca", 32, "whoosh"},
    {"mcCuartoSonic.mcSonicAtaca", "Ataca2", 13, "whoosh"},

    // the attic
    {"mcCuartoLavender.mcLavender.mcGraph", "Aparece", 0, "laser_dissolve2"},
    {"mcCuartoLavender.mcLavender.mcGraph", "Aparece2", 0, "laser_dissolve2"},
    {"mcCuartoLavender.mcLavender.mcGraph", "Ataca1", 26, "growl"},
    {"mcCuartoLavender.mcLavender.mcGraph", "Ataca2", 24, "growl"},

    // the computer, and the dog in it
    {"mcCuartoComputadora.mcComputadora.mcGraph", "Prendida", 0, "beep"},
    {"mcCuartoComputadora.mcComputadora.mcGraph", "Perro", 0, "bark"},
    {"mcCuartoComputadora.mcComputadora.mcGraph", "Perro2", 13, "bark"},
    {"mcCuartoComputadora.mcPuertaPerro.mcGraph", "Abrir", 2, "door"},

    // the knight in the snow
    {"mcCuartoLink.mcLink.mcGraph", "Transforma", 14, "sword"},
    {"mcCuartoLink.mcLink.mcGraph", "AtacaEspada", 11, "whoosh"},
    {"mcCuartoLink.mcLink.mcGraph", "AtacaEspada", 15, "thud"},
    {"mcCuartoLink.mcLink.mcGraph", "EntregaMascara", 28, "bonk"},
    {"mcCuartoLink.mcLink.mcGraph", "SubeCielo", 2, "laser_dissolve2"},
    {"mcCuartoLink.mcLink.mcGraph", "SubeCielo", 32, "beaten"},
    {"mcCuartoLink.mcLink.mcGraph", "SacaEspada1", 61, "thud"},
    {"mcCuartoLink.mcLink.mcGraph", "SacaEspada2", 3, "sword"},

    // the party
    {"mcCuartoSkullKid.mcSkullKid.mcGraph", "Lanza", 12, "whoosh"},
    {"mcCuartoSkullKid.mcSkullKid.mcGraph", "Lanza", 30, "thud"},

    // the library in flames
    {"mcCuartoZalgo.mcZalgo.mcGraph", "Ataca", 10, "whoosh"},
    {"mcCuartoZalgo.mcZalgo.mcGraph", "Ataca", 31, "munch"},
    {"mcCuartoZalgo.mcZalgo.mcGraph", "Derrite", 6, "melt"},
    {"mcCuartoZalgo.mcZalgo.mcGraph", "Derrite", 63, "beaten"},
    {"mcCuartoZalgo.mcJaulaIvvy", "HechaAgua", 13, "agua_splash"},
    {"mcCuartoZalgo.mcJaulaIvvy", "DesapareceJaula", 9, "laser_dissolve2"},
    {"mcCuartoZalgo.mcJaulaZalgo.mcGraph", "Aparece", 3, "cage"},

    // behind the scenes
    {"mcCuartoFinal.mcPuertaFinal.mcGraph", "Abrir", 8, "door"},
    {"mcCuartoFinal.mcRavidaFin.mcGraph", "Baja", 18, "slide_down"},
    {"mcCuartoFinal.mcRavidaFin.mcGraph", "Baja", 33, "thud"},
    {"mcCuartoFinal.mcRavidaFin.mcGraph", "Aparece", 22, "whoosh"},
    {"mcCuartoFinal.mcRavidaFin.mcGraph", "Sube", 13, "cartoon_sube_go_up"},

    // the fight
    {"mcWendral", "Ataca", 1, "whoosh"},
    {"mcCuartoVude.vude", "Sale", 0, "rustle"},
    {"mcCuartoVude.vude", "Ataca", 1, "whoosh"},
};

// All rooms live at once, and a saved game puts all clips back on their frames.
bool isSeen(const Engine& engine, Clip clip) {
    // The walk up through the parents ends at the movie of the current room, so the clip must be
    // inside that room, and everything between the two must be visible. The room's own visibility
    // isn't asked. Without a current scene `room` is an empty clip, which the walk can't meet, and
    // nothing is heard.
    const Clip room = engine.world.curScene ? engine.world.curScene->Movie : Clip();
    for (; clip && clip != room; clip = clip.parent())
        if (!clip.visible()) return false;
    // The clip is still set only if the walk met the room. From a clip in another room it runs
    // past the topmost parent and ends empty, which gives false.
    return clip && !engine.saves.Loading;
}

// Makes the handlers for one clip. Labels are resolved here, on the clip itself, so a noise keeps
// its distance from the label when the label moves within the drawing. If "Agarra" of mcEyeless
// were at frame 40, its rows with 9 and 30 would give the keys "49" and "70".
ClipClass noisesOf(Engine& engine, Clip clip) {
    ClipClass heard;
    // The handlers outlive this loop. They hold the clip by value, but the engine and the row by
    // reference: `noise` refers to the table itself, not to a copy, so it stays valid. Iterating
    // by value would leave the handlers with a dangling reference.
    for (const Noise& noise : all)
        if (clip.symbol() == noise.drawing)
            heard.frames[std::to_string(clip.frameAt(noise.label) + noise.later)] = [&engine, clip, &noise] {
                // Asked each time the frame is entered, since the current room and the visibility
                // of the parents can change after the class was made.
                if (!isSeen(engine, clip)) return;
                engine.music.PlaySound(noise.sound, 1, 0, true);
            };
    return heard;
}

}  // namespace

// A view of the table itself, not a copy; it stays valid for the whole run of the program.
std::span<const Noise> noises() { return all; }

// Registers each drawing once, however many rows it has: the rake has seven rows but needs one
// call, because noisesOf goes through the whole table and collects all seven. The factories keep a
// reference to the engine, so it must outlive the stage's use of them.
void SetNoises(Engine& engine) {
    std::set<std::string_view> drawings;
    // The set drops repeated names. It holds string_view because that compares the text; a set of
    // plain char pointers would compare addresses, and equal literals need not share one.
    for (const Noise& noise : all) drawings.insert(noise.drawing);
    // The factory doesn't keep the name: noisesOf finds its rows through the symbol of the clip. A
    // row is therefore heard only if its drawing is both the name registered here and the symbol
    // that the clip reports.
    for (const std::string_view drawing : drawings)
        engine.stage.setClass(std::string(drawing), [&engine](Clip clip) { return noisesOf(engine, clip); });
}
