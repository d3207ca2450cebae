import QtQuick
import Tavello

/// Opens the picture in it over the whole window when it is clicked.
Clickable {
    required property url source
    property string caption
    default property alias content: place.data

    implicitWidth: place.childrenRect.width
    implicitHeight: place.childrenRect.height
    text: caption || qsTr("Ver la imagen")
    onClicked: (viewer.createObject(this, {source: source, caption: caption}) as ImageViewer).open()

    background: ClickSurface {
        radius: Theme.radiusSmall
        ringGap: 1
    }

    Item {
        id: place
        anchors.fill: parent
    }
    Component {
        id: viewer
        ImageViewer {
            onClosed: destroy()
        }
    }
}
