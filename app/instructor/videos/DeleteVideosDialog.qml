import QtQuick
import Tavello
import Tavello.Instructor

/// Asks before videos are deleted, and says which ones can't be.
Question {
    id: dialog

    required property videoDeletion deletion
    /// How far it is.
    property string step

    readonly property bool forced: deletion.count === 1 && deletion.inSteps.length > 0

    maximumWidth: 560
    danger: true
    title: deletion.count === 0 ? qsTr("No se puede eliminar") : forced ? qsTr("Video en uso") : deletion.count === 1 ? qsTr("Eliminar video") : qsTr("Eliminar videos")
    text: deletion.count === 0 ? ""
        : deletion.count === 1 ? qsTr("¿Eliminar \"%1\"? Esta acción no se puede deshacer.").arg(deletion.names[0])
        : qsTr("Vas a eliminar %n videos de forma permanente (de la biblioteca y del servidor de video). Esta acción no se puede deshacer.", "", deletion.count)
    acceptText: deletion.count === 0 ? "" : forced ? qsTr("Forzar borrado") : deletion.count === 1 ? qsTr("Eliminar") : qsTr("Eliminar %n videos", "", deletion.count)

    Notice {
        visible: dialog.deletion.inSteps.length > 0
        kind: Notice.Warning
        title: dialog.forced ? qsTr("Este video está asociado a:") : qsTr("Estos están asignados a un curso, y su paso quedará sin video:")
        text: dialog.deletion.inSteps.join("\n")
    }
    Label {
        width: parent.width
        visible: dialog.forced
        text: qsTr("Si forzás el borrado:\n• El video se eliminará del servidor de video y de la biblioteca.\n• El paso del curso quedará vacío (sin video asignado).\n• Podrás asignar otro video al paso más tarde.")
        size: 13
        lineHeight: 1.4
        wrapMode: Text.Wrap
    }
    Notice {
        visible: dialog.deletion.locked.length > 0
        iconName: "lock"
        title: dialog.deletion.count === 0 ? "" : qsTr("%n no se van a eliminar: están en contenido publicado o en cursos de una institución, y el borrado está bloqueado para proteger a los alumnos.", "", dialog.deletion.locked.length)
        text: dialog.deletion.locked.join("\n")
    }
    Label {
        width: parent.width
        visible: dialog.deletion.count === 0
        text: dialog.deletion.ofInstitution
            ? qsTr("El curso es de la institución y sus alumnos usan este video, por eso no se puede eliminar desde tu biblioteca. Podés:\n• Moverlo a otra carpeta (no afecta al curso).\n• Reemplazarlo en el paso del curso desde el constructor y recién ahí eliminarlo.")
            : qsTr("Mientras el contenido esté publicado, el video no se puede eliminar: hay alumnos que lo compraron o pueden comprarlo. Podés:\n• Moverlo a otra carpeta (no afecta al curso).\n• Despublicar el contenido y recién ahí eliminarlo.")
        size: 13
        lineHeight: 1.4
        color: Theme.mutedTextColor
        wrapMode: Text.Wrap
    }
    Label {
        width: parent.width
        visible: text !== ""
        text: dialog.step
        size: 13
    }
}
