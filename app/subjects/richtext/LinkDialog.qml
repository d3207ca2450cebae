import QtQuick
import Tavello

/// Makes, changes or removes the link that the selection of a text stands in.
Dialog {
    id: dialog

    required property RichText document
    readonly property linkedText place: document.link()

    title: place.url ? qsTr("Editar enlace") : qsTr("Insertar enlace")
    acceptText: qsTr("Aceptar")
    acceptEnabled: words.text.trim() !== "" && document.takesLink(target.text)
    onAccepted: document.setLink(place, words.text.trim(), target.text.trim())
    onOpened: (place.text ? target : words).forceActiveFocus()

    TextField {
        id: words
        width: parent.width
        label: qsTr("Texto")
        placeholderText: qsTr("Texto visible")
        text: dialog.place.text
        Keys.onReturnPressed: target.forceActiveFocus()
        Keys.onEnterPressed: target.forceActiveFocus()
    }
    TextField {
        id: target
        width: parent.width
        label: qsTr("Enlace")
        placeholderText: "https://…"
        helpText: qsTr("Solo se aceptan enlaces http, https o mailto.")
        text: dialog.place.url
    }
    Button {
        visible: dialog.place.url !== ""
        kind: Button.Text
        icon.name: "trash-2"
        text: qsTr("Quitar enlace")
        onClicked: {
            dialog.document.setLink(dialog.place, dialog.place.text, "");
            dialog.close();
        }
    }
}
