/*
 * Gives QML and C++ the same two lists: create() hands the QML engine the object that shared()
 * returns, so a change made on either side shows on both.
 */
#pragma once

#include "libraryvideo.h"
#include "shared.h"
#include "userlist.h"

/// The signed-in instructor's videos, newest first.
class VideoLibraryStore : public USER_LIST(LibraryVideo) {
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON

public:
    static VideoLibraryStore *create(QQmlEngine *, QJSEngine *) { return &shared<VideoLibraryStore>(); }

private:
    // The constructor is private, so the object has to come from shared().
    friend VideoLibraryStore &shared<VideoLibraryStore>();
    VideoLibraryStore();
};

/// The folders of that library, oldest first.
class VideoFoldersStore : public USER_LIST(VideoFolder) {
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON

public:
    static VideoFoldersStore *create(QQmlEngine *, QJSEngine *) { return &shared<VideoFoldersStore>(); }

private:
    friend VideoFoldersStore &shared<VideoFoldersStore>();
    VideoFoldersStore();
};
