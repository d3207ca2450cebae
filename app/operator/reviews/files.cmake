add_feature(operator/reviews
    SOURCES
        accreditationreview.cpp accreditationreview.h
        titlereviews.cpp titlereviews.h
    QML
        AccreditationReviewPanel.qml
        AccreditationReviewRow.qml
        InstructorTitleRow.qml
        InstructorTitlesButton.qml
        InstructorTitlesDialog.qml
        ReviewAnswer.qml
)
