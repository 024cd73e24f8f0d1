/*
 * Plays recorded lines and moves the eyes, arms and an extra part of whoever speaks. A line passes
 * through two phases: its sound, while PlayingSound is set, and then an end delay, after which
 * endLine finishes the waiting task. Process drives both phases once a frame and then the
 * gestures. Voices passes each call on to all voices, or picks the one that belongs to a speaker.
 */
#include "dialogs/voices.h"

#include <algorithm>
#include <utility>

#include "engine/engine.h"
#include "engine/saved_fields.h"
#include "tasks/task.h"
#include "world/music.h"
#include "world/names.h"
#include "world/world.h"

Voice::Voice(Item& who, VoiceClips clips, std::vector<Dialog> lines)
    : item(who), Clips(std::move(clips)), Dialogs(std::move(lines)) {
    // The eyes start here and not with a line, since they move in silence too.
    Eyes.Start(item.engine.stage);
}

const Dialog* Voice::FindDialog(std::string_view line) const {
    const auto found = std::ranges::find(Dialogs, line, &Dialog::ID);
    return found == Dialogs.end() ? nullptr : &*found;
}

// --- a line from its beginning to its end

bool Voice::PlayDialog(std::string_view name, int endDelay, ::Task* task) {
    const Dialog* line = FindDialog(name);
    // An unknown line leaves the current one running, and the given task is not kept, so the
    // caller has to deal with it.
    if (!line) return false;
    // Has to come before the new values are stored, as it clears CurDialog and finishes the task
    // of the old line.
    AbortDialog();
    CurDialog = name;
    EndDelay = endDelay;
    CurEndDelay = 0;
    Task = task;
    ArmMoves = ArmsRestFrames = 0;
    if (line->Expression)
        for (Gesture* part : {&RightArm, &LeftArm, &Extra}) part->Start(item.engine.stage);
    play(0);
    // If the sound can't start, the result is false but the line stays current: Process still runs
    // the end delay and finishes the task.
    return PlayingSound;
}

void Voice::play(double from) {
    StallFrames = 0;
    Channel = item.engine.music.PlaySound(CurDialog, 1, from, true);
    PlayingSound = bool(Channel);
    // The callback holds a pointer to this voice, which therefore has to stay at its address while
    // the sound plays.
    PlayingSound ? Channel->onEnd([this] { endSound(); }) : endSound();
}

void Voice::endSound() {
    PlayingSound = false;
    Channel = nullptr;
    for (Gesture* part : {&RightArm, &LeftArm, &Extra}) part->Stop();
}

void Voice::endLine() {
    CurDialog.clear();
    // CurDialog and Task are emptied before Finish is called, so a line that Finish starts here is
    // neither aborted nor overwritten by this one.
    if (::Task* waiting = std::exchange(Task, nullptr)) waiting->Finish();
}

void Voice::AbortDialog() {
    if (!speaks()) return;
    if (Channel) Channel->stop();
    endSound();
    endLine();
}

void Voice::Pause() {
    if (!Channel) return;
    SoundPosition = Channel->position();
    Channel->stop();
    // PlayingSound stays true, which is how Resume knows that there is a sound to continue.
    // Process must not run in between, because it takes a missing Channel for the end delay.
    Channel = nullptr;
}

void Voice::Resume() {
    if (PlayingSound) play(SoundPosition);
}

// --- the work of a frame

void Voice::Process() {
    constexpr int patience = 25;  // frames to wait for a stalled sound
    if (Channel) {
        const double before = std::exchange(SoundPosition, Channel->position());
        StallFrames = SoundPosition == before ? StallFrames + 1 : 0;
        // The position has stood still for 26 frames. Giving up finishes the waiting task, which
        // would otherwise wait for a sound that never ends.
        if (StallFrames > patience) AbortDialog();
    } else if (speaks() && CurEndDelay++ >= EndDelay) {
        // With EndDelay 2 the counter is tested as 0, 1 and 2, so the line ends in the third frame
        // without sound.
        endLine();
    }
    // Tested only after the sound, so a line goes on in another room while the gestures stand
    // still.
    if (item.Scene != item.engine.world.curScene) return;
    if (move(Eyes, Clips.eyes)) Eyes.Rest(item.engine.stage);
    if (move(Extra, Clips.extra)) Extra.Rest(item.engine.stage);
    moveArms();
}

bool Voice::move(Gesture& part, const std::string& path) {
    return !path.empty() && part.Process(item.engine.names.clip(item.mc, path));
}

// Each arm moves at random. After some moves both wait until they have rested for a while, and then move
// together.
void Voice::moveArms() {
    constexpr int movesAlone = 2, movesAfterwards = 4, restTogether = 26;
    for (const auto& [arm, path] : {std::pair(&RightArm, &Clips.rightArm), {&LeftArm, &Clips.leftArm}}) {
        if (!move(*arm, *path)) continue;
        ArmsRestFrames = 0;
        ++ArmMoves;
        if (ArmsWait) continue;
        arm->Rest(item.engine.stage);
        // The second move since the line began sets ArmsWait. From then on an arm that comes to
        // rest gets no new Rest().
        ArmsWait = ArmMoves >= movesAlone;
    }
    if (!ArmsWait || !RightArm.Running || RightArm.Moving || LeftArm.Moving) return;
    if (++ArmsRestFrames < restTogether) return;
    ArmsWait = false;
    ArmsRestFrames = 0;
    // Starts at 2 - 4 = -2, so it takes four more moves, counting both arms, until they wait for
    // each other again.
    ArmMoves = movesAlone - movesAfterwards;
    RightArm.RestFrames = LeftArm.RestFrames = 1;
}

bool Voice::opensMouth() const {
    const Dialog* line = Channel ? FindDialog(CurDialog) : nullptr;
    if (!line) return false;
    const double now = Channel->position();
    // An even number of passed marks means an open mouth. With marks 300 and 500 it moves at 200,
    // is shut at 400 and moves again at 600.
    return std::ranges::count_if(line->LipMarks, [&](double mark) { return mark < now; }) % 2 == 0;
}

void savedFields(Voice& voice, SavedFields& visit) {
    visit("CurDialog", voice.CurDialog);
    visit("PlayingSound", voice.PlayingSound);
    // Channel itself is not saved; Resume makes a new one from CurDialog and this position if
    // PlayingSound is set.
    visit("CurSoundPosition", voice.SoundPosition);
    visit("Delay", voice.EndDelay);
    visit("CurDelay", voice.CurEndDelay);
    visit("Task", voice.Task);
    savedFields("GestoOjo", voice.Eyes, visit);
    savedFields("GestoBDer", voice.RightArm, visit);
    savedFields("GestoBIzq", voice.LeftArm, visit);
    savedFields("GestoAux", voice.Extra, visit);
    visit("CurSincroBrazoCounter", voice.ArmMoves);
    visit("InSincroBrazo", voice.ArmsWait);
    visit("CurBrazoCounter", voice.ArmsRestFrames);
}

// --- all of them

Voice& Voices::CreateVoice(Item& item, VoiceClips clips, std::vector<Dialog> lines) {
    Voice& voice = *all.add(std::make_unique<Voice>(item, std::move(clips), std::move(lines)));
    // Taken after adding, so the first voice has Index 1.
    voice.Index = all.count();
    return voice;
}

Voice* Voices::PlayDialog(const Item* speaker, std::string_view line) {
    for (Voice* voice : all)
        if (&voice->item == speaker) return voice->PlayDialog(line) ? voice : nullptr;
    return nullptr;
}

void Voices::Process() {
    for (Voice* voice : all) voice->Process();
}

void Voices::Pause() {
    for (Voice* voice : all) voice->Pause();
}

void Voices::Resume() {
    for (Voice* voice : all) voice->Resume();
}

std::string Voices::Ids() const {
    std::string ids;
    for (const Voice* voice : all) ids += voice->item.ID + "|";
    return ids;
}
