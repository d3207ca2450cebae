import QtQuick
import Tavello

/// Opens the picture in it over the whole window when it is clicked.
FocusScope {
    id: zoomable

    required property url source
    property string caption
    default property alias content: place.data

    implicitWidth: place.childrenRect.width
    implicitHeight: place.childrenRect.height
    activeFocusOnTab: true
    Accessible.role: Accessible.Button
    Accessible.name: caption || qsTr("Ver la imagen")
    Accessible.onPressAction: open()
    Keys.onReturnPressed: open()
    Keys.onSpacePressed: open()

    function open() {
        (viewer.createObject(this, {source: source, caption: caption}) as ImageViewer).open();
    }

    Item {
        id: place
        anchors.fill: parent
    }
    MouseArea {
        anchors.fill: parent
        cursorShape: Qt.PointingHandCursor
        onClicked: zoomable.open()
    }
    Rectangle {
        anchors.fill: parent
        anchors.margins: -3
        visible: zoomable.activeFocus
        radius: Theme.radiusSmall
        color: "transparent"
        border.width: 2
        border.color: Theme.accentTextColor
    }
    Component {
        id: viewer
        ImageViewer {
            onClosed: destroy()
        }
    }
}
