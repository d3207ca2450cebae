import QtQuick
import Tavello

/// A part of the forums' screen, of which one shows. It keeps its place while another one does.
FocusScope {
    property bool shown: false

    enabled: shown
    visible: shown || opacity > 0
    opacity: shown ? 1 : 0

    Behavior on opacity {
        NumberAnimation { duration: Theme.slow; easing.type: Easing.OutCubic }
    }
}
