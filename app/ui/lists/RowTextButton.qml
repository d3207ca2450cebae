import QtQuick
import Tavello

/// As a RowButton, with a word on it: for what a table is there for. Give the table the `buttonWidth` that it needs.
Button {
    required property var row

    height: 32
    size: 12
    kind: Button.Accept
    focusPolicy: Qt.NoFocus
}
