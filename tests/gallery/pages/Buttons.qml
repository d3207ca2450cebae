import QtQuick
import Tavello
import TavelloGallery

Column {
    spacing: 28

    Samples {
        title: "Filled, tonal, outlined, text, danger"

        Button { text: "Inscribirme" }
        Button { text: "Continuar"; kind: Button.Tonal }
        Button { text: "Ver detalle"; kind: Button.Outlined }
        Button { text: "Cancelar"; kind: Button.Text }
        Button { text: "Eliminar curso"; kind: Button.Danger }
    }
    Samples {
        title: "Disabled"

        Button { text: "Inscribirme"; enabled: false }
        Button { text: "Continuar"; kind: Button.Tonal; enabled: false }
        Button { text: "Ver detalle"; kind: Button.Outlined; enabled: false }
        Button { text: "Cancelar"; kind: Button.Text; enabled: false }
        Button { text: "Eliminar curso"; kind: Button.Danger; enabled: false }
    }
}
