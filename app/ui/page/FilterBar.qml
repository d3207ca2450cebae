import QtQuick
import Tavello

/// Narrows a list down. What is written into it stands side by side and wraps. It stays usable while the list reloads.
Flow {
    id: bar

    /// What it narrows down, unless the page does so.
    property ShownList list: null
    /// A filter is on: "Limpiar" takes it off.
    property bool filtered: list?.narrowed ?? false

    signal cleared

    width: parent?.width ?? 0
    spacing: 8
    onCleared: list?.showAll()
    // Behind what is written into the bar.
    Component.onCompleted: clear.parent = bar

    Item {
        visible: false

        Button {
            id: clear
            visible: bar.filtered
            height: 36
            kind: Button.Text
            size: 13
            text: qsTr("Limpiar")
            icon.name: "x"
            onClicked: bar.cleared()
        }
    }
}
