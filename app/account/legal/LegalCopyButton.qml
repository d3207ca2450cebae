import Tavello
import Tavello.Account

/// Saves a copy of a legal document.
Button {
    required property legalDocument document
    readonly property LegalCopy copy: LegalCopy {}

    kind: Button.Text
    size: 13
    icon.name: "download"
    text: qsTr("Guardar copia en PDF")
    onClicked: copy.save(document)
}
