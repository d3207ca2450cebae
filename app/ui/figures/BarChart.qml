pragma ComponentBehavior: Bound

import QtQuick
import Tavello

/// Values as bars. Pointing at one, or going to it with the arrow keys, shows it exactly:
/// `BarChart { labels: state.days; values: state.hours; format: hours => qsTr("%1 h").arg(hours) }`.
FocusScope {
    id: chart

    property var labels: []
    /// From 0 up; null where there is none.
    property var values: []
    property var format: value => value.toLocaleString(Qt.locale(AppLocaleController.localeName), "f", Number.isInteger(value) ? 0 : 1)
    /// What is said of a bar.
    property var describe: index => labels[index] + ": " + ((values[index] ?? null) === null ? "—" : format(values[index]))
    property color tone: Theme.accentColor
    /// Only the bars, with the first and the last label.
    property bool compact: false

    readonly property real highest: Math.max(0, ...values)
    /// Where the grid has its lines: at 0 and at most four steps of 1, 2 or 5.
    readonly property var lines: {
        if (highest === 0)
            return [0];
        const power = 10 ** Math.floor(Math.log10(highest / 4));
        const fitting = [1, 2, 5, 10].map(factor => factor * power).find(step => 4 * step >= highest);
        const step = values.every(value => Number.isInteger(value ?? 0)) ? Math.max(1, fitting) : fitting;
        return Array.from({length: Math.ceil(highest / step) + 1}, (_, line) => line * step);
    }
    readonly property real ceiling: lines[lines.length - 1] || 1

    readonly property real slotWidth: plot.width / Math.max(1, values.length)
    readonly property int labelStep: compact ? Math.max(1, values.length - 1) : Math.max(1, Math.ceil((Math.min(widest(labels), Theme.textSize(72)) + 8) / slotWidth))
    /// The bar that the keyboard is on.
    property int current: 0
    readonly property int shown: pointer.hovered ? Math.min(values.length - 1, Math.floor(pointer.point.position.x / slotWidth)) : activeFocus && KeyboardUse.active ? current : -1

    function widest(texts: var): real {
        return texts.reduce((width, text) => Math.max(width, metrics.advanceWidth(text)), 0);
    }

    implicitWidth: 320
    implicitHeight: compact ? 44 + 4 + metrics.height : 220
    onValuesChanged: current = Math.max(0, Math.min(current, values.length - 1))
    Accessible.role: Accessible.List
    Accessible.name: qsTr("Gráfico de barras")
    Keys.onPressed: event => {
        const goal = {
            [Qt.Key_Left]: current - 1,
            [Qt.Key_Right]: current + 1,
            [Qt.Key_Home]: 0,
            [Qt.Key_End]: values.length - 1
        }[event.key];
        event.accepted = goal !== undefined;
        bars.itemAt(goal)?.forceActiveFocus();
    }

    FontMetrics {
        id: metrics
        font.family: Theme.fontFamily
        font.pixelSize: Theme.textSize(chart.compact ? 10 : 11)
    }
    Repeater {
        model: chart.compact ? [] : chart.lines

        Item {
            required property real modelData

            y: Math.round(plot.y + plot.height * (1 - modelData / chart.ceiling))
            width: chart.width

            Rectangle {
                x: plot.x
                width: plot.width
                height: 1
                color: parent.modelData === 0 ? Theme.outlineColor : Theme.dividerColor
            }
            Label {
                anchors.verticalCenter: parent.verticalCenter
                width: plot.x - 8
                horizontalAlignment: Text.AlignRight
                text: chart.format(parent.modelData)
                size: 11
                color: Theme.mutedTextColor
                Accessible.ignored: true
            }
        }
    }
    Item {
        id: plot
        x: chart.compact ? 0 : Math.ceil(chart.widest(chart.lines.map(value => chart.format(value)))) + 8
        y: chart.compact ? 0 : metrics.height / 2
        width: chart.width - x
        height: chart.height - y - metrics.height - (chart.compact ? 4 : 8)

        HoverHandler {
            id: pointer
            enabled: chart.values.length > 0
        }
        Repeater {
            id: bars
            model: chart.values.length

            Item {
                id: slot

                required property int index
                readonly property var value: chart.values[index] ?? null
                readonly property color tone: value === null ? Theme.withAlpha(Theme.mutedTextColor, 0.3) : chart.tone

                x: index * width
                width: chart.slotWidth
                height: plot.height
                focus: index === chart.current
                activeFocusOnTab: index === chart.current
                Accessible.role: Accessible.ListItem
                Accessible.name: chart.describe(index)
                Accessible.focusable: true
                onActiveFocusChanged: if (activeFocus) chart.current = index

                Item {
                    anchors.fill: parent
                    clip: true

                    Rectangle {
                        anchors.horizontalCenter: parent.horizontalCenter
                        anchors.bottom: parent.bottom
                        anchors.bottomMargin: chart.compact ? 0 : -radius // only its top is round
                        width: chart.compact ? parent.width - 2 : Math.min(24, parent.width * 0.64)
                        height: slot.value > 0 || chart.compact ? Math.max(2, slot.value / chart.ceiling * plot.height) - anchors.bottomMargin : 0
                        radius: chart.compact ? 2 : 4
                        color: chart.shown === -1 || chart.shown === slot.index ? slot.tone : Theme.withAlpha(slot.tone, slot.tone.a * 0.5)

                        Behavior on height {
                            NumberAnimation { duration: 150 }
                        }
                        Behavior on color {
                            ColorAnimation { duration: Theme.quick }
                        }
                    }
                }
                Label {
                    x: Math.max(-parent.x, Math.min((parent.width - width) / 2, plot.width - parent.x - width))
                    y: plot.height + (chart.compact ? 4 : 8)
                    width: Math.min(implicitWidth, parent.width * chart.labelStep - 8)
                    visible: slot.index % chart.labelStep === 0
                    text: chart.labels[slot.index] ?? ""
                    size: chart.compact ? 10 : 11
                    color: Theme.mutedTextColor
                    elide: Text.ElideRight
                    Accessible.ignored: true
                }
            }
        }
        Label {
            anchors.centerIn: parent
            width: Math.min(implicitWidth, parent.width)
            visible: chart.highest === 0 && !chart.compact
            horizontalAlignment: Text.AlignHCenter
            text: qsTr("Todavía no hay datos.")
            size: 13
            color: Theme.mutedTextColor
            wrapMode: Text.Wrap
        }
        ToolTipBubble {
            x: (chart.shown + 0.5) * chart.slotWidth - width / 2
            y: plot.height * (1 - Math.max(0, chart.values[chart.shown] ?? 0) / chart.ceiling) - height - 8
            visible: chart.shown >= 0
            closePolicy: ToolTipBubble.NoAutoClose
            text: chart.shown < 0 ? "" : chart.describe(chart.shown)
        }
    }
}
