import QtQuick
import Tavello

/// Lies over the whole window while the program changes to another part of the day.
Rectangle {
    color: Theme.scaleColorOpacity(transition.color, transition.cover)
    visible: transition.cover > 0

    ThemeTransition {
        id: transition
    }
}
