import QtQuick
import Tavello

/// Under which of the institution's plans something is sold.
FilterDropdown {
    property string planId
    /// Offers to sell it under none.
    property bool optional: true
    property string withoutText: qsTr("Sin plan asignado")
    /// Under none it is withdrawn from sale.
    property bool sold: false
    readonly property bool known: PricingPlansStore.reading.loaded

    Component.onCompleted: PricingPlansStore.retry() // a colleague may have changed a price
    Accessible.name: qsTr("Plan de precios")
    enabled: known
    value: planId
    items: {
        const plans = PricingPlansStore.all.filter(plan => plan.isActive || plan.id === planId)
            .map(plan => ({text: [plan.isActive ? plan.name : qsTr("Eliminado: %1").arg(plan.name), plan.termsText, plan.obstacle].filter(text => text).join(" · "), value: plan.id}));
        if (optional)
            plans.unshift({text: sold ? qsTr("Sin plan asignado (deja de venderse)") : withoutText, value: ""});
        if (planId !== "" && !plans.some(plan => plan.value === planId))
            plans.push({text: known ? qsTr("(plan inactivo)") : PricingPlansStore.reading.busy ? qsTr("Cargando planes…") : qsTr("Plan sin cargar"), value: planId});
        return plans;
    }
}
