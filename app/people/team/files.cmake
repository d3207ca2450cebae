add_feature(people/team
    SOURCES
        datarequestsettings.cpp datarequestsettings.h
        newinstructor.cpp newinstructor.h
        staffaccounts.cpp staffaccounts.h
        staffmember.cpp staffmember.h
        staffscreen.cpp staffscreen.h
        staffsearch.cpp staffsearch.h
        withinplan.h
    QML
        CreateInstructorDialog.qml
        DataRequestSettingsScreen.qml
        JoinRequestCard.qml
        StaffScreen.qml
        StaffSearch.qml
        UnlinkQuestion.qml
)
