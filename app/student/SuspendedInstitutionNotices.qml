import QtQuick
import Tavello
import Tavello.Student

/// Tells the student which of their institutions have suspended their access. Without any it takes no space.
Column {
    id: notices

    width: parent?.width ?? 0
    visible: state.institutions.length > 0
    spacing: 12

    SuspendedInstitutionsState {
        id: state
    }
    Repeater {
        model: state.institutions

        Notice {
            required property suspendedInstitution modelData

            kind: modelData.blocked ? Notice.Error : Notice.Warning
            iconName: modelData.blocked ? "lock" : "alert-triangle"
            text: {
                if (modelData.blocked)
                    return qsTr("%1 tiene el servicio suspendido y tu acceso a sus cursos está bloqueado.").arg(modelData.name);
                if (modelData.lastDay === "")
                    return qsTr("%1 tiene el servicio suspendido. Por ahora podés seguir con tus cursos.").arg(modelData.name);
                return qsTr("%1 tiene el servicio suspendido. Podés seguir con tus cursos hasta el %2.").arg(modelData.name).arg(modelData.lastDay);
            }
        }
    }
}
