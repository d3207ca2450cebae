pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Catalogue

/// Under which plan a product is sold, who can find it, and its link. It stands among the actions of a `ProductRow`.
Row {
    id: switches

    required property catalogueProduct product
    required property ProductPublication publication
    /// What is asked for shows at once.
    readonly property catalogueProduct shown: publication.changing[product.id] ?? product
    readonly property bool busy: publication.busy.includes(product.id)
    readonly property bool withdrawn: WithdrawnProducts.all.holds(product.kind, product.id)
    /// Why it can't be published. What is on sale can always be withdrawn.
    readonly property string reason: {
        if (!publication.gate.decision.granted)
            return PlanDialogs.message(publication.gate.decision);
        if (shown.pricingPlanId === "")
            return product.kind === "program" ? qsTr("Asigná un plan de precios para publicar el programa.") : qsTr("Asigná un plan para poder publicar.");
        // While nobody knows the plans, the service decides.
        return plan.known && !plan.plan?.isActive ? qsTr("Su plan está inactivo: elegí otro para poder publicar.") : "";
    }

    spacing: 12

    PlanButton {
        id: plan
        anchors.verticalCenter: parent.verticalCenter
        planId: switches.shown.pricingPlanId
        productName: switches.product.name
        sold: switches.shown.isPublished
        waiting: switches.busy
        onChosen: id => switches.publication.assignPlan(switches.product, id)
    }
    RowSwitch {
        anchors.verticalCenter: parent.verticalCenter
        text: qsTr("Privado")
        subject: switches.product.name
        checked: switches.shown.isPublished
        possible: switches.shown.isPublished || switches.reason === ""
        saving: switches.busy
        hint: switches.shown.isPublished ? qsTr("Retirar publicación (alumnos inscriptos mantienen acceso)")
            : switches.reason || qsTr("Publicar de manera privada (para quien tenga el enlace)")
        onToggled: on => switches.publication.publish(switches.product, on)
    }
    RowSwitch {
        anchors.verticalCenter: parent.verticalCenter
        text: qsTr("Store")
        subject: switches.product.name
        checked: switches.shown.storeVisible
        possible: switches.shown.storeVisible || switches.shown.isPublished && switches.reason === ""
        saving: switches.busy
        hint: switches.shown.storeVisible ? qsTr("Quitar del Store público (alumnos inscriptos siguen teniendo acceso)")
            : switches.reason || (switches.shown.isPublished ? qsTr("Mostrar en el Store público") : qsTr("Activá Privado primero."))
        onToggled: on => switches.publication.show(switches.product, on)
    }
    IconButton {
        id: share
        anchors.verticalCenter: parent.verticalCenter
        visible: switches.product.kind !== "career"
        // Its place stays, or the switches would move under the pointer.
        enabled: switches.shown.isPublished && !switches.withdrawn
        waiting: switches.busy
        opacity: enabled ? 1 : 0
        size: 32
        icon.name: "share-2"
        text: qsTr("Compartir")
        Accessible.name: [text, switches.product.name].join(", ")
        onClicked: {
            const menu = ways.createObject(share) as Menu;
            menu.closed.connect(menu.destroy);
            menu.open();
        }
    }
    Component {
        id: ways

        Menu {
            MenuItem {
                icon.name: "link"
                text: qsTr("Copiar enlace")
                onTriggered: switches.publication.copyLink(switches.product)
            }
            MenuItem {
                icon.name: "message-circle"
                text: qsTr("Compartir por WhatsApp")
                onTriggered: switches.publication.sendByWhatsApp(switches.product)
            }
        }
    }
}
