add_feature(player/course
    SOURCES
        courseprogress.cpp courseprogress.h
        coursetree.cpp coursetree.h
)
