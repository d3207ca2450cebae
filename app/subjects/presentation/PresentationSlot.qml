import Tavello

/// One of a product's pictures or films in its presentation.
CoverImageSlot {
    id: slot

    required property PresentationEditorState editor
    /// card, poster, icon, logo or card_video
    required property string place

    address: editor.media[place] ?? ""
    failure: editor.mediaFailures[place] ?? ""
    busy: editor.changingMedia.includes(place)
    film: place === "card_video"
    whole: place === "logo"
    courseName: editor.name
    onUploadRequested: editor.chooseMedia(place)
    onFileChosen: file => editor.useStoredFile(place, file)
    onRemoveRequested: Dialogs.ask(slot, {
        title: qsTr("Quitar: %1").arg(title),
        text: qsTr("Se borra al instante. Para volver a usar el archivo vas a tener que elegirlo de nuevo."),
        acceptText: qsTr("Quitar"),
        danger: true
    }, () => editor.removeMedia(place))
}
