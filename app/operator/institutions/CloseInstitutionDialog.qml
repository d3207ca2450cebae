pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Operator

/// Closes an institution that has left, once its name was written.
Dialog {
    id: dialog

    required property string institutionId
    required property string name
    required property string publicId
    /// Who administers it now.
    required property int admins
    readonly property bool confirmed: confirmation.text.trim().toLowerCase() === name.trim().toLowerCase()
    property bool refused: false

    signal tried(done: bool)

    title: qsTr("Cerrar \"%1\"").arg(name)
    iconName: "alert-triangle"
    iconColor: Theme.errorTextColor
    text: qsTr("Cerrar es para una institución que se fue. Si el corte es temporal, usá \"Suspender\".")
    maximumWidth: 560
    acceptText: qsTr("Cerrar institución")
    danger: true
    closeOnAccept: false
    busy: status.changing.busy
    failure: status.changing.failure
    Component.onCompleted: status.look(institutionId)
    onAccepted: {
        refused = !confirmed;
        if (confirmed)
            status.change(InstitutionStatusState.Close, institutionId, name, reason.text.trim());
    }

    InstitutionStatusState {
        id: status
        onTried: done => {
            dialog.tried(done);
            if (done)
                dialog.close();
        }
    }
    Column {
        width: parent.width
        spacing: 6

        Label {
            width: parent.width
            text: qsTr("Qué pasa al cerrar")
            weight: Font.DemiBold
        }
        Repeater {
            model: [
                qsTr("No se borra nada: %1 sigue en el listado y se puede reactivar.").arg(dialog.publicId ? dialog.name + " (" + dialog.publicId + ")" : dialog.name),
                dialog.admins > 0 ? qsTr("Pierden el acceso su equipo, con %n admins, y sus alumnos.", "", dialog.admins) : qsTr("No hay admins asignados. Sus alumnos pierden el acceso."),
                status.cardText,
                qsTr("Queda registrado quién la cerró y por qué.")
            ].filter(text => text)

            Row {
                id: point

                required property string modelData

                width: parent.width
                spacing: 8

                Label {
                    id: dot
                    text: "•"
                    color: Theme.mutedTextColor
                }
                Label {
                    width: parent.width - dot.width - parent.spacing
                    text: point.modelData
                    color: Theme.mutedTextColor
                    wrapMode: Text.Wrap
                }
            }
        }
    }
    TextArea {
        id: reason
        width: parent.width
        enabled: !dialog.busy
        label: qsTr("Motivo (queda en el registro)")
        placeholderText: qsTr("Ej: cierre de operaciones, falta de pago…")
    }
    TextField {
        id: confirmation
        width: parent.width
        enabled: !dialog.busy
        label: qsTr("Para confirmar, escribí el nombre de la institución")
        helpText: dialog.name
        errorText: dialog.refused && !dialog.confirmed ? qsTr("Escribí \"%1\".").arg(dialog.name) : ""
    }
}
