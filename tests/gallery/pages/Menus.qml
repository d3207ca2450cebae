import QtQuick
import Tavello
import TavelloGallery

Column {
    spacing: 28

    Samples {
        title: "Menus, lists, tooltips"

        IconButton {
            icon.name: "more-vertical"
            text: "Acciones"
            filled: true
            onClicked: menu.open()

            Menu {
                id: menu

                MenuItem { text: "Ver detalle"; icon.name: "eye" }
                MenuItem { text: "Suspender"; icon.name: "pause"; enabled: false; toolTip: "Las operadoras no se pueden suspender." }
                MenuSeparator {}
                MenuItem { text: "Cerrar institución"; icon.name: "trash-2"; danger: true }
            }
        }
        Item { width: 180; height: 1 }
        ComboBox {
            id: combo
            width: 220
            model: ["Diseño", "Programación", "Idiomas"]
        }
        Button {
            id: themes
            text: "Tema"
            kind: Button.Outlined
            onClicked: choice.open()

            Menu {
                id: choice

                MenuItem { text: "Claro"; icon.name: "sun"; checkable: true; checked: true }
                MenuItem { text: "Oscuro"; icon.name: "moon"; checkable: true }
                MenuItem { text: "Automático"; icon.name: "clock"; checkable: true }
            }
        }
    }
    Card {
        width: 420
        padding: 8

        ListView {
            width: parent.width
            height: 360
            model: 40
            delegate: ItemDelegate {
                required property int index

                width: ListView.view.width
                text: "Alumno " + (index + 1)
                subtitle: "alumno" + (index + 1) + "@ejemplo.com"
                icon.name: "users"
            }
        }
    }
}
