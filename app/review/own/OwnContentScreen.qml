pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Review

/// What the institution made itself or was ceded, with its review and who is in charge.
ListPage {
    id: page

    readonly property bool chosen: InstitutionContextStore.current.id !== ""
    readonly property ShownList courses: content.courses
    readonly property var staff: Array.from(content.staff).map(person => ({text: person.label, value: person.id}))
    property bool placed: false
    /// Whose courses are to be given to others.
    property string instructorId
    readonly property string shownInstructor: courses.filters.instructor ?? ""

    /// Whoever comes back from a course finds it under the keyboard.
    function place() {
        if (placed || !list.visible || list.count === 0)
            return;
        placed = true;
        if (content.openedRow >= 0) {
            list.currentIndex = content.openedRow;
            list.positionViewAtIndex(list.currentIndex, ListView.Center);
            list.forceActiveFocus();
        }
    }
    function create() {
        Dialogs.showAppDialog(page, Qt.createComponent("CreateOwnCourseDialog.qml"), {own: content});
    }
    function configure(courseId: string) {
        Dialogs.showAppDialog(page, settings, {courseId: courseId});
    }
    function askToDelete(courseId: string, name: string) {
        Dialogs.showAppDialog(page, Qt.createComponent(Navigator.urlOf("DeleteCourseQuestion.qml")), {courseId: courseId, courseName: name});
    }

    title: qsTr("Contenido propio")
    subtitle: qsTr("Cursos creados por la institución o cedidos por instructores. Revisalos, aprobalos y luego importalos al catálogo para venderlos.")
    actions: PermissionGatedAction {
        visible: page.chosen
        action: PermissionGate.ContentCreateOwnCourse

        PlanLimitedAction {
            id: limited
            limit: "max_courses"

            Button {
                text: qsTr("Crear curso propio")
                icon.name: "plus"
                onClicked: limited.run(page.create)
            }
        }
    }
    reading: CoursesStore.reading
    failureTitle: qsTr("No se pudieron cargar los cursos")
    empty: list.count === 0
    skeleton: SkeletonProductRows {}
    emptyView: EmptyState {
        iconName: page.courses.narrowed ? "filter" : "inbox"
        title: !page.chosen ? qsTr("Elegí una institución para ver su contenido propio.")
            : page.courses.narrowed ? qsTr("Ningún curso coincide con la búsqueda.") : qsTr("Todavía no hay contenido propio. Creá tu primer curso.")
        actionText: page.courses.narrowed ? qsTr("Ver todos") : ""
        onActionRequested: page.courses.showAll()
    }
    above: [
        FilterBar {
            visible: page.courses.total > 0
            list: page.courses

            SearchField {
                list: page.courses
            }
            FilterDropdown {
                width: 200
                Accessible.name: qsTr("Estado de la revisión")
                items: [
                    {text: qsTr("Todos los estados"), value: ""},
                    {text: qsTr("En revisión"), value: "pending_review"},
                    {text: qsTr("Cambios pedidos"), value: "changes_requested"},
                    {text: qsTr("Borrador"), value: "draft"},
                    {text: qsTr("Aprobado"), value: "approved"}
                ]
                value: page.courses.filters.status
                onChosen: value => page.courses.filter("status", value)
            }
            FilterDropdown {
                visible: content.staffReading.loaded
                width: 240
                Accessible.name: qsTr("Instructor")
                items: [{text: qsTr("Todos los instructores"), value: ""}].concat(page.staff, page.shownInstructor === "" || page.staff.some(person => person.value === page.shownInstructor)
                    ? [] : [{text: qsTr("(instructor inactivo)"), value: page.shownInstructor}])
                value: page.shownInstructor
                onChosen: value => page.courses.filter("instructor", value)
            }
        },
        LoadFailureNotice {
            title: qsTr("No se pudieron cargar los instructores")
            wanted: page.courses.total > 0
            reading: content.staffReading
            onRetryRequested: content.reloadStaff()
        }
    ]
    onRetryRequested: CoursesStore.reload()

    onShownInstructorChanged: {
        if (shownInstructor === "")
            HomeShell.settle("instructorId"); // whoever comes back doesn't want it any more either
    }
    Component.onCompleted: {
        if (instructorId !== "")
            courses.filter("instructor", instructorId);
    }

    OwnContentScreenState {
        id: content
        onCreated: courseId => page.configure(courseId)
    }
    Component {
        id: settings
        CourseSettingsDialog {}
    }
    ListView {
        id: list
        anchors.fill: parent
        anchors.rightMargin: -page.gutter
        spacing: 8
        model: page.courses
        Accessible.name: page.title
        onCountChanged: Qt.callLater(page.place)
        onVisibleChanged: Qt.callLater(page.place)
        delegate: ReviewedCourseRow {
            id: item

            readonly property string instructorId: course.assignedInstructorId

            width: ListView.view.width - page.gutter
            dialogOwner: list
            configurable: true
            people: {
                // Nobody chooses who teaches what an instructor ceded.
                if (course.origin !== "institution" || !content.staffReading.loaded)
                    return [];
                const known = [{text: qsTr("Sin asignar"), value: ""}].concat(page.staff);
                return known.some(person => person.value === instructorId) ? known : known.concat({text: qsTr("(instructor inactivo)"), value: instructorId});
            }
            note: course.description
            moreFacts: [assignable ? "" : course.origin === "institution" && content.staffReading.busy ? qsTr("Cargando instructores…") : instructorId === "" ? qsTr("Sin asignar") : qsTr("Instructor: %1").arg(instructor.name || "…")]
            removeText: qsTr("Eliminar")
            removeIcon: "trash-2"
            onReviewRequested: content.open(row.id)
            onSettingsRequested: page.configure(row.id)
            onRemoveRequested: page.askToDelete(row.id, course.name)

            NameOf {
                id: instructor
                userId: item.assignable ? "" : item.instructorId
            }
        }
    }
}
