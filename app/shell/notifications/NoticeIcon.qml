import QtQuick
import Tavello

/// The icon of a kind of notice on its colour.
Rectangle {
    property string type
    readonly property color tone: PlatformNotices.colorOf(type)

    implicitWidth: 36
    implicitHeight: 36
    radius: 9
    color: Theme.withAlpha(tone, 0.12)

    SvgIcon {
        anchors.centerIn: parent
        size: 18
        name: PlatformNotices.iconOf(parent.type)
        color: Theme.readable(parent.tone)
    }
}
