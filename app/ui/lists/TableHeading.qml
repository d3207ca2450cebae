import QtQuick
import QtQuick.Templates as T
import Tavello

/// The heading of a table's column. A click sorts by it, another one turns the order round.
T.AbstractButton {
    id: heading

    required property TableColumn modelData
    required property int index
    property bool sorted: false
    property bool descending: false
    readonly property bool atRight: modelData.alignment === Qt.AlignRight

    width: modelData.room
    height: parent?.height ?? 0
    enabled: modelData.sortKey !== ""
    hoverEnabled: true
    focusPolicy: Qt.NoFocus
    text: modelData.title
    Accessible.role: Accessible.ColumnHeader
    Accessible.onRoleChanged: Accessible.role = Accessible.ColumnHeader // the template calls it a button
    Accessible.description: !sorted ? "" : descending ? qsTr("Orden descendente") : qsTr("Orden ascendente")
    Keys.onReturnPressed: heading.clicked()
    Keys.onEnterPressed: heading.clicked()

    contentItem: Row {
        leftPadding: 12
        rightPadding: 12
        spacing: 4
        layoutDirection: heading.atRight ? Qt.RightToLeft : Qt.LeftToRight

        Label {
            anchors.verticalCenter: parent.verticalCenter
            width: Math.min(implicitWidth, heading.width - 24 - (heading.enabled ? arrow.width + 4 : 0))
            text: heading.text
            size: 12
            weight: Font.DemiBold
            color: heading.sorted || heading.hovered ? Theme.textColor : Theme.mutedTextColor
            elide: Text.ElideRight
            Accessible.ignored: true
        }
        SvgIcon {
            id: arrow
            anchors.verticalCenter: parent.verticalCenter
            size: 12
            name: heading.sorted && heading.descending ? "arrow-down" : "arrow-up"
            color: Theme.textColor
            opacity: heading.sorted ? 1 : heading.hovered && heading.enabled ? 0.4 : 0
        }
    }
    background: Item {
        FocusRing {
            control: heading
            gap: -4
            radius: Theme.radiusSmall
        }
    }
    HoverHandler {
        cursorShape: heading.enabled ? Qt.PointingHandCursor : Qt.ArrowCursor
    }
}
