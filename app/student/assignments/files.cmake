add_feature(student/assignments
    SOURCES
        assignmentsscreen.cpp assignmentsscreen.h
        assignmentsubmission.cpp assignmentsubmission.h
        handins.cpp handins.h
        submissionuploads.cpp submissionuploads.h
    QML
        AssignmentCard.qml
        AssignmentSubmissionScreen.qml
        AssignmentsScreen.qml
        HandInCard.qml
        SubmissionFeedback.qml
    SINGLETONS
        AssignmentTexts.qml
)
