add_feature(core/institutions
    SOURCES
        accreditation.cpp accreditation.h
        assignablestaff.cpp assignablestaff.h
        institutioncontextstore.cpp institutioncontextstore.h
        institutionimages.cpp institutionimages.h
        institutionroster.cpp institutionroster.h
        institutionstore.cpp institutionstore.h
        membershipchanges.cpp membershipchanges.h
        memberships.cpp memberships.h
        pendinginvitationscounter.cpp pendinginvitationscounter.h
        suspendedinstitution.cpp suspendedinstitution.h
        viewinginstitutionstore.cpp viewinginstitutionstore.h
)
