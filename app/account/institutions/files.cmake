add_feature(account/institutions
    SOURCES
        institutionentry.cpp institutionentry.h
        institutioninvitations.cpp institutioninvitations.h
        institutionlinks.cpp institutionlinks.h
        institutionsearch.cpp institutionsearch.h
    QML
        InstitutionInvitationsScreen.qml
        InstitutionLinksScreen.qml
        InstitutionRow.qml
        InstitutionSearch.qml
        LinkedInstitutions.qml
        MembershipRequestCard.qml
        MembershipRequests.qml
)
