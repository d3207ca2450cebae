add_feature(forums/thread
    SOURCES
        forumthreadview.cpp forumthreadview.h
        forumvideo.cpp forumvideo.h
    QML
        ForumAvatar.qml
        ForumBubble.qml
        ForumFile.qml
        ForumPicture.qml
        ForumPostContent.qml
        ForumPostFiles.qml
        ForumThreadView.qml
        ForumVideo.qml
        ForumVideoDialog.qml
    SINGLETONS
        ForumDeletion.qml
)
