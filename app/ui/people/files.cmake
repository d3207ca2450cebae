add_feature(ui/people
    SOURCES
        instructorprofile.cpp instructorprofile.h
        verifiedaccreditations.cpp verifiedaccreditations.h
    QML
        AccreditationSeal.qml
        InstructorCard.qml
        InstructorProfileSheet.qml
        InstructorSheet.qml
        SocialLinks.qml
)
