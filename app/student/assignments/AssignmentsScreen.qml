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

    EmptyState {
        visible: state.assignments.length === 0 && !page.mayBeMissing
        iconName: "clipboard-list"
        title: qsTr("No hay trabajos prácticos")
        text: qsTr("Acá están los de los cursos que podés abrir.")
    }
    AssignmentsScreenState {
        id: state
    }
}
