#include "stage/sound.h"

#define AL_ALEXT_PROTOTYPES
#include <AL/al.h>
#include <AL/alc.h>
#include <AL/alext.h>
#include <AL/efx.h>

#include <algorithm>
#include <array>
#include <cstdint>
#include <cstdio>
#include <filesystem>
#include <iterator>
#include <limits>
#include <set>
#include <span>
#include <stdexcept>
#include <utility>
#include <vector>

#include "stage/sound_file.h"

namespace {

// Mixes the sounds: on the sound card, or on a silent device that advances only when told to.
class Mixer {
public:
    Mixer(bool onCard, std::vector<float>* recording) : record(recording) {
        if (onCard && (device = alcOpenDevice(nullptr))) {
            // No simulated surround sound for headphones, and no effects.
            constexpr ALCint plain[] = {ALC_HRTF_SOFT, ALC_FALSE, ALC_MAX_AUXILIARY_SENDS, 0, 0};
            context = alcCreateContext(device, plain);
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

    // Call before using OpenAL: another stage may have selected its own mixer meanwhile.
    void use() const { alcMakeContextCurrent(context); }

    // False if only the lengths of the sounds matter, not their contents.
    bool listenedTo() const { return !unheard || record; }

    bool onCard() const { return !unheard; }
    bool lostItsCard() const {
        ALCint connected = ALC_TRUE;
        if (!unheard) alcGetIntegerv(device, ALC_CONNECTED, 1, &connected);
        return !connected;
    }

    void advance(double milliseconds) {
        if (!unheard) return;
        constexpr double rounding = 1e-6;
        due += milliseconds * rate / 1000;
        std::array<float, 1024> mixed;
        while (due + rounding >= 1) {
            const int samples = int(std::min(due + rounding, double(mixed.size())));
            alcRenderSamplesSOFT(device, mixed.data(), samples);
            if (record) record->insert(record->end(), mixed.begin(), mixed.begin() + samples);
            due -= samples;
        }
    }

private:
    static constexpr int rate = 44100;  // the rate of our files, so that they end exactly
    ALCdevice* device = nullptr;
    ALCcontext* context = nullptr;
    std::vector<float>* record;
    bool unheard = false;
    double due = 0;  // samples
};

// A playing file. It is decoded slightly ahead of what is heard, in pieces that are reused. Samples are
// counted through all loops.
class Playback : public Channel {
public:
    static constexpr int pieceLength = 4096, piecesAhead = 16;  // one and a half seconds

    Playback(SoundFile opened, int loops, double from, double volume)
        : file(std::move(opened)),
          end(loops < loopsForEver ? std::int64_t(file.length()) * std::max(loops, 1) : never),
          loudness(volume) {
        decoded = std::int64_t(std::clamp(from * file.rate() / 1000, 0.0, file.length() - 1.0));
    }

    // Continues from its position. False if hundreds of sounds are already playing.
    bool join(const Mixer& joined) {
        joined.use();
        alGenSources(1, &source);
        if (!source) return false;
        mixer = &joined;
        unused.resize(piecesAhead);
        alGenBuffers(piecesAhead, unused.data());
        setVolume(loudness);
        if (decoded) file.moveTo(int(decoded % file.length()));
        takenBack = decoded;
        feed();
        return true;
    }
    // Frees its OpenAL source, as there are not many.
    void leave() {
        if (!mixer) return;
        decoded = heard();
        mixer->use();
        alSourceStop(source);
        takeBackPieces();
        alDeleteSources(1, &source);
        alDeleteBuffers(piecesAhead, unused.data());
        mixer = nullptr;
    }
    // Must be called again before all that was decoded has been heard.
    void feed() {
        if (!playing()) return;
        takeBackPieces();
        if (unused.size() < piecesAhead / 2 || decoded == end) return;  // decoding many at once is faster
        for (; !unused.empty() && decoded < end; unused.pop_back()) queue(unused.back());
        // The source is stopped at first, and after a delay longer than what was decoded ahead.
        if (get(AL_SOURCE_STATE) != AL_PLAYING) alSourcePlay(source);
    }

    double position() const override {
        const std::int64_t sample = heard();
        return milliseconds(sample == end ? file.length() : sample % file.length());
    }
    double volume() const override { return loudness; }
    void setVolume(double volume) override {
        loudness = volume;
        if (!playing()) return;
        mixer->use();
        alSourcef(source, AL_GAIN, float(std::clamp(volume, 0.0, 1.0)));
    }
    bool playing() const override { return mixer && !fading; }
    void stop() override {
        ended = nullptr;
        if (!playing()) return;
        if (!mixer->listenedTo()) return leave();
        decoded = heard();
        alSourcef(source, AL_GAIN, 0);
        fading = 50;
    }
    // Stopped abruptly, a sound would click: the mixer needs a moment to turn it down.
    void fade(double milliseconds) {
        if (fading && (fading = std::max(fading - milliseconds, 0.0)) == 0) leave();
    }
    void onEnd(std::function<void()> tell) override { ended = std::move(tell); }

    bool silent() const { return !mixer; }
    bool isOver() const { return end != never && playing() && heard() == end; }
    double left() const { return end == never ? -1 : milliseconds(end - heard()); }
    void tellEnd() {
        if (const auto tell = std::exchange(ended, nullptr)) tell();
    }

private:
    static constexpr std::int64_t never = std::numeric_limits<std::int64_t>::max();

    double milliseconds(std::int64_t samples) const { return 1000 * double(samples) / file.rate(); }

    std::int64_t heard() const {
        if (!playing()) return decoded;
        const int sinceTakenBack = get(AL_SAMPLE_OFFSET);
        return get(AL_SOURCE_STATE) == AL_PLAYING ? takenBack + sinceTakenBack : decoded;
    }
    void queue(ALuint piece) {
        std::array<float, std::size_t(2 * pieceLength)> ears{};
        const int length = int(std::min<std::int64_t>(pieceLength, end - decoded));
        if (mixer->listenedTo()) file.read(std::span(ears).first(std::size_t(2 * length)));
        alBufferData(piece, AL_FORMAT_STEREO_FLOAT32, ears.data(), ALsizei(2 * length * sizeof ears[0]),
                     file.rate());
        alSourceQueueBuffers(source, 1, &piece);
        decoded += length;
    }
    void takeBackPieces() {
        for (int done = get(AL_BUFFERS_PROCESSED); done > 0; done--) {
            alSourceUnqueueBuffers(source, 1, &unused.emplace_back());
            takenBack = std::min(takenBack + pieceLength, decoded);  // only the last one is shorter
        }
    }
    int get(ALenum what) const {
        mixer->use();
        int value = 0;
        alGetSourcei(source, what, &value);
        return value;
    }

    SoundFile file;
    std::int64_t end, decoded = 0, takenBack = 0;
    const Mixer* mixer = nullptr;  // none when it is silent
    double fading = 0;             // milliseconds until a stopped sound is silent
    ALuint source = 0;
    std::vector<ALuint> unused;  // pieces
    double loudness;
    std::function<void()> ended;
};

class MixedSounds : public Sounds {
public:
    MixedSounds(std::filesystem::path where, bool onCard, std::vector<float>* recording)
        : folder(std::move(where)),
          record(recording),
          mixer(std::make_unique<Mixer>(onCard, record)),
          hadCard(mixer->onCard()) {}
    ~MixedSounds() override {
        for (const auto& playback : playbacks) playback->leave();
    }

    bool exists(std::string_view name) const override { return bool(open(name)); }

    ChannelRef play(std::string_view name, int loops, double from, double volume) override {
        SoundFile file = open(name);
        if (!file) return {};
        const auto playback = std::make_shared<Playback>(std::move(file), loops, from, volume);
        if (!playback->join(*mixer)) return {};
        return playbacks.emplace_back(playback);
    }

    void stopAll() override {
        for (const auto& playback : playbacks) playback->stop();
    }
    double masterVolume() const override { return master; }
    void setMasterVolume(double volume) override {
        master = volume;
        mixer->use();
        alListenerf(AL_GAIN, float(std::clamp(volume, 0.0, 1.0)));
    }
    bool onCard() const override { return mixer->onCard(); }

    void advance(double milliseconds) override {
        std::erase_if(playbacks, [](const auto& playback) { return playback->silent(); });
        if (playbacks.empty()) return;
        seekCard(milliseconds);
        constexpr double longest = 200;  // much less than is decoded ahead
        for (; milliseconds > 0; milliseconds -= longest) {
            const double step = std::min(milliseconds, longest);
            mixer->advance(step);
            for (const auto& playback : playbacks) {
                playback->feed();
                playback->fade(step);
            }
        }

        std::vector<std::shared_ptr<Playback>> over;
        std::ranges::copy_if(playbacks, std::back_inserter(over), [](const auto& v) { return v->isOver(); });
        for (const auto& playback : over) playback->leave();
        for (const auto& playback : over) playback->tellEnd();  // may start and stop others
    }

    double untilNextEnd() const override {
        double next = -1;
        for (const auto& playback : playbacks)
            if (const double left = playback->playing() ? playback->left() : -1; left >= 0)
                next = next < 0 ? left : std::min(next, left);
        return next;
    }

private:
    SoundFile open(std::string_view name) const {
        const std::filesystem::path path = folder / (std::string(name) + ".ogg");
        SoundFile file(path);
        std::error_code none;
        if (!file && std::filesystem::is_regular_file(path, none) && damaged.insert(path).second)
            std::fprintf(stderr, "%s is damaged or no sound\n", path.c_str());
        return file;
    }

    // A sound server that restarts takes a while to come back.
    void seekCard(double passed) {
        constexpr double betweenTries = 2000;
        if (mixer->lostItsCard()) {
            changeMixer(std::make_unique<Mixer>(true, record));
            sinceTry = 0;
        } else if (hadCard && !mixer->onCard() && (sinceTry += passed) > betweenTries) {
            if (auto found = std::make_unique<Mixer>(true, record); found->onCard())
                changeMixer(std::move(found));
            sinceTry = 0;
        }
    }
    // All sounds continue where they were: on another card if there is one, else silently, so that their ends
    // are still reported.
    void changeMixer(std::unique_ptr<Mixer> next) {
        for (const auto& playback : playbacks) playback->leave();
        mixer = std::move(next);
        setMasterVolume(master);
        for (const auto& playback : playbacks) playback->join(*mixer);
    }

    std::filesystem::path folder;
    std::vector<float>* record;
    std::unique_ptr<Mixer> mixer;
    bool hadCard;
    double sinceTry = 0;  // milliseconds since a card was last looked for
    std::vector<std::shared_ptr<Playback>> playbacks;
    double master = 1;
    mutable std::set<std::filesystem::path> damaged;  // already reported
};

}  // namespace

std::unique_ptr<Sounds> openSounds(const std::string& folder, bool realDevice, std::vector<float>* record) {
    return std::make_unique<MixedSounds>(folder, realDevice, record);
}
