import QtQuick
import Tavello
import TavelloGallery

Column {
    spacing: 28

    Samples {
        title: "A page with a list: loading, there, empty, nothing found, failed"

        Repeater {
            model: 5

            Rectangle {
                id: sample

                required property int index
                readonly property bool failed: index === 4

                width: 470
                height: 420
                radius: Theme.radius
                color: Theme.backgroundColor
                border.color: Theme.borderColor

                ListPage {
                    anchors.fill: parent
                    title: "Mis compras"
                    trail: sample.index === 1 ? ["Tienda", "Mi cuenta"] : []
                    subtitle: sample.index === 1 ? "Lo que pagaste y lo que falta pagar." : ""
                    reading: SampleRecords.reading(sample.index === 0, sample.index > 0 && !sample.failed, sample.failed)
                    failureTitle: "No se pudieron cargar tus compras"
                    empty: sample.index === 2 || sample.index === 3
                    skeleton: SkeletonListRows { count: 5; separators: true }
                    emptyView: EmptyState {
                        iconName: sample.index === 2 ? "shopping-cart" : "search"
                        title: sample.index === 2 ? "Todavía no compraste nada" : "Ninguna compra coincide"
                        text: sample.index === 2 ? "Cuando te inscribas en un curso pago, lo vas a encontrar acá." : "Probá con otra palabra o sacá los filtros."
                        actionText: sample.index === 2 ? "Ver la tienda" : "Limpiar los filtros"
                    }
                    above: FilterBar {
                        filtered: sample.index === 3

                        SearchField { width: 200; fieldHeight: 36; text: sample.index === 3 ? "xyz" : "" }
                        FilterDropdown { width: 130; items: [{text: "Todas", value: ""}, {text: "Pagadas", value: "paid"}] }
                    }

                    ListView {
                        anchors.fill: parent
                        model: 30
                        delegate: ItemDelegate {
                            required property int index
                            width: ListView.view.width
                            text: "Biología " + (index + 1)
                            subtitle: "Pagada"
                        }
                    }
                }
            }
        }
    }
    Samples {
        title: "A page about one thing"

        Rectangle {
            width: 960
            height: 300
            radius: Theme.radius
            color: Theme.backgroundColor
            border.color: Theme.borderColor

            Page {
                anchors.fill: parent
                backText: "Órdenes"
                title: "Orden 1042"
                subtitle: "Martina Sosa, 12/03/2027"
                badge: Badge { text: "Pagada"; tone: Theme.successColor }
                actions: Button { kind: Button.Outlined; text: "Descargar el recibo"; icon.name: "download" }

                Card {
                    width: parent.width
                    title: "Biología I"

                    Fact { iconName: "credit-card"; label: "Medio de pago"; value: "Transferencia" }
                }
            }
        }
    }
    Samples {
        title: "The way back up from a folder"

        FolderPath {
            width: 470
            names: ["Mis videos", "Excel", "Clase 1"]
        }
    }
}
