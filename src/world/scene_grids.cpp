#include "world/scene.h"

// Every point of a room can be walked on, until floors are measured.
bool Scene::IsWalkablePoint(double, double, bool) { return true; }
