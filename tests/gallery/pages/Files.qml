import QtQuick
import Tavello
import TavelloGallery

Column {
    id: page

    readonly property FileDialogState home: FileDialogState {}
    readonly property var places: home.places
    readonly property url pictures: "file://" + places.find(place => place.icon === "image").path
    readonly property url documents: "file://" + places.find(place => place.icon === "file-text").path

    spacing: 28

    Samples {
        title: "File dialogs"

        Button { text: "Una foto"; onClicked: picture.open() }
        Button { text: "Varios archivos"; onClicked: several.open() }
        Button { text: "Una carpeta"; onClicked: folder.open() }
        Button { text: "Guardar"; onClicked: save.open() }
    }
    Samples {
        id: stored

        readonly property var files: [SampleRecords.file("f1000000-0000-4000-8000-000000000001", "Planos de la casa patio.pdf"),
            SampleRecords.file("f1000000-0000-4000-8000-000000000010", "El mismo dato con dos ejes.png"),
            SampleRecords.file("f1000000-0000-4000-8000-000000000003", "Plantilla de cronograma.csv")]

        title: "Stored files"

        Button { text: "Uno"; onClicked: Dialogs.showAppDialog(stored, preview, {file: stored.files[0]}) }
        Button { text: "Varios"; onClicked: Dialogs.showAppDialog(stored, preview, {file: stored.files[1], files: stored.files}) }
        Button { text: "Elegir archivos"; onClicked: Dialogs.showAppDialog(stored, resources, {}) }
        Button { text: "Elegir una carpeta"; onClicked: Dialogs.showAppDialog(stored, resourceFolder, {}) }
        Component { id: preview; FilePreviewDialog {} }
        Component { id: resources; ResourceFileDialog {} }
        Component { id: resourceFolder; ResourceFolderDialog {} }
    }
    Samples {
        title: "What they show"

        Card {
            width: 700
            FileBrowser {
                width: parent.width
                height: 360
                dialog: FileDialogState { fileMode: FileDialogState.OpenFiles; currentFolder: page.pictures; onListed: selectAll() }
            }
        }
        Card {
            width: 700
            FileBrowser {
                width: parent.width
                height: 360
                dialog: FileDialogState { currentFolder: page.documents + "/Vacío" }
            }
        }
        Card {
            width: 700
            FileBrowser {
                width: parent.width
                height: 360
                dialog: FileDialogState { fileMode: FileDialogState.SaveFile; selectedFile: page.documents + "/Certificado.pdf" }
            }
        }
    }

    FileDialog { id: picture; title: "Elegí tu foto"; nameFilters: ["Imágenes (*.png *.jpg)", "Todos (*)"]; currentFolder: page.pictures }
    FileDialog { id: several; title: "Elegí los archivos"; fileMode: FileDialogState.OpenFiles; currentFolder: page.pictures }
    FolderDialog { id: folder; title: "Elegí una carpeta"; currentFolder: page.pictures }
    FileDialog { id: save; title: "Guardar certificado"; fileMode: FileDialogState.SaveFile; selectedFile: page.documents + "/Certificado.pdf" }
}
