#pragma once

#include <functional>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

// One playing sound. It stays readable after its end: a pause first stops all sounds, then asks where each
// was.
class Channel {
public:
    virtual ~Channel() = default;
    virtual double position() const = 0;  // milliseconds within the present loop; moves at volume 0 too
    virtual double volume() const = 0;
    virtual void setVolume(double) = 0;
    virtual bool playing() const = 0;
    virtual void stop() = 0;  // gives no end event
    // Called once after the last loop, between frames. An empty function removes it.
    virtual void onEnd(std::function<void()>) = 0;
};
using ChannelRef = std::shared_ptr<Channel>;

inline constexpr int loopsForEver = 9999;

// Plays the files of the sound folder: "Pierde" is "Pierde.ogg". Without a sound card, and in every test,
// the same code runs on a device that is moved on by the clock of the stage.
class Sounds {
public:
    virtual ~Sounds() = default;
    virtual bool exists(std::string_view name) const = 0;
    // Plays `loops` times, the first time from `from` milliseconds. Nothing if the name is unknown.
    virtual ChannelRef play(std::string_view name, int loops = 1, double from = 0, double volume = 1) = 0;
    virtual void stopAll() = 0;
    virtual double masterVolume() const = 0;
    virtual void setMasterVolume(double) = 0;

    // The stage's side: moves on by this much time and then reports the sounds that ended.
    virtual void advance(double milliseconds) = 0;
    // Time until the next sound ends by itself, in milliseconds; negative if none will.
    virtual double untilNextEnd() const = 0;
};

// `realDevice`: play through the sound card if there is one. Otherwise `record` gets what would be heard:
// left and right added up, 44100 values a second.
std::unique_ptr<Sounds> openSounds(const std::string& folder, bool realDevice,
                                   std::vector<float>* record = nullptr);
