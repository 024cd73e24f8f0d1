#pragma once

#include <gtest/gtest.h>

#include <cstdlib>
#include <filesystem>
#include <string>

// An empty folder for a single test. It is deleted when the test ends.
class OwnFolder {
public:
    OwnFolder() {
        std::string name = testing::TempDir() + "/test-XXXXXX";
        path = mkdtemp(name.data());
    }
    ~OwnFolder() { std::filesystem::remove_all(path); }
    OwnFolder(const OwnFolder&) = delete;

    std::filesystem::path path;
};
