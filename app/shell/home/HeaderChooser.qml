pragma ComponentBehavior: Bound

import QtQuick
import QtQml
import Tavello

/// Says what is chosen, and offers the rest when there is any.
Clickable {
    id: control

    /// Of the texts, in the order in which they are offered.
    property var options: []
    property int currentIndex: -1
    /// What the choice is about, for the tooltip and screen readers.
    required property string label
    property real maximumWidth: 328

    signal activated(index: int)

    text: options[currentIndex] ?? ""
    visible: text !== ""
    enabled: options.length > 1
    implicitWidth: row.width + 20
    implicitHeight: 36
    opacity: 1
    font.weight: Font.Medium
    Accessible.name: label + ": " + text
    onClicked: menu.open()

    contentItem: Item {
        Row {
            id: row
            x: 10
            anchors.verticalCenter: parent.verticalCenter
            spacing: 8

            SvgIcon {
                anchors.verticalCenter: parent.verticalCenter
                visible: name !== ""
                size: 17
                name: control.icon.name
                color: Theme.mutedTextColor
            }
            Label {
                anchors.verticalCenter: parent.verticalCenter
                width: Math.max(0, Math.min(implicitWidth, control.maximumWidth - 68))
                text: control.text
                font: control.font
                color: control.enabled ? Theme.textColor : Theme.mutedTextColor
                elide: Text.ElideRight
                Accessible.ignored: true
            }
            SvgIcon {
                anchors.verticalCenter: parent.verticalCenter
                visible: control.enabled
                size: 15
                name: "chevron-down"
                color: Theme.mutedTextColor
            }
        }
    }

    background: ClickSurface {
        ringGap: 0
    }

    Menu {
        id: menu

        Instantiator {
            model: control.options
            onObjectAdded: (index, object) => menu.insertItem(index, object as Item)
            onObjectRemoved: (index, object) => menu.removeItem(object as Item)

            MenuItem {
                required property int index
                required property string modelData

                text: modelData
                checkable: true
                checked: index === control.currentIndex
                onTriggered: {
                    checked = Qt.binding(() => index === control.currentIndex);
                    // Later, since the choice may bring other options.
                    Qt.callLater(control.activated, index);
                }
            }
        }
    }
    ToolTip {
        text: control.label
        pressed: control.pressed || menu.visible
    }
}
