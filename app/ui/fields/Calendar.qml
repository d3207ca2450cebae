pragma ComponentBehavior: Bound

import QtQuick
import Tavello

/// Chooses a day. Its title leads to the months of the year, and from there to the years.
DropDown {
    id: calendar

    property alias date: page.date
    property alias minimum: page.minimum
    property alias maximum: page.maximum
    property alias suggestion: page.suggestion
    /// Offers to have no date.
    property bool removable: false

    /// As the program writes dates; empty for none.
    signal picked(day: string)

    readonly property bool days: page.view === CalendarPage.Days
    readonly property real side: Math.max(36, Theme.textSize(36))
    readonly property real weekHeight: Theme.textSize(24)

    function finish(day: string) {
        picked(day);
        close();
    }

    focus: true
    padding: 12
    onClosed: destroy()

    CalendarPage {
        id: page
        onPicked: day => calendar.finish(day)
    }

    contentItem: FocusScope {
        implicitWidth: 7 * calendar.side
        implicitHeight: cells.y + cells.height + (footer.visible ? footer.height + 4 : 0)
        focus: true

        Button {
            id: title
            x: -4
            width: Math.min(implicitWidth, earlier.x)
            kind: Button.Text
            accent: Theme.textColor
            enabled: page.view !== CalendarPage.Years
            opacity: 1
            text: page.title
            Accessible.description: qsTr("Elegir otro mes u otro año")
            onClicked: {
                page.zoomOut();
                cells.forceActiveFocus();
            }
        }
        SvgIcon {
            x: title.x + title.width - 8
            anchors.verticalCenter: title.verticalCenter
            visible: title.enabled
            size: 14
            name: "chevron-down"
            color: Theme.mutedTextColor
        }
        IconButton {
            id: earlier
            anchors.right: later.left
            anchors.verticalCenter: title.verticalCenter
            size: 32
            enabled: page.earlier
            steps: true
            icon.name: "chevron-left"
            icon.width: 18
            text: qsTr("Anterior")
            onClicked: page.turn(-1)
        }
        IconButton {
            id: later
            anchors.right: parent.right
            anchors.verticalCenter: title.verticalCenter
            size: 32
            enabled: page.later
            steps: true
            icon.name: "chevron-right"
            icon.width: 18
            text: qsTr("Siguiente")
            onClicked: page.turn(1)
        }
        Row {
            y: title.height + 8
            visible: calendar.days

            Repeater {
                model: page.weekDays

                Label {
                    required property string modelData

                    width: calendar.side
                    height: calendar.weekHeight
                    horizontalAlignment: Text.AlignHCenter
                    text: modelData
                    size: 11
                    weight: Font.Medium
                    color: Theme.mutedTextColor
                    Accessible.ignored: true
                }
            }
        }
        FocusScope {
            id: cells
            y: title.height + 8 + (calendar.days ? calendar.weekHeight : 0)
            width: parent.width
            height: 6 * calendar.side + (calendar.days ? 0 : calendar.weekHeight)
            focus: true
            Accessible.role: Accessible.Table
            Accessible.name: page.title
            Keys.onPressed: event => event.accepted = page.move(event.key, event.modifiers)

            Repeater {
                model: page.cells

                Clickable {
                    id: cell

                    required property calendarCell row
                    required property int index
                    readonly property int columns: calendar.days ? 7 : 3

                    x: index % columns * width
                    y: Math.floor(index / columns) * height
                    width: cells.width / columns
                    height: cells.height / (calendar.days ? 6 : 4)
                    focus: row.current
                    focusPolicy: row.current ? Qt.TabFocus : Qt.NoFocus
                    enabled: row.possible
                    text: row.name
                    Accessible.description: row.today && calendar.days ? qsTr("Hoy") : ""
                    Accessible.selected: row.chosen
                    topInset: 2
                    bottomInset: 2
                    leftInset: 2
                    rightInset: 2
                    onClicked: page.choose(index)

                    background: ClickSurface {
                        color: cell.row.chosen ? Theme.accentColor : "transparent"
                        border.width: cell.row.today ? 1 : 0
                        border.color: Theme.accentTextColor
                        ringGap: -2
                    }

                    Label {
                        anchors.centerIn: parent
                        text: cell.row.text
                        size: 13
                        weight: cell.row.chosen || cell.row.today ? Font.DemiBold : Font.Normal
                        color: cell.row.chosen ? Theme.textOnAccentColor : cell.row.outside ? Theme.mutedTextColor : cell.row.today ? Theme.accentTextColor : Theme.textColor
                        Accessible.ignored: true
                    }
                }
            }
        }
        Row {
            id: footer
            y: cells.y + cells.height + 4
            x: -4
            visible: page.todayPossible || calendar.removable

            Button {
                visible: page.todayPossible
                kind: Button.Text
                size: 12
                text: qsTr("Hoy")
                onClicked: page.chooseToday()
            }
            Button {
                visible: calendar.removable
                kind: Button.Text
                size: 12
                text: qsTr("Sin fecha")
                onClicked: calendar.finish("")
            }
        }
    }
}
