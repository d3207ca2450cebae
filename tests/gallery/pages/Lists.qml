import QtQuick
import Tavello
import TavelloGallery

Column {
    spacing: 28

    Samples {
        title: "Rows that can be put in order"

        ReorderList {
            width: 420
            spacing: 12
            model: SampleStudents { count: 3 }
            onMoved: (from, to) => model.move(from, to)

            ReorderItem {
                id: item

                required property sampleStudent row

                text: row.course

                Card {
                    width: parent.width
                    title: item.row.course

                    Row {
                        ReorderHandle {}
                        Label { anchors.verticalCenter: parent.verticalCenter; text: "Una tarjeta con su propio lugar para la manija"; size: 13; color: Theme.mutedTextColor }
                    }
                }
            }
        }
    }
    Samples {
        title: "Files on their way"

        Card {
            width: 480
            spacing: 4

            UploadRow { name: "Clase 4.mp4"; size: "1,2 GB"; stage: UploadRow.Sending; progress: 0.43 }
            UploadRow { name: "Portada.png"; size: "820 KB"; stage: UploadRow.Checking }
            UploadRow { name: "Apuntes de la unidad 2, con las correcciones que pidió la coordinación en marzo.docx"; size: "340 KB" }
            UploadRow { name: "Informe de laboratorio.pdf"; size: "2,1 MB"; stage: UploadRow.Done; IconButton { size: 32; icon.name: "external-link"; text: "Abrir" } }
            UploadRow { name: "Datos.xlsx"; size: "48 MB"; stage: UploadRow.Failed; message: "Se cortó la subida en la parte 3 de 5. Podés retomarla sin empezar de nuevo." }
            UploadRow { name: "instalador.exe"; size: "12 MB"; stage: UploadRow.Failed; retryable: false; message: "Los programas no se pueden subir." }
        }
    }
    Samples {
        title: "One of the person's videos, in a form"

        LibraryVideoList {
            width: 420
            videos: SampleRecords.videos
            chosenId: "4"
            onChosen: video => chosenId = video.id
        }
        LibraryVideoList {
            width: 420
        }
    }
}
