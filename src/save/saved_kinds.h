#pragma once

class Engine;
class SavedFields;

// The saved state of the game that belongs to no single record, gathered from its owners.
void savedFields(Engine& engine, SavedFields& visit);

// Spoken lines. Nobody in this game has a voice, but the files name the fields.
void savedVoiceFields(SavedFields& visit);
void savedDialogFields(SavedFields& visit);
void savedGestureFields(SavedFields& visit);
