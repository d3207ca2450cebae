import QtQuick
import Tavello

/// Tells an instructor which of their institutions are suspended, and with them what they teach there.
Column {
    id: notices

    /// Only of this one.
    property string institutionId

    width: parent?.width ?? 0
    spacing: 12

    Repeater {
        model: InstitutionContextStore.institutions

        Notice {
            required property userInstitution row

            visible: !row.active && row.roles.includes("instructor") && (notices.institutionId || row.id) === row.id
            kind: Notice.Warning
            iconName: "lock"
            text: qsTr("%1 tiene el servicio suspendido. Sus cursos vuelven cuando se reactive: no se borró nada.").arg(row.name)
        }
    }
}
