#pragma once

#include <functional>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

// One playing sound. It can be queried after its end: a pause stops all sounds, then asks where they were.
class Channel {
public:
    virtual ~Channel() = default;
    virtual double position() const = 0;  // milliseconds within the current loop; advances at volume 0, too
    virtual double volume() const = 0;
    virtual void setVolume(double) = 0;
    virtual bool playing() const = 0;
    virtual void stop() = 0;  // no end event follows
    // Called once after the last loop, between frames. An empty function removes it.
    virtual void onEnd(std::function<void()>) = 0;
};
using ChannelRef = std::shared_ptr<Channel>;

inline constexpr int loopsForEver = 9999;

// Plays the files of the sound folder: "Pierde" is "Pierde.ogg". Without a sound card, and in every test, the
// same code runs on a silent device that the clock of the stage advances.
class Sounds {
public:
    virtual ~Sounds() = default;
    virtual bool exists(std::string_view name) const = 0;
    // Plays `loops` times, the first time from `from` milliseconds. Null if the name is unknown.
    virtual ChannelRef play(std::string_view name, int loops = 1, double from = 0, double volume = 1) = 0;
    virtual void stopAll() = 0;
    virtual double masterVolume() const = 0;
    virtual void setMasterVolume(double) = 0;
    virtual bool onCard() const = 0;  // false: nobody hears them

    // For the stage: advances by this much time and then reports the sounds that ended.
    virtual void advance(double milliseconds) = 0;
    // Time until the next sound ends by itself, in milliseconds; negative if none will.
    virtual double untilNextEnd() const = 0;
};

// `realDevice`: play through the sound card if there is one. Otherwise `record` gets what would be heard, in
// mono, 44100 samples per second.
std::unique_ptr<Sounds> openSounds(const std::string& folder, bool realDevice,
                                   std::vector<float>* record = nullptr);
