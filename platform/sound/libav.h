/*
 * Wraps libav's C interface for C++: error codes become exceptions, and its objects are freed by
 * smart pointers.
 */
#pragma once

#include <memory>
#include <stdexcept>

extern "C" {
#include <libavcodec/avcodec.h>
#include <libavformat/avformat.h>
#include <libswresample/swresample.h>
}

/// Throws the reason when a call to libav failed.
inline int checked(int result)
{
    char reason[AV_ERROR_MAX_STRING_SIZE];
    if (result < 0)
        throw std::runtime_error(av_make_error_string(reason, sizeof reason, result));
    return result;
}

// These functions take the address of a pointer and set it to null. Here that is the parameter, a
// copy, which the smart pointer doesn't miss.
template <auto free> struct LibavDeleter {
    template <class T> void operator()(T *object) const { free(&object); }
};
using Frame = std::unique_ptr<AVFrame, LibavDeleter<av_frame_free>>;
using Packet = std::unique_ptr<AVPacket, LibavDeleter<av_packet_free>>;
using Codec = std::unique_ptr<AVCodecContext, LibavDeleter<avcodec_free_context>>;
