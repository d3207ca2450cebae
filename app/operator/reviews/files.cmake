add_feature(operator/reviews
    SOURCES
        accreditationreview.cpp accreditationreview.h
    QML
        AccreditationReviewPanel.qml
        AccreditationReviewRow.qml
)
