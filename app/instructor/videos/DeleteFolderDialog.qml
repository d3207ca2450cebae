import QtQuick
import Tavello
import Tavello.Instructor

/// Asks before a folder is deleted, and what becomes of the videos in it. `remove` gets whether they go as well.
Question {
    id: dialog

    required property folderDeletion deletion
    property var remove
    property string step

    maximumWidth: 560
    danger: true
    title: qsTr("Eliminar carpeta")
    text: {
        const inside = [deletion.videoCount > 0 ? qsTr("%n videos", "", deletion.videoCount) : "",
            deletion.subfolderCount > 0 ? qsTr("%n subcarpetas", "", deletion.subfolderCount) : ""].filter(part => part);
        // The name comes last: it may hold a "%2" itself.
        return inside.length === 2 ? qsTr("La carpeta \"%3\" tiene %1 y %2.").arg(inside[0]).arg(inside[1]).arg(deletion.name)
            : inside.length === 1 ? qsTr("La carpeta \"%2\" tiene %1.").arg(inside[0]).arg(deletion.name)
            : qsTr("¿Eliminar la carpeta \"%1\"? Está vacía.").arg(deletion.name);
    }
    acceptText: all.checked && deletion.videoCount > 0 ? qsTr("Eliminar todo") : qsTr("Eliminar carpeta")
    run: () => remove(all.checked)

    Column {
        width: parent.width
        visible: dialog.deletion.videoCount > 0
        spacing: 8

        TabStop {}
        RadioButton {
            width: parent.width
            checked: true
            enabled: !dialog.busy
            text: qsTr("Conservar los videos: pasan a \"%1\"").arg(dialog.deletion.destination)
        }
        RadioButton {
            id: all
            width: parent.width
            enabled: !dialog.busy
            text: qsTr("Eliminar también los videos. No se puede deshacer.")
        }
        Label {
            width: parent.width
            visible: all.checked
            leftPadding: 30
            text: qsTr("Los videos usados en contenido publicado no se borran: se conservan.")
            size: 13
            color: Theme.mutedTextColor
            wrapMode: Text.Wrap
        }
        Notice {
            visible: all.checked && dialog.deletion.inSteps.length > 0
            kind: Notice.Warning
            title: qsTr("Estos están asignados a un curso, y su paso quedará sin video:")
            text: dialog.deletion.inSteps.join("\n")
        }
    }
    Label {
        width: parent.width
        visible: text !== ""
        text: dialog.step
        size: 13
    }
}
