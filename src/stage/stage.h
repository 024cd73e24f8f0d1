#pragma once

#include <algorithm>
#include <cmath>
#include <cstdint>
#include <filesystem>
#include <functional>
#include <map>
#include <memory>
#include <optional>
#include <string>
#include <string_view>
#include <vector>

#include "stage/clip.h"
#include "stage/sound.h"

typedef struct _cairo_surface cairo_surface_t;
struct Drawing;

// Behaviour that belongs to a drawing; made for each clip of that symbol.
struct ClipClass {
    // Scripts by frame number ("1"; in the first section only) or label; they run after the frame's marks.
    std::map<std::string, std::function<void()>, std::less<>> frames;
    std::map<std::string, std::function<void()>, std::less<>> functions;
    std::map<std::string, std::function<std::string()>, std::less<>> texts;
    std::function<void()> step;  // at each enter-frame event while the clip is on display
};

// The display runtime: shows drawn clips, plays their frames, says where things are, and provides input,
// sound, time and files. It knows nothing of the game built on it. Everything runs on one thread.
class Stage {
public:
    static constexpr double width = 800, height = 500;
    static constexpr int escapeKey = 27;
    static constexpr int beginAnew = 100;  // exit code: start over in this program, with a new stage

    struct Setup {
        std::filesystem::path art;  // folder of the drawings, root.svg in it
        // Instead of that folder: returns a drawing by its symbol. Lets stages share what was read once.
        std::function<const Drawing*(std::string_view symbol)> drawings;
        std::filesystem::path sounds;   // folder of the sound files
        std::filesystem::path files;    // private folder; empty: files are kept in memory
        std::filesystem::path desktop;  // desktop folder; empty: as above
        std::uint64_t seed = 1;
        std::string language = "es";  // of the device
        int touchPoints = 0;
        bool network = true;
        std::string date = "2026-01-01 00:00:00.000";  // initial date and time if there is no real clock
        std::function<double()> clock;  // real time in milliseconds; none: only run() and wait() advance it
        bool soundCard = false;
        std::function<void(const std::string&)> openAddress;  // hand an address to the browser
    };

    explicit Stage(Setup setup);
    ~Stage();
    Stage(const Stage&) = delete;
    Stage& operator=(const Stage&) = delete;

    // --- clips
    Clip root();
    // A new clip, not yet on display; an empty handle if the symbol is unknown.
    Clip make(std::string_view symbol, std::string_view name);
    Clip make(const Drawing& drawing);  // named like its drawing
    void readAhead(std::string_view symbol);  // loads its file in advance, as that takes a moment
    // Draws a hidden child of the root that will soon be shown, in the spare time between frames.
    void expect(Clip clip);
    // Call before the first frame, which puts the root on display.
    void setClass(std::string symbol, std::function<ClipClass(Clip)> makeClass);
    // Called for the marks of the frames that clips enter: "rest", "report", "walk Front", "language" ...
    std::function<void(Clip, const std::string& mark)> onMark;

    // --- time
    double frameRate() const;
    void setFrameRate(double framesASecond);  // also for the wait until the next frame
    double startFrameRate() const;            // 25: the rate until the program sets one
    double now() const;                       // milliseconds; never goes back
    struct Date {
        int year, month, day, hours, minutes, seconds, milliseconds;
    };
    Date date() const;
    double chance();  // random, evenly distributed in [0, 1)
    // Timers fire once, by the clock and not by frames.
    using Timer = int;
    Timer startTimer(double milliseconds, std::function<void()> fire);
    void stopTimer(Timer timer);

    // --- sound, files and the world outside
    Sounds& sounds();
    class Files& files();    // see files.h
    class Files& desktop();  // the player's desktop folder
    std::string clipboard() const;
    void setClipboard(std::string_view text);
    void openAddress(std::string_view address);         // http and https only; errors are ignored
    void askNetwork(std::function<void(bool)> answer);  // answers later, never inside the call
    const std::string& language() const;                // two letters
    int touchPoints() const;
    void setKeepAwake(bool);
    bool keepAwake() const;
    void setSystemPointer(bool shown);
    bool systemPointer() const;
    void exit(int code);
    std::optional<int> exitCode() const;
    std::function<bool()> mayClose;  // asked when the player closes the window; none: it closes

    // --- pointer
    Point pointer() const;  // on the stage; also updated between presses and beyond the edges
    // Milliseconds that the mouse has rested there. Nothing while a finger is used, nor after a press until
    // the mouse moves again.
    std::optional<double> mouseRests() const;

    // --- driven by the window program
    // Delivers the timers and ends of sounds that are due by the real clock, and runs a frame if one is due.
    void turn();
    double untilNextTurn() const;  // milliseconds until something is due
    void pointerMoved(Point onStage);
    void mouseMoved(Point onStage);  // over the stage, with no button held
    void send(On event, const Event& data = {});  // pressing Escape also sends backKey
    // Paints what has changed since the last painting of this surface, in device pixels, including the black
    // bars. Returns the areas that were painted.
    std::vector<Pixels> paint(cairo_surface_t* surface);
    // How the stage fits into a window of that size: scaled evenly and centred.
    struct Fit {
        double scale, left, top;
        Point toStage(Point inWindow) const {
            return {(inWindow.x - left) / scale, (inWindow.y - top) / scale};
        }
    };
    static Fit fit(int windowWidth, int windowHeight) {
        const double scale = std::min(windowWidth / width, windowHeight / height);
        return {scale, std::floor((windowWidth - width * scale) / 2),
                std::floor((windowHeight - height * scale) / 2)};
    }

    // --- driven without a window: the caller is the clock
    void run(int frames);
    void wait(double milliseconds);  // timers and ends of sounds, but no frames
    void press(double x, double y);
    void release(double x, double y);
    void tap(double x, double y);
    void key(int code);  // down, up
    // What would be painted, as text: path, frame, place, alpha.
    std::string shown();
    void picture(const std::filesystem::path& png, int pixelWidth = 800, int pixelHeight = 500);

private:
    friend class Clip;
    struct Inner;
    std::unique_ptr<Inner> inner;
};
