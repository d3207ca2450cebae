import QtQuick
import Tavello

/// Asks for a video that another provider hosts. When accepted, `link` is the one that was pasted.
Dialog {
    id: dialog

    /// The video to change; without a provider a new one is asked for.
    property externalVideoLink edited
    readonly property externalVideoLink link: input.changed ? ExternalVideos.find(input.text) : edited
    readonly property bool found: link.provider !== ""
    readonly property var providers: ({ vimeo: "Vimeo", wistia: "Wistia", gdrive: "Google Drive" })

    maximumWidth: 520
    title: edited.provider ? qsTr("Editar video externo") : qsTr("Insertar video externo")
    text: "Vimeo, Wistia, Google Drive"
    acceptText: qsTr("Insertar")
    acceptEnabled: found
    onOpened: input.forceActiveFocus()

    TextArea {
        id: input

        property bool changed: false

        width: parent.width
        height: 92
        placeholderText: qsTr("Pegá la URL del video o el código de inserción")
        Component.onCompleted: text = dialog.edited.originalUrl
        onTextChanged: changed = changed || text !== dialog.edited.originalUrl
    }
    Notice {
        width: parent.width
        visible: dialog.found || input.text.trim().length >= 20
        kind: dialog.found ? Notice.Success : Notice.Error
        text: dialog.found ? qsTr("Video de %1 detectado").arg(dialog.providers[dialog.link.provider])
                           : qsTr("Solo se permiten videos de Vimeo, Wistia o Google Drive. Verificá la URL.")
    }
    Label {
        width: parent.width
        visible: !dialog.found && input.text.trim().length < 20
        text: qsTr("Copiá la dirección completa. También sirven los enlaces cortos y el código de inserción del proveedor.")
        wrapMode: Text.Wrap
        size: 12
        color: Theme.mutedTextColor
    }
}
