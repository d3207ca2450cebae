import QtQuick
import Tavello
import Tavello.Institution

/// A file of a course. The first one of its part stands below that part's heading.
FocusScope {
    id: item

    required property publishedFile row
    property bool downloading: false

    readonly property var heading: ({
        used: [qsTr("En uso en el curso"), qsTr("Los usa el curso en sus capítulos. Quedan bloqueados: el instructor no los puede borrar mientras el curso los use.")],
        waiting: [qsTr("En la carpeta del curso, sin usar"), qsTr("El instructor los guardó para este curso pero ningún capítulo los usa. No están bloqueados.")],
        forum: [qsTr("Adjuntos del foro"), qsTr("Archivos que se subieron en las consultas del foro del curso.")]
    })[row.part]
    readonly property string placeText: row.part !== "forum" ? row.place || qsTr("Fuera de la carpeta del curso")
        : row.place ? qsTr("Consulta: %1").arg(row.place) : ""

    signal opened
    signal downloadRequested

    width: ListView.view?.width ?? 0
    height: line.y + line.height

    Column {
        id: top
        width: parent.width
        visible: item.row.partCount > 0
        topPadding: 20
        bottomPadding: 8
        spacing: 4

        Row {
            spacing: 8

            Label {
                text: item.heading[0]
                size: 14
                weight: Font.Bold
                Accessible.role: Accessible.Heading
            }
            Label {
                text: item.row.partCount
                color: Theme.mutedTextColor
            }
        }
        Label {
            width: parent.width
            text: item.heading[1]
            size: 12
            color: Theme.mutedTextColor
            wrapMode: Text.Wrap
        }
    }
    ItemDelegate {
        id: line
        y: top.visible ? top.height : 0
        width: parent.width
        focus: true
        text: item.row.file.name
        subtitle: [item.row.file.sizeText, item.row.date, item.row.author, item.placeText].filter(part => part).join(" · ")
        icon.name: item.row.part === "forum" ? "paperclip" : item.row.file.kind === "picture" ? "image" : "file"
        onClicked: item.opened()

        IconButton {
            size: 32
            icon.name: "eye"
            text: qsTr("Ver")
            onClicked: item.opened()
        }
        IconButton {
            size: 32
            icon.name: "download"
            text: qsTr("Descargar")
            enabled: !item.downloading
            onClicked: item.downloadRequested()
        }
    }
}
