import QtQuick
import Tavello

/// A ticket in a list. One with something new stands out.
Clickable {
    id: ticket

    required property supportTicket row
    property bool staff: false
    readonly property bool unread: staff ? row.staffUnread : row.studentUnread

    implicitWidth: parent?.width ?? 0
    implicitHeight: Math.max(64, texts.height + 24)
    text: "#" + row.number + " · " + row.subject
    Accessible.description: [unread ? qsTr("Nuevo") : "", status.text, about.text].filter(part => part).join(", ")

    background: ClickSurface {
        ringGap: -2 // a list cuts off what stands out
        color: Theme.surfaceColor
        border.width: 1
        border.color: Theme.borderColor
    }
    contentItem: Item {
        Rectangle {
            x: 14
            anchors.verticalCenter: parent.verticalCenter
            width: 8
            height: 8
            radius: 4
            visible: ticket.unread
            color: status.tone
        }
        Column {
            id: texts
            x: 34
            anchors.verticalCenter: parent.verticalCenter
            width: status.x - x - 16
            spacing: 3

            Label {
                width: parent.width
                text: ticket.text
                weight: ticket.unread ? Font.Bold : Font.DemiBold
                elide: Text.ElideRight
                Accessible.ignored: true
            }
            Label {
                id: about
                width: parent.width
                text: [ticket.staff ? ticket.row.student : ticket.row.institutionName, ticket.row.categoryText, PastTime.moment(ticket.row.lastMessageAt)].join(" · ")
                size: 12.5
                color: Theme.mutedTextColor
                elide: Text.ElideRight
                Accessible.ignored: true
            }
        }
        TicketStatus {
            id: status
            anchors.right: chevron.left
            anchors.rightMargin: 12
            anchors.verticalCenter: parent.verticalCenter
            ticket: ticket.row
            staff: ticket.staff
        }
        SvgIcon {
            id: chevron
            anchors.right: parent.right
            anchors.rightMargin: 12
            anchors.verticalCenter: parent.verticalCenter
            size: 16
            name: "chevron-right"
            color: Theme.mutedTextColor
        }
    }
}
