import QtQuick
import Tavello.Account

FocusScope {
    id: step

    required property InstructorRegistrationWizardState form

    width: parent?.width ?? 0
    height: fields.height
    visible: form.step === InstructorRegistrationWizardState.AboutYou
    enabled: !form.action.busy
    focus: visible
    onVisibleChanged: {
        if (visible)
            forceActiveFocus();
    }

    Column {
        id: fields
        width: parent.width
        spacing: 20

        CountedTextArea {
            label: qsTr("Sobre vos")
            placeholderText: qsTr("Breve descripción de tu perfil profesional")
            shortest: step.form.shortestBio
            longest: step.form.longestBio
            maximumLines: 6
            text: step.form.bio
            onTextChanged: step.form.bio = text
            focus: true
        }
        CountedTextArea {
            label: qsTr("Experiencia profesional")
            placeholderText: qsTr("Detallá tu experiencia en los campos donde vas a crear contenido")
            shortest: step.form.shortestExperience
            longest: step.form.longestExperience
            minimumLines: 6
            text: step.form.experience
            onTextChanged: step.form.experience = text
        }
    }
}
