#pragma once

struct ChangingScene;
struct Friend;
struct Scene;

// A SCENE task may let one room go over into the other, instead of changing them at once: both show for a
// while, or it grows dark in between. Meanwhile the task is the SceneChangeTask, and `to` the current room.

void BeginTransition(ChangingScene& task, Scene& from, Scene& to);
void ProcessTransition(ChangingScene& task);      // the step of a frame; with the last one the task ends
void CompleteTransition(Scene* from, Scene& to);  // however far it has got

// The room that this friend leads to is drawn while the figure is on its way there.
void ExpectRoom(const Friend& record);
