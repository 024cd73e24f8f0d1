#include "stage/sound.h"

#define AL_ALEXT_PROTOTYPES
#include <AL/al.h>
#include <AL/alc.h>
#include <AL/alext.h>
#include <sndfile.h>

#include <algorithm>
#include <array>
#include <cmath>
#include <cstdint>
#include <cstdio>
#include <filesystem>
#include <iterator>
#include <map>
#include <span>
#include <stdexcept>
#include <utility>
#include <vector>

namespace {

// Mixes the sounds: on the sound card, or unheard on a device that moves on only when it is told to.
class Mixer {
public:
    explicit Mixer(bool onCard) {
        if (onCard && (device = alcOpenDevice(nullptr))) {
            constexpr ALCint flat[] = {ALC_HRTF_SOFT, ALC_FALSE, 0};  // no rooms simulated for headphones
            context = alcCreateContext(device, flat);
            if (context) return;
            alcCloseDevice(device);
        }
        constexpr ALCint format[] = {ALC_FORMAT_TYPE_SOFT,
                                     ALC_FLOAT_SOFT,
                                     ALC_FORMAT_CHANNELS_SOFT,
                                     ALC_MONO_SOFT,
                                     ALC_FREQUENCY,
                                     rate,
                                     0};
        unheard = true;
        device = alcLoopbackOpenDeviceSOFT(nullptr);
        context = alcCreateContext(device, format);
        if (!context) throw std::runtime_error("OpenAL can't mix sounds here");
    }
    ~Mixer() {
        if (alcGetCurrentContext() == context) alcMakeContextCurrent(nullptr);
        alcDestroyContext(context);
        alcCloseDevice(device);
    }
    Mixer(const Mixer&) = delete;

    // Before any call to OpenAL: meanwhile another stage may have spoken to its own mixer.
    void use() const { alcMakeContextCurrent(context); }

    void advance(double milliseconds) {
        if (!unheard) return;
        constexpr double rounding = 1e-6;
        due += milliseconds * rate / 1000;
        std::array<float, 1024> mixed;
        while (due + rounding >= 1) {
            const int samples = int(std::min(due + rounding, double(mixed.size())));
            alcRenderSamplesSOFT(device, mixed.data(), samples);
            due -= samples;
        }
    }

private:
    static constexpr int rate = 44100;  // that of our files: they end to the sample
    ALCdevice* device = nullptr;
    ALCcontext* context = nullptr;
    bool unheard = false;
    double due = 0;  // samples
};

// A decoded file.
struct Sound {
    ALuint buffer = 0;
    int samples = 0;  // for each ear
    int rate = 1;

    double milliseconds(double sample) const { return 1000 * sample / rate; }
};

class Voice : public Channel {
public:
    Voice(const Mixer& on, ALuint own, const Sound& played, int times, double from, double volume)
        : mixer(&on), source(own), sound(played), loops(std::max(times, 1)) {
        const bool forEver = loops >= loopsForEver;
        const std::vector<ALuint> rounds(forEver ? 1 : loops, sound.buffer);
        const double first = std::clamp(from * sound.rate / 1000, 0.0, sound.samples - 1.0);
        mixer->use();
        alSourceQueueBuffers(source, ALsizei(rounds.size()), rounds.data());
        alSourcei(source, AL_LOOPING, forEver);
        alSourcei(source, AL_SAMPLE_OFFSET, int(first));
        setVolume(volume);
        alSourcePlay(source);
    }

    double position() const override {
        if (!mixer) return lastPosition;
        const int sample = get(AL_SAMPLE_OFFSET);  // counted through all rounds; 0 at the end
        return sound.milliseconds(isOver() ? sound.samples : sample % sound.samples);
    }
    double volume() const override { return loudness; }
    void setVolume(double volume) override {
        loudness = volume;
        if (!mixer) return;
        mixer->use();
        alSourcef(source, AL_GAIN, float(std::clamp(volume, 0.0, 1.0)));
    }
    bool playing() const override { return mixer; }
    void stop() override {
        end = nullptr;
        leave();
    }
    void onEnd(std::function<void()> ended) override { end = std::move(ended); }

    bool isOver() const { return get(AL_SOURCE_STATE) != AL_PLAYING; }
    double left() const {  // milliseconds; negative if it never ends
        if (loops >= loopsForEver) return -1;
        const double sample = get(AL_SAMPLE_OFFSET);
        return isOver() ? 0 : sound.milliseconds(double(sound.samples) * loops - sample);
    }
    // Gives its source back, as there are not many.
    void leave() {
        if (!mixer) return;
        lastPosition = position();
        alDeleteSources(1, &source);
        mixer = nullptr;
    }
    void tellEnd() {
        if (const auto ended = std::exchange(end, nullptr)) ended();
    }

private:
    int get(ALenum what) const {
        mixer->use();
        int value = 0;
        alGetSourcei(source, what, &value);
        return value;
    }

    const Mixer* mixer;  // none once it is silent
    ALuint source;
    Sound sound;
    int loops;
    double loudness = 1, lastPosition = 0;
    std::function<void()> end;
};

class MixedSounds : public Sounds {
public:
    MixedSounds(std::filesystem::path where, bool onCard) : folder(std::move(where)), mixer(onCard) {}
    ~MixedSounds() override {
        stopAll();
        mixer.use();
        for (const auto& [name, sound] : decoded) alDeleteBuffers(1, &sound.buffer);
    }

    bool exists(std::string_view name) const override { return find(name).samples > 0; }

    ChannelRef play(std::string_view name, int loops, double from, double volume) override {
        const Sound& sound = find(name);
        if (!sound.samples) return {};
        mixer.use();
        ALuint source = 0;
        alGenSources(1, &source);
        if (!source) return {};  // hundreds are playing
        return voices.emplace_back(std::make_shared<Voice>(mixer, source, sound, loops, from, volume));
    }

    void stopAll() override {
        for (const auto& voice : voices) voice->stop();
    }
    double masterVolume() const override { return master; }
    void setMasterVolume(double volume) override {
        master = volume;
        mixer.use();
        alListenerf(AL_GAIN, float(std::clamp(volume, 0.0, 1.0)));
    }

    void advance(double milliseconds) override {
        std::erase_if(voices, [](const auto& voice) { return !voice->playing(); });
        if (voices.empty()) return;
        mixer.advance(milliseconds);

        std::vector<std::shared_ptr<Voice>> ended;
        std::ranges::copy_if(voices, std::back_inserter(ended), [](const auto& v) { return v->isOver(); });
        for (const auto& voice : ended) voice->leave();
        for (const auto& voice : ended) voice->tellEnd();  // may start and stop others
    }

    double untilNextEnd() const override {
        double next = -1;
        for (const auto& voice : voices)
            if (const double left = voice->playing() ? voice->left() : -1; left >= 0)
                next = next < 0 ? left : std::min(next, left);
        return next;
    }

private:
    // Decodes a file when it is first asked for. An unknown one has no samples.
    const Sound& find(std::string_view name) const {
        if (const auto known = decoded.find(name); known != decoded.end()) return known->second;
        const std::filesystem::path file = folder / (std::string(name) + ".ogg");
        Sound sound;
        std::error_code none;
        if (std::filesystem::is_regular_file(file, none)) sound = decode(file);
        return decoded.emplace(name, sound).first->second;
    }

    Sound decode(const std::filesystem::path& file) const {
        SF_INFO info{};
        SNDFILE* open = sf_open(file.c_str(), SFM_READ, &info);
        // Left and right in turn; a single channel goes to both, as alone it would play at half its loudness.
        std::vector<std::int16_t> samples;
        if (open && info.channels <= 2) {
            std::array<float, 4096> some;  // a damaged file may claim any length
            while (const auto count = sf_read_float(open, some.data(), some.size()))
                for (const float value : std::span(some).first(std::size_t(count))) {
                    const auto sample = std::int16_t(std::lrint(std::clamp(value, -1.0F, 1.0F) * 32767));
                    samples.push_back(sample);
                    if (info.channels == 1) samples.push_back(sample);
                }
        }
        sf_close(open);
        if (samples.empty() || sf_count_t(samples.size() / 2) != info.frames) {
            std::fprintf(stderr, "%s is damaged or no sound\n", file.c_str());
            return {};
        }
        Sound sound{.samples = int(samples.size() / 2), .rate = info.samplerate};
        mixer.use();
        alGenBuffers(1, &sound.buffer);
        alBufferData(sound.buffer, AL_FORMAT_STEREO16, samples.data(),
                     ALsizei(samples.size() * sizeof samples[0]), sound.rate);
        return sound;
    }

    std::filesystem::path folder;
    Mixer mixer;
    mutable std::map<std::string, Sound, std::less<>> decoded;
    std::vector<std::shared_ptr<Voice>> voices;
    double master = 1;
};

}  // namespace

std::unique_ptr<Sounds> openSounds(const std::string& folder, bool realDevice) {
    return std::make_unique<MixedSounds>(folder, realDevice);
}
