#pragma once

#include <QColor>

/// The contrast of two opaque colours: 1 when they are alike, 21 for black on white.
double contrast(const QColor &one, const QColor &other);

/// `from` moved towards `to` by a fraction of 0 to 1.
QColor mixed(const QColor &from, const QColor &to, double fraction);

/// The colour of text on a fill: near-black or white, whichever is easier to read.
QColor textOn(const QColor &fill);

/// The colour as a fill that carries text. A middle tone, on which neither white nor black stands out, is deepened until
/// white does.
QColor fillUnderText(const QColor &color);

/// The colour itself where it can be read on the background, otherwise the nearest darker or lighter tone that can.
QColor readableOn(const QColor &background, const QColor &color);
