pragma ComponentBehavior: Bound

import QtQuick
import Tavello

/// Has somebody of the institution's staff choose one of its registered people.
Dialog {
    id: picker

    required property string institutionId

    signal picked(person: rosterRow)

    function pick(person: rosterRow) {
        picked(person);
        accept();
    }

    maximumWidth: 560
    title: qsTr("Elegí el alumno")
    rejectText: qsTr("Cancelar")

    StudentPickerDialogState {
        id: picking
        institutionId: picker.institutionId
    }
    SearchField {
        width: parent?.width
        list: picking.people
        take: row => picker.pick(row)
        placeholderText: qsTr("Buscar por nombre o mail")
        Keys.onDownPressed: list.forceActiveFocus()
    }
    Item {
        width: parent?.width
        height: 360

        ListView {
            id: list
            anchors.fill: parent
            model: picking.people
            delegate: ItemDelegate {
                id: person

                required property rosterRow row

                width: ListView.view.width
                text: row.name
                subtitle: row.email
                onClicked: picker.pick(row)
            }
        }
        BusyIndicator {
            anchors.centerIn: parent
            visible: picking.reading.busy && list.count === 0
            size: 18
        }
        LoadFailureNotice {
            width: parent.width
            title: qsTr("No se pudo leer la lista de alumnos.")
            reading: picking.reading
            onRetryRequested: picking.load(picker.institutionId)
        }
        Label {
            width: parent.width
            visible: picking.people.empty && picking.reading.loaded
            text: picking.people.search ? qsTr("Ningún alumno coincide.") : qsTr("Todavía no hay alumnos registrados.")
            color: Theme.mutedTextColor
            wrapMode: Text.Wrap

            Spoken {}
        }
    }
}
