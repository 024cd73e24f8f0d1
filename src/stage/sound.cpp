#include "stage/sound.h"

#include <sndfile.h>

#include <algorithm>
#include <cmath>
#include <filesystem>
#include <vector>

// Keeps the time of sounds, without making them heard.

namespace {

struct TimedChannel : Channel {
    double length = 0, played = 0, loud = 1;  // milliseconds
    int loops = 1;
    bool runs = true;
    std::function<void()> end;

    double position() const override { return std::fmod(played, length); }
    double volume() const override { return loud; }
    void setVolume(double volume) override { loud = volume; }
    bool playing() const override { return runs; }
    void stop() override { runs = false; }
    void onEnd(std::function<void()> ended) override { end = std::move(ended); }
    double left() const { return loops >= loopsForEver ? -1 : length * loops - played; }
};

class TimedSounds : public Sounds {
public:
    explicit TimedSounds(const std::string& where) : folder(where) {}

    bool exists(std::string_view name) const override { return std::filesystem::is_regular_file(file(name)); }

    ChannelRef play(std::string_view name, int loops, double from, double volume) override {
        SF_INFO info{};
        SNDFILE* sound = sf_open(file(name).c_str(), SFM_READ, &info);
        if (!sound) return {};
        sf_close(sound);
        const auto channel = std::make_shared<TimedChannel>();
        channel->length = std::max(1.0, 1000.0 * double(info.frames) / info.samplerate);
        channel->played = from;
        channel->loops = loops;
        channel->loud = volume;
        channels.push_back(channel);
        return channel;
    }

    void stopAll() override {
        for (const auto& channel : channels) channel->stop();
    }
    double masterVolume() const override { return master; }
    void setMasterVolume(double volume) override { master = volume; }

    void advance(double milliseconds) override {
        std::vector<std::shared_ptr<TimedChannel>> ended;
        std::erase_if(channels, [&](const auto& channel) {
            if (!channel->runs) return true;
            channel->played += milliseconds;
            if (channel->loops >= loopsForEver || channel->left() > 0) return false;
            channel->runs = false;
            ended.push_back(channel);
            return true;
        });
        for (const auto& channel : ended)
            if (channel->end) channel->end();
    }

    double untilNextEnd() const override {
        double next = -1;
        for (const auto& channel : channels)
            if (const double left = channel->left(); channel->runs && left >= 0)
                next = next < 0 ? left : std::min(next, left);
        return next;
    }

private:
    std::filesystem::path file(std::string_view name) const { return folder / (std::string(name) + ".ogg"); }

    std::filesystem::path folder;
    std::vector<std::shared_ptr<TimedChannel>> channels;
    double master = 1;
};

}  // namespace

std::unique_ptr<Sounds> openSounds(const std::string& folder, bool) {
    return std::make_unique<TimedSounds>(folder);
}
