import Tavello.Instructor

StepText {
    key: "content"
    minimumHeight: 400
    images: true
    videos: true
    placeholderText: qsTr("Escribí el contenido del artículo...")
}
