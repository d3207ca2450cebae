import QtQuick
import Tavello
import Tavello.Instructor

/// Asks before videos are deleted, and says which ones can't be.
Question {
    id: dialog

    required property videoDeletion deletion
    /// How far it is.
    property string step

    maximumWidth: 560
    danger: true
    title: deletion.count === 0 ? qsTr("No se puede eliminar") : deletion.count === 1 ? qsTr("Eliminar video") : qsTr("Eliminar videos")
    text: deletion.count === 0 ? ""
        : deletion.count === 1 ? qsTr("¿Eliminar \"%1\"? Esta acción no se puede deshacer.").arg(deletion.names[0])
        : qsTr("Vas a eliminar %n videos de forma permanente. Esta acción no se puede deshacer.", "", deletion.count)
    acceptText: deletion.count === 0 ? "" : deletion.count === 1 ? qsTr("Eliminar") : qsTr("Eliminar %n videos", "", deletion.count)

    Notice {
        visible: dialog.deletion.inSteps.length > 0
        kind: Notice.Warning
        title: dialog.deletion.count === 1 ? qsTr("Quedan sin este video:") : qsTr("Estos cursos los usan, y quedan sin ellos:")
        text: dialog.deletion.inSteps.join("\n")
    }
    Notice {
        visible: dialog.deletion.locked.length > 0
        iconName: "lock"
        title: dialog.deletion.count === 0 ? qsTr("Hay alumnos que estudian con esto:") : qsTr("Estos no se eliminan, porque hay alumnos que estudian con ellos:")
        text: dialog.deletion.locked.join("\n")
    }
    Label {
        width: parent.width
        visible: dialog.deletion.count === 0
        text: dialog.deletion.ofInstitution ? qsTr("Podés moverlo a otra carpeta, o reemplazarlo en el paso del curso y recién ahí eliminarlo.")
                                            : qsTr("Podés moverlo a otra carpeta, o despublicar el contenido y recién ahí eliminarlo.")
        size: 13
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
