/*
 * Keeps drawn looks as images, found by a stamp computed from what they show. find() makes or
 * returns an entry and marks it with the current painting; draw() fills it, over several calls if
 * time is short. forgetUnseen() goes by those marks, so it belongs after the finds of a painting,
 * and it counts the bytes it frees for giveBackHoles().
 */
#include "stage/images.h"

#include <malloc.h>

#include <algorithm>
#include <cmath>
#include <functional>
#include <string>

Stamp stampOf(const TextState& text, Clip::Glow glow) {
    Stamp stamp = mix(std::hash<std::string>()(text.text), text.fontSize);
    // Without wrapping the width is left out, so such fields share an image whatever their width.
    stamp = mix(stamp, text.wrap ? text.width : -1);
    stamp = mix(stamp,
                std::uint64_t(text.colour) << 32 | std::uint64_t(text.firstLine) << 2 | unsigned(text.align));
    return mix(mix(stamp, glow.size), std::uint64_t(glow.colour));
}

Stamp stampOfContent(const Picture& picture) {
    Stamp stamp = 1;
    for (const Picture::Item& item : picture.items()) {
        // A header's length counts the header itself: a curve has length 4, the header and three
        // points.
        for (int i = 0; i < item.path->num_data; i += item.path->data[i].header.length) {
            const cairo_path_data_t* part = item.path->data + i;
            stamp = mix(stamp, std::uint64_t(part->header.type));
            for (int k = 1; k < part->header.length; k++)
                stamp = mix(mix(stamp, part[k].point.x), part[k].point.y);
        }
        for (const Picture::Paint* paint : {&item.fill, &item.line})
            for (double value : {double(paint->kind), paint->red, paint->green, paint->blue, paint->alpha})
                stamp = mix(stamp, value);
        stamp = mix(stamp, item.lineWidth);
    }
    return stamp;
}

// Limited before the cast, because converting a double beyond the range of int is undefined.
int wholePixel(double place) { return int(std::clamp(place, -1e8, 1e8)); }

// The margin of 0.1 leaves room for soft edges: 10.05 to 20.95 becomes 9 to 22. Without a
// rectangle the result is empty.
Pixels pixelsAround(const std::optional<Rect>& r) {
    if (!r) return {};
    return {wholePixel(std::floor(r->left - 0.1)), wholePixel(std::floor(r->top - 0.1)),
            wholePixel(std::ceil(r->right + 0.1)), wholePixel(std::ceil(r->bottom + 0.1))};
}

Pixels Look::ink() const {
    if (picture) return pixelsAround(picture->inkBounds(matrix));
    // Letters and their glow extend beyond the edge of the field.
    const TextSize size = measureText(*text);
    const double over = text->fontSize / 2 + glow.size;
    return pixelsAround(around(matrix, {-over, -over, size.width + over, size.height + over}));
}

static bool isOpaque(cairo_surface_t* image) {
    // Cairo may still hold back drawing; it must be finished before the pixels are read directly.
    cairo_surface_flush(image);
    const unsigned char* row = cairo_image_surface_get_data(image);
    const int columns = cairo_image_surface_get_width(image);
    for (int y = cairo_image_surface_get_height(image); y > 0;
         y--, row += cairo_image_surface_get_stride(image)) {
        const auto* pixels = reinterpret_cast<const std::uint32_t*>(row);
        // Alpha is the highest byte, so a smaller number means an alpha below 255.
        if (std::any_of(pixels, pixels + columns, [](std::uint32_t p) { return p < 0xFF000000u; }))
            return false;
    }
    return true;
}

void Images::clear() {
    all.clear();
    bytes = 0;
}

// A new stamp gets an empty image. References stay valid while others are added, until the image
// itself is dropped.
Image& Images::find(Stamp stamp) {
    Image& image = all[stamp];
    image.lastSeen = painting;
    return image;
}

bool Images::draw(Image& image, const Look& look, Clock::time_point until) {
    if (image.ready) return true;
    // `ink` must be set by now, as it gives the size. The surface is kept between calls, so its
    // bytes are counted once.
    if (!image.surface) {
        image.surface =
            cairo_image_surface_create(CAIRO_FORMAT_ARGB32, image.ink.width(), image.ink.height());
        bytes += image.bytes();
    }
    cairo_t* on = cairo_create(image.surface);
    cairo_translate(on, -image.ink.left, -image.ink.top);
    cairo_transform(on, &look.matrix);
    const std::size_t items = look.picture ? look.picture->items().size() : 0;
    bool inTime = true;
    // The time is checked after an item, so even a late call draws one and repeated calls come to
    // an end.
    for (; image.itemsDrawn < items && inTime; inTime = Clock::now() < until)
        Picture::paint(on, look.picture->items()[image.itemsDrawn++]);
    // A text has no items: it is drawn whole, whatever the time, and is ready at once.
    if (look.text) paintText(on, *look.text, look.glow);
    cairo_destroy(on);
    image.ready = image.itemsDrawn == items;
    if (image.ready) image.opaque = isOpaque(image.surface);
    return image.ready;
}

// Images out of sight may come back, as the poses of a loop do, so they stay for a while. If there are too
// many, all that are out of sight are dropped at once.
void Images::forgetUnseen(double mostBytes) {
    constexpr int patience = 250;  // paintings, or ten seconds
    constexpr std::size_t mostImages = 5000;
    const bool full = bytes >= mostBytes || all.size() >= mostImages;
    // Looks through the images at every 50th painting only, unless full. One last seen at painting
    // 100 survives 350 and goes at 400.
    if (!full && painting % (patience / 5) != 0) return;
    // Even when full, images seen in this painting stay, since its steps point to them.
    const int longAgo = full ? painting : painting - patience;
    std::erase_if(all, [&](const auto& entry) {
        if (entry.second.lastSeen >= longAgo) return false;
        bytes -= entry.second.bytes();
        holes += entry.second.bytes();
        return true;
    });
}

void Images::giveBackHoles() {
    constexpr double worthwhile = 1e6;
    // Smaller amounts add up over several calls until trimming pays.
    if (holes < worthwhile) return;
    malloc_trim(0);
    holes = 0;
}
