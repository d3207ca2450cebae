import QtQuick
import Tavello

/// What is most often done with a row of a table. Its menu offers it as well.
IconButton {
    required property var row

    size: 32
    focusPolicy: Qt.NoFocus
}
