add_feature(review/external
    SOURCES
        externalcontentscreen.cpp externalcontentscreen.h
    QML
        CourseOfferRow.qml
        ExternalContentScreen.qml
)
