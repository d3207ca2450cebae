import QtQuick
import Tavello

/// One thing about the person, with its icon.
Item {
    id: fact

    property string iconName
    property string label
    property string value

    width: parent?.width ?? 0
    height: texts.height

    SvgIcon {
        anchors.verticalCenter: parent.verticalCenter
        size: 16
        name: fact.iconName
        color: Theme.mutedTextColor
    }
    Column {
        id: texts
        x: 28
        width: parent.width - x
        spacing: 2

        Label {
            width: parent.width
            text: fact.label
            size: 11
            color: Theme.mutedTextColor
            elide: Text.ElideRight
        }
        Label {
            id: shown
            width: parent.width
            text: fact.value || qsTr("Sin completar")
            size: 13
            font.italic: !fact.value
            color: fact.value ? Theme.textColor : Theme.mutedTextColor
            elide: Text.ElideRight

            ToolTip {
                text: shown.truncated ? fact.value : ""
            }
        }
    }
}
