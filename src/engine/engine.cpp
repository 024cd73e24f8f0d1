/*
 * Builds all the parts of the game, connects them with the stage and shuts play down. Owners holds
 * the parts, and the engine's own members are references into it, so a part reaches any other
 * through the engine it was given. The constructor creates Owners first, binds the references and
 * only then sets up marks, document and clip classes. Stopping ends the play but leaves the parts
 * alive.
 */
#include "engine/engine.h"

#include "characters/characters.h"
#include "characters/depth.h"
#include "characters/walk_grids.h"
#include "characters/walker.h"
#include "clips/clips.h"
#include "clips/marks.h"
#include "dialogs/balloons.h"
#include "dialogs/block_admin.h"
#include "dialogs/heads.h"
#include "dialogs/hints.h"
#include "dialogs/screens.h"
#include "engine/document.h"
#include "engine/frame_loop.h"
#include "engine/input_blocks.h"
#include "engine/loader.h"
#include "engine/minigames.h"
#include "engine/pause.h"
#include "engine/scheduler.h"
#include "engine/watchers.h"
#include "inventory/inventario.h"
#include "inventory/menus.h"
#include "inventory/pointer.h"
#include "save/saved_games.h"
#include "save/settings.h"
#include "save/storage.h"
#include "shell/adverts.h"
#include "shell/languages.h"
#include "shell/log.h"
#include "shell/music.h"
#include "shell/title.h"
#include "tasks/task_slots.h"
#include "world/flags.h"
#include "world/names.h"
#include "world/variables.h"
#include "world/world.h"

// Members are built from top to bottom and destroyed in reverse, so log exists before the other
// parts and goes last. While they are being built the engine's references are not bound yet: a
// part's constructor may keep the engine, but must not reach for other parts through it.
struct Engine::Owners {
    explicit Owners(Engine& game) : engine(game) {}

    Engine& engine;
    Log log{engine};
    Document document{engine};
    Loader loader{engine};
    FrameLoop loop{engine};
    Pause pause{engine};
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
    Heads heads{engine};
    Storage storage{engine};
    SavedGames saves{engine};
    Settings settings{engine};
    Music music{engine};
    Languages languages{engine};
    Title title{engine};
    Adverts adverts{engine};
};

// Members are initialised in the order of their declaration in the class, not of this list, so
// owners has to be declared there before the references that are taken from it. A new part needs a
// member in Owners and its reference here.
Engine::Engine(Stage& on, Setup with)
    : stage(on),
      setup(std::move(with)),
      owners(std::make_unique<Owners>(*this)),
      document(owners->document),
      loader(owners->loader),
      loop(owners->loop),
      pause(owners->pause),
      scheduler(owners->scheduler),
      watchers(owners->watchers),
      blocks(owners->blocks),
      minigames(owners->minigames),
      world(owners->world),
      variables(owners->variables),
      flags(owners->flags),
      names(owners->names),
      tasks(owners->tasks),
      characters(owners->characters),
      grids(owners->grids),
      walker(owners->walker),
      depth(owners->depth),
      inventory(owners->inventory),
      pointer(owners->pointer),
      menus(owners->menus),
      balloons(owners->balloons),
      screens(owners->screens),
      DialogManager(owners->DialogManager),
      hints(owners->hints),
      heads(owners->heads),
      storage(owners->storage),
      saves(owners->saves),
      settings(owners->settings),
      music(owners->music),
      languages(owners->languages),
      title(owners->title),
      adverts(owners->adverts),
      log(owners->log) {
    stage.onMark = [this](Clip clip, const std::string& mark) { ObeyMark(*this, clip, mark); };
    document.setUp();
    SetClipClasses(*this);
}

// The stage belongs to the caller and can live longer than the engine. Without this, a later mark
// would call ObeyMark with an engine that is gone.
Engine::~Engine() { stage.onMark = {}; }

void Engine::HaltEngine(const std::string& reason) {
    log.Halt(reason);
    stop();
}

// EndGame calls this too and afterwards still uses the inventory, the music and the stage, so
// nothing may be destroyed here.
void Engine::stop() {
    loop.remove();
    pointer.RemovePointerDown();
    GameOver = true;
    blocks.SetInputBlocked(true);
}
