pragma ComponentBehavior: Bound

import QtQuick
import Tavello

/// Stands beside an institution's name when the operator has confirmed that it is an authorised centre, and says of whom.
Clickable {
    id: seal

    property alias institutionId: accreditations.institutionId
    property string institutionName

    size: 14
    visible: accreditations.entries.length > 0
    implicitWidth: visible ? size : 0
    implicitHeight: size
    text: qsTr("Centro autorizado")
    onClicked: details.open()

    background: ClickSurface {
        radius: width / 2
    }
    contentItem: Item {
        Rectangle {
            anchors.centerIn: parent
            width: seal.size * 0.55
            height: width
            radius: width / 2
            color: "white"
        }
        SvgIcon {
            anchors.centerIn: parent
            size: seal.size
            name: "badge-check"
            color: "#0095F6"
        }
    }

    VerifiedAccreditations {
        id: accreditations
    }
    ToolTip {
        text: seal.text
        pressed: seal.pressed
        focused: seal.visualFocus
    }
    Dialog {
        id: details
        title: seal.text
        maximumWidth: 560

        Label {
            width: parent.width
            visible: text !== ""
            text: seal.institutionName
            size: 13.5
            color: Theme.mutedTextColor
            wrapMode: Text.Wrap
        }
        Repeater {
            model: accreditations.entries

            Row {
                id: entry

                required property var modelData

                width: parent?.width ?? 0
                topPadding: 12
                spacing: 16

                SizedNetworkImage {
                    width: 96
                    height: 64
                    fit: NetworkImage.Contain
                    source: Theme.light ? entry.modelData.lightLogoUrl : entry.modelData.darkLogoUrl
                }
                Column {
                    width: parent.width - 112
                    spacing: 4

                    Label { width: parent.width; text: entry.modelData.kind; size: 15; weight: Font.Bold; wrapMode: Text.Wrap }
                    Label { width: parent.width; text: entry.modelData.company; size: 13.5; wrapMode: Text.Wrap }
                    Label { visible: entry.modelData.code !== ""; text: "ID " + entry.modelData.code; size: 12.5; color: Theme.mutedTextColor }
                    Label { width: parent.width; text: entry.modelData.title; size: 13; lineHeight: 1.4; color: Theme.mutedTextColor; wrapMode: Text.Wrap }
                    Link {
                        size: 13
                        text: qsTr("Verificar en %1").arg(entry.modelData.host)
                        onClicked: OutsideLinks.open(entry.modelData.verifyUrl)
                    }
                }
            }
        }
        Label {
            width: parent.width
            topPadding: 8
            text: qsTr("Acreditación verificada por Tavello.")
            size: 11.5
            color: Theme.mutedTextColor
        }
    }
}
