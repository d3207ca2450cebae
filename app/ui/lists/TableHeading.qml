import QtQuick
import Tavello

/// The heading of a table's column. A click sorts by it, another one turns the order round.
Item {
    id: heading

    required property TableColumn modelData
    required property int index
    property bool sorted: false
    property bool descending: false
    readonly property bool sorts: modelData.sortKey !== ""
    readonly property bool pointedAt: sorts && surface.hovered
    readonly property real titleRoom: Math.ceil(title.implicitWidth) + 24 + (sorts ? arrow.width + 4 : 0)

    signal clicked

    width: modelData.room
    height: parent?.height ?? 0
    onTitleRoomChanged: modelData.titleRoom = titleRoom
    Accessible.role: Accessible.ColumnHeader
    Accessible.name: modelData.title
    Accessible.description: !sorted ? "" : descending ? qsTr("Orden descendente") : qsTr("Orden ascendente")

    ClickHandler {
        enabled: heading.sorts
        onPressed: if (heading.sorts) heading.clicked()
    }
    // Not the heading itself: screen readers would call it a button, whatever its role is.
    Clickable {
        id: surface
        anchors.fill: parent
        enabled: heading.sorts
        opacity: 1
        focusPolicy: Qt.NoFocus
        Accessible.ignored: true
        onClicked: heading.clicked()

        background: Item {
            FocusRing {
                control: surface
                here: heading.activeFocus
                gap: -4
                radius: Theme.radiusSmall
            }
        }
        contentItem: Row {
            leftPadding: 12
            rightPadding: 12
            spacing: 4
            layoutDirection: heading.modelData.alignment === Qt.AlignRight ? Qt.RightToLeft : Qt.LeftToRight

            Label {
                id: title
                anchors.verticalCenter: parent.verticalCenter
                width: Math.min(implicitWidth, heading.width - 24 - (heading.sorts ? arrow.width + 4 : 0))
                text: heading.modelData.title
                size: 12
                weight: Font.DemiBold
                color: heading.sorted || heading.pointedAt ? Theme.textColor : Theme.mutedTextColor
                elide: Text.ElideRight
                Accessible.ignored: true
            }
            SvgIcon {
                id: arrow
                anchors.verticalCenter: parent.verticalCenter
                size: 12
                name: heading.sorted && heading.descending ? "arrow-down" : "arrow-up"
                color: Theme.textColor
                opacity: heading.sorted ? 1 : heading.pointedAt ? 0.4 : 0
            }
        }
    }
}
