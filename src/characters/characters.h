#pragma once

#include <string>
#include <string_view>

#include "characters/movie_character.h"
#include "engine/list.h"
#include "stage/clip.h"

class Engine;
struct Item;
struct Scene;
struct Task;

// The characters of the game: one record each, for all rooms.
class Characters {
public:
    explicit Characters(Engine& game) : engine(game) {}

    void CreateMovieCharacter(Item* item);  // or links the item to the record of that clip name
    MovieCharacter* FindMovieCharacter(std::string_view movieName);
    Scene* GetCharacterScene(std::string_view movieName);

    // --- at the end of the load
    void PrepareStartScene();
    void PlaceMovieCharacters();
    void ProbeWalkLabels(MovieCharacter* character, Clip clip);
    void ProbeLateralLabels(MovieCharacter* character, Clip clip);

    // --- between rooms
    void MoveCharacterToScene(std::string_view movieName, Scene* scene, bool updateGroup = true);
    // The same, and shows the character there. `sceneName` "": the current scene.
    void ChangeCharacterScene(std::string_view movieName, std::string_view sceneName, bool refreshTerrain,
                              bool hideOldClip);

    // --- characters that are walking
    void AddWalkingCharacter(MovieCharacter* character);
    void RemoveWalkingCharacter(MovieCharacter* character);
    void RestoreWalkPaths();  // from the saved form

    Engine& engine;
    Records<MovieCharacter> MovieCharacters;
    std::string MovieCharacterIds;
    List<MovieCharacter*> WalkingMovieCharacters;
    MovieCharacter* LastActiveMovieChar = nullptr;  // the player's, in the room left last
    std::string StartCharacterMovie;                // clip name of the player's character at the start
};

// The direction in which a character must face to see that clip: "FRONT", "BACK", "LEFT" or "RIGHT".
std::string_view FacingToward(Clip character, Clip target);
