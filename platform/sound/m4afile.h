#pragma once

#include "libav.h"

#include <QString>

/// Writes one channel of float samples as AAC. What fails throws std::runtime_error.
class M4aFile {
public:
    static constexpr int sampleRate = 44'100;

    explicit M4aFile(const QString &path);

    void write(const QByteArray &samples);
    void finish();
    qint64 sampleCount() const { return m_written + m_waiting.size() / qint64(sizeof(float)); }

private:
    struct Close {
        void operator()(AVFormatContext *file) const;
    };

    void encode(const QByteArray &samples);

    std::unique_ptr<AVFormatContext, Close> m_file;
    Codec m_encoder;
    QByteArray m_waiting; ///< less than a frame
    qint64 m_written = 0;
};
