#pragma once

#include <sndfile.h>

#include <filesystem>
#include <memory>
#include <span>

// A sound on disk, decoded only as far as it is read: in full, a minute of music would take 10 MB.
class SoundFile {
public:
    explicit SoundFile(const std::filesystem::path& path);

    // False if it is damaged or not a sound; then call nothing else.
    explicit operator bool() const { return samples > 0; }
    int length() const { return samples; }  // samples per channel
    int rate() const { return info.samplerate; }

    void moveTo(int sample);
    // Fills `ears` with left and right in turn. After the end comes the beginning, without a gap.
    void read(std::span<float> ears);

private:
    SF_INFO info{};
    std::unique_ptr<SNDFILE, int (*)(SNDFILE*)> file;
    int samples = 0, next = 0;
};
