#pragma once

#include <QImage>
#include <unistd.h>

// What the program and its decoder say to each other over one socket.

struct DecoderQuestion {
    enum Kind : qint32 { PictureSize, Picture, PdfPages, PdfPage };

    Kind kind;
    qint32 page = 0;
    QSize size = {}; ///< of the whole picture or page
    QRect part = {}; ///< of that what is wanted
    qint64 length = 0; ///< of the file's content, which follows; without any it is the file of the last question
};

struct DecoderAnswer {
    QSize size = {}; ///< of a picture
    qint32 isTransparent = false;
    qint64 length = 0; ///< of what follows
};

inline QImage::Format formatOf(bool isTransparent)
{
    return isTransparent ? QImage::Format_ARGB32_Premultiplied : QImage::Format_RGB32;
}

/// False when the other side is gone.
template <auto transfer, class Data> bool transferAll(int socket, Data *data, qint64 length)
{
    for (qint64 done = 0; done < length;) {
        const ssize_t part = transfer(socket, data + done, size_t(length - done));
        if (part == 0 || (part < 0 && errno != EINTR))
            return false;
        done += std::max<ssize_t>(part, 0);
    }
    return true;
}
