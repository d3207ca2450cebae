#pragma once

#include "videotransfer.h"

/// Follows a video that has arrived until it can be played, or for five minutes: then the service goes on alone.
Task<> followProcessing(VideoUploadGrant grant, std::stop_token stop);

/// Says in the library why a video won't come. It is of no more use when that fails as well.
Task<> markVideoFailed(QString videoId, QString why);

/// Has the backend compare the library with the video service.
Task<> reconcileVideos();
