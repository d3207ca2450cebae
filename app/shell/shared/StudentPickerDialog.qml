pragma ComponentBehavior: Bound

import QtQuick
import Tavello

/// Has somebody of the institution's staff choose one of its registered people.
Dialog {
    id: picker

    required property string institutionId

    signal picked(person: rosterEntry)

    maximumWidth: 560
    title: qsTr("Elegí el alumno")
    rejectText: qsTr("Cancelar")

    StudentPickerDialogState {
        id: people
        institutionId: picker.institutionId
    }
    SearchField {
        id: search
        width: parent?.width
        placeholderText: qsTr("Buscar por nombre o mail")
        onTextChanged: people.query = text
        Keys.onDownPressed: list.forceActiveFocus()
    }
    Item {
        width: parent?.width
        height: 360

        ListView {
            id: list
            anchors.fill: parent
            model: people.matches
            delegate: ItemDelegate {
                id: person

                required property rosterEntry row

                width: ListView.view.width
                text: row.name
                subtitle: row.email
                onClicked: {
                    picker.picked(row);
                    picker.accept();
                }
            }
        }
        BusyIndicator {
            anchors.centerIn: parent
            visible: people.reading.busy
            size: 18
        }
        Label {
            width: parent.width
            visible: !people.reading.busy && list.count === 0
            text: people.reading.failure ? qsTr("No se pudo leer la lista de alumnos.") : qsTr("Ningún alumno coincide.")
            color: Theme.mutedTextColor
            wrapMode: Text.Wrap
            Accessible.role: Accessible.AlertMessage
        }
    }
}
