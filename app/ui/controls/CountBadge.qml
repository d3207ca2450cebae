import QtQuick
import Tavello

/// How many there are, in a pill. From 100 on it says "99+".
Rectangle {
    id: badge

    property int count: 0
    property color textColor: Theme.textOn(color)

    implicitWidth: Math.max(20, number.implicitWidth + 12)
    implicitHeight: Math.max(20, number.implicitHeight + 4)
    radius: 10
    color: Theme.errorColor

    Label {
        id: number
        anchors.centerIn: parent
        text: badge.count < 100 ? badge.count : "99+"
        size: 11
        weight: Font.Bold
        color: badge.textColor
        Accessible.ignored: true
    }
}
