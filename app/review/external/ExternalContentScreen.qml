pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Review

/// What instructors from outside offer to the institution, and what it has on loan from them.
Page {
    id: page

    readonly property bool chosen: InstitutionContextStore.current.id !== ""
    /// Why the loan can't end that the open question is about.
    property string obstacle

    function decline(offerId: string) {
        Dialogs.ask(page, {
            title: qsTr("¿Rechazar la propuesta?"),
            text: qsTr("El instructor será notificado. El curso no ingresa a la institución."),
            iconName: "alert-triangle",
            acceptText: qsTr("Rechazar"),
            danger: true,
            progress: Qt.binding(() => CourseDecisions.asked)
        }, () => CourseDecisions.decline(offerId));
    }
    function endLoan(courseId: string, name: string) {
        CourseDecisions.consider(courseId);
        const question = Dialogs.ask(page, {
            title: qsTr("¿Terminar el préstamo de \"%1\"?").arg(name),
            text: Qt.binding(() => [
                qsTr("El curso vuelve al instructor y deja de estar disponible para la institución. Solo se puede terminar si no hay alumnos activos."),
                CourseDecisions.lostOrders
            ].filter(text => text).join("\n\n")),
            iconName: "alert-triangle",
            acceptText: qsTr("Terminar préstamo"),
            danger: true,
            progress: Qt.binding(() => CourseDecisions.asked)
        }, () => CourseDecisions.endLoan(courseId));
        question.closed.connect(() => {
            if (!page?.obstacle)
                return;
            Dialogs.showAppDialog(page, kept, {text: page.obstacle});
            page.obstacle = "";
        });
    }

    title: qsTr("Contenido externo")
    subtitle: qsTr("Cursos prestados por instructores externos asociados. Cada préstamo tiene vencimiento y cupo de alumnos definido.")
    reading: content.reading
    failureTitle: qsTr("No se pudieron cargar los cursos")
    skeleton: SkeletonProductRows {}
    bodySpacing: 12
    onRetryRequested: content.reload()

    ExternalContentScreenState {
        id: content
    }
    Connections {
        target: CourseDecisions
        function onLoanKept(text) {
            page.obstacle = text;
        }
    }
    Component {
        id: kept

        Dialog {
            title: qsTr("No se puede terminar el préstamo")
            iconName: "info"
            iconColor: Theme.warningTextColor
            rejectText: qsTr("Entendido")
        }
    }
    component Heading: Label {
        topPadding: 4
        size: 16
        weight: Font.Bold
        Accessible.role: Accessible.Heading
    }

    Heading {
        visible: content.offerCount > 0
        text: qsTr("Propuestas pendientes (%1)").arg(content.offerCount)
    }
    Column {
        width: parent.width
        visible: content.offerCount > 0
        spacing: 8
        bottomPadding: 16

        TabStop {}
        Repeater {
            model: content.offers

            CourseOfferRow {
                width: parent.width
                onDeclineRequested: page.decline(row.id)
            }
        }
    }
    Heading {
        visible: content.offerCount > 0
        text: qsTr("Cursos prestados")
    }
    EmptyState {
        visible: content.loanCount === 0
        iconName: "inbox"
        title: page.chosen ? qsTr("No hay cursos prestados. Cuando aceptes una propuesta de préstamo, el curso aparece acá.")
            : qsTr("Elegí una institución para ver su contenido externo.")
    }
    Column {
        id: loans
        width: parent.width
        spacing: 8

        TabStop {}
        Repeater {
            model: content.loans

            Item {
                id: place

                required property loanedCourse row
                readonly property courseAgreement agreement: row.agreement
                readonly property string taken: students.number >= 0 ? students.number : students.failed ? "—" : "…"

                width: parent.width
                implicitHeight: loan.height

                CourseCount {
                    id: students
                    courseId: place.row.reviewed.id
                }
                NameOf {
                    id: instructor
                    userId: loan.course.assignedInstructorId
                }
                ReviewedCourseRow {
                    id: loan
                    width: parent.width
                    row: place.row.reviewed
                    dialogOwner: loans
                    moreFacts: [
                        course.assignedInstructorId === "" ? qsTr("Instructor externo") : qsTr("Instructor: %1").arg(instructor.name || qsTr("Cargando…")),
                        isNaN(place.agreement.expiresAt) ? qsTr("Préstamo sin vencimiento") : qsTr("Vence %1").arg(Qt.formatDate(place.agreement.expiresAt, "dd/MM/yyyy")),
                        students.failed ? qsTr("No se pudo comprobar el cupo")
                            : place.agreement.maxStudents > 0 ? qsTr("Cupo: %1/%2 alumnos").arg(place.taken).arg(place.agreement.maxStudents)
                            : qsTr("Cupo: %1 alumnos (sin límite de cupo)").arg(place.taken)
                    ]
                    removeText: qsTr("Terminar préstamo")
                    removeIcon: "undo-2"
                    onReviewRequested: content.open(course.id)
                    onRemoveRequested: page.endLoan(course.id, course.name)
                }
            }
        }
    }
}
