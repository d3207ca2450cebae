#pragma once

#include <QByteArray>

namespace Platform {

/// png, jpeg or webp by the first bytes of a file; empty for anything else. These are what the program shows and sends.
inline QByteArray pictureFormat(const QByteArray &file)
{
    return file.startsWith("\x89PNG\r\n")                     ? "png"
        : file.startsWith("\xff\xd8\xff")                     ? "jpeg"
        : file.startsWith("RIFF") && file.mid(8, 4) == "WEBP" ? "webp"
                                                              : "";
}

}
