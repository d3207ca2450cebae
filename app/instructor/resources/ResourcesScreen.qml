pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Instructor

/// The instructor's files: their own folders, one for each course, and a copy of their cloud drive.
ListPage {
    id: page

    function iconOf(row: resourceRow): string {
        if (row.isFolder)
            return row.kind === "drive" ? "folder-sync" : "folder";
        return row.kind === "attachment" ? "message-square" : row.file.kind === "picture" ? "image" : "file";
    }
    function contents(row: resourceRow): string {
        return [
            row.folderCount > 0 ? qsTr("%n carpetas", "", row.folderCount) : "",
            row.folderCount === 0 || row.fileCount > 0 ? qsTr("%n archivos", "", row.fileCount) : ""
        ].filter(part => part).join(" · ");
    }
    function stateOf(row: resourceRow): string {
        return row.isFolder || row.file.isReady ? "" : row.isSynced ? qsTr("copiando desde OneDrive") : qsTr("procesándose");
    }
    function sizeOf(row: resourceRow): string {
        return row.isFolder ? contents(row) : stateOf(row) || row.file.sizeText;
    }
    /// Below the name: what a folder is, where a file was found, or what an attachment belongs to.
    function noteOf(row: resourceRow): string {
        if (row.kind === "courses")
            return qsTr("Una carpeta por curso");
        if (row.kind === "drive")
            return qsTr("Copia de tu OneDrive, de solo lectura");
        if (row.kind === "attachment")
            return [qsTr("Adjunto del foro"), row.author, row.question && qsTr("Consulta: %1").arg(row.question)].filter(part => part).join(" · ");
        return row.isFolder || !state.query ? "" : [qsTr("Recursos"), row.place].filter(part => part).join(" › ");
    }
    function usedIn(row: resourceRow): string {
        return row.courses.length > 1 ? qsTr("En %n cursos", "", row.courses.length) : row.courses[0] ?? "";
    }
    function tileNote(row: resourceRow): string {
        switch (row.kind) {
        case "courses": return qsTr("Tus cursos");
        case "drive": return qsTr("Copia de OneDrive");
        case "course": return qsTr("Curso") + " · " + contents(row);
        case "attachment": return qsTr("Foro") + " · " + row.author;
        default: return sizeOf(row);
        }
    }

    function endSearch() {
        state.rows.search = "";
        search.forceActiveFocus();
    }
    function open(row: resourceRow) {
        if (row.isFolder)
            state.open(row.itemId);
        else
            Dialogs.showAppDialog(page, previewDialog, {file: row.file, files: state.neighbours(row)});
    }
    function download(row: resourceRow) {
        if (!downloads.downloaded.includes(row.itemId))
            SnackBars.showNow(qsTr("Descargando %1…").arg(row.name));
        downloads.download(row.itemId, row.name);
    }
    function askName(title: string, name: string, isFile: bool, save: var) {
        Dialogs.showAppDialog(page, nameDialog, {
            title: title,
            name: name,
            isFile: isFile,
            acceptText: name ? qsTr("Renombrar") : qsTr("Crear"),
            save: save
        });
    }
    function askFolder(withoutFolder: string, move: var) {
        Dialogs.showAppDialog(page, folderDialog, {targets: state.targets(withoutFolder), move: move});
    }
    // A row's menu is gone before the person has answered: what they are asked for belongs to the page.
    function rename(row: resourceRow) {
        const id = row.itemId;
        if (row.isFolder)
            askName(qsTr("Renombrar carpeta"), row.name, false, name => state.renameFolder(id, name));
        else
            askName(qsTr("Renombrar archivo"), row.name, true, name => state.renameFile(id, name));
    }
    function move(row: resourceRow) {
        const id = row.itemId;
        if (row.isFolder)
            askFolder(id, target => state.moveFolder(id, target));
        else
            askFolder("", target => state.moveFile(id, target));
    }
    function remove(row: resourceRow) {
        const id = row.itemId;
        const isFolder = row.isFolder;
        if (row.courses.length > 0) {
            Dialogs.showAppDialog(page, usedDialog, {
                text: (row.isFolder ? qsTr("Se usa, entera o en parte, en %1. Sacala del curso y guardá antes de borrarla.")
                    : qsTr("Se usa en %1. Sacalo del curso y guardá antes de borrarlo.")).arg(row.courses.join(", "))
            });
            return;
        }
        Dialogs.ask(page, {
            title: row.isFolder ? qsTr("Eliminar carpeta") : qsTr("Eliminar archivo"),
            text: [
                row.isFolder ? qsTr("Se elimina \"%1\" con sus subcarpetas. Los archivos que tenga NO se borran: pasan a Recursos (principal).").arg(row.name)
                    : qsTr("\"%1\" se borra del almacenamiento. No se puede deshacer.").arg(row.name),
                row.showing.length > 0 ? qsTr("Está en una carpeta sincronizada: deja de verse en %1.").arg(row.showing.join(", ")) : ""
            ].filter(part => part).join("\n\n"),
            acceptText: qsTr("Eliminar"),
            danger: true,
            progress: Qt.binding(() => state.changing)
        }, () => isFolder ? state.removeFolder(id) : state.removeFile(id));
    }

    /// An item of this page calls something else `state`.
    readonly property ResourcesScreenState resources: state
    readonly property bool canAdd: !state.query && !state.isReadOnly

    title: qsTr("Recursos")
    subtitle: state.reading.loaded ? qsTr("%n archivos", "", state.fileCount) + " · " + state.totalSize : ""
    reading: state.reading
    failureTitle: qsTr("No se pudieron leer tus Recursos")
    empty: state.rows.empty && !state.attachments.busy && !state.attachments.failure
    emptyView: EmptyState {
        iconName: page.resources.query ? "search" : "folder"
        title: page.resources.query ? qsTr("Ningún archivo coincide") : page.resources.path.length > 0 ? qsTr("Esta carpeta está vacía") : qsTr("Acá van tus archivos")
        text: page.resources.query ? ""
            : page.resources.isCourse ? qsTr("Acá queda todo lo de este curso: lo que subís desde el constructor, las imágenes de la presentación y los adjuntos del foro.")
            : page.resources.path.length > 0 ? ""
            : qsTr("PDF, Word, Excel, planos (DWG, RVT, IFC…), imágenes y ZIP. Subilos, ordenalos en carpetas y después agregalos a tus cursos desde el paso Descargable o desde un artículo.")
        actionText: page.canAdd ? qsTr("Subir archivos") : page.resources.query ? qsTr("Borrar la búsqueda") : ""
        actionIcon: page.resources.query ? "" : "upload"
        onActionRequested: {
            if (page.resources.query)
                page.endSearch();
            else
                page.resources.upload();
        }
    }
    skeleton: SkeletonTable { rowHeight: 44; leadingSize: 20 }
    actions: [
        Button {
            kind: Button.Outlined
            enabled: page.canAdd
            text: qsTr("Nueva carpeta")
            icon.name: "folder-plus"
            onClicked: page.askName(text, "", false, name => state.createFolder(name))
        },
        Button {
            enabled: page.canAdd
            text: qsTr("Subir archivos")
            icon.name: "upload"
            onClicked: state.upload()
        }
    ]
    above: [
        FilterBar {
            SearchField {
                id: search
                height: 36
                list: state.rows
                placeholderText: qsTr("Buscar en todos")
            }
            SegmentedControl {
                height: 36
                options: [qsTr("Lista"), qsTr("Íconos")]
                currentIndex: state.tiles ? 1 : 0
                onActivated: index => state.tiles = index === 1
            }
            OneDrivePanel {}
        },
        ResourceUploadNotice {},
        LoadFailureNotice {
            title: qsTr("No se pudieron leer los adjuntos del foro")
            reading: state.attachments
            onRetryRequested: state.reload()
        },
        FolderPath {
            visible: !state.query && state.path.length > 0
            names: [qsTr("Recursos"), ...state.path]
            onChosen: depth => state.goUpTo(depth)
        },
        Label {
            visible: state.query !== ""
            text: qsTr("Resultados para \"%1\"").arg(state.query)
            size: 13
            color: Theme.mutedTextColor
        }
    ]
    onRetryRequested: state.reload()
    Keys.onPressed: event => {
        event.accepted = state.path.length > 0 && (event.key === Qt.Key_Backspace || event.key === Qt.Key_Left && event.modifiers === Qt.AltModifier);
        if (event.accepted)
            state.goUpTo(state.path.length - 1);
    }

    ResourcesScreenState {
        id: state
        onOpened: row => Qt.callLater(state.tiles ? tiles.go : table.go, row)
    }
    ListMemory {
        list: state.rows
        view: state.tiles ? tiles : table
        choice: state.folderId
        onBroughtBack: folder => state.folderId = folder
    }
    DataTable {
        id: table
        anchors.fill: parent
        visible: !state.tiles
        model: state.rows
        rowHeight: state.notes ? 56 : 44
        menu: rowMenu
        offersMenu: row => !row.isFolder || row.isOwn
        onOpened: row => page.open(row)

        TableColumn {
            title: qsTr("Nombre")
            text: row => row.name
            cell: TextCell {
                id: cell

                required property var row

                text: row.name
                note: page.noteOf(row)
                strong: true
                elide: Text.ElideMiddle // files often differ in how their names end

                SvgIcon {
                    size: 18
                    name: page.iconOf(cell.row)
                    color: Theme.mutedTextColor
                }
            }
        }
        TableColumn {
            title: qsTr("En uso")
            width: 180
            text: row => page.usedIn(row)
            cell: TextCell {
                id: use

                required property var row

                text: page.usedIn(row)

                SvgIcon {
                    visible: use.text !== ""
                    size: 16
                    name: "book-open"
                    color: Theme.accentTextColor
                }
                ToolTip {
                    text: use.row.courses.map(course => use.row.drafts.includes(course) ? qsTr("%1 (borrador)").arg(course) : course).join("\n")
                }
            }
        }
        TextColumn {
            title: qsTr("Tamaño")
            width: 184
            text: row => page.sizeOf(row)
        }
        TextColumn {
            title: qsTr("Subido")
            width: 110
            text: row => row.date
        }
    }
    ResourceTiles {
        id: tiles
        anchors.fill: parent
        visible: state.tiles
        model: state.rows
        note: row => page.tileNote(row)
        iconOf: row => page.iconOf(row)
        menu: rowMenu
        onOpened: row => page.open(row)
    }

    Component {
        id: rowMenu

        RowMenu {
            id: menu

            readonly property bool isFile: !row.isFolder

            MenuItem {
                icon.name: menu.isFile ? "eye" : "folder"
                enabled: !menu.isFile || menu.row.file.isReady
                text: menu.isFile ? qsTr("Vista previa") : qsTr("Abrir")
                onTriggered: page.open(menu.row)
            }
            MenuItem {
                visible: menu.isFile
                icon.name: "download"
                enabled: !menu.isFile || menu.row.file.isReady
                text: qsTr("Descargar")
                onTriggered: page.download(menu.row)
            }
            MenuItem {
                visible: menu.row.isOwn
                icon.name: "edit-2"
                text: qsTr("Renombrar")
                onTriggered: page.rename(menu.row)
            }
            MenuItem {
                visible: menu.row.isOwn
                icon.name: "folder"
                text: qsTr("Mover a…")
                onTriggered: page.move(menu.row)
            }
            MenuItem {
                visible: menu.row.isOwn
                danger: true
                icon.name: "trash-2"
                text: menu.row.courses.length > 0 ? qsTr("Eliminar (se usa en un curso)") : qsTr("Eliminar")
                onTriggered: page.remove(menu.row)
            }
            MenuItem {
                visible: menu.isFile && menu.row.isSynced
                enabled: false
                icon.name: "folder-sync"
                text: qsTr("Viene de OneDrive: se cambia en OneDrive")
            }
        }
    }
    FileDownloads {
        id: downloads
    }
    Component {
        id: previewDialog
        FilePreviewDialog {}
    }
    Component {
        id: nameDialog
        NameDialog {
            progress: state.changing
        }
    }
    Component {
        id: folderDialog
        MoveToFolderDialog {
            topName: qsTr("Recursos (principal)")
            progress: state.changing
        }
    }
    Component {
        id: usedDialog
        Dialog {
            title: qsTr("No se puede eliminar")
            rejectText: qsTr("Entendido")
        }
    }
}
