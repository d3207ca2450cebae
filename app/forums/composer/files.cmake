add_feature(forums/composer
    SOURCES
        forumattachments.cpp forumattachments.h
        forumoutbox.cpp forumoutbox.h
        forumposteditor.cpp forumposteditor.h
    QML
        ForumCategoryMenu.qml
        ForumComposer.qml
        ForumPostEditor.qml
        ForumQuestionComposer.qml
        ForumReplyComposer.qml
        ForumTextTools.qml
    SINGLETONS
        ComposerHeights.qml
)
