pragma ComponentBehavior: Bound

import QtQuick
import Tavello

/// A place for a picture or a film, with the ways to fill and to empty it.
Column {
    id: slot

    property string title
    property string hint
    property string address
    /// Shown in place of the address: one of this computer that isn't uploaded yet.
    property url localFile
    /// What the picture is seen on.
    property color ground: Theme.fieldFillColor
    property string failure
    property bool busy: false
    /// Another one is being filled: this one's turn comes behind it.
    property bool waiting: busy
    property bool editable: true
    property bool film: false
    /// Shows the picture whole, with space around it.
    property bool whole: false
    /// Width by height.
    property real ratio: 1
    property real pictureHeight: 120
    /// The course whose resources are offered, by its name too.
    property string courseId
    property string courseName

    readonly property bool filled: address !== "" || localFile.toString() !== ""

    signal uploadRequested
    signal fileChosen(file: storedFile)
    signal removeRequested

    width: Math.max(pictureHeight * ratio, buttons.implicitWidth, 150)
    spacing: 6

    Component {
        id: resources

        ResourceFileDialog {
            imagesOnly: true
            multiple: false
            courseId: slot.courseId
            folderName: slot.courseName
            onAccepted: slot.fileChosen(chosen()[0])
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
        color: slot.ground
        border.color: Theme.borderColor

        SvgIcon {
            anchors.centerIn: parent
            visible: (!slot.filled || slot.film) && !slot.busy
            size: 24
            name: slot.film ? slot.address ? "film" : "video" : "image"
            color: Theme.mutedTextColor
        }
        NetworkImage {
            anchors.fill: parent
            anchors.margins: slot.whole ? 8 : 0
            visible: !slot.film && slot.filled
            radius: slot.whole ? 0 : Theme.radius
            fit: slot.whole ? NetworkImage.Contain : NetworkImage.Cover
            source: slot.film ? "" : slot.address
            localFile: slot.localFile
            Accessible.ignored: true
        }
        BusyIndicator {
            anchors.centerIn: parent
            visible: slot.busy
        }
    }
    Label {
        width: parent.width
        visible: text !== ""
        text: slot.hint
        size: 12
        color: Theme.mutedTextColor
        wrapMode: Text.Wrap
    }
    Row {
        id: buttons
        visible: slot.editable
        spacing: 4

        Button {
            kind: Button.Outlined
            size: 12
            height: 32
            waiting: slot.waiting
            icon.name: "upload"
            text: slot.filled ? qsTr("Cambiar") : qsTr("Elegir")
            Accessible.name: text + ": " + slot.title
            onClicked: slot.uploadRequested()
        }
        IconButton {
            visible: slot.courseId !== "" && !slot.film
            waiting: slot.waiting
            size: 32
            icon.name: "folder"
            text: qsTr("Elegir de Recursos")
            Accessible.name: text + ": " + slot.title
            onClicked: Dialogs.showAppDialog(slot, resources, {})
        }
        IconButton {
            visible: slot.filled
            waiting: slot.waiting
            size: 32
            icon.name: "trash-2"
            text: qsTr("Quitar")
            Accessible.name: text + ": " + slot.title
            onClicked: slot.removeRequested()
        }
    }
    ErrorLine {
        text: slot.failure
        size: 12
    }
}
