pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Catalogue

/// A course or program among those that a product is made of.
ReorderItem {
    id: item

    required property productPart row
    // Values alone: the state behind them dies before the rows do, and a row that notices looks for its texts in what is gone.
    required property string productKind
    property bool busy: false
    property bool sealed: false
    property string requirement
    property bool requiring: false
    property var prerequisites: []

    signal removeRequested
    signal prerequisiteChosen(id: string)
    signal imageRequested
    signal imageRemovalRequested

    text: row.name

    ProductRow {
        size: 32
        framed: false
        movable: true
        last: item.index === (item.list?.count ?? 0) - 1
        opens: false
        productId: item.row.productId
        kind: item.row.kind
        text: (item.index + 1) + ". " + item.row.name
        pictureUrl: item.row.cardImageUrl || item.row.pictureUrl
        badges: [
            Badge {
                visible: item.row.origin.startsWith("personal_draft_")
                text: item.row.lent ? qsTr("Préstamo") : qsTr("Cesión")
                tone: item.row.lent ? Theme.warningColor : Theme.mutedTextColor
            }
        ]
        facts: [
            item.row.kind === "program" && item.productKind === "bundle" ? qsTr("Programa, %n cursos", "", item.row.courseIds.length) : "",
            item.row.lengthText,
            !item.requiring && item.requirement ? qsTr("Requiere: %1").arg(item.requirement) : ""
        ]
        menu: item.productKind === "program" ? imageMenu : null

        FilterDropdown {
            visible: item.requiring
            width: 260
            waiting: item.busy
            Accessible.name: [qsTr("Requiere"), item.row.name].join(", ")
            items: item.prerequisites
            value: item.row.prerequisiteId
            onChosen: id => item.prerequisiteChosen(id)
        }
        IconButton {
            size: 32
            icon.name: "x"
            enabled: !item.sealed
            waiting: item.busy
            Accessible.name: [text, item.row.name].join(", ")
            text: ({program: qsTr("Quitar del programa"), career: qsTr("Quitar de la carrera")})[item.productKind] ?? qsTr("Quitar del bundle")
            onClicked: item.removeRequested()
        }
    }
    Component {
        id: imageMenu

        Menu {
            MenuItem {
                text: item.row.cardImageUrl ? qsTr("Cambiar imagen en el programa") : qsTr("Subir imagen para el programa")
                icon.name: "image"
                toolTip: qsTr("La imagen de cada curso en \"Contenido\", en la ficha del programa. Es opcional: si no cargás una, la tarjeta queda con un degradado. Apaisada (1280 × 720 sugerido), PNG, JPG o WEBP de hasta 3 MB.")
                enabled: !item.busy
                onTriggered: item.imageRequested()
            }
            MenuItem {
                text: qsTr("Quitar imagen")
                icon.name: "x"
                enabled: !item.busy && item.row.cardImageUrl !== ""
                onTriggered: item.imageRemovalRequested()
            }
        }
    }
}
