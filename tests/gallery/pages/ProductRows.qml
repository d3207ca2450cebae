pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import TavelloGallery

Column {
    id: page
    spacing: 28

    component Named: Column {
        property string title

        width: parent?.width ?? 0
        spacing: 8

        Label { text: parent.title; size: 13; weight: Font.DemiBold; color: Theme.mutedTextColor }
    }

    Named {
        title: "For a student"

        ProductRow {
            size: 80
            productId: "a"
            text: "Biología I"
            pictureUrl: SampleRecords.picture("curso-1.webp")
            facts: ["Instituto Demo", "Disponible hasta el 3 mar 2027"]
            details: Row {
                spacing: 12
                ProgressBar { anchors.verticalCenter: parent.verticalCenter; width: 320; value: 0.64 }
                Label { text: "64 %"; size: 13; weight: Font.DemiBold }
            }

            Button { kind: Button.Tonal; icon.name: "play"; text: "Continuar" }
        }
        ProductRow {
            size: 80
            productId: "b"
            kind: "career"
            showKind: true
            text: "Licenciatura en Ciencias de la Educación con orientación en tecnologías para la enseñanza a distancia"
            facts: ["3 programas", "12 cursos", "Sin fecha de fin"]
        }
    }
    Named {
        title: "For an instructor, in a frame"

        Card {
            width: parent.width
            padding: 4
            spacing: 0

            Repeater {
                model: ["Biología I", "Taller de escritura", "Estadística para ciencias sociales"]

                ProductRow {
                    id: taught

                    required property string modelData
                    required property int index

                    framed: false
                    last: index === 2
                    productId: modelData
                    text: modelData
                    badges: [
                        Badge { text: taught.index === 0 ? "Publicado" : "Borrador"; tone: taught.index === 0 ? Theme.successColor : Theme.mutedTextColor },
                        Badge { visible: taught.index === 0; text: "Cambios en revisión"; tone: Theme.warningColor }
                    ]
                    facts: ["4 capítulos", "23 alumnos"]
                    menu: Menu { MenuItem { text: "Archivar"; icon.name: "archive" } }
                }
            }
        }
    }
    Named {
        title: "For a coordinator"

        ProductRow {
            id: sold

            productId: "c"
            text: "Introducción a la programación"
            badges: Badge { text: "Fijo"; iconName: "lock"; tone: Theme.mutedTextColor }
            facts: ["Instructora: Lucía Fernández", "48 alumnos"]
            note: "Desde la primera variable hasta un programa propio, con ejercicios corregidos cada semana."
            price: "USD 120"
            menu: Menu { MenuItem { text: "Certificado" } MenuItem { text: "Quitar del catálogo"; danger: true } }

            RowSwitch { text: "Publicado"; checked: true; onToggled: on => checked = on }
            RowSwitch { text: "En Store"; onToggled: on => checked = on }
        }
        ProductRow {
            productId: "d"
            text: "Química general"
            badges: Badge { text: "Evolutivo"; iconName: "trending-up"; tone: Theme.mutedTextColor }
            facts: ["Instructor: Martín Gómez", "0 alumnos"]
            price: "Sin plan"

            RowSwitch { text: "Publicado"; possible: false; hint: "Asigná un plan para poder publicar." }
            RowSwitch { text: "En Store"; possible: false; hint: "Publicalo primero." }
        }
        ProductRow {
            productId: "e"
            kind: "program"
            showKind: true
            text: "Programa de análisis de datos"
            badges: Badge { text: "Fijo"; iconName: "lock"; tone: Theme.mutedTextColor }
            facts: ["3 cursos", "210 alumnos"]
            price: "USD 300"
            menu: Menu { MenuItem { text: "Editar" } }
            open: true
            onClicked: open = !open
            below: Column {
                width: parent.width
                padding: 8
                topPadding: 0

                Divider { width: parent.width - 16 }
                ReorderList {
                    width: parent.width - 16
                    model: SampleStudents { count: 3 }
                    onMoved: (from, to) => model.move(from, to)

                    ReorderItem {
                        id: item

                        required property sampleStudent row

                        text: row.course

                        ProductRow {
                            size: 32
                            framed: false
                            movable: true
                            last: item.index === 2
                            opens: item.index !== 1
                            locked: item.index === 1
                            productId: item.row.course
                            text: item.row.course
                            facts: item.index === 1 ? ["Se abre al aprobar el anterior"] : ["8 horas"]

                            IconButton { size: 32; icon.name: "x"; text: "Quitar del programa" }
                        }
                    }
                }
            }

            RowSwitch { text: "Publicado"; checked: true }
            RowSwitch { text: "En Store"; checked: true }
        }
        ProductRow {
            width: 520
            productId: "f"
            kind: "bundle"
            showKind: true
            text: "Pack de verano"
            facts: ["2 programas", "1 curso"]
            price: "USD 99"
            menu: Menu { MenuItem { text: "Eliminar"; danger: true } }

            RowSwitch { text: "Publicado"; checked: true }
            RowSwitch { text: "En Store" }
        }
    }
}
