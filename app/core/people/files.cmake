add_feature(core/people
    SOURCES
        currentprofilestore.cpp currentprofilestore.h
        institutioncontact.cpp institutioncontact.h
        instructorprofilecache.cpp instructorprofilecache.h
        instructorpublicprofile.cpp instructorpublicprofile.h
        role.cpp role.h
        rolecontext.cpp rolecontext.h
        socialnetworks.cpp socialnetworks.h
        studentaccount.cpp studentaccount.h
        usernames.cpp usernames.h
        userroles.cpp userroles.h
)
