pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Student

/// The assignments of all courses that the signed-in student takes.
ProductWorkPage {
    id: page

    /// Whose assignments are shown first, as "course:" with its id.
    property string productId

    onProductIdChanged: state.choice.chosenId = productId
    heading: qsTr("Trabajos prácticos")
    explanation: qsTr("Lo que tenés que entregar en tus cursos, y lo que ya entregaste.")
    actions: Button {
        kind: Button.Outlined
        busy: state.reading.busy && state.reading.loaded
        text: qsTr("Actualizar")
        icon.name: "refresh-cw"
        onClicked: state.reload()
    }
    reading: state.reading
    failureTitle: qsTr("No se pudieron cargar tus trabajos prácticos")
    onRetryRequested: state.reload()

    choice: state.choice
    countText: count => qsTr("%n trabajos prácticos", "", count)
    workOf: courseId => state.assignments.filter(assignment => assignment.courseId === courseId)
    delegate: AssignmentCard {
        choice: page.choice
    }
    overview: [
        EmptyState {
            visible: state.assignments.length === 0 && !page.mayBeMissing
            iconName: "clipboard-list"
            title: qsTr("No hay trabajos prácticos")
            text: qsTr("Acá están los de los cursos que podés abrir.")
        },
        Card {
            width: parent?.width ?? 0
            visible: state.assignments.length > 0
            title: qsTr("Lo próximo para entregar")
            spacing: 0

            TabStop {}
            MetaItem {
                visible: state.next.length === 0
                iconName: "check-circle-2"
                color: Theme.successTextColor
                text: qsTr("No te queda nada por entregar.")
            }
            Repeater {
                model: state.next

                NextAssignment {
                    choice: page.choice
                }
            }
        },
        Label {
            visible: state.assignments.length > 0
            topPadding: 16
            text: qsTr("Todos, por curso y por carrera")
            size: 16
            weight: Font.Bold
            Accessible.role: Accessible.Heading
        }
    ]

    AssignmentsScreenState {
        id: state
    }
}
