pragma ComponentBehavior: Bound

import QtQuick
import Tavello

/// Has the person choose one of their folders. `move` gets its id.
Question {
    id: dialog

    /// Each {id, name, depth}.
    required property var targets
    property var move

    maximumWidth: 560
    title: qsTr("Mover a…")
    acceptText: qsTr("Mover")
    acceptEnabled: list.currentIndex >= 0
    run: () => move(targets[list.currentIndex].id)

    FolderList {
        id: list
        width: parent.width
        height: Math.min(360, contentHeight + 8)
        currentIndex: -1
        model: dialog.targets
        Accessible.name: dialog.title

        delegate: ItemDelegate {
            required property var modelData
            required property int index

            x: 4
            width: list.width - 8
            leftPadding: 12 + 20 * Math.min(modelData.depth, 8)
            text: modelData.name
            icon.name: modelData.depth === 0 ? "home" : "folder"
            size: 13
            highlighted: list.currentIndex === index
            focusPolicy: Qt.NoFocus
            onClicked: {
                list.currentIndex = index;
                list.forceActiveFocus();
            }
        }
    }
}
