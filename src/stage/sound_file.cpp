#include "stage/sound_file.h"

#include <algorithm>
#include <limits>

SoundFile::SoundFile(const std::filesystem::path& path)
    : file(sf_open(path.c_str(), SFM_READ, &info), sf_close) {
    // A truncated file claims to be endless.
    constexpr sf_count_t longest = std::numeric_limits<int>::max();
    if (file && info.channels <= 2 && info.frames <= longest) samples = int(info.frames);
}

void SoundFile::moveTo(int sample) {
    sf_seek(file.get(), sample, SF_SEEK_SET);
    next = sample;
}

void SoundFile::read(std::span<float> ears) {
    while (!ears.empty()) {
        const int wanted = std::min(int(ears.size() / 2), samples - next);
        const int got = int(std::max<sf_count_t>(sf_readf_float(file.get(), ears.data(), wanted), 0));
        const std::span<float> piece = ears.first(std::size_t(wanted) * 2);
        if (info.channels == 1)  // to both channels, as mono would play at half the volume
            for (int i = got; i-- > 0;) piece[2 * i] = piece[2 * i + 1] = piece[i];
        // A damaged part becomes silence of the same length.
        std::ranges::fill(piece.subspan(std::size_t(got) * 2), 0.0F);

        next += wanted;
        if (next == samples) moveTo(0);
        ears = ears.subspan(piece.size());
    }
}
