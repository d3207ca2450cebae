pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Instructor

/// An instructor's courses: their own in folders, those of institutions, and what was put away.
Page {
    id: page

    property int initialTab: InstructorCoursesScreenState.Own

    function add() {
        Dialogs.showAppDialog(page, Qt.createComponent("NewCourseDialog.qml"), {courses: courses});
    }
    function nameFolder(id: string, name: string) {
        Dialogs.showAppDialog(page, Qt.createComponent("FolderNameDialog.qml"), {courses: courses, folderId: id, folderName: name});
    }
    function deleteFolder(id: string, name: string) {
        Dialogs.ask(page, {
            title: qsTr("¿Eliminar la carpeta \"%1\"?").arg(name),
            text: qsTr("Los cursos no se eliminan: vuelven a la lista principal."),
            acceptText: qsTr("Eliminar carpeta"),
            danger: true
        }, () => courses.deleteFolder(id));
    }

    readonly property bool foldersAnswered: courses.foldersReading.loaded || courses.foldersReading.failure !== ""

    title: qsTr("Mis cursos")
    subtitle: qsTr("Los que escribís y los que das en tus instituciones.")
    reading: courses.reading
    failureTitle: qsTr("No se pudieron cargar tus cursos")
    bodySpacing: 12
    actions: [
        Button {
            visible: courses.tab === InstructorCoursesScreenState.Own && courses.foldersReading.loaded
            kind: Button.Outlined
            text: qsTr("Nueva carpeta")
            icon.name: "folder-plus"
            onClicked: page.nameFolder("", "")
        },
        Button {
            text: qsTr("Nuevo curso")
            icon.name: "plus"
            onClicked: page.add()
        }
    ]
    above: FilterBar {
        TabStop {}
        Repeater {
            model: [qsTr("Propios"), qsTr("De instituciones"), qsTr("Archivados"), qsTr("Papelera")]

            FilterTabChip {
                required property string modelData
                required property int index

                visible: index < InstructorCoursesScreenState.Trashed || courses.counts[index] > 0
                selected: courses.tab === index
                text: courses.reading.loaded ? "%1 (%2)".arg(modelData).arg(courses.counts[index]) : modelData
                onClicked: courses.tab = index
            }
        }
    }
    onRetryRequested: courses.reload()

    InstructorCoursesScreenState {
        id: courses
        tab: page.initialTab
        onCreated: (courseId, name) => page.actionsOf.open(courseId, name, "")
    }
    ListMemory {
        view: page
        choice: courses.tab + courses.opened
        onBroughtBack: choice => {
            courses.tab = Number(choice[0]);
            courses.opened = choice.slice(1);
        }
    }
    readonly property CourseActions actionsOf: CourseActions {
        page: page
        courses: courses
    }

    SuspendedInstitutionNotices {}

    // Their own
    Notice {
        visible: courses.tab === InstructorCoursesScreenState.Own && InstitutionContextStore.planAccess === InstitutionContextStore.NoPlan && courses.counts[0] > 0
        kind: Notice.Warning
        text: qsTr("Para publicar tus cursos, asocialos a una institución o adquirí un plan.")
    }
    LoadFailureNotice {
        title: qsTr("No se pudieron cargar tus carpetas")
        wanted: courses.tab === InstructorCoursesScreenState.Own
        reading: courses.foldersReading
        onRetryRequested: courses.reloadFolders()
    }
    SkeletonProductRows {
        visible: courses.tab === InstructorCoursesScreenState.Own && courses.counts[0] > 0 && !page.foldersAnswered
        count: 4
        framed: false
    }
    Repeater {
        model: courses.tab === InstructorCoursesScreenState.Own && page.foldersAnswered ? courses.folders : null

        Column {
            id: folder

            required property courseGroup row
            readonly property bool isFolder: row.kind === "folder"

            width: parent.width
            spacing: 8

            Label {
                visible: !folder.isFolder && courses.hasFolders
                topPadding: 4
                text: qsTr("Sin carpeta")
                size: 12
                weight: Font.Bold
                font.capitalization: Font.AllUppercase
                font.letterSpacing: 0.8
                color: Theme.mutedTextColor
                Accessible.role: Accessible.Heading
            }
            CourseGroupFrame {
                row: folder.row
                heading: folder.isFolder ? folder.row.name : ""
                iconName: "folder"
                tools: IconButton {
                    size: 32
                    icon.name: "more-vertical"
                    text: qsTr("Opciones de carpeta")
                    onClicked: menu.open()

                    Menu {
                        id: menu
                        x: parent.width - width

                        MenuItem {
                            text: qsTr("Renombrar")
                            icon.name: "pencil"
                            onTriggered: page.nameFolder(folder.row.id, folder.row.name)
                        }
                        MenuItem {
                            text: qsTr("Eliminar carpeta")
                            icon.name: "trash-2"
                            danger: true
                            onTriggered: page.deleteFolder(folder.row.id, folder.row.name)
                        }
                    }
                }
                onToggled: courses.toggle(folder.row.id)

                Label {
                    width: parent.width
                    visible: folder.row.count === 0
                    padding: 16
                    text: qsTr("Carpeta vacía: usá \"Mover a carpeta\" desde un curso.")
                    size: 13
                    color: Theme.mutedTextColor
                    wrapMode: Text.Wrap
                }
                FolderCourses {
                    folderId: folder.row.id
                    actions: page.actionsOf
                }
            }
        }
    }

    // Those of institutions
    LoadFailureNotice {
        title: qsTr("No se pudo cargar cómo se venden")
        wanted: courses.tab === InstructorCoursesScreenState.Institutions
        reading: courses.formatsReading
        onRetryRequested: courses.reloadFormats()
    }
    Repeater {
        model: courses.tab === InstructorCoursesScreenState.Institutions ? courses.formats : null

        Column {
            id: format

            required property courseGroup row

            readonly property string kind: ({
                career: qsTr("Carrera"),
                program: qsTr("Programa"),
                bundle: qsTr("Bundle"),
                course: qsTr("Curso individual"),
                none: qsTr("Sin formato de venta")
            })[row.kind] ?? ""

            width: parent.width
            spacing: 12

            Row {
                visible: format.row.institution !== ""
                height: Math.round(name.height * 1.4)
                spacing: 10

                SvgIcon {
                    anchors.verticalCenter: parent.verticalCenter
                    size: 18
                    name: "building-2"
                    color: Theme.mutedTextColor
                }
                Label {
                    id: name
                    anchors.verticalCenter: parent.verticalCenter
                    width: Math.min(implicitWidth, format.width - x - institutionCourses.width - 10)
                    text: format.row.institution
                    size: 16
                    weight: Font.Bold
                    elide: Text.ElideRight
                    Accessible.role: Accessible.Heading
                }
                Label {
                    id: institutionCourses
                    anchors.verticalCenter: parent.verticalCenter
                    text: qsTr("%n cursos", "", format.row.institutionCount)
                    size: 13
                    color: Theme.mutedTextColor
                }
            }
            CourseGroupFrame {
                row: format.row
                heading: format.row.name === "" ? format.kind : format.kind + " · " + format.row.name
                iconName: ({career: "graduation-cap", program: "layers", bundle: "package", none: "circle-dashed"})[format.row.kind] ?? "book-open"
                onToggled: courses.toggle(format.row.id)

                SkeletonProductRows {
                    visible: format.row.kind === "all" && courses.formatsReading.failure === ""
                    count: 3
                    framed: false
                }
                PlainCourses {
                    visible: format.row.kind !== "all" || courses.formatsReading.failure !== ""
                    group: format.row.id
                }
            }
        }
    }

    // What was put away
    Rectangle {
        readonly property string group: ["archived", "trashed"][courses.tab - InstructorCoursesScreenState.Archived] ?? ""

        width: parent.width
        height: away.height
        visible: group !== "" && courses.counts[courses.tab] > 0
        radius: Theme.radius
        color: Theme.surfaceColor
        border.color: Theme.borderColor

        PlainCourses {
            id: away
            group: parent.group
            placed: true
        }
    }

    EmptyState {
        /// None of their own, because institutions have them all.
        readonly property bool elsewhere: courses.tab === InstructorCoursesScreenState.Own && courses.counts[InstructorCoursesScreenState.Institutions] > 0

        visible: (courses.tab > 0 || !courses.folders.rowCount()) && courses.counts[courses.tab] === 0
        iconName: "book-open"
        title: [
            qsTr("No tenés cursos propios"),
            qsTr("No tenés cursos asignados por instituciones"),
            qsTr("No hay cursos archivados"),
            qsTr("La papelera está vacía")
        ][courses.tab]
        text: {
            if (elsewhere)
                return qsTr("Tus cursos están en \"De instituciones\".");
            return courses.tab === InstructorCoursesScreenState.Own ? qsTr("Un curso empieza como borrador tuyo: nadie más lo ve hasta que lo ofrezcas a una institución.") : "";
        }
        actionText: elsewhere ? qsTr("Ver los de instituciones") : courses.tab === InstructorCoursesScreenState.Own ? qsTr("Nuevo curso") : ""
        actionIcon: elsewhere ? "" : "plus"
        onActionRequested: {
            if (elsewhere)
                courses.tab = InstructorCoursesScreenState.Institutions;
            else
                page.add();
        }
    }

    component PlainCourses: Column {
        id: plain

        property string group
        property bool placed: false

        width: parent?.width ?? 0

        TabStop {}
        Repeater {
            id: rows
            model: plain.visible && plain.group !== "" ? courses.coursesOf(plain.group) : null

            CourseRow {
                required property int index

                actions: page.actionsOf
                placed: plain.placed
                last: index === rows.count - 1
            }
        }
    }
}
