/*
 * Reads and writes files below one folder, or in a map if the folder's path is empty. Names first
 * pass through inside(); a refused one makes the method fail before it touches anything, except
 * that claim() succeeds. In the map, a folder exists through a key of its own that ends in a
 * slash, or through the keys of files in it.
 */
#include "stage/files.h"

#include <fcntl.h>
#include <unistd.h>

#include <array>
#include <cerrno>
#include <fstream>

namespace fs = std::filesystem;

namespace {

// The normalized name; nothing if it leads out of the folder or is the folder itself.
std::optional<fs::path> inside(std::string_view name) {
    // The added slash makes "slot" and "slot/" the same after parent_path(). "slot/../a.txt"
    // becomes "a.txt"; "slot/../../a.txt" becomes "../a.txt" and is refused by its first part.
    const fs::path path = (fs::path(name) / "").lexically_normal().parent_path();
    if (path.empty() || path == "." || path.is_absolute() || *path.begin() == "..") return {};
    // The system would end the name at the zero and open a different file.
    if (name.find('\0') != name.npos) return {};
    return path;
}

// Nothing if there is no such file, or the disk can't read it.
std::optional<std::string> readWhole(const fs::path& file) {
    std::ifstream in(file, std::ios::binary);
    std::string content;
    std::array<char, 4096> piece;
    while (in) {
        in.read(piece.data(), piece.size());
        content.append(piece.data(), size_t(in.gcount()));
    }
    // Reaching the end sets eof; a failed open or a disk error doesn't.
    return in.eof() ? std::optional(content) : std::nullopt;
}

// True once the content is safely on the disk.
bool writeWhole(const fs::path& file, std::string_view content) {
    const int out = open(file.c_str(), O_WRONLY | O_CREAT | O_TRUNC | O_CLOEXEC, 0644);
    if (out < 0) return false;
    bool good = true;
    while (good && !content.empty()) {
        // May take only part of the content; the loop writes the rest.
        const ssize_t written = write(out, content.data(), content.size());
        good = written > 0;
        if (good) content.remove_prefix(size_t(written));
    }
    // Must come before the caller's rename: otherwise the new name could survive a power cut
    // without its content.
    good = good && fsync(out) == 0;
    // close() stands first so that it runs even after a failure.
    return close(out) == 0 && good;
}

}  // namespace

Files::Files(fs::path where) : folder(std::move(where)) {}

bool Files::isFolderInMemory(const fs::path& path) const {
    const std::string start = path.generic_string() + "/";
    // Keys are sorted, so if any begins with "slot/", the first one not below it does. The slash
    // keeps "slot10.txt" out.
    const auto found = memory.lower_bound(start);
    return found != memory.end() && found->first.starts_with(start);
}

bool Files::makeFolder(std::string_view name) {
    const auto path = inside(name);
    if (!path) return false;
    if (folder.empty()) {
        memory.try_emplace(path->generic_string() + "/");
        return true;
    }
    std::error_code error;
    fs::create_directories(folder / *path, error);
    // Asked afresh, because create_directories() returns false for a folder that was already
    // there.
    return fs::is_directory(folder / *path, error);
}

bool Files::exists(std::string_view name) const {
    const auto path = inside(name);
    if (!path) return false;
    if (folder.empty()) return memory.contains(path->generic_string()) || isFolderInMemory(*path);
    std::error_code error;
    return fs::exists(folder / *path, error);
}

std::optional<std::string> Files::read(std::string_view name) const {
    const auto path = inside(name);
    if (!path) return {};
    if (folder.empty()) {
        const auto found = memory.find(path->generic_string());
        return found == memory.end() ? std::nullopt : std::optional(found->second);
    }
    std::error_code error;
    return fs::is_regular_file(folder / *path, error) ? readWhole(folder / *path) : std::nullopt;
}

bool Files::write(std::string_view name, std::string_view content) {
    const auto path = inside(name);
    if (!path) return false;
    if (folder.empty()) {
        if (isFolderInMemory(*path)) return false;
        memory.insert_or_assign(path->generic_string(), std::string(content));
        return true;
    }
    std::error_code error;
    const fs::path kept = fs::canonical(folder / *path, error);  // elsewhere, if the player made it a link
    const fs::path file = error ? folder / *path : kept;
    // Beside the target, since a rename can't cross file systems.
    fs::path fresh = file;
    fresh += ".new";
    fs::create_directories(file.parent_path(), error);
    if (writeWhole(fresh, content)) {
        fs::rename(fresh, file, error);
        if (!error) return true;
    }
    fs::remove(fresh, error);
    return false;
}

bool Files::append(std::string_view name, std::string_view content) {
    const auto path = inside(name);
    if (!path) return false;
    if (folder.empty()) {
        if (isFolderInMemory(*path)) return false;
        memory[path->generic_string()] += content;
        return true;
    }
    std::ofstream out(folder / *path, std::ios::binary | std::ios::app);
    out << content;
    // Flushed here so that a full disk shows in the result.
    return bool(out.flush());
}

bool Files::remove(std::string_view name) {
    const auto path = inside(name);
    if (!path) return false;
    if (folder.empty()) return memory.erase(path->generic_string()) > 0;
    std::error_code error;
    return fs::remove(folder / *path, error);
}

bool Files::rename(std::string_view name, std::string_view other) {
    const auto from = inside(name), to = inside(other);
    if (!from || !to) return false;
    if (folder.empty()) {
        auto file = memory.extract(from->generic_string());
        if (!file) return false;
        file.key() = to->generic_string();
        // insert() would refuse a key that is taken; a rename replaces that file.
        memory.erase(file.key());
        memory.insert(std::move(file));
        return true;
    }
    std::error_code error;
    fs::rename(folder / *from, folder / *to, error);
    return !error;
}

// The file stays open, because closing it would release the lock. Where locks don't work, claims succeed.
bool Files::claim(std::string_view name) {
    const auto path = inside(name);
    if (!path || folder.empty()) return true;
    const int file = open((folder / *path).c_str(), O_RDWR | O_CREAT | O_CLOEXEC, 0644);
    // Zero start and length cover the whole file.
    struct flock whole {};
    whole.l_type = F_WRLCK;
    // These two errors mean that another program holds the lock. A failed open gives -1, for which
    // fcntl() reports a different error, so it counts as claimed.
    return fcntl(file, F_SETLK, &whole) == 0 || (errno != EACCES && errno != EAGAIN);
}
