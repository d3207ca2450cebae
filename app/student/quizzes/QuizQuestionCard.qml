pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Student

/// A question of a quiz, and what the student answers.
Card {
    id: card

    required property QuizSitting sitting
    required property quizQuestion modelData
    required property int index

    readonly property string type: modelData.type
    readonly property bool hasChoices: type === "single" || type === "multiple"
    /// The ids of the chosen options, or what was typed.
    property var given: sitting.answer(modelData.id) ?? (hasChoices ? [] : "")

    function give(answer: var) {
        given = answer;
        sitting.setAnswer(modelData.id, answer);
    }
    function takeFocus() {
        const first = options.itemAt(0) ?? boxes.itemAt(0) ?? fields.itemAt(0);
        first?.forceActiveFocus(Qt.TabFocusReason);
    }

    width: parent?.width ?? 0
    padding: 18
    enabled: !sitting.sending
    Accessible.role: Accessible.Grouping
    Accessible.name: (index + 1) + ". " + modelData.text

    Row {
        width: parent.width
        spacing: 8

        Label {
            id: position
            text: (card.index + 1) + "."
            size: 15
            weight: Font.Bold
            Accessible.ignored: true
        }
        Label {
            width: parent.width - position.width - parent.spacing
            visible: card.modelData.formattedText === ""
            text: card.modelData.text
            size: 15
            weight: Font.DemiBold
            wrapMode: Text.Wrap
        }
        Loader {
            width: parent.width - position.width - parent.spacing
            active: card.modelData.formattedText !== ""
            visible: active
            source: "QuizStatement.qml"
            onLoaded: (item as QuizStatement).json = card.modelData.formattedText
        }
    }
    Label {
        width: parent.width
        visible: text !== ""
        text: card.type === "multiple" ? qsTr("Podés elegir más de una opción.") : card.type === "text" ? qsTr("Respuesta libre: no suma puntos.") : ""
        size: 12
        color: Theme.mutedTextColor
        wrapMode: Text.Wrap
    }
    Column {
        width: parent.width
        visible: card.hasChoices

        TabStop {}
        Repeater {
            id: options
            model: card.type === "single" ? card.modelData.choices : []

            RadioButton {
                required property quizChoice modelData

                width: parent?.width ?? 0
                verticalPadding: 8
                text: modelData.text
                checked: card.given[0] === modelData.id
                onToggled: card.give([modelData.id])
            }
        }
        Repeater {
            id: boxes
            model: card.type === "multiple" ? card.modelData.choices : []

            CheckBox {
                required property quizChoice modelData

                width: parent?.width ?? 0
                verticalPadding: 8
                text: modelData.text
                checked: card.given.includes(modelData.id)
                onToggled: {
                    const others = card.given.filter(id => id !== modelData.id);
                    card.give(checked ? [...others, modelData.id] : others);
                }
            }
        }
    }
    Repeater {
        id: fields
        model: card.type === "numeric" ? 1 : 0

        TextField {
            width: 200
            placeholderText: qsTr("Escribí un número")
            inputMethodHints: Qt.ImhFormattedNumbersOnly
            validator: RegularExpressionValidator {
                regularExpression: /[-+]?[0-9]*[.,]?[0-9]*/
            }
            Component.onCompleted: text = card.given
            onTextEdited: card.give(text)
            onAccepted: nextItemInFocusChain().forceActiveFocus(Qt.TabFocusReason)
        }
    }
    Repeater {
        model: card.hasChoices || card.type === "numeric" ? 0 : 1

        TextArea {
            width: card.width - 2 * card.padding
            minimumLines: 2
            maximumLines: 4
            placeholderText: qsTr("Escribí tu respuesta")
            Component.onCompleted: text = card.given
            onTextEdited: card.give(text)
        }
    }
}
