import QtQuick
import Tavello
import Tavello.Example

/// Whom an institution knows.
ListPage {
    title: qsTr("Contactos")
    reading: state.reading
    failureTitle: qsTr("No se pudieron leer los contactos")
    empty: state.contacts.empty
    skeleton: SkeletonTable {}
    emptyView: EmptyState {
        iconName: "users"
        title: state.contacts.narrowed ? qsTr("Ningún contacto coincide") : qsTr("Todavía no hay contactos")
    }
    above: FilterBar {
        list: state.contacts

        SearchField {
            list: state.contacts
            placeholderText: qsTr("Buscar por nombre o email")
        }
        FilterDropdown {
            items: [{text: qsTr("Todos"), value: ""}, {text: qsTr("Invitados"), value: "invitado"}]
            value: state.contacts.filters.status ?? ""
            onChosen: value => state.contacts.filter("status", value)
        }
    }
    onRetryRequested: state.reload()

    ContactsScreenState {
        id: state
    }
    ListMemory {
        list: state.contacts
        view: table
    }
    DataTable {
        id: table
        anchors.fill: parent
        model: state.contacts

        PersonColumn {
            title: qsTr("Nombre")
            sortKey: "name"
            text: row => row.name
            note: row => row.email
        }
        TextColumn {
            title: qsTr("Ciudad")
            sortKey: "city"
            text: row => row.city
        }
    }
}
