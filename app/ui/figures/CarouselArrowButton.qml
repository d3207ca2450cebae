import QtQuick
import Tavello

/// Leads on in a row of pictures, on which it lies. The keyboard has the arrow keys for it.
IconButton {
    steps: true
    size: 40
    icon.width: 24
    color: "white"
    filled: true
    focusPolicy: Qt.NoFocus
    background: ClickSurface {
        radius: height / 2
        color: "#59000000"
        veilColor: "white"
    }
}
