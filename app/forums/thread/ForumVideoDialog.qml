import QtQuick
import QtQuick.Templates as T
import Tavello
import Tavello.Forums

/// A video of a forum in nearly the whole window.
T.Dialog {
    id: dialog

    required property storedFile file
    property real start: 0
    property bool maximised: false
    property real inset: maximised ? 0 : 40

    parent: T.Overlay.overlay
    x: inset
    y: inset
    width: (parent?.width ?? 0) - 2 * inset
    height: (parent?.height ?? 0) - 2 * inset
    modal: true
    focus: true
    closePolicy: T.Popup.CloseOnEscape
    onAboutToShow: ModalTint.opened(dialog, "#DD000000")
    onAboutToHide: ModalTint.closed(dialog)

    Behavior on inset {
        NumberAnimation { duration: 100 }
    }
    T.Overlay.modal: Rectangle {
        color: "#DD000000"
    }
    background: Rectangle {
        radius: dialog.maximised ? 0 : 12
        color: "black"
        border.width: dialog.maximised ? 0 : 1
        border.color: "#33FFFFFF"
    }
    contentItem: Item {
        // Also while the video's page has the keyboard.
        Shortcut {
            sequences: ["Escape"]
            onActivated: dialog.close()
        }
        SvgIcon {
            x: 16
            anchors.verticalCenter: buttons.verticalCenter
            size: 18
            name: "video"
            color: "white"
        }
        Label {
            x: 44
            anchors.verticalCenter: buttons.verticalCenter
            width: buttons.x - x - 8
            text: dialog.file.name
            size: 13
            color: "white"
            wrapMode: Text.Wrap
            maximumLineCount: 2
            elide: Text.ElideRight
        }
        Row {
            id: buttons
            anchors.right: parent.right
            anchors.rightMargin: 8
            y: 8 + Math.max(0, 32 - dialog.inset) // below the window's title bar
            spacing: 4

            PictureButton {
                icon.name: dialog.maximised ? "minimize-2" : "maximize-2"
                text: dialog.maximised ? qsTr("Restaurar") : qsTr("Maximizar")
                onClicked: dialog.maximised = !dialog.maximised
            }
            PictureButton {
                icon.name: "x"
                text: qsTr("Cerrar")
                onClicked: dialog.close()
            }
        }
        ForumVideo {
            x: 2
            y: buttons.y + 44
            width: parent.width - 4
            height: parent.height - y - 12
            radius: 0
            inPage: false
            file: dialog.file
            start: dialog.start
        }
    }
}
