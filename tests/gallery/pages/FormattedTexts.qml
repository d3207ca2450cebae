import QtQuick
import Tavello
import TavelloGallery

Column {
    id: page

    readonly property var article: [
        {insert: "Cómo leer un gráfico"}, {insert: "\n", attributes: {header: 1}},
        {insert: "Un "}, {insert: "gráfico honesto", attributes: {bold: true}}, {insert: " empieza en cero. Más en "},
        {insert: "esta guía", attributes: {link: "https://ejemplo.test/guia"}}, {insert: ", que es "},
        {insert: "muy", attributes: {italic: true}}, {insert: " "}, {insert: "breve", attributes: {underline: true}}, {insert: ".\n"},
        {insert: "Antes de creerle"}, {insert: "\n", attributes: {header: 2}},
        {insert: "Mirá dónde empieza el eje, que a veces está cortado para que una diferencia chica parezca enorme."}, {insert: "\n", attributes: {list: "ordered"}},
        {insert: "Buscá la fuente."}, {insert: "\n", attributes: {list: "ordered"}},
        {insert: "Qué no importa"}, {insert: "\n", attributes: {header: 3}},
        {insert: "El color"}, {insert: "\n", attributes: {list: "bullet"}},
        {insert: "La letra "}, {insert: "grande", attributes: {size: "large"}}, {insert: " o "}, {insert: "chica", attributes: {size: "small"}}, {insert: "\n", attributes: {list: "bullet"}},
        {insert: "Los datos pueden ser ciertos y el dibujo, tramposo."}, {insert: "\n", attributes: {blockquote: true}}]
    readonly property var media: [
        {insert: "El mismo dato, dos veces:\n"},
        {insert: {tvlo_image: {file_id: "f1000000-0000-4000-8000-000000000010", name: "El mismo dato con dos ejes", width: 60}}},
        {insert: "\nY en la clase:\n"},
        {insert: {tvlo_video: {video_id: "v1", title: "Los ejes, paso a paso", duration_seconds: 754}}}, {insert: "\n"},
        {insert: {external_video: {provider: "vimeo", video_id: "1", embed_url: "https://player.vimeo.com/video/1", original_url: "https://vimeo.com/1"}}}, {insert: "\n"}]
    readonly property var incomplete: [
        {insert: {tvlo_image: {name: "Sin archivo"}}}, {insert: "\n"}, {insert: {external_video: {provider: "vimeo"}}}, {insert: "\n"},
        {insert: {mapa: {zoom: 3}}}, {insert: "\n"}]

    component Field: RichTextField {
        property var document: []
        property string plain

        settings: ({content_delta: JSON.stringify(document), content: plain})
        deltaKey: "content_delta"
        textKey: "content"
        placeholderText: "Escribí el contenido del artículo..."
    }

    spacing: 28

    Samples {
        title: "A text of a course: empty, with wrong words, read-only, narrow"

        Field { width: 700; images: true; videos: true }
        Field { width: 700; minimumHeight: 90; document: [{insert: "Esto esta escrito con herrores, pero la dirección www.ejemplo.com no.\n"}] }
        Field { width: 700; minimumHeight: 90; readOnly: true; plain: "Un curso en revisión no se cambia." }
        Field { width: 340; images: true; videos: true; document: page.article }
    }
    Samples {
        title: "Headings, lists and quotes"
        Field { width: 900; document: page.article }
    }
    Samples {
        title: "Pictures and videos, and what can't be shown"
        Field { width: 900; images: true; videos: true; document: page.media }
        Field { width: 900; document: page.incomplete }
    }
    Samples {
        title: "Several texts with one toolbar"

        RichTextGroup {
            id: texts
            width: 700
            height: questions.height

            Column {
                id: questions
                width: parent.width
                spacing: 12

                RichTextToolbar { width: parent.width; editor: texts.active?.editor ?? null }
                Field { width: parent.width; minimumHeight: 90; plain: "¿Qué muestra la línea de puntos?" }
                Field { width: parent.width; minimumHeight: 90; placeholderText: "Escribí la pregunta…" }
            }
        }
    }
    Samples {
        title: "To read"
        RichTextArea { width: 700; readOnly: true; size: 13; lineHeight: 1.45; delta: page.article }
    }
}
