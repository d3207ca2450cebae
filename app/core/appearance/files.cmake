add_feature(core/appearance
    SOURCES
        appearancecontroller.cpp appearancecontroller.h
        colors.cpp colors.h
        daypalette.cpp daypalette.h
)
