import Tavello

/// One of a product's pictures or films in its presentation.
CoverImageSlot {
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
    onRemoveRequested: editor.removeMedia(place)
}
