pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Instructor

/// Everybody who takes a course of the instructor.
ListPage {
    id: page

    /// Shows only the students of this course, until that is taken off.
    property string courseId
    property string courseName

    readonly property string shownCourse: students.rows.filters.course ?? ""
    /// Until nobody is known to be there, so that the list doesn't move when it comes.
    readonly property bool searchable: students.enrolmentCount > 0 || !students.reading.loaded

    title: qsTr("Mis alumnos")
    subtitle: qsTr("Inscripciones a tus cursos, directas o a través de un programa o carrera.")
    reading: students.reading
    failureTitle: qsTr("No se pudieron cargar los alumnos.")
    empty: students.rows.empty
    emptyView: EmptyState {
        iconName: students.enrolmentCount > 0 ? "filter" : "users"
        title: {
            if (students.enrolmentCount === 0)
                return qsTr("Sin alumnos inscriptos");
            if (page.shownCourse && !students.hasStudents(page.shownCourse))
                return qsTr("Este curso todavía no tiene alumnos inscriptos.");
            return qsTr("Ningún alumno coincide con la búsqueda.");
        }
        text: students.enrolmentCount > 0 ? "" : [
            qsTr("Los alumnos aparecerán acá cuando se inscriban en tus cursos publicados."),
            qsTr("Tus cursos deben estar publicados por una institución (vinculada o propia) para que los alumnos puedan inscribirse.")
        ].join("\n")
        actionText: students.enrolmentCount > 0 ? qsTr("Ver todos los alumnos") : ""
        onActionRequested: students.rows.showAll()
    }
    skeleton: SkeletonTable { leadingSize: 32 }
    above: [
        SuspendedInstitutionNotices {},
        LoadFailureNotice {
            title: qsTr("No se pudieron cargar los trabajos, los cuestionarios y los resultados")
            wanted: students.reading.loaded
            reading: students.statesReading
            onRetryRequested: students.reload()
        },
        FilterBar {
            visible: page.searchable || page.shownCourse !== ""
            list: students.rows

            SearchField {
                list: students.rows
                visible: page.searchable
                placeholderText: qsTr("Buscar alumno por nombre o email")
                take: row => table.open(row)
                Keys.onDownPressed: table.go(0)
            }
            FilterDropdown {
                visible: page.searchable
                width: Math.min(400, parent.width)
                Accessible.name: qsTr("Curso o programa")
                items: [{text: qsTr("Todos los cursos y programas"), value: ""}].concat(Array.from(students.products).map(product => ({
                    text: "%1 · %2 (%3)".arg(ProductKinds.label(product.kind)).arg(product.name).arg(product.students),
                    value: product.key
                })))
                value: students.rows.filters.productKey
                onChosen: value => students.rows.filter("productKey", value)
            }
            Chip {
                visible: page.shownCourse !== ""
                removable: true
                icon.name: "book-open"
                text: qsTr("Curso: %1").arg(page.courseName || page.shownCourse)
                onRemoved: students.rows.filter("course", "")
            }
        }
    ]
    onRetryRequested: students.reload()
    onCourseIdChanged: {
        if (courseId)
            students.rows.filter("course", courseId);
    }

    Component {
        id: evaluations
        StudentEvaluationsDialog {}
    }
    InstructorStudentsScreenState {
        id: students
    }
    ListMemory {
        list: students.rows
        view: table
    }
    DataTable {
        id: table
        anchors.fill: parent
        focus: true
        rowHeight: 56
        model: students.rows
        opens: row => row.expandable || row.quizzesText !== ""
        onOpened: row => {
            openedId = "";
            if (row.expandable)
                students.toggle(row.id);
            else
                Dialogs.showAppDialog(page, evaluations, {userId: row.studentId, courseId: row.productId, courseName: row.productName, studentName: row.studentName});
        }

        TableColumn {
            title: qsTr("Alumno")
            text: row => row.studentName || qsTr("Alumno")
            cell: Item {
                id: person

                required property var row

                implicitHeight: 36

                SvgIcon {
                    anchors.verticalCenter: parent.verticalCenter
                    visible: person.row.level === 0 && person.row.expandable
                    size: 16
                    name: person.row.expanded ? "chevron-down" : "chevron-right"
                    color: Theme.mutedTextColor
                }
                TextCell {
                    x: students.hasNested ? 22 : 0
                    width: parent.width - x
                    anchors.verticalCenter: parent.verticalCenter
                    visible: person.row.level === 0
                    text: person.row.studentName || qsTr("Alumno")
                    note: person.row.email
                    strong: true

                    UserAvatar {
                        diameter: 32
                        name: person.row.studentName
                        Accessible.ignored: true
                    }
                }
            }
        }
        TableColumn {
            title: qsTr("Inscripción")
            text: row => [ProductKinds.label(row.kind), row.productName, States.text("enrolment", row.status)].filter(text => text).join(", ")
            cell: Item {
                id: product

                required property var row

                readonly property int indent: row.level * 22
                readonly property bool active: row.status === "approved"

                implicitHeight: 36

                SvgIcon {
                    x: product.indent - 20
                    anchors.verticalCenter: parent.verticalCenter
                    visible: product.row.level > 0 && product.row.expandable
                    size: 16
                    name: product.row.expanded ? "chevron-down" : "chevron-right"
                    color: Theme.mutedTextColor
                }
                TextCell {
                    x: product.indent
                    width: parent.width - x
                    anchors.verticalCenter: parent.verticalCenter
                    iconName: ProductKinds.icon(product.row.kind)
                    text: product.row.productName
                    strong: product.row.level === 0 || product.row.kind !== "course"
                    note: product.row.level === 0 ? [ProductKinds.label(product.row.kind), product.active ? "" : States.text("enrolment", product.row.status)].filter(text => text).join(" · ") : ""
                    noteColor: product.active ? Theme.mutedTextColor : Theme.readable(Theme.stateColors[States.of("enrolment", product.row.status).tone])
                }
            }
        }
        DateColumn { title: qsTr("Inicio", "of the access"); width: 100; text: row => row.startText }
        DateColumn { title: qsTr("Fin"); width: 100; text: row => row.endText || (row.endless ? qsTr("Sin venc.") : "") }
        TableColumn {
            title: qsTr("Avance")
            width: 98
            text: row => row.progress < 0 ? "" : qsTr("%1 %").arg(row.progress)
            cell: Item {
                id: progress

                required property var row

                readonly property int value: row.progress

                implicitHeight: figure.height

                ProgressBar {
                    anchors.verticalCenter: parent.verticalCenter
                    visible: progress.value >= 0
                    width: parent.width - Theme.textSize(44)
                    thickness: 5
                    value: progress.value / 100
                    accent: progress.value === 100 ? Theme.successTextColor : Theme.accentTextColor
                }
                Label {
                    id: figure
                    width: parent.width
                    horizontalAlignment: progress.value < 0 ? Text.AlignLeft : Text.AlignRight
                    text: progress.value < 0 ? "—" : Theme.evenDigits(qsTr("%1 %").arg(progress.value))
                    size: 13
                    color: progress.value > 0 ? Theme.textColor : Theme.mutedTextColor
                    Accessible.ignored: true
                }
            }
        }
        NumberColumn { title: qsTr("Foro"); width: 66; text: row => row.forumPosts }
        NumberColumn { title: qsTr("TP"); width: 60; text: row => row.assignmentsText }
        TableColumn {
            id: quizzes
            title: qsTr("Cuestionarios")
            width: 96
            alignment: Qt.AlignRight
            text: row => row.quizzesText
            cell: Label {
                required property var row

                horizontalAlignment: Text.AlignRight
                text: Theme.evenDigits(quizzes.textOf(row))
                size: 13
                weight: row.quizzesText ? Font.DemiBold : Font.Normal
                font.underline: row.quizzesText !== ""
                color: row.quizzesText ? Theme.accentTextColor : Theme.mutedTextColor
                Accessible.ignored: true
            }
        }
        BadgeColumn {
            title: qsTr("Calif. final")
            width: 130
            kind: "result"
            code: row => row.result
        }
    }
}
