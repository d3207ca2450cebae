pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Student

/// The quizzes of all that the signed-in student takes.
ProductWorkPage {
    id: page

    heading: qsTr("Cuestionarios")
    explanation: qsTr("Los cuestionarios de lo que estás cursando, con tus resultados.")
    actions: Button {
        kind: Button.Outlined
        busy: state.reading.busy && state.reading.loaded
        text: qsTr("Actualizar")
        icon.name: "refresh-cw"
        onClicked: state.reload()
    }
    reading: state.reading
    failureTitle: qsTr("No se pudieron cargar tus cuestionarios")
    onRetryRequested: state.reload()

    choice: state.choice
    countText: count => qsTr("%n cuestionarios", "", count)
    workOf: courseId => state.quizzes.filter(quiz => quiz.courseId === courseId)
    delegate: QuizOverviewCard {
        choice: page.choice
    }

    EmptyState {
        visible: state.quizzes.length === 0 && !page.mayBeMissing
        iconName: "clipboard-check"
        title: qsTr("No hay cuestionarios")
        text: qsTr("Acá están los de los cursos que podés abrir.")
    }
    QuizzesScreenState {
        id: state
    }
}
