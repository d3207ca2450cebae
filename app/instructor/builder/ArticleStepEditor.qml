import Tavello.Instructor

StepText {
    key: "content"
    minimumHeight: 400
    images: true
    videos: true
    placeholderText: qsTr("Escribe el contenido del artículo...")
}
