pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Institution

/// One of the institution's logos on the background that it is for. A click on it uploads another.
Column {
    id: slot

    required property string variant
    required property string institutionId
    property string ownUrl
    property string generalUrl
    readonly property string url: ownUrl || generalUrl

    signal stored(url: string)

    readonly property bool light: variant === "light"
    readonly property string name: light ? qsTr("modo claro") : qsTr("modo oscuro")
    readonly property color hintColor: light ? "#6B655C" : "#B8AFA3"

    function remove() {
        Dialogs.ask(slot, {
            title: qsTr("Eliminar logo"),
            text: qsTr("¿Eliminar el logo %1?").arg(name),
            acceptText: qsTr("Eliminar"),
            danger: true,
            progress: Qt.binding(() => editor.removing)
        }, () => editor.remove());
    }

    spacing: 8

    component SmallButton: Button {
        kind: Button.Text
        size: 12
        height: 32
        accent: Theme.mutedTextColor
        waiting: editor.changing.busy
        Accessible.name: text + ": " + title.text
    }

    InstitutionLogoState {
        id: editor
        institutionId: slot.institutionId
        variant: slot.variant
        url: slot.url
        onStored: url => slot.stored(url)
        onOpenedToCrop: size => Dialogs.showAppDialog(slot, cropping, {picture: size, source: slot.url})
    }
    Component {
        id: cropping

        LogoCropDialog {
            logo: editor
        }
    }
    Label {
        id: title
        text: slot.light ? qsTr("Logo modo claro") : qsTr("Logo modo oscuro")
        size: 13
        weight: Font.Medium
    }
    Clickable {
        id: picture
        width: parent.width
        height: 120
        padding: 12
        opacity: 1
        waiting: editor.changing.busy
        text: slot.url ? qsTr("Reemplazar") : qsTr("Subir PNG")
        Accessible.name: text + ": " + title.text
        onClicked: editor.replace()

        contentItem: SizedNetworkImage {
            source: slot.url
            fit: NetworkImage.Contain

            Column {
                anchors.centerIn: parent
                spacing: 6

                SvgIcon { anchors.horizontalCenter: parent.horizontalCenter; size: 24; name: slot.url ? "image" : "upload"; color: slot.hintColor }
                Label { text: slot.url ? qsTr("No se pudo cargar") : qsTr("Subir PNG"); size: 12; color: slot.hintColor }
            }
        }
        background: ClickSurface {
            color: slot.light ? Theme.lightLogoGround : Theme.darkLogoGround
            veilColor: slot.light ? "black" : "white"
            border.width: 1
            border.color: Theme.outlineColor
        }

        Rectangle {
            anchors.fill: parent
            visible: editor.changing.busy
            radius: Theme.radius
            color: "#59000000"

            BusyIndicator { anchors.centerIn: parent; size: 24; color: "white" }
        }
    }
    Flow {
        x: -8
        width: parent.width
        visible: slot.url !== ""
        spacing: 4

        SmallButton { icon.name: "upload"; text: qsTr("Reemplazar"); onClicked: editor.replace() }
        SmallButton { icon.name: "scissors"; text: qsTr("Recortar"); onClicked: editor.openToCrop() }
        SmallButton { visible: slot.ownUrl !== ""; icon.name: "trash-2"; text: qsTr("Eliminar"); accent: Theme.errorColor; onClicked: slot.remove() }
    }
    ErrorLine { text: editor.changing.failure }
}
