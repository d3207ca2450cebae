add_feature(core/stores
    SOURCES
        accreditation.cpp accreditation.h
        contentcounts.cpp contentcounts.h
        course.cpp course.h
        courseagreementsstore.cpp courseagreementsstore.h
        courseapprovalhistorystore.cpp courseapprovalhistorystore.h
        coursecards.cpp coursecards.h
        coursecompletion.cpp coursecompletion.h
        coursedraftsstore.cpp coursedraftsstore.h
        coursesstore.cpp coursesstore.h
        currentprofilestore.cpp currentprofilestore.h
        enrolment.cpp enrolment.h
        fields.cpp fields.h
        instructorprofilecache.cpp instructorprofilecache.h
        instructorpublicprofile.cpp instructorpublicprofile.h
        instructorstoragestore.cpp instructorstoragestore.h
        libraryvideo.cpp libraryvideo.h
        lookup.cpp lookup.h
        membershipchanges.h
        notificationsstore.cpp notificationsstore.h
        institutioncontextstore.cpp institutioncontextstore.h
        institutionroster.cpp institutionroster.h
        institutionstore.cpp institutionstore.h
        institutionfeaturesstore.cpp institutionfeaturesstore.h
        institutionupload.cpp institutionupload.h
        institutionusagestore.cpp institutionusagestore.h
        pendinginvitationscounter.cpp pendinginvitationscounter.h
        permissions.cpp permissions.h
        platformplan.cpp platformplan.h
        platformplancatalogue.cpp platformplancatalogue.h
        role.cpp role.h
        rolecontext.cpp rolecontext.h
        socialnetworks.cpp socialnetworks.h
        storedfile.cpp storedfile.h
        studentlearning.cpp studentlearning.h
        uploadqueue.cpp uploadqueue.h
        userlist.cpp userlist.h
        usernames.cpp usernames.h
        userroles.cpp userroles.h
        userstore.cpp userstore.h
        userstores.cpp userstores.h
        videolibrary.cpp videolibrary.h
        viewinginstitutionstore.cpp viewinginstitutionstore.h
)
