import QtQuick
import Tavello

/// One open screen.
ScreenLoader {
    required property int index
    required property route row
    required property bool inFront

    visible: inFront
    focus: inFront
    screen: row.screen
    properties: row.properties
    canGoBack: index > 0
}
