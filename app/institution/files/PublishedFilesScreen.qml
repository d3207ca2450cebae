pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Institution

/// The published courses as the store groups them, and the files of the chosen one.
ListPage {
    id: page

    function show(row: publishedFile) {
        Dialogs.showAppDialog(page, previewDialog, {file: row.file, files: catalogue.neighbours(row)});
    }
    function download(row: publishedFile) {
        if (!downloads.downloaded.includes(row.id))
            SnackBars.showNow(qsTr("Descargando %1…").arg(row.file.name));
        downloads.download(row.id, row.file.name);
    }

    title: qsTr("Recursos de los cursos")
    subtitle: qsTr("Los cursos publicados, agrupados como en el Store. De cada uno: los recursos que usa, lo que hay en su carpeta y los adjuntos del foro.")
    reading: catalogue.courses
    failureTitle: qsTr("No se pudieron cargar los cursos")
    empty: !catalogue.hasCourses
    emptyView: EmptyState {
        iconName: "book-open"
        title: qsTr("Todavía no hay cursos publicados.")
    }
    above: LoadFailureNotice {
        title: qsTr("No se pudieron leer las carreras, los programas y los bundles")
        reading: catalogue.products
        onRetryRequested: catalogue.reloadProducts()
    }
    onRetryRequested: catalogue.reloadCourses()

    PublishedFilesState {
        id: catalogue
    }
    SkeletonListRows {
        width: lines.width
        visible: !lines.visible
        count: 4
        rowHeight: 48
    }
    ListView {
        id: lines
        width: Math.min(340, parent.width * 0.4)
        height: parent.height
        visible: catalogue.products.loaded || catalogue.products.failure !== ""
        model: catalogue.lines

        delegate: ItemDelegate {
            id: line

            required property catalogueLine row
            readonly property bool heads: row.courseId === ""

            width: lines.width - 12
            leftPadding: heads ? 8 : 34
            highlighted: !heads && row.courseId === catalogue.course.id
            text: !heads ? row.name : row.kind === "course" ? qsTr("Curso individual") : ProductKinds.label(row.kind) + " · " + row.name
            Accessible.description: heads ? qsTr("%n cursos", "", row.count) : ""
            Accessible.checkable: heads
            Accessible.checked: row.open
            onClicked: heads ? catalogue.toggle(row.id) : catalogue.choose(row.courseId)

            contentItem: Row {
                spacing: 10

                SvgIcon {
                    anchors.verticalCenter: parent.verticalCenter
                    visible: line.heads
                    size: 16
                    name: "chevron-right"
                    color: Theme.mutedTextColor
                    rotation: line.row.open ? 90 : 0

                    Behavior on rotation {
                        NumberAnimation { duration: Theme.calm; easing.type: Easing.OutCubic }
                    }
                }
                RoundedThumbnail {
                    anchors.verticalCenter: parent.verticalCenter
                    size: 28
                    source: line.row.pictureUrl
                    icon: ProductKinds.icon(line.row.kind)
                }
                Label {
                    anchors.verticalCenter: parent.verticalCenter
                    width: parent.width - x - (line.heads ? 32 : 0)
                    text: line.text
                    size: 13
                    weight: line.heads || line.highlighted ? Font.DemiBold : Font.Normal
                    color: line.color
                    wrapMode: Text.Wrap
                    maximumLineCount: line.heads ? 2 : 4
                    elide: Text.ElideRight
                    Accessible.ignored: true
                }
            }

            Label {
                visible: line.heads
                text: line.row.count
                size: 12
                color: Theme.mutedTextColor
                Accessible.ignored: true
            }
        }
    }
    Divider {
        x: lines.width + 12
        vertical: true
    }
    FocusScope {
        x: lines.width + 36
        width: parent.width - x
        height: parent.height

        EmptyState {
            visible: catalogue.course.id === ""
            iconName: "file"
            title: qsTr("Elegí un curso para ver sus recursos.")
        }
        Row {
            id: head
            width: parent.width
            visible: catalogue.course.id !== ""
            spacing: 12

            RoundedThumbnail {
                id: cover
                size: 32
                source: catalogue.course.iconUrl
            }
            Label {
                anchors.verticalCenter: parent.verticalCenter
                width: parent.width - cover.width - parent.spacing
                text: catalogue.course.name
                size: 16
                weight: Font.Bold
                elide: Text.ElideRight
                Accessible.role: Accessible.Heading
            }
        }
        LoadFailureNotice {
            id: failure
            y: head.height + 16
            width: parent.width
            title: qsTr("No se pudieron leer los recursos del curso.")
            reading: catalogue.reading
            onRetryRequested: catalogue.reloadFiles()
        }
        LoadingArea {
            y: head.height + 8
            width: parent.width
            height: parent.height - y
            visible: catalogue.course.id !== "" && !failure.visible
            reading: catalogue.reading
            empty: catalogue.fileCount === 0
            skeleton: SkeletonListRows { count: 6; leadingSize: 24; rowHeight: 56 }
            emptyView: EmptyState {
                iconName: "folder"
                title: qsTr("Este curso no usa recursos y su carpeta está vacía.")
            }

            ListView {
                anchors.fill: parent
                model: catalogue.files
                delegate: PublishedFileRow {
                    downloading: downloads.busy.includes(row.id)
                    onOpened: page.show(row)
                    onDownloadRequested: page.download(row)
                }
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
}
