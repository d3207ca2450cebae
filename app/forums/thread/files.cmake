add_feature(forums/thread
    SOURCES
        forumquestions.cpp forumquestions.h
        forumthreadview.cpp forumthreadview.h
        forumvideo.cpp forumvideo.h
    QML
        ForumAvatar.qml
        ForumBubble.qml
        ForumFile.qml
        ForumPicture.qml
        ForumPostContent.qml
        ForumPostFiles.qml
        ForumQuestionList.qml
        ForumQuestionRow.qml
        ForumQuestionsScreen.qml
        ForumThreadView.qml
        ForumVideo.qml
        ForumVideoDialog.qml
        StaffQuestionFeed.qml
        StudentQuestionPanel.qml
)
