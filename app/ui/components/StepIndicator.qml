pragma ComponentBehavior: Bound

import QtQuick
import Tavello

/// How far along somebody is.
Row {
    id: indicator

    required property int step
    required property int count
    /// What the steps are called, if they have names.
    property var names: []

    spacing: 16
    Accessible.role: Accessible.StaticText
    Accessible.name: label.text

    Row {
        anchors.verticalCenter: parent.verticalCenter

        Repeater {
            model: indicator.count

            Row {
                id: mark

                required property int index
                readonly property bool reached: index <= indicator.step

                Rectangle {
                    anchors.verticalCenter: parent.verticalCenter
                    visible: mark.index > 0
                    width: 44
                    height: 2
                    color: mark.reached ? Theme.accentColor : Theme.outlineColor

                    Behavior on color {
                        ColorAnimation { duration: Theme.slow }
                    }
                }
                Rectangle {
                    width: 28
                    height: width
                    radius: width / 2
                    color: mark.reached ? Theme.accentColor : "transparent"
                    border.width: mark.reached ? 0 : 2
                    border.color: Theme.outlineColor

                    Behavior on color {
                        ColorAnimation { duration: Theme.slow }
                    }
                    Label {
                        anchors.centerIn: parent
                        text: mark.index + 1
                        font.pixelSize: 13
                        weight: Font.Bold
                        color: mark.reached ? Theme.textOnAccentColor : Theme.mutedTextColor
                        Accessible.ignored: true
                    }
                }
            }
        }
    }
    Label {
        id: label
        anchors.verticalCenter: parent.verticalCenter
        text: [qsTr("Paso %1 de %2").arg(indicator.step + 1).arg(indicator.count), indicator.names[indicator.step] ?? ""].filter(part => part).join(" · ")
        size: 13
        weight: Font.Bold
        Accessible.ignored: true
    }
}
