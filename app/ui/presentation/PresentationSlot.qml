pragma ComponentBehavior: Bound

import QtQuick
import Tavello

/// A place for one of a product's pictures or films, with the ways to fill and to empty it.
Column {
    id: slot

    required property PresentationEditorState editor
    /// card, poster, icon, logo or card_video
    required property string place
    property string title
    property string hint
    /// Width by height.
    property real ratio: 1
    property real pictureHeight: 120

    readonly property string address: editor.media[place] ?? ""
    readonly property bool film: place === "card_video"
    readonly property bool changing: editor.changingMedia.includes(place)

    width: Math.max(pictureHeight * ratio, 150)
    spacing: 6

    Component {
        id: resources

        ResourceFileDialog {
            imagesOnly: true
            multiple: false
            courseId: slot.editor.productId
            folderName: slot.editor.name
            onAccepted: slot.editor.useStoredFile(slot.place, chosen()[0])
        }
    }
    Label {
        width: parent.width
        text: slot.title
        size: 13
        weight: Font.DemiBold
        elide: Text.ElideRight
    }
    Rectangle {
        width: slot.pictureHeight * slot.ratio
        height: slot.pictureHeight
        radius: Theme.radius
        color: Theme.fieldFillColor
        border.color: Theme.borderColor

        SvgIcon {
            anchors.centerIn: parent
            visible: slot.address === "" || slot.film
            size: 24
            name: slot.film ? slot.address ? "film" : "video" : "image"
            color: Theme.mutedTextColor
        }
        NetworkImage {
            anchors.fill: parent
            anchors.margins: slot.place === "logo" ? 8 : 0
            visible: !slot.film && slot.address !== ""
            radius: slot.place === "logo" ? 0 : Theme.radius
            fit: slot.place === "logo" ? NetworkImage.Contain : NetworkImage.Cover
            source: slot.film ? "" : slot.address
            Accessible.ignored: true
        }
        BusyIndicator {
            anchors.centerIn: parent
            visible: slot.changing
        }
    }
    Label {
        width: parent.width
        text: slot.hint
        size: 12
        color: Theme.mutedTextColor
        wrapMode: Text.Wrap
    }
    Row {
        spacing: 4

        Button {
            kind: Button.Outlined
            size: 12
            height: 32
            enabled: !slot.changing
            icon.name: "upload"
            text: slot.address ? qsTr("Cambiar") : qsTr("Elegir")
            Accessible.name: text + ": " + slot.title
            onClicked: slot.editor.chooseMedia(slot.place)
        }
        IconButton {
            visible: slot.editor.kind === "course" && !slot.film
            enabled: !slot.changing
            size: 32
            icon.name: "folder"
            text: qsTr("Elegir de Recursos")
            Accessible.name: text + ": " + slot.title
            onClicked: Dialogs.showAppDialog(slot, resources, {})
        }
        IconButton {
            visible: slot.address !== ""
            enabled: !slot.changing
            size: 32
            icon.name: "trash-2"
            text: qsTr("Quitar")
            Accessible.name: text + ": " + slot.title
            onClicked: slot.editor.removeMedia(slot.place)
        }
    }
    Label {
        width: parent.width
        visible: text !== ""
        text: slot.editor.mediaFailures[slot.place] ?? ""
        size: 12
        color: Theme.errorTextColor
        wrapMode: Text.Wrap
        Accessible.role: Accessible.AlertMessage
    }
}
