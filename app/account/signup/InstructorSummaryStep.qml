pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Account

FocusScope {
    id: step

    required property InstructorRegistrationWizardState form

    width: parent?.width ?? 0
    height: parts.height
    visible: form.step === InstructorRegistrationWizardState.Summary
    enabled: !form.action.busy
    focus: visible
    onVisibleChanged: {
        if (visible)
            forceActiveFocus();
    }

    function shortened(text: string, most: int): string {
        const whole = text.trim();
        if (whole.length <= most)
            return whole;
        return whole.slice(0, most).trim() + "…";
    }

    component Part: Column {
        id: part

        property string title
        property string text

        width: parent?.width ?? 0
        spacing: 6

        Label {
            text: part.title
            size: 12
            weight: Font.Bold
            color: Theme.mutedTextColor
        }
        Label {
            width: parent.width
            visible: text !== ""
            text: part.text
            size: 13
            wrapMode: Text.Wrap
            lineHeight: 1.4
        }
    }
    component Tags: Flow {
        id: tags

        property var texts
        property color tone

        width: parent?.width ?? 0
        spacing: 6

        Repeater {
            model: tags.texts

            Rectangle {
                required property string modelData

                width: tag.width + 20
                height: tag.height + 8
                radius: height / 2
                color: Theme.withAlpha(tags.tone, 0.12)

                Label {
                    id: tag
                    anchors.centerIn: parent
                    text: parent.modelData
                    size: 12
                    color: Theme.readable(tags.tone)
                }
            }
        }
    }

    Column {
        id: parts
        width: parent.width
        spacing: 18

        Label {
            text: qsTr("Resumen de tu registro")
            size: 16
            weight: Font.Bold
        }
        Part {
            title: qsTr("Bio")
            text: step.shortened(step.form.bio, 200)
        }
        Part {
            title: qsTr("Experiencia")
            text: step.shortened(step.form.experience, 300)
        }
        Part {
            title: qsTr("Categorías")

            Tags {
                texts: step.form.chosenCategories
                tone: Theme.accentColor
            }
        }
        Part {
            visible: step.form.subareas.length > 0
            title: qsTr("Sub-áreas")

            Tags {
                texts: step.form.subareas
                tone: Theme.mutedTextColor
            }
        }
        Divider {}
        Column {
            width: parent.width
            spacing: 8

            CheckBox {
                width: parent.width
                size: 13
                focus: true
                text: step.form.authorshipText
                checked: step.form.authorshipDeclared
                onToggled: step.form.authorshipDeclared = checked
            }
            ConsentLine {
                text: step.form.termsText + " %1"
                linkText: qsTr("Leer los Términos de uso")
                document: "platform_terms"
                checked: step.form.termsAccepted
                onToggled: checked => step.form.termsAccepted = checked
            }
        }
    }
}
