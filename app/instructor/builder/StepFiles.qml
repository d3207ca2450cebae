pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Instructor

/// The files and folders that students get with a step or with the course, by the keys of a step's settings.
Column {
    id: files

    property var settings: ({})
    property bool editable: false
    property string title
    required property CourseBuilderScreenState builder
    /// Empty for the course's own files.
    property string stepId
    /// Offers whole folders, whose contents students always see as they are.
    property bool folders: false

    signal edited(changes: var)

    readonly property string courseId: builder.courseId
    readonly property string courseName: builder.document.course.name
    readonly property var entries: [
        ...(settings.folders ?? []).map(folder => ({id: folder.folder_id, name: folder.name, icon: "folder", key: "folders", idKey: "folder_id"})),
        ...(settings.files ?? []).map(file => ({id: file.file_id, name: file.name, icon: "file", key: "files", idKey: "file_id", note: file.size > 0 ? state.sizeText(file.size) : ""})),
        ...state.older.map(file => ({id: file.id, name: file.name, icon: "file", note: file.sizeText + " · " + (file.isReady ? qsTr("subido antes de Recursos") : qsTr("procesándose"))}))
    ]

    function add(chosen: var) {
        const known = settings.files ?? [];
        const added = chosen.filter(file => !known.some(other => other.file_id === file.id)).map(file => ({file_id: file.id, name: file.name, size: file.size}));
        if (added.length)
            edited({files: [...known, ...added]});
    }
    function addFolder(folder: ResourceFolderDialog) {
        const entry = {folder_id: folder.folderId, name: folder.folderName, mode: "sync"};
        const inside = qsTr("%n archivos", "", folder.fileCount) + (folder.fileCount > 0 ? ", " + folder.fileSize : "");
        Dialogs.ask(files, {
            title: qsTr("Carpeta sincronizada"),
            text: [
                qsTr("\"%2\" se agrega al paso con sus subcarpetas (hoy: %1).").arg(inside).arg(entry.name),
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
        if (entry.key) {
            const left = settings[entry.key].filter(other => other[entry.idKey] !== entry.id);
            builder.takeOut(entry.key === "folders" ? qsTr("Carpeta quitada") : qsTr("Archivo quitado"), () => edited({[entry.key]: left}));
            return;
        }
        Dialogs.ask(files, {
            title: qsTr("Quitar archivo"),
            text: qsTr("\"%1\" se subió antes de que existiera Recursos: se borra del almacenamiento y los alumnos dejan de verlo. No se puede deshacer.").arg(entry.name),
            acceptText: qsTr("Quitar"),
            danger: true,
            progress: Qt.binding(() => state.removing)
        }, () => state.removeOlder(entry.id));
    }

    width: parent?.width ?? 0
    spacing: 8

    StepFilesState {
        id: state
        courseId: files.courseId
        courseName: files.courseName
        stepId: files.stepId
        Component.onCompleted: start(files.folders && files.editable)
    }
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
            height: Math.max(40, cell.implicitHeight + 12)
            Accessible.role: Accessible.ListItem
            Accessible.name: [cell.text, cell.note].filter(text => text).join(", ")

            TextCell {
                id: cell
                anchors.verticalCenter: parent.verticalCenter
                width: parent.width - 44
                iconName: row.modelData.icon
                text: row.modelData.name || qsTr("archivo")
                note: row.modelData.note ?? ""
                strong: true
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
            text: qsTr("Subir archivos")
            icon.name: "upload"
            busy: state.adding.busy
            onClicked: state.upload()
        }
        Button {
            kind: Button.Outlined
            size: 13
            text: qsTr("Elegir de Recursos")
            icon.name: "paperclip"
            onClicked: Dialogs.showAppDialog(files, filePicker, {})
        }
        Button {
            visible: files.folders
            enabled: !state.foldersRefused
            kind: Button.Outlined
            size: 13
            text: qsTr("Agregar carpeta sincronizada")
            icon.name: "folder-sync"
            onClicked: Dialogs.showAppDialog(files, folderPicker, {})
        }
    }
    Label {
        width: parent.width
        visible: files.editable && files.folders
        text: state.foldersRefused ? qsTr("La institución no permite carpetas sincronizadas en sus cursos.") : qsTr("Agrega una carpeta de Recursos con sus subcarpetas.")
        size: 12
        color: Theme.mutedTextColor
        wrapMode: Text.Wrap
    }
    Notice {
        visible: text !== ""
        kind: Notice.Error
        text: state.adding.failure
    }
    ResourceUploadNotice {
        visible: files.editable && any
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
