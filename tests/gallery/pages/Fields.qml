import QtQuick
import Tavello
import TavelloGallery

Column {
    spacing: 28

    Samples {
        title: "Text fields"

        TextField { label: "Email"; placeholderText: "nombre@ejemplo.com" }
        TextField { label: "Nombre"; text: "Ana Gutiérrez" }
        TextField { label: "Email"; text: "ana@"; errorText: "Escribí un email completo, como ana@ejemplo.com." }
        TextField { label: "Institución"; text: "Instituto del Sur"; enabled: false }
        TextField { placeholderText: "Sin etiqueta" }
    }
}
