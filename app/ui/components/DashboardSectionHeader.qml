import QtQuick
import Tavello

/// The title of a dashboard's section, with the way to the whole of it.
Item {
    id: header

    required property string title
    required property string target

    signal clicked

    implicitWidth: parent?.width ?? 0
    implicitHeight: link.height

    Label {
        anchors.verticalCenter: parent.verticalCenter
        width: parent.width - link.width - 12
        text: header.title
        size: 16
        weight: Font.DemiBold
        elide: Text.ElideRight
        Accessible.role: Accessible.Heading
    }
    Button {
        id: link
        anchors.right: parent.right
        text: qsTr("Ver en %1").arg(header.target)
        kind: Button.Text
        size: 12
        onClicked: header.clicked()
    }
}
