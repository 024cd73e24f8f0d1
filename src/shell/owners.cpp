/*
 * Creates the parts of the engine and ties their lifetime to it. Owners holds the objects
 * themselves, and the members of Engine are bound to them, so other code reaches each part through
 * the engine without knowing Owners. Once all are bound, the constructor connects the stage's
 * marks, runs the startup and sets the clip classes; the destructor disconnects the marks again.
 */
#include "engine/engine.h"

#include "characters/characters.h"
#include "characters/depth.h"
#include "characters/walk_grids.h"
#include "characters/walker.h"
#include "clips/clips.h"
#include "clips/marks.h"
#include "dialogs/adverts.h"
#include "dialogs/balloons.h"
#include "dialogs/block_admin.h"
#include "dialogs/heads.h"
#include "dialogs/hints.h"
#include "dialogs/phrases.h"
#include "dialogs/screens.h"
#include "dialogs/tips.h"
#include "dialogs/voices.h"
#include "engine/document.h"
#include "engine/languages.h"
#include "engine/log.h"
#include "engine/progress.h"
#include "engine/settings.h"
#include "engine/storage.h"
#include "inventory/inventario.h"
#include "inventory/menus.h"
#include "save/saved_games.h"
#include "shell/frame_loop.h"
#include "shell/loader.h"
#include "shell/minigames.h"
#include "shell/options_menu.h"
#include "shell/pause.h"
#include "shell/pointer.h"
#include "shell/startup.h"
#include "shell/title.h"
#include "task_kinds/handlers.h"
#include "task_kinds/scheduler.h"
#include "tasks/task_slots.h"
#include "tasks/watchers.h"
#include "world/flags.h"
#include "world/input_blocks.h"
#include "world/music.h"
#include "world/names.h"
#include "world/variables.h"
#include "world/world.h"

// Members are constructed from top to bottom and destroyed in reverse. Each that takes the engine
// gets it while Engine's own constructor is still running and its references to the parts aren't
// bound yet. A part's constructor may therefore keep the reference but must not reach other parts
// through it; such work belongs in a later step like setUp.
struct Engine::Owners {
    explicit Owners(Engine& game) : engine(game) {}

    Engine& engine;
    Progress progress;
    Log log{engine};
    Startup startup{engine};
    Document document{engine};
    Loader loader{engine};
    FrameLoop loop{engine};
    Pause pause{engine};
    OptionsMenu options{engine};
    Scheduler scheduler{engine};
    Watchers watchers{engine};
    InputBlocks blocks{engine};
    Minigames minigames{engine};
    World world{engine};
    Variables variables{engine};
    Flags flags{engine};
    Names names{engine};
    TaskSlots tasks{engine};
    Characters characters{engine};
    WalkGrids grids{engine};
    Walker walker{engine};
    Depth depth{engine};
    Inventario inventory{engine};
    Pointer pointer{engine};
    Menus menus{engine};
    Balloons balloons{engine};
    Screens screens{engine};
    BlockAdmin DialogManager{engine};
    Hints hints{engine};
    Tips tips{engine};
    Phrases phrases;
    Heads heads{engine};
    Voices voices{engine};
    Storage storage{engine};
    SavedGames saves{engine};
    Settings settings{engine};
    Music music{engine};
    Languages languages{engine};
    Title title{engine};
    Adverts adverts{engine};
};

// Members are initialized in the order in which Engine declares them, not in the order of this
// list, so `owners` must be declared before every member bound to one of its parts. A new part
// needs an entry in Owners, a member in Engine and a line here. The leading :: picks the global
// handlerOf instead of the member of the same name.
Engine::Engine(Stage& on, Setup with)
    : stage(on),
      setup(std::move(with)),
      handlerOf(::handlerOf),
      owners(std::make_unique<Owners>(*this)),
      document(owners->document),
      storage(owners->storage),
      settings(owners->settings),
      languages(owners->languages),
      log(owners->log),
      progress(owners->progress),
      world(owners->world),
      variables(owners->variables),
      flags(owners->flags),
      names(owners->names),
      blocks(owners->blocks),
      music(owners->music),
      tasks(owners->tasks),
      watchers(owners->watchers),
      characters(owners->characters),
      grids(owners->grids),
      walker(owners->walker),
      depth(owners->depth),
      balloons(owners->balloons),
      screens(owners->screens),
      DialogManager(owners->DialogManager),
      hints(owners->hints),
      adverts(owners->adverts),
      tips(owners->tips),
      phrases(owners->phrases),
      heads(owners->heads),
      voices(owners->voices),
      inventory(owners->inventory),
      menus(owners->menus),
      scheduler(owners->scheduler),
      startup(owners->startup),
      loader(owners->loader),
      loop(owners->loop),
      pause(owners->pause),
      options(owners->options),
      pointer(owners->pointer),
      title(owners->title),
      minigames(owners->minigames),
      saves(owners->saves) {
    // The handler keeps a bare pointer to this engine, so it must not outlive it.
    stage.onMark = [this](Clip clip, const std::string& mark) { ObeyMark(*this, clip, mark); };
    // By now every member is bound, so the startup can use any part.
    startup.setUp();
    SetClipClasses(*this);
}

// The stage belongs to the caller and may live on, so its handler is emptied before the parts go.
// The destructor is defined here because Owners is a complete type only in this place, which
// deleting it requires.
Engine::~Engine() { stage.onMark = {}; }
