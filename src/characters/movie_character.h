#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "engine/list.h"
#include "stage/clip.h"
#include "world/blocking.h"
#include "world/conditions.h"

class Engine;
class SavedFields;
struct Item;
struct Scene;
struct Walking;

// A character that appears in several rooms. Each room has its own copy of the clip, always with the same
// name; this record links them and knows where the character is now.
struct MovieCharacter : Blocking {
    MovieCharacter(Engine& engine, std::string movieName, Scene* scene);

    void AddVisibilityCondition(std::string path, std::string_view condition);
    void ApplyVisibilityConditions();
    void StopWalks();
    void PlayWalk(const std::string& label);
    void StorePathForSave();
    void RestorePathAfterLoad();

    Engine& engine;

    // --- who it is
    int Index = 0;  // in the list of all characters
    std::string MovieName;

    // --- where it stands when a new game begins
    std::string StartScene;  // "": nowhere
    bool StartCharacter = false;
    std::string Expresion = "Normal", Position = "Front";
    std::string StartMarkerName, StartOrientation;
    Clip StartMarker;

    // --- where it is now
    Scene* CurrentScene = nullptr;
    Item* CurItem = nullptr;
    Clip CurMovie;

    // --- how it is drawn
    std::string LateralSide = "LEFT";   // the way its side view faces
    bool SingleLateral = true;          // one side view, mirrored for the other way
    bool KeepFacingOnVertical = false;  // it is drawn from the side only
    std::string WalkAlias;              // variant of all its poses and walks: LABEL@ALIAS
    List<VisibilityCondition> VisibilityConditions;
    std::string PopUpPosition;
    bool ProcessProximity = true;  // smaller in the distance

    // --- its walk
    bool swWalking = false;
    Walking* WalkTask = nullptr;
    std::vector<Point> WalkPath;
    int curWalking = -1;  // point of the path reached last
    std::string WalkDirection, LastWalkMode, curWalkMode;
    int VWalkCounter = 0, HWalkCounter = 0;
    double MouseX = -1, MouseY = -1;     // where the path ends
    std::vector<double> fPath1, fPath2;  // the path as saved: x and y
};

// A character faces as drawn or mirrored, depending on the sign of its horizontal scale.
void mirror(Clip figure, bool mirrored);

void savedFields(MovieCharacter& character, SavedFields& visit);
