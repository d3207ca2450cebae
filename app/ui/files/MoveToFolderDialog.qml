pragma ComponentBehavior: Bound

import QtQuick
import Tavello

/// Asks which folder something is to be moved to. `move` gets its id.
Question {
    id: dialog

    /// Each {id, name, depth}.
    required property var targets
    /// Of the top, when its target has no name.
    property string topName
    property var move

    maximumWidth: 560
    title: qsTr("Mover a…")
    acceptText: qsTr("Mover")
    acceptEnabled: list.currentIndex >= 0
    run: () => move(targets[list.currentIndex].id)

    FolderList {
        id: list
        width: parent?.width ?? 0
        height: Math.max(120, Math.min(520, contentHeight + 8, dialog.maximumHeight - 200))
        clip: true
        interactive: false
        currentIndex: -1
        model: dialog.targets
        Accessible.name: dialog.title
        Keys.onReturnPressed: dialog.tryAccept()
        Keys.onEnterPressed: dialog.tryAccept()

        SmoothWheel {
            flickable: list
        }
        delegate: ItemDelegate {
            required property var modelData
            required property int index

            x: 4
            width: list.width - 8
            leftPadding: 12 + 18 * Math.min(modelData.depth, 10)
            text: modelData.name || dialog.topName
            icon.name: modelData.depth === 0 ? "home" : "folder"
            size: 13
            highlighted: list.currentIndex === index
            focusPolicy: Qt.NoFocus
            Keys.forwardTo: [list]
            onClicked: {
                list.currentIndex = index;
                list.forceActiveFocus(Qt.MouseFocusReason);
            }
        }
    }
}
