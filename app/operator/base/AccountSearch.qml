import QtQuick
import Tavello
import Tavello.Operator

/// Finds somebody by their e-mail address and shows who it is.
Column {
    id: person

    required property AccountSearchState account
    property alias label: field.label
    property alias mandatory: field.mandatory
    readonly property bool nobody: account.searching.loaded && account.found.id === ""

    /// The field comes into sight, and with it who that is.
    function search() {
        field.forceActiveFocus(Qt.TabFocusReason);
        account.search();
    }

    width: parent?.width ?? 0
    spacing: 12

    Row {
        width: parent.width
        spacing: 8

        TextField {
            id: field
            width: parent.width - button.width - parent.spacing
            disposable: true
            iconName: "mail"
            placeholderText: qsTr("Buscar por email exacto…")
            inputMethodHints: Qt.ImhEmailCharactersOnly
            errorText: person.nobody ? qsTr("No existe usuario con ese email en Tavello.") : ""
            helpText: person.account.found.id ? person.account.found.name || qsTr("Tiene una cuenta en Tavello.") : ""
            text: person.account.email
            onTextEdited: person.account.email = text
        }
        Button {
            id: button
            y: field.topInset
            height: field.fieldHeight
            kind: Button.Outlined
            icon.name: "search"
            text: qsTr("Buscar")
            busy: person.account.searching.busy
            onClicked: person.account.search()
        }
    }
    LoadFailureNotice {
        title: qsTr("No se pudo buscar")
        reading: person.account.searching
        onRetryRequested: person.account.search()
    }
}
