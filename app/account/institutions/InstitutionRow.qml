import QtQuick
import Tavello
import Tavello.Account

/// An institution in a list, with what can be done about it.
Item {
    id: line

    required property institutionEntry row
    property string details
    property string iconName: "building-2"
    default property alias actions: end.data

    width: parent?.width ?? 0
    implicitHeight: Math.max(64, texts.height + 20)

    SizedNetworkImage {
        id: logo
        anchors.verticalCenter: parent.verticalCenter
        width: 44
        height: 44
        fit: NetworkImage.Contain
        source: Theme.light ? line.row.lightLogoUrl : line.row.darkLogoUrl

        Rectangle {
            anchors.fill: parent
            radius: 10
            color: Theme.subtleOverlayColor

            SvgIcon {
                anchors.centerIn: parent
                size: 22
                name: line.iconName
                color: Theme.mutedTextColor
            }
        }
    }
    Column {
        id: texts
        x: logo.width + 14
        anchors.verticalCenter: parent.verticalCenter
        width: end.x - x - 16
        spacing: 3

        Label {
            width: parent.width
            text: line.row.name || qsTr("Sin nombre")
            weight: Font.DemiBold
            wrapMode: Text.Wrap
        }
        Label {
            width: parent.width
            visible: text !== ""
            text: line.details
            size: 12
            color: Theme.mutedTextColor
            wrapMode: Text.Wrap
        }
    }
    Row {
        id: end
        anchors.right: parent.right
        anchors.verticalCenter: parent.verticalCenter
        spacing: 8
    }
    Divider {
        anchors.bottom: parent.bottom
    }
}
