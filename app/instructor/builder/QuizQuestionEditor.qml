pragma ComponentBehavior: Bound

import QtQuick
import Tavello

/// One question, with its answers and which of them are right.
Card {
    id: card

    required property var quiz
    required property string itemId
    required property int place

    readonly property var question: quiz.question(itemId)
    readonly property string type: question.type || "single"
    readonly property var choices: question.choices ?? []
    readonly property bool editable: quiz.step.editable
    readonly property alias removal: removal

    function takeFocus() {
        field.forceActiveFocus(Qt.TabFocusReason);
    }
    function change(changes: var) {
        quiz.change(itemId, changes);
    }
    function changeChoice(id: string, changes: var) {
        change({choices: choices.map(choice => choice.id === id ? Object.assign({}, choice, changes) : choice)});
    }
    function removeChoice(id: string) {
        const left = choices.filter(choice => choice.id !== id);
        quiz.builder.takeOut(qsTr("Opción quitada"), () => change({choices: left}));
        addition.forceActiveFocus(Qt.TabFocusReason);
    }
    function mark(id: string, on: bool) {
        if (type === "single")
            change({choices: choices.map(choice => Object.assign({}, choice, {correct: choice.id === id}))});
        else
            changeChoice(id, {correct: on});
    }
    function setType(next: string) {
        const changes = {type: next};
        if (next === "single") {
            const right = choices.findIndex(choice => choice.correct === true);
            changes.choices = choices.map((choice, i) => Object.assign({}, choice, {correct: i === right}));
        }
        if (next === "text" || type === "text")
            changes.scored = next !== "text";
        change(changes);
    }

    spacing: 12

    Item {
        width: parent.width
        height: 36

        Row {
            anchors.verticalCenter: parent.verticalCenter
            spacing: 12

            Label {
                text: qsTr("Pregunta %1").arg(card.place + 1)
                weight: Font.DemiBold
            }
            Label {
                visible: !card.quiz.builder.isQuestionComplete(card.question)
                text: qsTr("Incompleta")
                size: 13
                color: Theme.warningTextColor
            }
        }
        Row {
            anchors.right: parent.right
            spacing: 4

            Label {
                visible: !card.editable
                text: kind.items.find(item => item.value === card.type)?.text ?? ""
                size: 13
                color: Theme.mutedTextColor
            }
            FilterDropdown {
                id: kind
                visible: card.editable
                Accessible.name: qsTr("Tipo de pregunta")
                items: [
                    {text: qsTr("Una correcta"), value: "single"},
                    {text: qsTr("Varias correctas"), value: "multiple"},
                    {text: qsTr("Un número"), value: "numeric"},
                    {text: qsTr("Texto libre, sin nota"), value: "text"}
                ]
                value: card.type
                onChosen: value => card.setType(value)
            }
            // At either end the keyboard goes on to the other arrow.
            IconButton {
                id: up
                visible: card.editable
                enabled: card.place > 0
                onEnabledChanged: {
                    if (!enabled && focus)
                        down.forceActiveFocus(Qt.TabFocusReason);
                }
                icon.name: "arrow-up"
                text: qsTr("Subir la pregunta")
                onClicked: card.quiz.move(card.place, card.place - 1)
            }
            IconButton {
                id: down
                visible: card.editable
                enabled: card.place < card.quiz.questions.length - 1
                onEnabledChanged: {
                    if (!enabled && focus)
                        up.forceActiveFocus(Qt.TabFocusReason);
                }
                icon.name: "arrow-down"
                text: qsTr("Bajar la pregunta")
                onClicked: card.quiz.move(card.place, card.place + 1)
            }
            IconButton {
                id: removal
                visible: card.editable
                icon.name: "trash-2"
                text: qsTr("Eliminar la pregunta")
                onClicked: card.quiz.remove(card.itemId)
            }
        }
    }
    RichTextField {
        id: field
        width: parent.width
        minimumHeight: 90
        images: true
        settings: card.question
        courseId: card.quiz.step.builder.courseId
        deltaKey: "text_delta"
        textKey: "text"
        readOnly: !card.editable
        placeholderText: qsTr("Escribí la pregunta…")
        onEdited: settings => card.change({text_delta: settings.text_delta, text: settings.text})
    }
    Label {
        visible: card.editable && (card.type === "single" || card.type === "multiple")
        text: card.type === "single" ? qsTr("Marcá con el círculo la opción correcta.") : qsTr("Marcá todas las opciones correctas.")
        size: 13
        color: card.choices.some(choice => choice.correct === true) ? Theme.mutedTextColor : Theme.warningTextColor
    }
    Repeater {
        model: StepParts {
            ids: card.type === "single" || card.type === "multiple" ? card.choices.map(choice => choice.id) : []
        }

        FocusScope {
            id: choice

            required property string itemId
            required property int index
            readonly property var fields: card.choices.find(choice => choice.id === itemId) ?? {}

            width: card.width - 2 * card.padding
            height: card.editable ? answer.height : written.height + 8

            SvgIcon {
                x: 12
                anchors.verticalCenter: parent.verticalCenter
                visible: !card.editable
                size: 16
                name: choice.fields.correct === true ? "check" : "circle"
                color: choice.fields.correct === true ? Theme.successTextColor : Theme.mutedTextColor
            }
            Label {
                id: written
                x: 40
                anchors.verticalCenter: parent.verticalCenter
                width: parent.width - x
                visible: !card.editable
                text: choice.fields.text || "—"
                wrapMode: Text.Wrap
                Accessible.name: choice.fields.correct === true ? qsTr("%1 (correcta)").arg(text) : text
            }
            RadioButton {
                anchors.verticalCenter: parent.verticalCenter
                visible: card.editable && card.type === "single"
                autoExclusive: false
                checked: choice.fields.correct === true
                Accessible.name: qsTr("La opción %1 es correcta").arg(choice.index + 1)
                onClicked: {
                    card.mark(choice.itemId, true);
                    checked = Qt.binding(() => choice.fields.correct === true);
                }
            }
            CheckBox {
                anchors.verticalCenter: parent.verticalCenter
                visible: card.editable && card.type === "multiple"
                checked: choice.fields.correct === true
                Accessible.name: qsTr("La opción %1 es correcta").arg(choice.index + 1)
                onClicked: {
                    card.mark(choice.itemId, checked);
                    checked = Qt.binding(() => choice.fields.correct === true);
                }
            }
            StepField {
                id: answer
                x: 40
                focus: true
                width: parent.width - x - 44
                visible: card.editable
                value: choice.fields.text ?? ""
                placeholderText: qsTr("Opción %1").arg(choice.index + 1)
                onTextEdited: card.changeChoice(choice.itemId, {text: text})
            }
            IconButton {
                anchors.right: parent.right
                anchors.verticalCenter: parent.verticalCenter
                visible: card.editable && card.choices.length > 2
                icon.name: "x"
                text: qsTr("Quitar la opción %1").arg(choice.index + 1)
                onClicked: card.removeChoice(choice.itemId)
            }
        }
    }
    Button {
        id: addition
        visible: card.editable && (card.type === "single" || card.type === "multiple")
        kind: Button.Text
        size: 13
        text: qsTr("Agregar opción")
        icon.name: "plus"
        onClicked: card.change({choices: [...card.choices, {id: card.quiz.builder.newId(), text: "", correct: false}]})
    }
    StepNumber {
        visible: card.type === "numeric"
        editable: card.editable
        label: qsTr("Respuesta correcta")
        value: card.question.answer
        optional: true
        decimals: true
        least: -Infinity
        most: Infinity
        wrongText: qsTr("Ingresá un número.")
        onEdited: answer => card.change({answer: answer})
    }
}
