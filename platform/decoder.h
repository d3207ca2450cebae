#pragma once

#include <QImage>
#include <QList>
#include <QtConcurrentRun>
#include <stop_token>

struct DecoderAnswer;
struct DecoderQuestion;

namespace Platform {

/// Reads what others made, in a process of its own. What crashes there, takes too long, wants too much memory or is
/// stopped gives nothing. Every call waits for its answer.
class Decoder {
public:
    Decoder() = default;
    ~Decoder() { end(); }
    Q_DISABLE_COPY(Decoder)

    /// Has one of two decoders do something on another thread.
    template <class Work> static auto run(const std::stop_token &stop, Work work)
    {
        return QtConcurrent::run(&threads(), [stop, work] {
            thread_local Decoder decoder;
            decoder.m_stop = stop;
            return work(decoder);
        });
    }

    /// Of a PNG, JPEG or WebP as it stands upright; of anything else empty.
    QSize pictureSize(const QByteArray &file);
    /// Part of a picture that is scaled to a size.
    QImage drawPicture(const QByteArray &file, const QSize &size, const QRect &part);

    /// The sizes of a PDF's pages. None when nobody can read it, as without its password.
    QList<QSizeF> pdfPages(const QByteArray &file);
    QImage drawPdfPage(const QByteArray &file, int page, const QSize &size);

private:
    static QThreadPool &threads();
    bool start();
    void end();
    DecoderAnswer ask(const QByteArray &file, DecoderQuestion question);
    QImage askForImage(const QByteArray &file, const DecoderQuestion &question);
    bool receive(void *data, qint64 length);

    int m_process = 0;
    int m_socket = -1;
    QByteArray m_file; ///< what the process has
    std::stop_token m_stop;
};

}
