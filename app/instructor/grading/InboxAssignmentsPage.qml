pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Instructor

/// The assignments of one course.
ListPage {
    id: page

    required property InstructorAssignmentsScreenState inbox
    required property inboxCourse course

    readonly property Item rows: table

    property StudentWorkPageState next: null

    signal opened(work: StudentWorkPageState)

    /// Opens an assignment as soon as its students are there, and without them when that takes long.
    function open(assignment: inboxAssignment) {
        next?.destroy();
        next = work.createObject(page.inbox) as StudentWorkPageState;
        next.open(course, assignment);
        patience.restart();
    }
    function go() {
        const ready = next;
        next = null;
        patience.stop();
        opened(ready);
    }

    title: course.name
    trail: [qsTr("Trabajos prácticos")]
    reading: inbox.reading
    failureTitle: qsTr("No se pudo cargar la bandeja")
    empty: inbox.assignmentCount === 0
    skeleton: SkeletonTable { rowHeight: 44 }
    emptyView: EmptyState {
        iconName: "clipboard-list"
        title: qsTr("Este curso no tiene trabajos prácticos")
    }
    onRetryRequested: inbox.reload()
    Component.onDestruction: next?.destroy()

    DataTable {
        id: table
        anchors.fill: parent
        focus: true
        model: page.inbox.assignments
        onOpened: row => page.open(row)

        TextColumn { title: qsTr("Trabajo práctico"); strong: true; text: row => row.title }
        NumberColumn {
            title: qsTr("Entregas")
            width: 170
            text: row => row.handedIn || qsTr("Sin entregas todavía")
        }
        WaitingColumn {}
    }
    Connections {
        target: page.next
        function onChanged() {
            if (page.next?.reading.busy === false)
                page.go();
        }
    }
    Timer {
        id: patience
        interval: 250
        onTriggered: page.go()
    }
    Component {
        id: work

        StudentWorkPageState {}
    }
}
