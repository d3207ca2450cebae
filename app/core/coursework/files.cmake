add_feature(core/coursework
    SOURCES
        submission.cpp submission.h
)
