add_feature(core/people
    SOURCES
        currentprofilestore.cpp currentprofilestore.h
        instructorprofilecache.cpp instructorprofilecache.h
        instructorpublicprofile.cpp instructorpublicprofile.h
        role.cpp role.h
        rolecontext.cpp rolecontext.h
        socialnetworks.cpp socialnetworks.h
        usernames.cpp usernames.h
        userroles.cpp userroles.h
)
