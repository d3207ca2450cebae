import QtQuick
import Tavello

/// Offers a newer version in a corner of the window.
PopupSurface {
    id: card

    required property string installedVersion
    required property string newVersion
    property bool downloading: false
    /// From 0 to 1, or -1 while the size isn't known.
    property real progress: -1
    property string errorText

    signal updateRequested
    signal laterRequested

    implicitWidth: 300
    implicitHeight: column.height + 32
    radius: 10

    Column {
        id: column
        x: 16
        y: 16
        width: parent.width - 32

        Label {
            width: parent.width
            text: qsTr("Hay una nueva versión de Tavello.")
            weight: Font.DemiBold
            wrapMode: Text.Wrap
        }
        Label {
            topPadding: 4
            text: "v" + card.installedVersion + " → v" + card.newVersion
            size: 12
            color: Theme.mutedTextColor
        }
        Item { width: 1; height: 10 }
        Row {
            anchors.right: parent.right
            visible: !card.downloading
            spacing: 6

            Button {
                text: qsTr("Más tarde")
                kind: Button.Text
                size: 12
                onClicked: card.laterRequested()
            }
            Button {
                text: qsTr("Actualizar")
                size: 12
                onClicked: card.updateRequested()
            }
        }
        Column {
            width: parent.width
            visible: card.downloading
            spacing: 8
            bottomPadding: 8

            Label {
                text: qsTr("Descargando la actualización…")
                size: 12
            }
            ProgressBar {
                width: 220
                indeterminate: card.progress < 0
                value: card.progress
            }
        }
        Label {
            width: parent.width
            visible: text !== ""
            topPadding: 6
            text: card.errorText
            size: 12
            color: Theme.errorTextColor
            wrapMode: Text.Wrap
        }
    }
}
