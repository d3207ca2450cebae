add_feature(review/drafts
    SOURCES
        comparison.cpp comparison.h
        draftreviewscreen.cpp draftreviewscreen.h
        pendingdraftsscreen.cpp pendingdraftsscreen.h
    QML
        ChangeList.qml
        DraftReviewScreen.qml
        PendingDraftsScreen.qml
        StepDetail.qml
)
