add_feature(instructor/grading
    SOURCES
        correction.cpp correction.h
        inbox.cpp inbox.h
        instructorassignmentsscreen.cpp instructorassignmentsscreen.h
        samplegradesscreen.cpp samplegradesscreen.h
        studentworkpage.cpp studentworkpage.h
        submissionreview.cpp submissionreview.h
    QML
        AdmissionForm.qml
        CorrectionFiles.qml
        DecisionResult.qml
        GradingForm.qml
        InboxAssignmentsPage.qml
        InboxCoursesPage.qml
        InstructorAssignmentsScreen.qml
        SampleGradesScreen.qml
        StudentWorkPage.qml
        SubmissionReview.qml
        WaitingColumn.qml
)
