import QtQuick
import Tavello
import Tavello.Instructor

/// The instructor's courses that have assignments.
ListPage {
    id: page

    required property InstructorAssignmentsScreenState inbox

    signal opened(course: inboxCourse)

    title: qsTr("Trabajos prácticos")
    subtitle: qsTr("Elegí un curso para ver lo que entregaron tus alumnos.")
    reading: inbox.reading
    failureTitle: qsTr("No se pudo cargar la bandeja")
    empty: inbox.courseCount === 0
    skeleton: SkeletonTable { rowHeight: 44 }
    emptyView: EmptyState {
        iconName: "clipboard-list"
        title: qsTr("Ninguno de tus cursos tiene trabajos prácticos")
        text: qsTr("Cuando agregues un paso de tipo trabajo práctico a un curso, sus entregas aparecen acá.")
    }
    above: SuspendedInstitutionNotices {}
    onRetryRequested: inbox.reload()

    DataTable {
        anchors.fill: parent
        focus: true
        model: page.inbox.courses
        onOpened: row => page.opened(row)

        TextColumn { title: qsTr("Curso"); strong: true; text: row => row.name }
        NumberColumn { title: qsTr("Trabajos"); width: 110; text: row => row.assignmentCount }
        WaitingColumn {}
    }
}
