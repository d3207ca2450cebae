add_feature(student/taken
    SOURCES
        takenproduct.cpp takenproduct.h
    QML
        TakenCourseRow.qml
        TakenProductCard.qml
        TakenProductsScreen.qml
)
