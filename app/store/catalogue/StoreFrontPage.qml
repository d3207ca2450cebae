pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Store

/// The best at the top, then a shelf for each kind.
ScrollView {
    id: page

    required property StoreScreenState store

    spacing: 32
    alignment: Qt.AlignLeft

    FeaturedCarousel {
        width: parent.width
        model: page.store.featured
    }
    Shelf { title: qsTr("Carreras"); model: page.store.careers; kind: "career" }
    Shelf { title: qsTr("Bundles"); model: page.store.bundles; kind: "bundle" }
    Shelf { title: qsTr("Programas"); model: page.store.programs; kind: "program" }
    Shelf { title: qsTr("Cursos"); model: page.store.courses; kind: "course" }
    Item {
        width: 1
        height: 8
    }

    component Shelf: ProductShelf {
        required property string kind

        width: parent.width
        visible: count > 0
        delegate: Component {
            StoreProductCard {}
        }
        onAllRequested: page.store.kind = kind
    }
}
