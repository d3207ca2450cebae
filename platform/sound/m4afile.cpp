/*
 * Encodes float samples to AAC and writes them into an MP4 container. write() gathers samples
 * until they fill a frame, encode() sends each frame through the encoder and its packets into the
 * file. finish() comes last and once: it empties the encoder, writes the index and closes the
 * file.
 */
#include "m4afile.h"

#include <QByteArray>

void M4aFile::Close::operator()(AVFormatContext *file) const
{
    // After finish() this is null already and nothing is closed twice.
    avio_closep(&file->pb);
    avformat_free_context(file);
}

M4aFile::M4aFile(const QString &path)
{
    const AVCodec *aac = avcodec_find_encoder(AV_CODEC_ID_AAC);
    m_encoder.reset(avcodec_alloc_context3(aac));
    m_encoder->sample_fmt = AV_SAMPLE_FMT_FLTP;
    m_encoder->sample_rate = sampleRate;
    m_encoder->bit_rate = 96'000;
    // MP4 keeps the encoder's setup in its header, not in the stream. The flag must be set before
    // the encoder is opened.
    m_encoder->flags |= AV_CODEC_FLAG_GLOBAL_HEADER;
    av_channel_layout_default(&m_encoder->ch_layout, 1);
    checked(avcodec_open2(m_encoder.get(), aac, nullptr));

    AVFormatContext *file = nullptr;
    checked(avformat_alloc_output_context2(&file, nullptr, "ipod", path.toUtf8().constData()));
    // Owned from here on, so that it is freed when a later step throws.
    m_file.reset(file);
    checked(avcodec_parameters_from_context(avformat_new_stream(file, aac)->codecpar, m_encoder.get()));
    checked(avio_open(&file->pb, path.toUtf8().constData(), AVIO_FLAG_WRITE));
    checked(avformat_write_header(file, nullptr));
}

void M4aFile::write(const QByteArray &samples)
{
    m_waiting += samples;
    // With frames of 1024 samples this is 4096 bytes: 10000 waiting bytes give two frames and
    // leave 1808.
    const qsizetype frame = m_encoder->frame_size * qsizetype(sizeof(float));
    while (m_waiting.size() >= frame) {
        const QByteArray next = m_waiting.first(frame);
        m_waiting.remove(0, frame);
        encode(next);
    }
}

void M4aFile::finish()
{
    // The last frame may be shorter. The bytes are taken out first, or sampleCount() would count
    // them twice.
    if (!m_waiting.isEmpty())
        encode(std::exchange(m_waiting, {}));
    encode({}); // gives out what the encoder still holds
    checked(av_write_trailer(m_file.get()));
    // Closed here, not in the deleter, so that a failure to write the rest is reported.
    checked(avio_closep(&m_file->pb));
}

void M4aFile::encode(const QByteArray &samples)
{
    const Frame frame(av_frame_alloc());
    frame->format = m_encoder->sample_fmt;
    frame->ch_layout = m_encoder->ch_layout;
    frame->nb_samples = int(samples.size() / qsizetype(sizeof(float)));
    // The frame only borrows the samples; the encoder copies data that comes without a reference
    // count.
    frame->data[0] = reinterpret_cast<uint8_t *>(const_cast<char *>(samples.data()));
    frame->pts = m_written;
    m_written += frame->nb_samples;
    // Null tells the encoder that the sound is over. It takes no more frames after that.
    checked(avcodec_send_frame(m_encoder.get(), samples.isEmpty() ? nullptr : frame.get()));

    const Packet packet(av_packet_alloc());
    // Ends when the encoder wants more samples or has given out everything, so one frame may yield
    // no packet.
    while (avcodec_receive_packet(m_encoder.get(), packet.get()) == 0) {
        av_packet_rescale_ts(packet.get(), {1, sampleRate}, m_file->streams[0]->time_base);
        checked(av_interleaved_write_frame(m_file.get(), packet.get()));
    }
}
