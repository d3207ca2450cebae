pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Catalogue

/// A course of the catalogue. A click opens what there is to set about its release.
ProductRow {
    id: item

    required property catalogueCourse row
    required property ProductPublication publication
    property string instructorName

    signal studied
    signal certificateRequested
    signal removed(course: catalogueCourse)

    productId: row.id
    text: row.name
    pictureUrl: row.pictureUrl
    badges: [
        ContentModelBadge { compact: true; contentModel: item.row.contentModel },
        ReleaseBadge { kind: "course"; productId: item.row.storeVisible ? item.row.id : "" },
        WithdrawnBadge { product: item.row }
    ]
    facts: row.instructorId === "" ? [] : [qsTr("Instructor: %1").arg(instructorName || qsTr("Cargando…"))]
    menu: Menu {
        MenuItem {
            icon.name: "book-open"
            text: qsTr("Ver curso")
            onTriggered: item.studied()
        }
        MenuItem {
            icon.name: "award"
            text: qsTr("Certificado")
            onTriggered: item.certificateRequested()
        }
        MenuItem {
            icon.name: "archive"
            danger: true
            enabled: !item.publication.busy.includes(item.row.id)
            text: qsTr("Quitar del catálogo")
            onTriggered: item.removed(item.row)
        }
    }
    below: Column {
        width: parent?.width ?? 0
        padding: 12
        topPadding: 4
        spacing: 12

        Item {
            width: parent.width - 24
            height: Math.max(description.height, view.height)

            Label {
                id: description
                anchors.verticalCenter: parent.verticalCenter
                width: Math.min(view.x - 24, Theme.textSize(720))
                text: item.row.description
                size: 13
                color: Theme.mutedTextColor
                wrapMode: Text.Wrap
                maximumLineCount: 4
                elide: Text.ElideRight
            }
            Button {
                id: view
                anchors.right: parent.right
                kind: Button.Outlined
                size: 12.5
                icon.name: "book-open"
                text: qsTr("Ver curso")
                onClicked: item.studied()
            }
        }
        Repeater {
            model: item.row.storeVisible ? [item.row.id] : [] // a form of its own for each course

            ReleaseSettings {
                width: (parent?.width ?? 24) - 24
                kind: "course"
                productId: item.row.id
                planId: item.row.pricingPlanId
                editable: !item.publication.busy.includes(item.row.id)
            }
        }
    }

    PublicationSwitches {
        product: item.row
        publication: item.publication
    }
}
