#pragma once

struct ChangingScene;
struct Friend;
struct Scene;

// A SCENE task may fade from one room to the other: both are visible for a while, or the screen turns black
// in between. Meanwhile the task is the SceneChangeTask, and `to` the current room.

void BeginTransition(ChangingScene& task, Scene& from, Scene& to);
void ProcessTransition(ChangingScene& task);      // one step per frame; the last one ends the task
void CompleteTransition(Scene* from, Scene& to);  // however far the transition has got

// The room that this friend leads to is drawn in advance, while the character is on its way there.
void ExpectRoom(const Friend& record);
