pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Catalogue

/// A program, career or bundle. It opens to what it is made of.
ProductRow {
    id: card

    required property composedProduct row
    required property ProductPublication publication

    signal openRequested(open: bool)
    signal editRequested
    signal configureRequested
    signal certificateRequested
    signal retireRequested

    productId: row.id
    kind: row.kind
    text: row.name
    pictureUrl: row.iconUrl
    badges: [
        ContentModelBadge { compact: true; contentModel: card.row.contentModel },
        ReleaseBadge { kind: card.row.kind; productId: card.row.storeVisible && card.row.kind !== "career" ? card.row.id : "" },
        WithdrawnBadge { product: card.row.product }
    ]
    facts: row.facts
    note: row.description
    onClicked: openRequested(!open)
    menu: Menu {
        MenuItem { text: qsTr("Editar"); icon.name: "pencil"; onTriggered: card.editRequested() }
        MenuItem { text: qsTr("Presentación en el Store"); icon.name: "image"; visible: card.row.kind !== "career"; onTriggered: card.configureRequested() }
        MenuItem { text: qsTr("Certificado"); icon.name: "award"; visible: card.row.kind !== "career"; onTriggered: card.certificateRequested() }
        MenuSeparator {}
        MenuItem { text: qsTr("Eliminar"); icon.name: "trash-2"; danger: true; onTriggered: card.retireRequested() }
    }
    below: ProductPartsPanel {
        width: card.width
        product: card.row.product
        datesText: card.row.kind === "program" ? card.row.datesText : ""
        editable: !card.publication.busy.includes(card.row.id)
    }

    PublicationSwitches {
        product: card.row.product
        publication: card.publication
    }
}
