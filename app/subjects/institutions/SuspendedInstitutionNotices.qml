import QtQuick
import Tavello

/// Tells a student or instructor which of their institutions are suspended, and with them the courses that are missing.
/// Without any it takes no space.
Column {
    id: notices

    /// Only this one, when it is known which one matters.
    property alias institutionId: state.institutionId
    /// Also those that have paused or blocked the student: for lists that are without what belongs to it.
    property bool withShut: false
    readonly property bool needed: state.institutions.length > 0 || shut.count > 0

    width: parent?.width ?? 0
    visible: needed
    spacing: 12
    Component.onCompleted: {
        if (withShut)
            OwnAccess.reload();
    }

    SuspendedInstitutionsState {
        id: state
    }
    Repeater {
        model: state.institutions

        Notice {
            required property suspendedInstitution modelData

            kind: modelData.blocked ? Notice.Error : Notice.Warning
            iconName: modelData.blocked || modelData.taught ? "lock" : "alert-triangle"
            text: {
                if (modelData.taught)
                    return qsTr("%1 tiene el servicio suspendido. Sus cursos vuelven cuando se reactive: no se borró nada.").arg(modelData.name);
                if (modelData.blocked)
                    return qsTr("%1 tiene el servicio suspendido y tu acceso a sus cursos está bloqueado.").arg(modelData.name);
                if (modelData.lastDay === "")
                    return qsTr("%1 tiene el servicio suspendido. Por ahora podés seguir con tus cursos.").arg(modelData.name);
                return qsTr("%1 tiene el servicio suspendido. Podés seguir con tus cursos hasta el %2.").arg(modelData.name).arg(modelData.lastDay);
            }
        }
    }
    Repeater {
        id: shut
        model: notices.withShut ? OwnAccess.shut : []

        Notice {
            required property productAccess modelData

            kind: Notice.Warning
            iconName: "lock"
            text: modelData.text
        }
    }
}
