pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Operator

/// Finds somebody by their e-mail address and makes them an administrator of an institution.
Dialog {
    id: dialog

    required property string institutionId

    /// The institution's administrators may have become others.
    signal tried

    title: qsTr("Asignar admin")
    maximumWidth: 560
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
    AccountSearch {
        enabled: !dialog.busy
        account: person
        mandatory: true
        label: qsTr("Email del usuario")
    }
}
