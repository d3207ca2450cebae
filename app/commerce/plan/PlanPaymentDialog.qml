import QtQuick
import Tavello
import Tavello.Commerce

/// Waits while a plan is paid in the browser. However it closes, `ended` says which one was paid, if any.
Dialog {
    id: dialog

    required property platformPlan plan
    required property string institutionId
    property string active

    signal ended(active: string)

    title: qsTr("Pago del plan %1").arg(plan.label)
    text: qsTr("Se abrió Stripe en el navegador. Completá el pago ahí; esta pantalla se actualiza sola cuando se confirma.")
    dismissible: false
    onClosed: ended(active)

    PlanPaymentWait {
        institutionId: dialog.institutionId
        onEnded: active => {
            dialog.active = active;
            dialog.close();
        }
    }
    ProgressBar {
        width: parent?.width ?? 0
        indeterminate: true
    }
}
