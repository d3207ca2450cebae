import QtQuick
import Tavello
import TavelloGallery

Column {
    spacing: 28

    Samples {
        title: "Text fields"

        TextField { label: "Email"; placeholderText: "nombre@ejemplo.com"; iconName: "mail" }
        TextField { label: "Nombre"; text: "Ana Gutiérrez"; clearable: true }
        TextField { label: "Email"; text: "ana@"; errorText: "Escribí un email completo, como ana@ejemplo.com." }
        TextField { label: "Contraseña"; text: "secreto"; password: true; iconName: "lock" }
        TextField { label: "Institución"; text: "Instituto del Sur"; enabled: false }
        TextField { label: "Enlace"; placeholderText: "https://"; helpText: "Lo ven tus alumnos en la página del curso." }
        TextField { placeholderText: "Sin etiqueta" }
        TextField { text: "Con foco"; Component.onCompleted: forceActiveFocus() }
        SearchField {}
        SearchField { text: "química" }
    }
    Samples {
        title: "Combo boxes"

        ComboBox { label: "Categoría"; model: ["Diseño", "Programación", "Idiomas"] }
        ComboBox { label: "Mes"; model: ["Enero", "Febrero"]; currentIndex: -1; placeholderText: "Elegí un mes" }
        ComboBox { label: "Rol"; model: ["Alumno"]; enabled: false }
        ComboBox { label: "Plan"; model: ["Básico"]; errorText: "Tu institución no tiene este plan." }
    }
    Samples {
        title: "Text areas"

        TextArea { label: "Descripción"; placeholderText: "De qué trata el curso" }
        TextArea { label: "Comentario"; maximumLines: 4; text: "Uno\nDos\nTres\nCuatro\nCinco\nSeis\nSiete" }
        TextArea { label: "Motivo"; errorText: "Escribí al menos 10 letras."; minimumLines: 2 }
    }
}
