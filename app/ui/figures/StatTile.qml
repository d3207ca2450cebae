import QtQuick
import QtQuick.Layouts
import Tavello

/// One figure and what it counts: `StatTile { iconName: "book-open"; label: qsTr("Cursos"); value: state.courses }`.
Rectangle {
    id: tile

    property string iconName
    property string label
    /// A number or a text. One that isn't known shows a dash.
    property var value
    property string unit
    property string caption
    /// Says more when the pointer rests on the tile.
    property string hint
    property color tone: Theme.mutedTextColor
    property bool loading: false
    /// Whether a click leads to what was counted.
    property bool leads: false

    signal clicked

    readonly property string valueText: {
        if (typeof value === "number")
            return value.toLocaleString(Qt.locale(AppLocaleController.localeName), "f", Number.isInteger(value) ? 0 : 1);
        return value || "—";
    }
    readonly property string unitText: valueText === "—" ? "" : unit
    readonly property string spokenText: loading ? label : label + ": " + (valueText + " " + unitText).trim()
    readonly property string spokenMore: [caption, hint].filter(text => text).join(". ")

    implicitWidth: 200
    implicitHeight: Math.max(square.height, texts.height) + 32
    radius: Theme.radiusLarge
    color: Theme.surfaceColor
    border.color: Theme.borderColor
    Layout.fillWidth: true
    Layout.fillHeight: true
    Layout.preferredWidth: 200
    Accessible.ignored: leads
    Accessible.role: Accessible.StaticText
    Accessible.name: spokenText
    Accessible.description: spokenMore

    Clickable {
        id: way
        anchors.fill: parent
        visible: tile.leads
        text: tile.spokenText
        Accessible.description: tile.spokenMore
        background: ClickSurface {
            radius: tile.radius
        }
        onClicked: tile.clicked()
    }
    Rectangle {
        id: square
        x: 16
        y: 16
        width: 40
        height: 40
        radius: Theme.radius
        color: Theme.withAlpha(tile.tone, 0.12)

        SvgIcon {
            anchors.centerIn: parent
            name: tile.iconName
            color: Theme.readable(tile.tone)
        }
    }
    Column {
        id: texts
        x: square.x + square.width + 12
        y: 16
        width: tile.width - x - (tile.leads ? 40 : 16)
        spacing: 2

        Item {
            width: parent.width
            height: figure.height

            TextMetrics {
                id: full
                text: tile.valueText
                font { family: Theme.fontFamily; pixelSize: 100; weight: Font.Bold }
            }
            Label {
                id: figure

                readonly property real room: parent.width - (measure.width > 0 ? measure.width + 4 : 0)

                width: Math.min(implicitWidth, room)
                opacity: tile.loading ? 0 : 1
                text: tile.valueText
                size: Math.max(14, Math.min(22, Math.floor(100 * room / full.advanceWidth / Theme.textScale)))
                weight: Font.Bold
                elide: Text.ElideRight
                Accessible.ignored: true
            }
            Label {
                id: measure
                x: figure.width + 4
                anchors.baseline: figure.baseline
                visible: !tile.loading
                text: tile.unitText
                size: 13
                color: Theme.mutedTextColor
                Accessible.ignored: true
            }
            SkeletonShimmer {
                anchors.verticalCenter: parent.verticalCenter
                visible: tile.loading

                SkeletonLine { width: 46; height: Theme.textSize(18) }
            }
        }
        Label {
            width: parent.width
            text: tile.label
            size: 12
            color: Theme.mutedTextColor
            wrapMode: Text.Wrap
            maximumLineCount: 2
            elide: Text.ElideRight
            Accessible.ignored: true
        }
        Label {
            width: parent.width
            visible: text !== ""
            text: tile.caption
            size: 12
            color: Theme.mutedTextColor
            wrapMode: Text.Wrap
            maximumLineCount: 2
            elide: Text.ElideRight
            Accessible.ignored: true
        }
    }
    SvgIcon {
        anchors.right: parent.right
        anchors.rightMargin: 14
        anchors.verticalCenter: parent.verticalCenter
        visible: tile.leads
        size: 16
        name: "chevron-right"
        color: Theme.mutedTextColor
    }

    ToolTip {
        text: tile.hint
        pressed: way.pressed
        focused: way.visualFocus
    }
}
