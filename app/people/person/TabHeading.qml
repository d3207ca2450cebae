import QtQuick
import Tavello

/// The title of one of a student's tabs, with its buttons at the right.
Item {
    property alias title: heading.text
    default property alias actions: row.data

    implicitWidth: parent?.width ?? 0
    implicitHeight: row.height

    Label {
        id: heading
        anchors.verticalCenter: parent.verticalCenter
        width: parent.width - row.width - 12
        size: 16
        weight: Font.Bold
        elide: Text.ElideRight
        Accessible.role: Accessible.Heading
    }
    Row {
        id: row
        anchors.right: parent.right
        spacing: 8
    }
}
