import QtQuick
import QtQuick.Templates as T
import Tavello

/// One of a few large choices side by side. Choosing it twice confirms it.
T.RadioButton {
    id: card

    required property string iconName
    required property color iconColor
    property string subtitle
    property string description
    property string pill
    property color pillColor

    signal confirmed

    implicitHeight: texts.height + 20 + foot.height + topPadding + bottomPadding
    padding: 24
    bottomPadding: 20
    Accessible.name: text + ". " + description
    Keys.onReturnPressed: checked ? confirmed() : toggled()
    Keys.onEnterPressed: checked ? confirmed() : toggled()

    component Line: Label {
        anchors.horizontalCenter: parent?.horizontalCenter
        width: Math.min(implicitWidth, parent?.width ?? 0)
        horizontalAlignment: Text.AlignHCenter
        wrapMode: Text.Wrap
        Accessible.ignored: true
    }

    background: Rectangle {
        radius: Theme.radiusLarge
        color: Theme.surfaceColor
        border.width: card.checked ? 2 : 1
        border.color: card.checked ? Theme.accentTextColor : card.hovered ? Theme.mutedTextColor : Theme.outlineColor

        Behavior on border.color {
            ColorAnimation { duration: Theme.calm }
        }
        Rectangle {
            anchors.fill: parent
            radius: parent.radius
            color: Theme.withAlpha(Theme.accentColor, Theme.light ? 0.04 : 0.1)
            opacity: card.checked ? 1 : 0

            Behavior on opacity {
                NumberAnimation { duration: Theme.calm }
            }
        }
        FocusRing {
            control: card
        }
    }

    Item {
        x: card.leftPadding
        y: card.topPadding
        width: card.availableWidth
        height: card.availableHeight

        Column {
            id: texts
            width: parent.width

            Rectangle {
                anchors.horizontalCenter: parent.horizontalCenter
                width: 64
                height: width
                radius: width / 2
                color: Theme.withAlpha(card.iconColor, 0.12)
                scale: card.checked ? 1.06 : 1

                Behavior on scale {
                    NumberAnimation { duration: Theme.calm; easing.type: Easing.OutBack }
                }
                SvgIcon {
                    anchors.centerIn: parent
                    size: 32
                    name: card.iconName
                    color: Theme.readable(card.iconColor)
                }
            }
            Line {
                topPadding: 18
                text: card.text
                size: 18
                weight: Font.Bold
            }
            Line {
                topPadding: 2
                visible: text !== ""
                text: card.subtitle
                size: 13
                color: Theme.mutedTextColor
            }
            Line {
                topPadding: 14
                text: card.description
            }
        }
        Column {
            id: foot
            anchors.bottom: parent.bottom
            width: parent.width
            spacing: 16

            Rectangle {
                anchors.horizontalCenter: parent.horizontalCenter
                width: pill.width + 24
                height: pill.height + 10
                radius: height / 2
                color: Theme.withAlpha(card.pillColor, 0.12)

                Label {
                    id: pill
                    anchors.centerIn: parent
                    text: card.pill
                    size: 12
                    weight: Font.Bold
                    color: Theme.readable(card.pillColor)
                    Accessible.ignored: true
                }
            }
            Rectangle {
                anchors.horizontalCenter: parent.horizontalCenter
                width: 24
                height: width
                radius: width / 2
                color: card.checked ? Theme.accentColor : "transparent"
                border.width: card.checked ? 0 : 2
                border.color: Theme.outlineColor

                SvgIcon {
                    anchors.centerIn: parent
                    visible: card.checked
                    size: 14
                    name: "check"
                    color: Theme.textOnAccentColor
                }
            }
        }
    }
    ClickHandler {
        enterPresses: false
    }
}
