add_feature(subjects/people
    SOURCES
        instructorprofile.cpp instructorprofile.h
        studentpickerdialog.cpp studentpickerdialog.h
        verifiedseal.cpp verifiedseal.h
    QML
        GeneratedCredentialsDialog.qml
        InstructorCard.qml
        InstructorProfileSheet.qml
        InstructorSheet.qml
        PersonNameFields.qml
        ProfileBadgeTile.qml
        SocialLinks.qml
        StudentPasswordDialog.qml
        StudentPickerDialog.qml
        VerifiedTitleSeal.qml
)
