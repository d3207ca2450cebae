pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Catalogue

/// A course or program among those that a product is made of.
ReorderItem {
    id: item

    required property productPart row
    required property ProductPartsState parts ///< null once their card closes
    property bool requiring: false

    signal removeRequested

    readonly property bool busy: parts?.busy.includes(row.id) ?? false
    /// Moves with every change of the parts.
    readonly property string requirement: parts?.count > 0 && row.prerequisiteId !== "" ? parts.nameOf(row.prerequisiteId) : ""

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
            item.row.kind === "program" && item.parts?.product.kind === "bundle" ? qsTr("Programa, %n cursos", "", item.row.courseIds.length) : "",
            item.row.lengthText,
            !item.requiring && item.requirement ? qsTr("Requiere: %1").arg(item.requirement) : ""
        ]
        menu: item.parts?.product.kind === "program" ? imageMenu : null

        FilterDropdown {
            visible: item.requiring
            width: 260
            waiting: item.busy
            Accessible.name: [qsTr("Requiere"), item.row.name].join(", ")
            items: item.requiring && item.parts?.count > 0 ? item.parts.prerequisitesFor(item.row) : []
            value: item.row.prerequisiteId
            onChosen: id => item.parts.require(item.row, id)
        }
        IconButton {
            size: 32
            icon.name: "x"
            enabled: !item.parts?.sealed
            waiting: item.busy
            Accessible.name: [text, item.row.name].join(", ")
            text: ({program: qsTr("Quitar del programa"), career: qsTr("Quitar de la carrera")})[item.parts?.product.kind] ?? qsTr("Quitar del bundle")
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
                onTriggered: item.parts.chooseImage(item.row)
            }
            MenuItem {
                text: qsTr("Quitar imagen")
                icon.name: "x"
                enabled: !item.busy && item.row.cardImageUrl !== ""
                onTriggered: item.parts.removeImage(item.row)
            }
        }
    }
}
