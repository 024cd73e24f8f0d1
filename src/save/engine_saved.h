#pragma once

class Engine;
class SavedFields;

// The saved state of the game that belongs to no single record, gathered from its owners.
void savedFields(Engine& engine, SavedFields& visit);
