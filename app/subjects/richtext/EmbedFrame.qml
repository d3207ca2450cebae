// qmllint disable unqualified
import QtQuick
import QtQuick.Templates as T
import Tavello

/// Stands in a text where an embed does, on top of the room that the text keeps for it. While the text is written, the
/// embed can be chosen, changed and removed.
Item {
    id: frame

    required property placedEmbed row
    required property T.TextArea area
    required property RichText content
    /// As wide as the text.
    readonly property real available: area.width - area.leftPadding - area.rightPadding
    readonly property bool editable: !area.readOnly
    readonly property bool chosen: editable && area.selectionStart <= row.position && row.position < area.selectionEnd
    readonly property bool tools: editable && (pointer.hovered || chosen)
    readonly property real gap: 8
    /// Names the button that changes it; without one there is none.
    property string changeText

    signal changeRequested

    function keepRoom() {
        content.setRoom(row, Qt.size(width, height + 2 * gap));
    }

    x: area.leftPadding + row.place.x
    y: area.topPadding + row.place.y + gap
    onWidthChanged: keepRoom()
    onHeightChanged: keepRoom()
    Accessible.role: Accessible.Graphic

    HoverHandler {
        id: pointer
        cursorShape: Qt.ArrowCursor
    }
    TapHandler {
        enabled: frame.editable
        onTapped: {
            frame.area.forceActiveFocus();
            frame.area.select(frame.row.position, frame.row.position + 1);
        }
    }
    Rectangle {
        z: 1
        anchors.fill: parent
        anchors.margins: -3
        visible: frame.chosen
        radius: Theme.radius + 3
        color: "transparent"
        border.width: 2
        border.color: Theme.accentTextColor
    }
    Loader {
        z: 1
        anchors.right: parent.right
        anchors.top: parent.top
        anchors.margins: 8
        active: frame.tools
        sourceComponent: Row {
            spacing: 4

            PictureButton {
                visible: frame.changeText !== ""
                size: 30
                icon.name: "settings-2"
                text: frame.changeText
                onClicked: {
                    frame.area.forceActiveFocus();
                    frame.changeRequested();
                }
            }
            PictureButton {
                size: 30
                icon.name: "trash-2"
                text: qsTr("Eliminar")
                onClicked: {
                    frame.area.forceActiveFocus(); // this button goes with the embed
                    frame.content.remove(frame.row);
                }
            }
        }
    }
}
