pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Support

/// What students ask their institution, and how else they reach it.
ListPage {
    id: screen

    /// A notification opens its ticket at once.
    property string ticketId

    function openTicket(id: string) {
        const dialog = Dialogs.showAppDialog(screen, ticketDialog, {ticketId: id});
        dialog.closed.connect(() => support?.reload());
    }

    title: qsTr("Soporte")
    subtitle: HomeShell.institutionId === "" ? qsTr("Seleccioná una institución.")
        : qsTr("Tickets de tus alumnos y los datos de contacto que ven en su Soporte.")
    reading: support.reading
    failureTitle: qsTr("No se pudieron cargar los tickets.")
    empty: list.count === 0
    skeleton: HomeShell.institutionId === "" ? null : rows
    emptyView: EmptyState {
        iconName: "help-circle"
        title: qsTr("No hay tickets en esta vista.")
    }
    actions: [
        Button {
            visible: HomeShell.institutionId !== ""
            kind: Button.Outlined
            icon.name: "pencil"
            text: qsTr("Datos de contacto")
            onClicked: Dialogs.showAppDialog(screen, channels, {})
        }
    ]
    above: Row {
        visible: HomeShell.institutionId !== ""
        spacing: 8

        TabStop {}
        Repeater {
            model: [[qsTr("Sin responder"), "open"], [qsTr("Esperando al alumno"), "answered"], [qsTr("Cerrados"), "closed"], [qsTr("Todos"), ""]]

            FilterTabChip {
                required property var modelData

                text: modelData[0]
                selected: support.status === modelData[1]
                onClicked: support.status = modelData[1]
            }
        }
    }
    onRetryRequested: support.reload()
    Component.onCompleted: {
        if (ticketId)
            openTicket(ticketId);
    }

    InstitutionSupportState {
        id: support
    }
    Component {
        id: rows
        SkeletonListRows { count: 6; rowHeight: 64 }
    }
    Component {
        id: ticketDialog
        TicketDialog {}
    }
    Component {
        id: channels
        SupportChannelsDialog {}
    }
    ListView {
        id: list

        anchors { fill: parent; rightMargin: -screen.gutter }
        spacing: 8
        bottomMargin: 24
        model: support.tickets
        delegate: TicketRow {
            width: list.width - screen.gutter
            staff: true
            onClicked: screen.openTicket(row.id)
        }
    }
}
