add_feature(ui/appearance
    SOURCES
        appearancecontroller.cpp appearancecontroller.h
        colors.cpp colors.h
        daypalette.cpp daypalette.h
)
