pragma ComponentBehavior: Bound

import QtQuick
import Tavello

/// The files and folders that students get with a step or with the course, by the keys of a step's settings.
Column {
    id: files

    property var settings: ({})
    property bool editable: false
    property string title
    /// Its folder opens first.
    property string courseId
    property string courseName
    /// Offers whole folders, whose contents students always see as they are.
    property bool folders: false

    signal edited(changes: var)

    readonly property var entries: [
        ...(settings.folders ?? []).map(folder => ({id: folder.folder_id, name: folder.name, icon: "folder", key: "folders", idKey: "folder_id"})),
        ...(settings.files ?? []).map(file => ({id: file.file_id, name: file.name, icon: "file", key: "files", idKey: "file_id"}))
    ]

    function add(chosen: var) {
        const known = settings.files ?? [];
        const added = chosen.filter(file => !known.some(other => other.file_id === file.id)).map(file => ({file_id: file.id, name: file.name, size: file.size}));
        if (added.length)
            edited({files: [...known, ...added]});
    }
    function addFolder(folder: ResourceFolderDialog) {
        const entry = {folder_id: folder.folderId, name: folder.folderName, mode: "sync"};
        Dialogs.ask(files, {
            title: qsTr("Carpeta sincronizada"),
            text: [
                qsTr("\"%1\" se agrega al paso con sus subcarpetas (hoy: %2).").arg(entry.name).arg(qsTr("%n archivos", "", folder.fileCount)),
                qsTr("Lo que agregues, cambies o borres en esa carpeta (en Recursos o en tu OneDrive) le llega solo a los alumnos. Si borrás o reemplazás un archivo por error, los alumnos lo pierden o ven la versión nueva: la plataforma no lo retiene."),
                qsTr("Si querés que un archivo no cambie nunca, agregalo como archivo suelto en lugar de usar la carpeta.")
            ].join("\n\n"),
            acceptText: qsTr("Usar sincronizada")
        }, () => {
            const known = settings.folders ?? [];
            if (!known.some(other => other.folder_id === entry.folder_id))
                edited({folders: [...known, entry]});
        });
    }
    function remove(entry: var) {
        edited({[entry.key]: settings[entry.key].filter(other => other[entry.idKey] !== entry.id)});
    }

    width: parent?.width ?? 0
    spacing: 8

    Label {
        text: files.title
        size: 13
        weight: Font.Medium
    }
    Repeater {
        model: files.entries

        Item {
            id: row

            required property var modelData

            width: files.width
            height: 40

            SvgIcon {
                anchors.verticalCenter: parent.verticalCenter
                size: 18
                name: row.modelData.icon
                color: Theme.mutedTextColor
            }
            Label {
                x: 30
                anchors.verticalCenter: parent.verticalCenter
                width: parent.width - x - 44
                text: row.modelData.name
                elide: Text.ElideMiddle
            }
            IconButton {
                anchors.right: parent.right
                anchors.verticalCenter: parent.verticalCenter
                visible: files.editable
                icon.name: "x"
                text: qsTr("Quitar %1").arg(row.modelData.name)
                onClicked: files.remove(row.modelData)
            }
            Divider {
                anchors.bottom: parent.bottom
                width: parent.width
            }
        }
    }
    Label {
        visible: files.entries.length === 0 && !files.editable
        text: qsTr("Sin archivos")
        color: Theme.mutedTextColor
    }
    Flow {
        width: parent.width
        visible: files.editable
        spacing: 8

        Button {
            kind: Button.Outlined
            size: 13
            text: qsTr("Agregar archivos")
            icon.name: "paperclip"
            onClicked: Dialogs.showAppDialog(files, filePicker, {})
        }
        Button {
            visible: files.folders
            kind: Button.Outlined
            size: 13
            text: qsTr("Añadir Carpeta Sincronizada")
            icon.name: "folder"
            onClicked: Dialogs.showAppDialog(files, folderPicker, {})
        }
    }
    Component {
        id: filePicker

        ResourceFileDialog {
            courseId: files.courseId
            folderName: files.courseName
            multiple: true
            onAccepted: files.add(chosen())
        }
    }
    Component {
        id: folderPicker

        ResourceFolderDialog {
            id: picker
            taken: (files.settings.folders ?? []).map(folder => folder.folder_id)
            onAccepted: files.addFolder(picker)
        }
    }
}
