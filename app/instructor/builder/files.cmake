add_feature(instructor/builder
    SOURCES
        chapterpicture.cpp chapterpicture.h
        coursebuilderscreen.cpp coursebuilderscreen.h
        coursedocument.cpp coursedocument.h
        coursedocuments.cpp
        coursematerial.cpp coursematerial.h
        coursemerge.cpp coursemerge.h
        coursereview.cpp
        courseuploads.cpp courseuploads.h
        meetinglink.cpp meetinglink.h
        stepfiles.cpp stepfiles.h
        steptimes.h
        stepvideos.cpp stepvideos.h
        unfinishedteaching.cpp unfinishedteaching.h
        unsavedcourse.cpp unsavedcourse.h
    QML
        ArticleStepEditor.qml
        AssignmentStepEditor.qml
        ChapterEditor.qml
        CourseBuilderScreen.qml
        CourseMaterialEditor.qml
        CourseOutlineList.qml
        CourseStorePreview.qml
        DownloadStepEditor.qml
        LiveClassStepEditor.qml
        MeetingStepEditor.qml
        QuizQuestionEditor.qml
        QuizStepEditor.qml
        SharedText.qml
        StepEditor.qml
        StepField.qml
        StepFiles.qml
        StepNumber.qml
        StepParts.qml
        StepStart.qml
        StepSwitch.qml
        StepText.qml
        UnfinishedWork.qml
        VideoArrivalRow.qml
        VideoStepEditor.qml
)
