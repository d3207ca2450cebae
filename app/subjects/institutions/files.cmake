add_feature(subjects/institutions
    SOURCES
        institutiontexts.cpp institutiontexts.h
        suspendedinstitutions.cpp suspendedinstitutions.h
        verifiedaccreditations.cpp verifiedaccreditations.h
    QML
        AccreditationSeal.qml
        InstitutionTextsForm.qml
        SuspendedInstitutionNotices.qml
)
