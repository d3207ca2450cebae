add_feature(ui/people
    SOURCES
        instructorprofile.cpp instructorprofile.h
        institutiontexts.cpp institutiontexts.h
        verifiedaccreditations.cpp verifiedaccreditations.h
    QML
        AccreditationSeal.qml
        InstitutionTextsForm.qml
        InstructorCard.qml
        InstructorProfileSheet.qml
        InstructorSheet.qml
        SocialLinks.qml
        StudentPasswordDialog.qml
)
