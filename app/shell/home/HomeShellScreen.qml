import QtQuick
import Tavello

/// The home of a signed-in person, behind what they must have answered before.
FocusScope {
    HomeShellView {
        anchors.fill: parent
        focus: true
    }
    Repeater {
        model: HomeShell.gates

        Loader {
            required property url modelData

            anchors.fill: parent
            source: modelData
        }
    }
}
