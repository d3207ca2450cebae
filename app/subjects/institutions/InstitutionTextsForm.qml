pragma ComponentBehavior: Bound

import QtQuick
import Tavello

/// Where somebody edits what an institution says of itself, and saves it.
Column {
    id: form

    required property InstitutionTexts texts
    readonly property real half: (width - 16) / 2
    /// A save was tried: everything that is wrong says so.
    property bool tried: false

    function save() {
        tried = true;
        if (!fields.goToFirstWrong())
            texts.save();
    }
    function otherText(column: string): string {
        const text = texts.others[column];
        if (text === undefined)
            return "";
        return text ? qsTr("Alguien más escribió: %1").arg(text) : qsTr("Alguien más lo dejó vacío.");
    }

    width: parent?.width ?? 0
    spacing: 16

    component Field: TextField {
        required property string column
        property bool visited: false

        text: form.texts.texts[column] ?? ""
        errorText: visited || form.tried ? form.texts.problems[column] ?? "" : ""
        helpText: form.otherText(column)
        onTextEdited: form.texts.write(column, text)
        onEditingFinished: visited = true
        onAccepted: form.save()
    }

    FormFields {
        id: fields
        within: form
    }
    Field {
        width: parent.width
        column: "name"
        label: qsTr("Nombre de la institución *")
    }
    TextArea {
        width: parent.width
        label: qsTr("Descripción")
        text: form.texts.texts.description ?? ""
        helpText: form.otherText("description")
        onTextEdited: form.texts.write("description", text)
    }
    Row {
        spacing: 16

        Field {
            width: form.half
            column: "website_url"
            label: qsTr("Sitio web")
            placeholderText: "https://…"
            inputMethodHints: Qt.ImhUrlCharactersOnly | Qt.ImhNoPredictiveText | Qt.ImhNoAutoUppercase
        }
        Field {
            width: form.half
            column: "email"
            label: qsTr("Email")
            placeholderText: "admin@…"
            inputMethodHints: Qt.ImhEmailCharactersOnly | Qt.ImhNoPredictiveText | Qt.ImhNoAutoUppercase
        }
    }
    Row {
        spacing: 16

        Field {
            width: form.half
            column: "phone"
            label: qsTr("Teléfono")
            placeholderText: "+54 …"
        }
        Field {
            width: form.half
            column: "address"
            label: qsTr("Dirección")
        }
    }
    ErrorLine { text: form.texts.saving.failure }
    Row {
        spacing: 16

        Button {
            text: qsTr("Guardar cambios")
            enabled: form.texts.unsaved
            busy: form.texts.saving.busy
            onClicked: form.save()
        }
        Label {
            anchors.verticalCenter: parent.verticalCenter
            visible: form.texts.unsaved && !form.texts.saving.busy
            text: qsTr("Cambios sin guardar")
            size: 13
            color: Theme.mutedTextColor
        }
    }
}
