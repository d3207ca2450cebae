pragma ComponentBehavior: Bound

import QtQuick
import Tavello

/// Says in a row under which plan a product is sold, and changes that.
Clickable {
    id: button

    property string planId
    property string productName
    /// Without a plan it can't stay so.
    property bool sold: false
    readonly property bool known: PricingPlansStore.reading.loaded
    readonly property var plan: Array.from(PricingPlansStore.all).find(plan => plan.id === planId) ?? null

    signal chosen(id: string)

    function choose() {
        PricingPlansStore.retry(); // a colleague may have changed a price
        const menu = list.createObject(button) as Menu;
        menu.closed.connect(menu.destroy);
        menu.open();
    }

    implicitWidth: Theme.textSize(196)
    implicitHeight: 44
    leftPadding: 10
    rightPadding: 28
    enabled: known
    opacity: 1
    text: {
        if (planId === "")
            return qsTr("Sin plan asignado");
        if (plan && !plan.isActive)
            return qsTr("Eliminado: %1").arg(plan.name);
        return plan?.name ?? (known ? qsTr("(plan inactivo)") : PricingPlansStore.reading.busy ? qsTr("Cargando planes…") : qsTr("Plan sin cargar"));
    }
    Accessible.name: [qsTr("Plan de precios"), productName].join(", ")
    Accessible.description: plan ? [text, plan.termsText, plan.obstacle].filter(text => text).join(", ") : text
    onClicked: choose()

    contentItem: Item {
        Column {
            anchors.verticalCenter: parent.verticalCenter
            width: parent.width

            Label {
                width: parent.width
                text: button.text
                size: 13
                weight: button.plan ? Font.DemiBold : Font.Normal
                color: button.plan ? Theme.textColor : Theme.mutedTextColor
                elide: Text.ElideRight
                Accessible.ignored: true
            }
            Label {
                width: parent.width
                visible: text !== ""
                text: button.plan?.obstacle || Theme.evenDigits(button.plan?.termsText ?? "")
                size: 12
                color: button.plan?.obstacle ? Theme.warningTextColor : Theme.mutedTextColor
                elide: Text.ElideRight
                Accessible.ignored: true
            }
        }
    }
    background: ClickSurface {
        color: Theme.fieldFillColor
        border.width: 1
        border.color: Theme.outlineColor

        SvgIcon {
            x: parent.width - width - 9
            anchors.verticalCenter: parent.verticalCenter
            size: 14
            name: "chevron-down"
            color: Theme.mutedTextColor
        }
    }

    Component {
        id: list

        Menu {
            id: menu

            /// A text, so that the open menu is made anew only when something else stands in it.
            readonly property string entries: JSON.stringify([{id: "", text: button.sold ? qsTr("Sin plan asignado (deja de venderse)") : qsTr("Sin plan asignado")}]
                .concat(Array.from(PricingPlansStore.plans).map(plan => ({id: plan.id, text: [plan.name, plan.termsText, plan.obstacle].filter(text => text).join(" · ")}))))

            Instantiator {
                model: JSON.parse(menu.entries)
                delegate: MenuItem {
                    required property var modelData

                    text: modelData.text
                    checkable: true
                    checked: modelData.id === button.planId
                    // What is chosen shows at once, and makes the entries anew.
                    onTriggered: {
                        const id = modelData.id;
                        menu.closed.connect(() => button.chosen(id));
                    }
                }
                onObjectAdded: (index, object) => menu.insertItem(index, object)
                onObjectRemoved: (index, object) => menu.removeItem(object)
            }
        }
    }
}
