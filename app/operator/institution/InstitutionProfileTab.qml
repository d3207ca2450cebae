pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Operator

/// What an institution says about itself, which the operator can correct, and what it declares, which they review.
Column {
    id: tab

    required property string institutionId
    property institutionDetail detail
    readonly property real half: (card.width - 2 * card.padding - 16) / 2

    signal reloadRequested

    component Field: TextField {
        required property string column

        enabled: !form.saving.busy
        text: form.texts[column] ?? ""
        helpText: tab.otherText(column)
        onTextEdited: form.write(column, text)
        onAccepted: tab.save()
    }

    function save() {
        if (name.errorText)
            name.forceActiveFocus();
        else
            form.save();
    }
    function otherText(column: string): string {
        const text = form.others[column];
        if (text === undefined)
            return "";
        return text ? qsTr("Alguien más escribió: %1").arg(text) : qsTr("Alguien más lo dejó vacío.");
    }

    width: parent?.width ?? 0
    spacing: 24

    InstitutionProfileState {
        id: form
        detail: tab.detail
        onSaved: tab.reloadRequested()
    }
    LeaveQuestion {
        unsaved: form.unsaved || reviews.unsaved
    }
    Card {
        id: card
        width: parent.width
        spacing: 16

        Field {
            id: name
            column: "name"
            width: parent.width
            label: qsTr("Nombre *")
            errorText: text.trim() === "" ? qsTr("El nombre no puede estar vacío.") : ""
        }
        TextArea {
            width: parent.width
            enabled: !form.saving.busy
            label: qsTr("Descripción")
            text: form.texts.description ?? ""
            helpText: tab.otherText("description")
            onTextEdited: form.write("description", text)
        }
        Row {
            spacing: 16

            Field { column: "website_url"; width: tab.half; label: qsTr("Sitio web"); placeholderText: "https://…"; inputMethodHints: Qt.ImhUrlCharactersOnly }
            Field { column: "email"; width: tab.half; label: qsTr("Email"); placeholderText: "admin@…"; inputMethodHints: Qt.ImhEmailCharactersOnly }
        }
        Row {
            spacing: 16

            Field { column: "phone"; width: tab.half; label: qsTr("Teléfono"); placeholderText: "+54 …" }
            Field { column: "address"; width: tab.half; label: qsTr("Dirección") }
        }
        ErrorLine { text: form.saving.failure }
        Row {
            spacing: 16

            Button {
                enabled: form.unsaved
                busy: form.saving.busy
                text: qsTr("Guardar cambios")
                onClicked: tab.save()
            }
            Label {
                anchors.verticalCenter: parent.verticalCenter
                visible: form.unsaved && !form.saving.busy
                text: qsTr("Cambios sin guardar")
                size: 13
                color: Theme.mutedTextColor
            }
        }
    }
    AccreditationReviewPanel {
        id: reviews
        institutionId: tab.institutionId
    }
}
