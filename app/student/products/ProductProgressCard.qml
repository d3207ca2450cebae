import QtQuick
import Tavello
import Tavello.Student

/// Something that the student learns in, with how much of its work is done. It opens to that work.
Clickable {
    id: card

    required property learningProduct row
    /// How much there is to do, in words.
    required property string count

    readonly property bool complete: row.total > 0 && row.done >= row.total

    implicitWidth: parent?.width ?? 0
    text: row.name || "—"
    Accessible.description: [kind.text, details.text].join(", ")

    contentItem: Item {
        implicitHeight: Math.max(tile.height, texts.height) + 32

        Rectangle {
            id: tile
            x: 16
            anchors.verticalCenter: parent.verticalCenter
            width: 44
            height: 44
            radius: 12
            color: Theme.withAlpha(Theme.accentColor, 0.12)

            SvgIcon {
                anchors.centerIn: parent
                size: 20
                name: ProductKinds.icon(card.row.kind)
                color: Theme.accentTextColor
            }
        }
        Column {
            id: texts
            x: tile.x + tile.width + 16
            anchors.verticalCenter: parent.verticalCenter
            width: chevron.x - x - 16
            spacing: 4

            Label {
                id: kind
                text: ProductKinds.label(card.row.kind)
                size: 12
                color: Theme.mutedTextColor
                Accessible.ignored: true
            }
            Label {
                width: parent.width
                text: card.text
                size: 16
                weight: Font.Bold
                wrapMode: Text.Wrap
                maximumLineCount: 4
                elide: Text.ElideRight
                Accessible.ignored: true
            }
            Label {
                id: details
                width: parent.width
                text: [card.count, qsTr("%n aprobados", "", card.row.done)].join(" · ")
                size: 13
                color: Theme.mutedTextColor
                elide: Text.ElideRight
                Accessible.ignored: true
            }
            Item { width: 1; height: 2 }
            ProgressBar {
                width: Math.min(parent.width, 480)
                value: card.row.total > 0 ? card.row.done / card.row.total : 0
                accent: card.complete ? Theme.successTextColor : Theme.accentTextColor
                Accessible.ignored: true
            }
        }
        SvgIcon {
            id: chevron
            anchors.right: parent.right
            anchors.rightMargin: 16
            anchors.verticalCenter: parent.verticalCenter
            size: 20
            name: "chevron-right"
            color: Theme.mutedTextColor
        }
    }
    background: ClickSurface {
        radius: Theme.radiusLarge
        color: Theme.surfaceColor
        border.width: 1
        border.color: Theme.borderColor
    }
}
