pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import TavelloGallery

Column {
    id: page

    readonly property var names: ["Biología I", "Matemática financiera para emprendedores", "Historia del arte latinoamericano: del muralismo a nuestros días", "Química", "Inglés técnico", "Fotografía", "Diseño de indumentaria", "Electricidad domiciliaria", "Cocina sin gluten", "Guitarra", "Ajedrez"]

    component Product: ProductCard {
        required property int index

        productId: "curso-" + index
        text: page.names[index]
        posterUrl: index % 4 === 3 ? "" : SampleRecords.picture("curso-" + (index + 1) + "-poster.webp")
    }

    spacing: 28

    ProductShelf {
        title: "Cursos"
        model: page.names.length
        delegate: Product {
            id: product

            overlay: Badge {
                anchors.top: parent.top
                anchors.right: parent.right
                anchors.margins: 10
                visible: product.index % 3 === 0
                solid: true
                size: 10
                text: "Programa"
                tone: "#0EA5E9"
            }

            Label {
                text: product.index === 1 ? "Gratis" : "AR$ 12.500"
                size: 13
                weight: Font.Medium
            }
        }
    }
    ProductShelf {
        title: "Pocos, y sin más que ver"
        allText: ""
        model: 2
        delegate: Product {}
    }
    Samples {
        title: "A poster by itself"

        Row {
            spacing: 16

            StorePoster {
                name: page.names[2]
                seed: "curso-2"
                source: SampleRecords.picture("curso-3-poster.webp")
            }
            StorePoster {
                width: 120
                name: page.names[1]
                seed: "curso-1"
                icon: "book-open"
            }
        }
    }
    Samples {
        title: "A grid: owned, in progress"

        ProductGrid {
            width: parent.width
            model: 8
            delegate: Product {
                id: taken

                MetaItem {
                    iconName: "check-circle-2"
                    text: taken.index % 2 === 0 ? "Ya lo tenés" : ""
                    color: Theme.successTextColor
                }
                ProgressBar {
                    width: parent.width
                    visible: taken.index % 2 === 1
                    value: taken.index / 8
                }
            }
        }
    }
    Samples {
        title: "Still loading"

        SkeletonTileStrip {}
        SkeletonTileGrid { rows: 1 }
    }
}
