import QtQuick
import Tavello

/// Asks for a video that another provider hosts. When accepted, `link` is the one that was pasted.
Dialog {
    id: dialog

    /// The video to change; without a provider a new one is asked for.
    property externalVideoLink edited
    readonly property externalVideoLink link: input.text === edited.originalUrl ? edited : ExternalVideos.find(input.text)
    readonly property bool found: link.provider !== ""
    readonly property bool refused: !found && input.text.trim().length >= 20

    maximumWidth: 560
    title: edited.provider ? qsTr("Editar video externo") : qsTr("Insertar video externo")
    text: "Vimeo, Wistia, Google Drive"
    acceptText: qsTr("Insertar")
    acceptEnabled: found
    onAboutToShow: input.text = edited.originalUrl
    onOpened: input.forceActiveFocus()

    TextArea {
        id: input

        width: parent.width
        maximumLines: minimumLines
        size: 13
        font.family: Theme.monospaceFamily
        placeholderText: qsTr("Pegá la URL del video o el código de inserción")
    }
    Notice {
        width: parent.width
        visible: dialog.found || dialog.refused
        kind: dialog.found ? Notice.Success : Notice.Error
        text: dialog.found ? qsTr("Video de %1 detectado").arg(dialog.link.providerName)
                           : qsTr("Solo se permiten videos de Vimeo, Wistia o Google Drive. Verificá la URL.")
    }
    Label {
        width: parent.width
        visible: !dialog.found && !dialog.refused
        text: qsTr("Copiá la dirección completa. También sirven los enlaces cortos y el código de inserción del proveedor.")
        wrapMode: Text.Wrap
        size: 12
        color: Theme.mutedTextColor
    }
}
