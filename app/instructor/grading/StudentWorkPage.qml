pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Instructor

/// The students of one assignment, each with the state of what they handed in.
ListPage {
    id: page

    required property StudentWorkPageState work
    readonly property QtObject ownState: work
    readonly property Item rows: work.shownCount > 0 ? table : null

    property bool entered: false

    signal opened(student: studentWork)

    title: work.assignment.title
    trail: [qsTr("Trabajos prácticos"), work.course.name]
    actions: Button {
        kind: Button.Outlined
        text: qsTr("Actualizar")
        icon.name: "refresh-cw"
        busy: page.work.reading.busy
        onClicked: page.work.reload()
    }
    above: [
        SuspendedInstitutionNotices {},
        FilterBar {
            TabStop {}
            Repeater {
                model: [qsTr("Todos"), qsTr("Pendientes de acción"), qsTr("Sin entregar"), qsTr("Resueltos")]

                FilterTabChip {
                    required property string modelData
                    required property int index

                    text: page.work.reading.loaded ? "%1 (%2)".arg(modelData).arg(page.work.counts[index]) : modelData
                    selected: page.work.filter === index
                    onClicked: page.work.filter = index
                }
            }
        }
    ]
    reading: work.reading
    failureTitle: qsTr("No se pudieron cargar las entregas")
    empty: work.shownCount === 0
    skeleton: SkeletonTable {}
    emptyView: EmptyState {
        readonly property bool filtered: page.work.counts[0] > 0

        iconName: filtered ? "filter" : "users"
        title: filtered ? qsTr("Ningún alumno coincide con este filtro") : qsTr("Este curso todavía no tiene alumnos inscriptos")
        text: filtered ? "" : qsTr("Cuando alguien se inscriba va a aparecer acá, aunque no haya entregado.")
        actionText: filtered ? qsTr("Ver todos") : ""
        onActionRequested: page.work.filter = 0
    }
    onRetryRequested: work.reload()
    // The first rows take the keyboard from the heading.
    onRowsChanged: {
        if (rows && !entered && activeFocus)
            Qt.callLater(table.forceActiveFocus);
        entered = entered || rows !== null;
    }
    onActiveFocusChanged: {
        const next = activeFocus ? work.takeNext() : -1;
        if (next >= 0)
            Qt.callLater(table.go, next);
    }

    DataTable {
        id: table
        anchors.fill: parent
        focus: true
        rowHeight: 56
        model: page.work.students
        opens: row => row.isHandedIn
        onOpened: row => page.opened(row)
        button: RowButton {
            visible: row.isHandedIn
            icon.name: row.isWaiting ? "clipboard-check" : "eye"
            text: row.isWaiting ? qsTr("Corregir") : qsTr("Ver")
            onClicked: page.opened(row)
        }

        PersonColumn { title: qsTr("Alumno"); text: row => row.name; note: row => row.email }
        TextColumn {
            title: qsTr("Entregó")
            width: 170
            text: row => row.submission.submittedText
            note: row => row.isLate ? qsTr("Fuera de término") : ""
            noteColor: Theme.warningTextColor
        }
        NumberColumn { title: qsTr("Intentos"); width: 90; text: row => row.attemptsUsed || "" }
        NumberColumn { title: qsTr("Nota"); width: 80; text: row => row.submission.gradeText }
        BadgeColumn { title: qsTr("Estado"); width: 150; kind: "correction"; code: row => row.state }
    }
}
