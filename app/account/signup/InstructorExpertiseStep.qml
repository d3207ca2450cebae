pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Account

FocusScope {
    id: step

    required property InstructorRegistrationWizardState form
    readonly property var chosen: form.chosenCategories
    readonly property bool full: form.subareas.length >= form.mostSubareas

    width: parent?.width ?? 0
    height: parts.height
    visible: form.step === InstructorRegistrationWizardState.Expertise
    enabled: !form.action.busy
    focus: visible
    onVisibleChanged: {
        if (visible)
            forceActiveFocus();
        else if (form.step > InstructorRegistrationWizardState.Expertise)
            add.clicked(); // what was typed there is meant as one
    }

    component Heading: Label {
        width: parent?.width ?? 0
        size: 16
        weight: Font.Bold
        wrapMode: Text.Wrap
    }
    component Hint: Label {
        width: parent?.width ?? 0
        size: 13
        color: Theme.mutedTextColor
        wrapMode: Text.Wrap
    }

    Column {
        id: parts
        width: parent.width
        spacing: 12

        Heading {
            text: qsTr("Áreas de expertise")
        }
        Hint {
            text: qsTr("Seleccioná al menos una categoría.")
        }
        Flow {
            width: parent.width
            spacing: 8

            Repeater {
                model: step.form.categories

                Chip {
                    required property int index
                    required property string modelData

                    focus: index === 0
                    text: modelData
                    selected: step.chosen.includes(modelData)
                    onClicked: step.form.toggleCategory(index)
                }
            }
        }
        Heading {
            topPadding: 12
            text: qsTr("Sub-áreas específicas")
        }
        Hint {
            text: qsTr("Agregá sub-áreas específicas dentro de tus categorías (opcional). Ejemplos: \"BIM Revit\", \"Gestión de Proyectos AEC\", \"React\".")
        }
        Row {
            width: parent.width
            spacing: 8

            TextField {
                id: subarea
                width: parent.width - add.width - parent.spacing
                placeholderText: qsTr("Agregar sub-área…")
                maximumLength: step.form.longestSubarea
                onAccepted: add.clicked()
            }
            Button {
                id: add
                kind: Button.Tonal
                height: subarea.height
                icon.name: "plus"
                text: qsTr("Agregar")
                enabled: !step.full
                onClicked: {
                    if (step.form.addSubarea(subarea.text))
                        subarea.clear();
                }
            }
        }
        Flow {
            width: parent.width
            visible: step.form.subareas.length > 0
            spacing: 8

            Repeater {
                model: step.form.subareas

                Chip {
                    required property string modelData

                    text: modelData
                    size: 12
                    selected: true
                    removable: true
                    onRemoved: step.form.removeSubarea(modelData)
                }
            }
        }
        Hint {
            size: 12
            text: qsTr("%1/%2 sub-áreas").arg(step.form.subareas.length).arg(step.form.mostSubareas)
        }
    }
}
