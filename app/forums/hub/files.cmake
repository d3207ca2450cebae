add_feature(forums/hub
    SOURCES
        forummoderators.cpp forummoderators.h
        forumquestions.cpp forumquestions.h
        forumsscreen.cpp forumsscreen.h
    QML
        CourseForums.qml
        ForumCourseList.qml
        ForumCourseRow.qml
        ForumModeratorRow.qml
        ForumModeratorsPanel.qml
        ForumQuestionCard.qml
        ForumQuestionList.qml
        ForumQuestionRow.qml
        ForumQuestionText.qml
        ForumReplyCount.qml
        ForumsPart.qml
        ForumsScreen.qml
        StaffQuestionFeed.qml
        StudentQuestionPanel.qml
)
