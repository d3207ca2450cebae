#pragma once

#include <QString>

/// The drawing in a data address, or the text itself when it is one already.
QString svgFromDataUrl(const QString &text);

/// A data address for Image with the shapes of a QR code, or nothing when there are none. What else an SVG file can hold,
/// such as links to other files, stays behind.
QString qrCodeImage(const QString &svg);
