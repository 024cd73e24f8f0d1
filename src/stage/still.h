#pragma once

#include "stage/drawing.h"

// Drawings as they were drawn, without a stage: every clip in them stands on its first frame.

bool boundsOf(const Piece& piece, const cairo_matrix_t& to, Rect& result);
bool boundsOf(const Frame& frame, const cairo_matrix_t& to, Rect& result);
bool contains(const Piece& piece, Point inParent);
void paint(cairo_t* on, const Piece& piece);
void paint(cairo_t* on, const Frame& frame);
