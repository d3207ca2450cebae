pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Instructor

/// The grade or result of a hand-in, and what the student reads about it.
FocusScope {
    id: form

    required property Correction correction
    required property gradingScale scale

    readonly property bool busy: correction.deciding.busy
    readonly property var results: [
        {value: "approved", text: qsTr("Aprobado"), tone: Theme.successColor},
        {value: "needs_correction", text: qsTr("A corregir"), tone: Theme.warningColor},
        {value: "failed", text: qsTr("Desaprobado"), tone: Theme.errorColor}
    ]
    /// What the typed grade or the choice leads to.
    readonly property string result: scale.numeric ? scale.resultOfTyped(correction.grade) : correction.result

    /// Saving was tried, or the field was left, with a grade that there isn't.
    property bool checked: false
    readonly property string gradeError: {
        if (!checked || !scale.numeric || result)
            return "";
        return correction.grade.trim() === "" ? qsTr("Ingresá la nota.") : qsTr("La nota tiene que estar entre 0 y 100.");
    }

    implicitHeight: column.height

    function save() {
        if (busy)
            return;
        checked = true;
        if (gradeError)
            grade.forceActiveFocus(Qt.TabFocusReason);
        else
            correction.saveGrade(scale);
    }

    Connections {
        target: form.correction
        function onFails() {
            Dialogs.ask(form, {
                title: form.scale.numeric
                    ? qsTr("¿Desaprobar a %1 con %2?").arg(form.correction.work.name).arg(form.correction.grade)
                    : qsTr("¿Desaprobar a %1?").arg(form.correction.work.name),
                text: qsTr("Es definitivo: no va a poder volver a entregar este trabajo."),
                acceptText: qsTr("Desaprobar"),
                danger: true
            }, () => form.correction.saveGrade(form.scale, true));
        }
    }
    Column {
        id: column
        width: parent.width
        spacing: 12

        Label {
            width: parent.width
            text: form.scale.text
            size: 13
            color: Theme.mutedTextColor
            wrapMode: Text.Wrap
        }
        Row {
            visible: form.scale.numeric
            spacing: 12

            TextField {
                id: grade
                width: 110
                focus: form.scale.numeric
                enabled: !form.busy
                inputMethodHints: Qt.ImhFormattedNumbersOnly
                placeholderText: "0-100"
                Accessible.name: qsTr("Nota")
                spokenNote: form.gradeError
                text: form.correction.grade
                onTextEdited: form.correction.grade = text
                onEditingFinished: form.checked = form.checked || text !== ""
                onAccepted: notes.forceActiveFocus()
            }
            Label {
                anchors.verticalCenter: parent.verticalCenter
                width: column.width - grade.width - 12
                text: form.gradeError || (form.result ? qsTr("Con esta nota queda: %1").arg(form.results.find(one => one.value === form.result).text) : "")
                size: 13
                color: form.gradeError ? Theme.errorTextColor : Theme.textColor
                wrapMode: Text.Wrap
            }
        }
        Flow {
            width: parent.width
            visible: !form.scale.numeric
            spacing: 8

            TabStop {}
            Repeater {
                model: form.results

                FilterTabChip {
                    required property var modelData
                    required property int index

                    focus: index === 0 && !form.scale.numeric
                    enabled: !form.busy
                    text: modelData.text
                    accent: modelData.tone
                    selected: form.correction.result === modelData.value
                    onClicked: form.correction.result = modelData.value
                }
            }
        }
        TextArea {
            id: notes
            width: parent.width
            enabled: !form.busy
            label: qsTr("Observaciones")
            minimumLines: 3
            maximumLines: 8
            placeholderText: form.result === "approved" ? qsTr("Opcional.") : qsTr("Recomendado: es lo que el alumno usa para corregir.")
            text: form.correction.notes
            onTextEdited: form.correction.notes = text
        }
        Button {
            id: saving
            text: qsTr("Guardar calificación")
            icon.name: "check"
            busy: form.busy
            onClicked: form.save()

            ToolTip {
                text: qsTr("Control + Enter")
                pressed: saving.pressed
            }
        }
    }
    Shortcut {
        enabled: form.activeFocus
        sequences: ["Ctrl+Return", "Ctrl+Enter"]
        onActivated: form.save()
    }
}
