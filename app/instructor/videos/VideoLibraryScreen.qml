pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Instructor

/// The instructor's videos in their folders, with those that are on their way.
ListPage {
    id: page

    function statusText(row: libraryRow): string {
        return row.status === "uploading" && row.kind === "upload" ? qsTr("Subiendo %1 %").arg(row.progress) : States.text("video", row.status);
    }
    function iconOf(row: libraryRow): string {
        const ofStatus = {queued: "clock", error: "alert-circle", failed: "alert-circle", unavailable: "alert-triangle"};
        return row.kind === "folder" ? "folder" : ofStatus[row.status] ?? (row.kind === "upload" ? "upload" : "film");
    }
    function askName(title: string, name: string, save: var) {
        Dialogs.showAppDialog(page, nameDialog, {title: title, name: name, save: save});
    }
    function askFolder(withoutFolder: string, move: var) {
        Dialogs.showAppDialog(page, moveDialog, {targets: library.targets(withoutFolder), move: move});
    }
    // Here, since a row's menu is gone by the time its dialogs are answered.
    function rename(row: libraryRow) {
        askName(row.kind === "folder" ? qsTr("Renombrar carpeta") : qsTr("Renombrar video"), row.name, name => library.rename(row, name));
    }
    function move(row: libraryRow) {
        if (row.kind === "folder")
            askFolder(row.itemId, target => library.moveFolder(row.itemId, target));
        else
            askFolder("", target => library.moveVideos([row.itemId], target));
    }
    signal cancelUpload(row: libraryRow)
    onCancelUpload: row => Dialogs.ask(page, {
        title: qsTr("Cancelar subida"),
        text: qsTr("¿Cancelar la subida de \"%1\"?").arg(row.name),
        acceptText: qsTr("Cancelar subida"),
        rejectText: qsTr("Seguir subiendo"),
        danger: true
    }, () => VideoUploadQueue.cancel(row.itemId))
    function showDetail(id: string) {
        const video = library.video(id);
        Dialogs.showAppDialog(page, detailDialog, {
            video: video,
            lock: library.lockOf(id),
            known: library.knowsUseOf(id),
            courses: library.coursesOf(id),
            others: library.otherCoursesOf(id)
        });
    }
    function open(row: libraryRow) {
        if (row.kind === "folder")
            library.openFolder(row.itemId);
        else
            showDetail(row.itemId);
    }

    readonly property int lockedCount: library.rows.ticked.length > 0 ? library.countTickedLocked() : 0

    title: qsTr("Mis videos")
    reading: library.reading
    failureTitle: qsTr("No se pudo cargar tu biblioteca")
    empty: library.rows.empty
    skeleton: SkeletonTable {}
    emptyView: EmptyState {
        iconName: "film"
        title: library.path.length > 1 ? qsTr("Carpeta vacía") : qsTr("Aún no hay videos")
        text: qsTr("Subí videos sueltos, o una carpeta entera con todo lo que tiene adentro.")
        actionText: qsTr("Importar carpeta")
        actionIcon: "folder"
        onActionRequested: library.pickFolder()
    }
    actions: [
        Button {
            visible: !library.rows.ticking && library.rows.count > 0
            kind: Button.Text
            text: qsTr("Seleccionar")
            onClicked: library.rows.ticking = true
        },
        Button {
            visible: !library.rows.ticking
            kind: Button.Outlined
            text: library.path.length > 1 ? qsTr("Nueva subcarpeta") : qsTr("Nueva carpeta")
            onClicked: page.askName(text, "", name => library.createFolder(name))
        },
        Button {
            visible: !library.rows.ticking
            kind: Button.Outlined
            enabled: !library.importing
            busy: library.readingFolder.busy
            text: qsTr("Importar carpeta")
            onClicked: library.pickFolder()
        },
        Button {
            visible: !library.rows.ticking
            icon.name: "upload"
            text: qsTr("Subir videos")
            onClicked: library.uploadVideos()
        },
        Button {
            visible: library.rows.ticking
            kind: Button.Text
            text: qsTr("Seleccionar todo")
            onClicked: library.rows.tickShown()
        },
        Button {
            visible: library.rows.ticking
            kind: Button.Outlined
            enabled: library.rows.ticked.length > 0
            text: qsTr("Mover a carpeta")
            onClicked: page.askFolder("", target => library.moveVideos(library.tickedIds(), target))
        },
        Button {
            readonly property int count: library.rows.ticked.length - page.lockedCount

            visible: library.rows.ticking
            kind: Button.Danger
            enabled: count > 0
            busy: library.checking.busy
            text: qsTr("Eliminar (%1)").arg(count)
            onClicked: library.checkDeletion(library.tickedIds())
        },
        Button {
            visible: library.rows.ticking
            kind: Button.Text
            text: qsTr("Cancelar")
            onClicked: library.rows.ticking = false
        }
    ]
    above: [
        FolderPath {
            visible: names.length > 1
            names: library.path
            onChosen: depth => library.goUpTo(depth)
        },
        Notice {
            visible: text !== ""
            kind: Notice.Error
            text: library.checking.failure || library.readingFolder.failure
        },
        UploadSummary {
            onFailuresRequested: Dialogs.showAppDialog(page, resultDialog, {title: qsTr("Videos que no se subieron"), failures: library.uploadFailures()})
        },
        Label {
            visible: library.rows.ticking
            size: 13
            weight: Font.DemiBold
            text: qsTr("%n seleccionados", "", library.rows.ticked.length) + (page.lockedCount > 0 ? " · " + qsTr("%n bloqueados", "", page.lockedCount) : "")
        }
    ]
    onRetryRequested: library.reload()

    VideoLibraryScreenState {
        id: library
        onOpened: row => Qt.callLater(table.go, row)
        onDeletionChecked: deletion => Dialogs.showAppDialog(page, deleteVideosDialog, {deletion: deletion})
        onFolderDeletionChecked: deletion => Dialogs.showAppDialog(page, deleteFolderDialog, {deletion: deletion})
        onImportRead: plan => Dialogs.showAppDialog(page, importDialog, {plan: plan})
        onEndedInPart: (text, failures, skipped) => Dialogs.showAppDialog(page, resultDialog, {title: text, failures: failures, skipped: skipped})
    }

    ListMemory {
        list: library.rows
        view: table
        choice: library.folderId
        onBroughtBack: folder => library.reopen(folder)
    }
    DataTable {
        id: table
        anchors.fill: parent
        model: library.rows
        rowHeight: library.notes ? 56 : 44
        opens: row => row.kind === "folder" || row.playable
        menu: rowMenu
        onOpened: row => page.open(row)

        TableColumn {
            title: qsTr("Nombre")
            sortKey: "name"
            text: row => row.name
            cell: TextCell {
                id: cell

                required property var row
                readonly property string icon: page.iconOf(row)

                text: row.name
                note: row.note
                strong: true

                SvgIcon {
                    size: 18
                    name: cell.icon
                    color: cell.icon.startsWith("alert") ? Theme.errorTextColor : Theme.mutedTextColor
                }
            }
        }
        TextColumn {
            title: qsTr("Formato")
            width: 100
            sortKey: "extension"
            text: row => row.extension
        }
        TableColumn {
            title: qsTr("Estado")
            width: 200
            sortKey: "status"
            text: row => page.statusText(row)
            cell: Item {
                id: status

                required property var row

                implicitHeight: badge.implicitHeight

                Badge {
                    id: badge
                    visible: text !== ""
                    kind: "video"
                    code: status.row.status
                    text: page.statusText(status.row)
                    iconName: status.row.locked ? "lock" : look.iconName

                    ToolTip {
                        text: status.row.locked ? qsTr("Hay alumnos que lo usan: en %1").arg(status.row.lock.where) : ""
                    }
                }
                Label {
                    anchors.verticalCenter: parent.verticalCenter
                    visible: !badge.visible
                    text: "—"
                    size: 13
                    color: Theme.mutedTextColor
                }
            }
        }
        TextColumn {
            title: qsTr("Fecha")
            width: 170
            sortKey: "createdAt"
            text: row => row.date
        }
    }

    Component {
        id: rowMenu

        RowMenu {
            id: menu

            readonly property bool changeable: row.kind === "folder" || row.playable

            MenuItem {
                visible: menu.row.playable
                icon.name: "play-circle"
                text: qsTr("Ver detalle")
                onTriggered: page.showDetail(menu.row.itemId)
            }
            MenuItem {
                visible: menu.changeable
                icon.name: "edit-2"
                text: qsTr("Renombrar")
                onTriggered: page.rename(menu.row)
            }
            MenuItem {
                visible: menu.changeable
                icon.name: "folder"
                text: qsTr("Mover a carpeta")
                onTriggered: page.move(menu.row)
            }
            MenuItem {
                visible: menu.row.playable
                icon.name: "download"
                text: qsTr("Descargar original")
                onTriggered: SnackBars.show(qsTr("Descarga de originales disponible próximamente."))
            }
            MenuItem {
                visible: menu.row.playable
                icon.name: "book-open"
                text: qsTr("Ver cursos que lo usan")
                onTriggered: Dialogs.showAppDialog(page, usageDialog, {
                    name: menu.row.name,
                    known: library.knowsUseOf(menu.row.itemId),
                    courses: library.coursesOf(menu.row.itemId),
                    others: library.otherCoursesOf(menu.row.itemId)
                })
            }
            MenuItem {
                visible: menu.row.status === "error"
                icon.name: "refresh-cw"
                text: qsTr("Reintentar")
                onTriggered: VideoUploadQueue.retry(menu.row.itemId)
            }
            MenuItem {
                visible: menu.row.kind === "upload" && menu.row.status !== "error" && menu.row.status !== "handoff"
                danger: true
                icon.name: "x"
                text: qsTr("Cancelar subida")
                onTriggered: page.cancelUpload(menu.row)
            }
            MenuItem {
                visible: menu.row.kind === "upload" && (menu.row.status === "error" || menu.row.status === "handoff")
                icon.name: "x"
                text: qsTr("Quitar de la lista")
                onTriggered: VideoUploadQueue.dismiss(menu.row.itemId)
            }
            MenuItem {
                visible: menu.row.kind !== "upload"
                danger: !menu.row.locked
                icon.name: menu.row.locked ? "lock" : "trash-2"
                text: qsTr("Eliminar")
                onTriggered: menu.row.kind === "folder" ? library.checkFolderDeletion(menu.row.itemId) : library.checkDeletion([menu.row.itemId])
            }
        }
    }
    Component {
        id: nameDialog
        NameDialog {
            progress: library.changing
        }
    }
    Component {
        id: moveDialog
        MoveToFolderDialog {
            progress: library.changing
        }
    }
    Component {
        id: detailDialog
        VideoDetailDialog {}
    }
    Component {
        id: usageDialog
        VideoUsageDialog {}
    }
    Component {
        id: deleteVideosDialog
        DeleteVideosDialog {
            progress: library.changing
            step: library.progress
            run: () => library.deleteVideos(deletion)
        }
    }
    Component {
        id: deleteFolderDialog
        DeleteFolderDialog {
            progress: library.changing
            step: library.progress
            remove: withVideos => library.deleteFolder(deletion, withVideos)
        }
    }
    Component {
        id: importDialog
        ImportFolderDialog {
            progress: library.changing
            step: library.progress
            run: () => library.import(plan)
        }
    }
    Component {
        id: resultDialog
        Dialog {
            id: result

            required property var failures
            property var skipped: []

            maximumWidth: 560
            rejectText: qsTr("Entendido")

            Notice {
                visible: result.failures.length > 0
                kind: Notice.Error
                text: result.failures.join("\n")
            }
            Notice {
                visible: result.skipped.length > 0
                iconName: "lock"
                title: qsTr("Salteados por estar en contenido publicado:")
                text: result.skipped.join("\n")
            }
        }
    }
}
