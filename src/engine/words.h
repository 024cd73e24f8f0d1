#pragma once

#include <source_location>
#include <string>
#include <string_view>
#include <vector>

#include "stage/value.h"

// Small helpers for the lists and names that texts are made of.
std::vector<std::string> split(std::string_view text, char separator);  // "" gives one empty part
bool IsInList(std::string_view list, std::string_view name);            // parts joined by ";"
std::string upperCase(std::string_view text);                           // ASCII letters only, as in names
int characterCount(std::string_view text);                              // not bytes
std::string CapitalizeWords(std::string_view name);                     // CUARTO_INICIO: CuartoInicio
std::string SceneMovieName(std::string_view scene);                     // mcCuartoInicio
std::string AddressPart(std::string_view value);                        // as one value of a web address
std::string DotsToSlashes(std::string_view path);
std::string ReplaceAll(std::string_view text, std::string_view part, std::string_view replacement);
std::string PlaceOf(const std::source_location& at);  // in the source: cuarto_inicio.cpp:74
// As numbers if either is one, else as texts. False for an unknown operator.
bool CompareValues(const Value& value, std::string_view operation, const Value& expected,
                   bool byLength = false);
