/*
 * Turns a sound file into the speaker's samples as they are asked for. readData() calls decode()
 * until it has enough; decode() feeds packets to the decoder and hands each frame to add(), which
 * converts it and appends it to m_samples. goTo() empties this chain and sets m_from, before which
 * add() drops frames. The public steps renew a deadline that libav checks while it reads.
 */
#include "soundfile.h"

constexpr AVRational milliseconds{1, 1000};
// In bytes, 33554432, for a single allocation.
constexpr size_t largestTable = 32 << 20; // a file may claim to have billions of samples
// In milliseconds, for one opening, jump or read.
constexpr int longestSearch = 500;
// Made into what the speaker takes, a second of other sounds would fill the memory.
constexpr int lowestRate = 4000, highestRate = 384'000;

// These are libav's packed formats, with the channels interleaved as Qt expects them.
static AVSampleFormat sampleFormat(const QAudioFormat &format)
{
    switch (format.sampleFormat()) {
    case QAudioFormat::UInt8:
        return AV_SAMPLE_FMT_U8;
    case QAudioFormat::Int16:
        return AV_SAMPLE_FMT_S16;
    case QAudioFormat::Int32:
        return AV_SAMPLE_FMT_S32;
    case QAudioFormat::Float:
        return AV_SAMPLE_FMT_FLT;
    default:
        throw std::runtime_error("The speaker takes no known samples");
    }
}

SoundFile::SoundFile(const QString &path, const QAudioFormat &format) : m_format(format), m_samplesWanted(sampleFormat(format))
{
    // This limit holds for libav in the whole process.
    av_max_alloc(largestTable);
    m_patience.setRemainingTime(longestSearch);
    AVFormatContext *file = avformat_alloc_context();
    // libav asks this during later reads too, so the deadline is a member, declared before the
    // file in order to outlive it.
    file->interrupt_callback = {
        [](void *patience) { return int(static_cast<QDeadlineTimer *>(patience)->hasExpired()); }, &m_patience};
    // A playlist under another name would read further files and addresses.
    file->format_whitelist = av_strdup("mov,mp3,wav,aac");
    // Copies, because libav frees these together with the file.
    file->protocol_whitelist = av_strdup("file");
    // On failure this frees the context itself, so m_file takes it only afterwards.
    checked(avformat_open_input(&file, path.toUtf8().constData(), nullptr, nullptr));
    m_file.reset(file);
    checked(avformat_find_stream_info(file, nullptr));
    const AVCodec *codec = nullptr;
    m_stream = checked(av_find_best_stream(file, AVMEDIA_TYPE_AUDIO, -1, -1, &codec, 0));
    const AVStream *stream = file->streams[m_stream];
    m_decoder.reset(avcodec_alloc_context3(codec));
    checked(avcodec_parameters_to_context(m_decoder.get(), stream->codecpar));
    checked(avcodec_open2(m_decoder.get(), codec, nullptr));

    // A stream without a duration uses the file's, in microseconds. If that is unknown too it is a
    // negative number and becomes 0. 441000 units of 1/44100 s are 10000 ms.
    m_duration = int(std::max<qint64>(0,
        stream->duration != AV_NOPTS_VALUE ? av_rescale_q(stream->duration, stream->time_base, milliseconds)
                                           : av_rescale_q(file->duration, {1, AV_TIME_BASE}, milliseconds)));
    // The first frame is decoded now, so that a file without usable sound fails here and not while
    // it plays.
    if (!decode())
        throw std::runtime_error("The speaker can't take this sound");
    // With a buffer of its own QIODevice would still give out old samples after goTo().
    open(ReadOnly | Unbuffered);
}

void SoundFile::goTo(int time)
{
    m_patience.setRemainingTime(longestSearch);
    const AVStream &stream = *m_file->streams[m_stream];
    // Streams needn't start at 0: in units of 1/44100 s, 2000 ms is 88200, and with a start time
    // of 1105 it is 89305.
    m_from = av_rescale_q(time, milliseconds, stream.time_base) + (stream.start_time != AV_NOPTS_VALUE ? stream.start_time : 0);
    // Lands at or before the time, and add() leaves out the rest. Where that fails, reading starts
    // over at the first byte.
    if (av_seek_frame(m_file.get(), m_stream, m_from, AVSEEK_FLAG_BACKWARD) < 0)
        av_seek_frame(m_file.get(), m_stream, 0, AVSEEK_FLAG_BYTE);
    // Also lets the decoder take packets again after it was told of the end.
    avcodec_flush_buffers(m_decoder.get());
    m_samples.clear();
    m_ended = false;
}

qint64 SoundFile::readData(char *data, qint64 size)
{
    m_patience.setRemainingTime(longestSearch);
    // One decode() may add nothing, as before m_from, so this goes on until there is enough or the
    // sound ends.
    while (m_samples.size() < size && !m_ended)
        m_ended = !decode();
    size = std::min<qint64>(size, m_samples.size());
    std::copy_n(m_samples.constData(), size, data);
    m_samples.remove(0, size);
    return size;
}

/// Adds the next samples. False at the end.
bool SoundFile::decode()
{
    const Frame frame(av_frame_alloc());
    const Packet packet(av_packet_alloc());
    int result;
    // EAGAIN means that the decoder needs another packet before it can give a frame.
    while ((result = avcodec_receive_frame(m_decoder.get(), frame.get())) == AVERROR(EAGAIN)) {
        av_packet_unref(packet.get());
        // The end of the file, an error and an expired deadline count alike: the null packet makes
        // the decoder give out the frames it still holds, and then report the end.
        if (av_read_frame(m_file.get(), packet.get()) < 0)
            avcodec_send_packet(m_decoder.get(), nullptr);
        else if (packet->stream_index == m_stream)
            avcodec_send_packet(m_decoder.get(), packet.get());
    }
    if (result < 0)
        return false;
    return add(*frame);
}

/// A sound may go on with other channels than it began with.
bool SoundFile::prepareFor(AVFrame &frame)
{
    const std::tuple given(frame.ch_layout.nb_channels, frame.format, frame.sample_rate);
    // The converter is kept while frames stay alike, and made anew when the channel count, the
    // sample format or the rate changes.
    if (m_converter && m_converted == given)
        return true;
    AVChannelLayout channels;
    av_channel_layout_default(&channels, m_format.channelCount());
    SwrContext *converter = nullptr;
    const int result = swr_alloc_set_opts2(&converter, &channels, m_samplesWanted, m_format.sampleRate(), &frame.ch_layout,
        AVSampleFormat(frame.format), frame.sample_rate, 0, nullptr);
    // Owned before the result is looked at, so that a converter that can't be started is freed as
    // well.
    m_converter.reset(converter);
    m_converted = given;
    if (result < 0 || swr_init(converter) < 0)
        m_converter.reset();
    return m_converter != nullptr;
}

bool SoundFile::add(AVFrame &frame)
{
    if (frame.sample_rate < lowestRate || frame.sample_rate > highestRate || !prepareFor(frame))
        return false;
    const qint64 length = av_rescale_q(frame.nb_samples, {1, frame.sample_rate}, m_file->streams[m_stream]->time_base);
    // True, since the sound goes on after a dropped frame. With m_from at 88200 and frames of 1024
    // in units of 1/44100 s, the one at 87040 ends at 88064 and is dropped; the next ends at 89088
    // and is kept whole.
    if (frame.pts != AV_NOPTS_VALUE && frame.pts + length <= m_from)
        return true;
    // Room for the most that can come out, with what the converter held back from earlier frames.
    QByteArray samples(m_format.bytesForFrames(swr_get_out_samples(m_converter.get(), frame.nb_samples)), Qt::Uninitialized);
    auto *out = reinterpret_cast<uint8_t *>(samples.data());
    const int count = swr_convert(m_converter.get(), &out, m_format.framesForBytes(int(samples.size())),
        const_cast<const uint8_t **>(frame.extended_data), frame.nb_samples);
    // The count is for each channel, so two channels of 16 bits take 4 bytes apiece. It is 0 while
    // the converter holds samples back and negative on an error, and then nothing is added.
    if (count > 0)
        m_samples += samples.first(m_format.bytesForFrames(count));
    return true;
}
