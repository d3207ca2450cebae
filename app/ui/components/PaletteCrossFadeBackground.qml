import QtQuick
import Tavello

/// What lies behind everything: the sky of the time of day, or the theme's plain colour.
Rectangle {
    color: Theme.backgroundColor

    DayPaletteBackground {
        anchors.fill: parent
        visible: Theme.sky
        palette: fade.shown
    }
    DayPaletteFade {
        id: fade
        target: Theme.dayPalette
    }
}
