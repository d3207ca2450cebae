import QtQuick
import Tavello
import TavelloGallery

Column {
    spacing: 28

    Samples {
        title: "Filled, tonal, accept, outlined, text, danger"

        Button { text: "Inscribirme" }
        Button { text: "Continuar"; kind: Button.Tonal }
        Button { text: "Aceptar"; kind: Button.Accept }
        Button { text: "Ver detalle"; kind: Button.Outlined }
        Button { text: "Cancelar"; kind: Button.Text }
        Button { text: "Eliminar curso"; kind: Button.Danger }
    }
    Samples {
        title: "With an icon, only an icon, small"

        Button { text: "Crear institución"; icon.name: "plus" }
        Button { text: "Descargar"; icon.name: "download"; kind: Button.Tonal }
        Button { text: "Reintentar"; icon.name: "refresh-cw"; kind: Button.Outlined }
        Button { text: "Usar el color del tema"; icon.name: "rotate-ccw"; kind: Button.Text }
        Button { icon.name: "plus" }
        Button { text: "Aceptar"; size: 12 }
        Button { text: "Rechazar"; size: 12; kind: Button.Outlined }
    }
    Samples {
        title: "Busy, disabled"

        Button { text: "Guardando"; busy: true }
        Button { text: "Guardando"; busy: true; kind: Button.Outlined }
        Button { text: "Inscribirme"; enabled: false }
        Button { text: "Continuar"; kind: Button.Tonal; enabled: false }
        Button { text: "Ver detalle"; kind: Button.Outlined; enabled: false }
        Button { text: "Cancelar"; kind: Button.Text; enabled: false }
        Button { text: "Eliminar curso"; kind: Button.Danger; enabled: false }
    }
    Samples {
        title: "Focused, hovered, pressed"

        Button { id: first; text: "Foco"; focus: true; Component.onCompleted: forceActiveFocus(Qt.TabFocusReason) }
        Button { text: "Presionado"; down: true }
        Button { text: "Presionado"; kind: Button.Outlined; down: true }
    }
    Samples {
        title: "Icon buttons"

        IconButton { icon.name: "refresh-cw"; text: "Actualizar" }
        IconButton { icon.name: "more-vertical"; text: "Acciones" }
        IconButton { icon.name: "trash-2"; text: "Eliminar"; color: Theme.errorTextColor }
        IconButton { icon.name: "bell"; text: "Notificaciones"; filled: true }
        IconButton { icon.name: "x"; text: "Cerrar"; enabled: false }
        IconButton { icon.name: "copy"; text: "Copiar"; size: 28 }
    }
    Samples {
        title: "Chips"

        Chip { text: "Diseño"; selected: true }
        Chip { text: "Programación" }
        Chip { text: "Idiomas"; icon.name: "tag" }
        Chip { text: "ana@ejemplo.com"; removable: true }
        FilterTabChip { text: "Activos (12)"; selected: true }
        FilterTabChip { text: "Borradores" }
        FilterTabChip { text: "Archivados" }
    }
    Samples {
        title: "Links"

        Link { text: "Ver en la web" }
        LinkedText { width: 260; text: "Leí la %1 y entiendo cómo se tratan mis datos."; linkText: "Política de privacidad" }
        SelectableText { text: "Un texto para copiar" }
    }
    Samples {
        title: "Segmented control"

        SegmentedControl { options: ["Día", "Semana", "Mes"]; currentIndex: 1; onActivated: index => currentIndex = index }
    }
    Samples {
        title: "Tabs"

        TabBar {
            width: 520

            TabButton { text: "Contenido" }
            TabButton { text: "Alumnos"; count: 24 }
            TabButton { text: "Evaluaciones"; icon.name: "clipboard-list" }
            TabButton { text: "Foro"; enabled: false }
        }
    }
}
