/*
 * Folds numbers, doubles, addresses and matrices one after another into a running 64-bit stamp, so
 * the order of the calls counts.
 */
#pragma once

#include <cairo.h>

#include <bit>
#include <cstdint>

// Two things with the same stamp look the same.
using Stamp = std::uint64_t;

inline Stamp mix(Stamp stamp, std::uint64_t with) {
    stamp = (stamp ^ with) * 0x9E3779B97F4A7C15u;
    return stamp ^ stamp >> 32;
}
// Goes by the bits, so 0.0 and -0.0 give different stamps.
inline Stamp mix(Stamp stamp, double with) { return mix(stamp, std::bit_cast<std::uint64_t>(with)); }
inline Stamp mix(Stamp stamp, const void* with) {
    return mix(stamp, std::uint64_t(reinterpret_cast<std::uintptr_t>(with)));
}
inline Stamp mix(Stamp stamp, const cairo_matrix_t& with) {
    for (double value : {with.xx, with.yx, with.xy, with.yy, with.x0, with.y0}) stamp = mix(stamp, value);
    return stamp;
}
