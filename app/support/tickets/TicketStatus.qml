import Tavello

/// Where a ticket stands, from the side of whoever looks at it.
Badge {
    property supportTicket ticket
    property bool staff: false

    text: ticket.closed ? qsTr("Cerrado") : ticket.status === "open" ? (staff ? qsTr("Sin responder") : qsTr("Esperando respuesta")) : staff ? qsTr("Esperando al alumno") : qsTr("Respondido")
    tone: ticket.closed ? "#9E9E9E" : ticket.status === "open" ? (staff ? "#E8A13A" : "#5B8DEE") : staff ? "#5B8DEE" : "#43A047"
}
