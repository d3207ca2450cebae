import Tavello

/// Where a ticket stands, from the side of whoever looks at it.
Badge {
    property supportTicket ticket
    property bool staff: false

    kind: staff ? "support" : "ticket"
    code: ticket.closed ? "closed" : ticket.status
}
