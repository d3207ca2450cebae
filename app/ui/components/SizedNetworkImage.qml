import QtQuick
import Tavello

/// A picture from the network that fades in. Without one, or when it can't be fetched, it shows what is written into it, and
/// so it does for a wide logo of which only a line would be seen.
Item {
    id: box

    property alias source: image.source
    property alias fit: image.fit
    property alias radius: image.radius
    property real size: 48
    default property alias fallback: place.data
    readonly property bool failed: image.status === NetworkImage.None || image.status === NetworkImage.Failed || line
    readonly property bool line: image.fit === NetworkImage.Contain && width * image.implicitHeight < 10 * image.implicitWidth

    implicitWidth: size
    implicitHeight: size
    Accessible.ignored: true

    Item {
        id: place
        anchors.fill: parent
        visible: box.failed
    }
    NetworkImage {
        id: image
        anchors.fill: parent
        opacity: status === NetworkImage.Ready && !box.line ? 1 : 0

        Behavior on opacity {
            NumberAnimation { duration: Theme.slow }
        }
    }
}
