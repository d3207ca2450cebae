import QtQuick
import Tavello
import Tavello.Catalogue

/// Under which plan a product is sold, who can find it, and its link. It stands among the actions of a `ProductRow`.
Flow {
    id: switches

    required property catalogueProduct product
    required property ProductPublication publication
    readonly property bool busy: publication.busy.includes(product.id)
    readonly property bool sellable: PricingPlansStore.plans.some(plan => plan.id === product.pricingPlanId)

    spacing: 12

    PlanChooser {
        planId: switches.product.pricingPlanId
        enabled: !switches.busy
        onChosen: id => switches.publication.assignPlan(switches.product, id)
    }
    RowSwitch {
        text: qsTr("Privado")
        checked: switches.product.isPublished
        // What is on sale can always be withdrawn.
        possible: switches.product.isPublished || switches.sellable
        saving: switches.busy
        hint: switches.product.isPublished ? qsTr("Retirar publicación (alumnos inscriptos mantienen acceso)")
            : switches.sellable ? qsTr("Publicar de manera privada (accesible por link)") : qsTr("Asigná un plan para poder publicar.")
        onToggled: on => switches.publication.publish(switches.product, on)
    }
    RowSwitch {
        text: qsTr("Store")
        checked: switches.product.storeVisible
        possible: switches.product.isPublished
        saving: switches.busy
        hint: !switches.product.isPublished ? qsTr("Activá Privado primero.")
            : switches.product.storeVisible ? qsTr("Quitar del Store público (alumnos inscriptos siguen teniendo acceso)") : qsTr("Mostrar en el Store público")
        onToggled: on => switches.publication.show(switches.product, on)
    }
    IconButton {
        size: 32
        visible: switches.product.isPublished && switches.product.kind !== "career"
        icon.name: "link"
        text: qsTr("Copiar link")
        onClicked: switches.publication.copyLink(switches.product)
    }
    IconButton {
        size: 32
        visible: switches.product.isPublished && switches.product.kind !== "career"
        icon.name: "share-2"
        text: qsTr("Compartir por WhatsApp")
        onClicked: switches.publication.sendByWhatsApp(switches.product)
    }
}
