pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Instructor

/// A quiz: what it takes to pass, and its questions.
Column {
    id: form

    required property StepEditor step

    readonly property var settings: step.settings
    readonly property var questions: settings.questions ?? []

    function question(id: string): var {
        return questions.find(question => question.id === id) ?? {};
    }
    function change(id: string, changes: var) {
        step.set({questions: questions.map(question => question.id === id ? Object.assign({}, question, changes) : question)});
    }
    function add() {
        const id = builder.newId();
        step.set({questions: [...questions, {id: id, type: "single", text: "", scored: true,
            choices: [{id: builder.newId(), text: "", correct: false}, {id: builder.newId(), text: "", correct: false}]}]});
        (editors.itemAt(editors.count - 1) as QuizQuestionEditor).takeFocus();
    }
    function remove(id: string) {
        const at = questions.findIndex(question => question.id === id);
        // Within it: by then what is still being typed is among the questions.
        builder.takeOut(qsTr("Pregunta eliminada"), () => step.set({questions: questions.filter(question => question.id !== id)}));
        const next = editors.itemAt(Math.min(at, editors.count - 1)) as QuizQuestionEditor;
        // Not into a text, whose own changes would be undone in place of this one.
        (next ? next.removal : adding).forceActiveFocus(Qt.TabFocusReason);
    }
    function move(from: int, to: int) {
        if (to < 0 || to >= questions.length)
            return;
        builder.arrange(() => {
            const next = [...questions];
            next.splice(to, 0, ...next.splice(from, 1));
            step.set({questions: next});
        });
    }
    readonly property CourseBuilderScreenState builder: step.builder

    width: parent?.width ?? 0
    spacing: 20

    StepParts {
        id: order
        ids: form.questions.map(question => question.id)
    }
    Flow {
        width: parent.width
        spacing: 16

        StepNumber {
            editable: form.step.editable
            label: qsTr("Se aprueba con (%)")
            value: form.settings.passing_grade ?? 70
            least: 1
            most: 100
            wrongText: qsTr("Entre 1 y 100.")
            onEdited: percent => form.step.set({passing_grade: percent})
        }
        StepNumber {
            editable: form.step.editable
            label: qsTr("Intentos")
            value: form.settings.max_attempts || undefined
            optional: true
            most: 9999
            placeholderText: qsTr("Sin límite")
            wrongText: qsTr("Ingresá un número.")
            onEdited: attempts => form.step.set({max_attempts: attempts || null})
        }
    }
    Repeater {
        id: editors
        model: order

        QuizQuestionEditor {
            required property int index

            width: form.width
            quiz: form
            place: index
        }
    }
    Button {
        id: adding
        visible: form.step.editable
        kind: Button.Tonal
        size: 13
        text: qsTr("Agregar pregunta")
        icon.name: "plus"
        onClicked: form.add()
    }
}
