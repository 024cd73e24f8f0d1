/*
 * Runs the game: it joins the clock, sounds, events, frames and painter in Inner, and offers them
 * to the scripts through Stage. A window program passes input to send(), calls turn() to deliver
 * timers and run a frame when one is due, sleeps for untilNextTurn() and paints. Without a window,
 * run() and wait() move the time on instead, and shown() and picture() tell what is on display.
 * Both ways end in runFrame() and share `lastFrame`, and both stop running frames once exit() has
 * set a code.
 */
#include "stage/stage.h"

#include <chrono>
#include <cstdio>
#include <ctime>
#include <stdexcept>

#include "stage/inner.h"

namespace {

// Root of a stage without drawings.
const Drawing& emptyDrawing() {
    // Static, so that the returned reference stays valid.
    static const Drawing drawing{
        .symbol = "root", .sections = {{"", {{.pieces = std::make_shared<const std::vector<Piece>>()}}}}};
    return drawing;
}

Stage::Date readDate(const std::string& text) {
    Stage::Date date{};
    // All seven numbers are needed: "2001-02-03 04:05:06" gives six and is refused. The last one
    // counts milliseconds as written, so ".5" means 5 of them, not half a second. Ranges are not
    // checked here.
    if (std::sscanf(text.c_str(), "%d-%d-%d %d:%d:%d.%d", &date.year, &date.month, &date.day, &date.hours,
                    &date.minutes, &date.seconds, &date.milliseconds) != 7)
        throw std::invalid_argument("No date: " + text);
    return date;
}

Stage::Date later(const Stage::Date& date, double milliseconds) {
    using namespace std::chrono;
    const auto day =
        sys_days(year(date.year) / month(unsigned(date.month)) / std::chrono::day(unsigned(date.day)));
    // Everything is added up as one count of milliseconds and then split again, so that overflow
    // carries into minutes, days and years: 250 ms after 2024-02-28 23:59:59.900 is 2024-02-29
    // 00:00:00.150. Fractions of a millisecond are dropped.
    const auto then = time_point_cast<std::chrono::milliseconds>(day) + hours(date.hours) +
                      minutes(date.minutes) + seconds(date.seconds) +
                      std::chrono::milliseconds(date.milliseconds + long(milliseconds));
    const auto midnight = floor<days>(then);
    const year_month_day on(midnight);
    const hh_mm_ss at(then - midnight);
    return {int(on.year()),
            int(unsigned(on.month())),
            int(unsigned(on.day())),
            int(at.hours().count()),
            int(at.minutes().count()),
            int(at.seconds().count()),
            int(at.subseconds().count())};
}

Stage::Date today() {
    const auto now = std::chrono::system_clock::now();
    const std::time_t time = std::chrono::system_clock::to_time_t(now);
    std::tm at{};
    localtime_r(&time, &at);
    // std::tm has no field for milliseconds, so they come from the same instant `now`, to match
    // the seconds.
    const auto part = std::chrono::floor<std::chrono::milliseconds>(now.time_since_epoch()).count() % 1000;
    return {at.tm_year + 1900, at.tm_mon + 1, at.tm_mday, at.tm_hour, at.tm_min, at.tm_sec, int(part)};
}

bool isWebAddress(std::string_view address) {
    // Refuses spaces and control characters anywhere in the address. The letters are unsigned, as
    // bytes above 127 could otherwise be negative and would be refused too.
    for (unsigned char letter : address)
        if (letter <= ' ' || letter == 127) return false;
    std::string start(address.substr(0, 8));
    for (char& letter : start)
        if (letter >= 'A' && letter <= 'Z') letter += 'a' - 'A';
    return start.starts_with("http://") || start == "https://";
}

// Lists what would be painted of a clip and all below it, one line each.
void describe(const Node& node, const std::string& path, std::string& lines) {
    // Returning here leaves out everything below the clip as well.
    if (!node.visible || node.alpha <= 0 || node.masking) return;
    // Shapes and the root get no line of their own, but their children are still visited. The
    // root's name is also left out of the paths, so a clip b inside a is listed as "a.b".
    if (node.kind != Clip::Kind::shape && node.parent) {
        const Place& place = node.place;
        lines += path + node.name + " " + std::to_string(node.frame) + " at " + numberText(place.x) + " " +
                 numberText(place.y);
        if (place.scaleX != 1 || place.scaleY != 1)
            lines += " scale " + numberText(place.scaleX) + " " + numberText(place.scaleY);
        if (place.rotation != 0) lines += " turned " + numberText(place.rotation);
        if (node.alpha != 1) lines += " alpha " + numberText(node.alpha);
        if (node.text) lines += " \"" + node.text->text + "\"";
        lines += "\n";
    }
    for (const Node* child : node.children)
        describe(*child, node.parent ? path + node.name + "." : "", lines);
}

}  // namespace

// Members are set up in the order of their declaration, and several of them read `setup`, `sounds`
// or `clock`, which therefore have to come first. `lastFrame` starts one beat in the past, so that
// the first frame is due at once.
Stage::Inner::Inner(Stage& stage, Setup given)
    : setup(std::move(given)),
      sounds(openSounds(setup.sounds.string(), setup.soundCard)),
      clock(setup.clock, *sounds),
      frames(stage, events, [this](std::string_view symbol) { return findDrawing(symbol); }),
      files(setup.files),
      desktop(setup.desktop),
      lastFrame(clock.now() - 1000 / frameRate),
      start(readDate(setup.date)),
      random(setup.seed) {
    // A function given in the setup takes precedence over the folder. The drawings are held by a
    // shared pointer because std::function must be able to copy what it captures.
    if (!setup.drawings && !setup.art.empty())
        setup.drawings = [all = std::make_shared<Drawings>(setup.art)](std::string_view symbol) {
            return all->find(symbol);
        };
    const Drawing* drawing = findDrawing("root");
    // A missing root is an error only if a folder was named; otherwise the stage starts with an
    // empty one.
    if (!drawing && !setup.art.empty()) throw DrawingError("There is no root.svg in " + setup.art.string());
    root = &frames.make(drawing ? *drawing : emptyDrawing(), "root");
}

const Drawing* Stage::Inner::findDrawing(std::string_view symbol) {
    return setup.drawings ? setup.drawings(symbol) : nullptr;
}

// Runs one frame of the whole game. The first one puts the root on display, so nothing moves on yet.
void Stage::Inner::runFrame() {
    // Handlers and scripts called below could ask for another frame through run() or turn(), which
    // would move the clips on in the middle of this one.
    if (inFrame) throw std::logic_error("A frame can't run inside a frame");
    inFrame = true;
    painter.beginFrame();
    const bool first = !root->displayed;
    if (first) frames.show(*root);

    // Handlers of enterFrame run before the clips move on, the scripts after it, and those of
    // exitFrame see the result of both.
    events.tell(On::enterFrame);
    if (!first) frames.moveOn();
    frames.runScripts();
    events.tell(On::exitFrame);
    inFrame = false;
}

Stage::Stage(Setup setup) : inner(std::make_unique<Inner>(*this, std::move(setup))) {}
Stage::~Stage() = default;

// --- clips

Clip Stage::root() { return Clip(inner->root); }

Clip Stage::make(std::string_view symbol, std::string_view name) {
    const Drawing* drawing = inner->findDrawing(symbol);
    // An unknown symbol gives an empty clip, not an exception.
    return drawing ? Clip(&inner->frames.make(*drawing, name)) : Clip();
}

Clip Stage::make(const Drawing& drawing) { return Clip(&inner->frames.make(drawing, drawing.symbol)); }

// The result is dropped, so this gains time only if the finder keeps what it has loaded.
void Stage::readAhead(std::string_view symbol) { inner->findDrawing(symbol); }
void Stage::expect(Clip clip) { inner->painter.expect(clip.node); }

void Stage::setClass(std::string symbol, std::function<ClipClass(Clip)> makeClass) {
    inner->frames.setClass(std::move(symbol), std::move(makeClass));
}

// --- time

double Stage::frameRate() const { return inner->frameRate; }

void Stage::setFrameRate(double framesASecond) {
    // Zero, negative numbers and NaN are ignored, as 1000 is divided by the rate to get the time
    // between frames.
    if (framesASecond > 0) inner->frameRate = framesASecond;
}

double Stage::startFrameRate() const { return 25; }
double Stage::now() const { return inner->clock.now(); }

// With a clock from the setup, this is the local time of the system. Otherwise it is the starting
// date plus the time of the stage, so that a run can be repeated with the same dates.
Stage::Date Stage::date() const { return inner->setup.clock ? today() : later(inner->start, now()); }

// Of 64 random bits, 53 remain, as many as a double holds exactly. Divided by 2 to the power of
// 53, they give a number from 0 up to, but never reaching, 1.
double Stage::chance() { return double(inner->random() >> 11) * 0x1p-53; }

Stage::Timer Stage::startTimer(double milliseconds, std::function<void()> fire) {
    return inner->clock.start(milliseconds, std::move(fire));
}

void Stage::stopTimer(Timer timer) { inner->clock.stop(timer); }

// --- sound, files and the world outside

Sounds& Stage::sounds() { return *inner->sounds; }
Files& Stage::files() { return inner->files; }
Files& Stage::desktop() { return inner->desktop; }
std::string Stage::clipboard() const { return inner->clipboard; }
void Stage::setClipboard(std::string_view text) { inner->clipboard = text; }

void Stage::openAddress(std::string_view address) {
    if (isWebAddress(address) && inner->setup.openAddress) inner->setup.openAddress(std::string(address));
}

void Stage::askNetwork(std::function<void(bool)> answer) {
    // The answer goes through a timer instead of being called from here, and `network` is copied
    // at the time of asking.
    startTimer(0, [answer = std::move(answer), network = inner->setup.network] { answer(network); });
}

const std::string& Stage::language() const { return inner->setup.language; }
int Stage::touchPoints() const { return inner->setup.touchPoints; }
void Stage::setKeepAwake(bool awake) { inner->keepAwake = awake; }
bool Stage::keepAwake() const { return inner->keepAwake; }
void Stage::setSystemPointer(bool shown) { inner->systemPointer = shown; }
bool Stage::systemPointer() const { return inner->systemPointer; }

void Stage::exit(int code) {
    // The first code counts; later calls change nothing.
    if (inner->exitCode) return;
    inner->exitCode = code;
    inner->clock.end();
}

std::optional<int> Stage::exitCode() const { return inner->exitCode; }

// --- driven by the window program

Point Stage::pointer() const { return inner->pointer; }

void Stage::turn() {
    const double now = inner->clock.now();
    inner->clock.deliver(now);
    // Read after the delivery, as a timer may have changed the frame rate, or called exit(), which
    // is why the code is tested below.
    const double beat = 1000 / inner->frameRate, due = inner->lastFrame + beat;
    if (inner->exitCode || inner->clock.now() < due) return;
    // At 25 frames a second and due at 1040, a turn at 1050 records 1040, so the next frame is due
    // at 1080 and the pace is kept. A turn at 1200 is more than a beat late and records 1200; the
    // frames missed are not made up for.
    inner->lastFrame = now - due < beat ? due : now;  // no burst of frames after a delay
    inner->runFrame();
}

double Stage::untilNextTurn() const {
    const double nextFrame = inner->lastFrame + 1000 / inner->frameRate;
    // Zero if something is already overdue, never negative.
    return std::max(0.0, std::min(nextFrame, inner->clock.nextDue()) - now());
}

void Stage::pointerMoved(Point onStage) {
    inner->pointer = onStage;
    // From now on mouseRests() has no value, until mouseMoved() is called again. A press or
    // release does this too, by way of send().
    inner->mouseRestsSince.reset();
}

void Stage::mouseMoved(Point onStage) {
    inner->pointer = onStage;
    inner->mouseRestsSince = now();
}

std::optional<double> Stage::mouseRests() const {
    if (!inner->mouseRestsSince) return {};
    return now() - *inner->mouseRestsSince;
}

void Stage::send(On event, const Event& data) {
    // Comes before the handlers are told, so that pointer() already gives them the new position.
    if (event == On::pointerDown || event == On::pointerUp) pointerMoved(data.point);
    inner->events.tell(event, data);
    // Escape counts as the back key as well, after the handlers of keyDown.
    if (event == On::keyDown && data.key == escapeKey) inner->events.tell(On::backKey, data);
}

std::vector<Pixels> Stage::paint(cairo_surface_t* surface) {
    return inner->painter.paint(*inner->root, surface, cairo_image_surface_get_width(surface),
                                cairo_image_surface_get_height(surface));
}

// --- driven without a window

void Stage::run(int frames) {
    for (int i = 0; i < frames && !inner->exitCode; i++) {
        // The rate is read anew for each frame, so a script that changes it affects the next wait.
        // Timers delivered here may call exit(), hence the second test before the frame.
        wait(1000 / inner->frameRate);
        inner->lastFrame = now();
        if (!inner->exitCode) inner->runFrame();
    }
}

// Delivers what falls due in this time, but runs no frame.
void Stage::wait(double milliseconds) { inner->clock.deliver(now() + milliseconds); }
void Stage::press(double x, double y) { send(On::pointerDown, {.point = {x, y}}); }
void Stage::release(double x, double y) { send(On::pointerUp, {.point = {x, y}}); }

void Stage::tap(double x, double y) {
    // No frame runs between press and release, so only event handlers notice that the pointer was
    // down.
    press(x, y);
    release(x, y);
}

void Stage::key(int code) {
    send(On::keyDown, {.key = code});
    send(On::keyUp, {.key = code});
}

std::string Stage::shown() {
    std::string lines;
    describe(*inner->root, "", lines);
    return lines;
}

void Stage::picture(const std::filesystem::path& png, int pixelWidth, int pixelHeight) {
    cairo_surface_t* surface = cairo_image_surface_create(CAIRO_FORMAT_ARGB32, pixelWidth, pixelHeight);
    // A painter of its own, so that the one for the window keeps its record of what it painted
    // there.
    Painter().paint(*inner->root, surface, pixelWidth, pixelHeight);
    // The status is kept so that the surface is freed before an exception leaves the function.
    const cairo_status_t status = cairo_surface_write_to_png(surface, png.c_str());
    cairo_surface_destroy(surface);
    if (status != CAIRO_STATUS_SUCCESS)
        throw std::runtime_error("Can't write " + png.string() + ": " + cairo_status_to_string(status));
}
