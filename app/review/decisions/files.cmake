add_feature(review/decisions
    SOURCES
        coursedecisions.cpp coursedecisions.h
        reviewedtext.cpp reviewedtext.h
        reviewedcourse.cpp reviewedcourse.h
    QML
        DeleteCourseQuestion.qml
        ReviewedCourseRow.qml
        SendBackQuestion.qml
)
