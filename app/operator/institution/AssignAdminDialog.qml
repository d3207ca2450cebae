pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Operator

/// Finds somebody by their e-mail address and makes them an administrator of an institution.
Dialog {
    id: dialog

    required property string institutionId
    readonly property bool nobody: person.searching.loaded && person.found.id === ""

    /// The institution's administrators may have become others.
    signal tried

    title: qsTr("Asignar admin")
    acceptText: qsTr("Asignar como admin")
    closeOnAccept: false
    busy: person.assigning.busy
    failure: person.assigning.failure
    onAccepted: person.found.id ? person.assign() : person.search()

    AssignAdminState {
        id: person
        institutionId: dialog.institutionId
        onTried: done => {
            dialog.tried();
            if (done)
                dialog.close();
        }
    }
    Row {
        width: parent.width
        spacing: 8

        TextField {
            id: field
            width: parent.width - search.width - parent.spacing
            enabled: !dialog.busy
            mandatory: true
            disposable: true
            label: qsTr("Email del usuario")
            iconName: "mail"
            inputMethodHints: Qt.ImhEmailCharactersOnly
            errorText: dialog.nobody ? qsTr("No existe usuario con ese email en Tavello.") : ""
            text: person.email
            onTextEdited: person.email = text
        }
        Button {
            id: search
            y: field.topInset
            height: field.fieldHeight
            enabled: !dialog.busy
            kind: Button.Outlined
            icon.name: "search"
            text: qsTr("Buscar")
            busy: person.searching.busy
            onClicked: person.search()
        }
    }
    LoadFailureNotice {
        title: qsTr("No se pudo buscar")
        reading: person.searching
        onRetryRequested: person.search()
    }
    Notice {
        visible: person.found.id !== ""
        kind: Notice.Success
        title: person.found.name || person.found.email
        text: person.found.name ? person.found.email : ""
    }
}
