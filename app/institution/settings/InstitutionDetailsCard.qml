pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Institution

/// What everybody may know of an institution, to be edited and saved together.
Card {
    id: card

    required property InstitutionSettingsState settings
    readonly property real half: (width - 2 * padding - 16) / 2
    /// A save was tried: everything that is wrong says so.
    property bool tried: false

    function save() {
        tried = true;
        if (!fields.goToFirstWrong())
            settings.save();
    }

    width: parent?.width ?? 0
    spacing: 16
    title: qsTr("Información general")
    subtitle: qsTr("ID: %1").arg(settings.publicId || "—")

    component Field: TextField {
        required property string column
        property bool visited: false

        text: card.settings.texts[column] ?? ""
        errorText: visited || card.tried ? card.settings.problems[column] ?? "" : ""
        onTextEdited: card.settings.write(column, text)
        onEditingFinished: visited = true
    }

    FormFields {
        id: fields
        within: form
    }
    Column {
        id: form
        width: parent.width
        spacing: 16

        Field {
            width: parent.width
            column: "name"
            label: qsTr("Nombre de la institución *")
        }
        TextArea {
            width: parent.width
            label: qsTr("Descripción")
            text: card.settings.texts.description ?? ""
            onTextEdited: card.settings.write("description", text)
        }
        Row {
            spacing: 16

            Field {
                width: card.half
                column: "website_url"
                label: qsTr("Sitio web")
                placeholderText: "https://…"
                inputMethodHints: Qt.ImhUrlCharactersOnly | Qt.ImhNoPredictiveText | Qt.ImhNoAutoUppercase
            }
            Field {
                width: card.half
                column: "email"
                label: qsTr("Email")
                placeholderText: "admin@…"
                inputMethodHints: Qt.ImhEmailCharactersOnly | Qt.ImhNoPredictiveText | Qt.ImhNoAutoUppercase
            }
        }
        Row {
            spacing: 16

            Field {
                width: card.half
                column: "phone"
                label: qsTr("Teléfono")
                placeholderText: "+54 …"
            }
            Field {
                width: card.half
                column: "address"
                label: qsTr("Dirección")
            }
        }
    }
    ErrorLine { text: card.settings.saving.failure }
    Row {
        spacing: 16

        Button {
            text: qsTr("Guardar cambios")
            enabled: card.settings.unsaved
            busy: card.settings.saving.busy
            onClicked: card.save()
        }
        Label {
            anchors.verticalCenter: parent.verticalCenter
            visible: card.settings.unsaved && !card.settings.saving.busy
            text: qsTr("Cambios sin guardar")
            size: 13
            color: Theme.mutedTextColor
        }
    }
}
