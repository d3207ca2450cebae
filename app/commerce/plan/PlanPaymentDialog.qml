import QtQuick
import Tavello
import Tavello.Commerce

/// Waits while a plan is paid in the browser. However it closes, `ended` says whether the payment was seen.
Dialog {
    id: dialog

    required property platformPlan plan
    required property string institutionId
    property bool paid: false

    signal ended(paid: bool)

    title: qsTr("Pago del plan %1").arg(plan.label)
    text: qsTr("Se abrió Stripe en el navegador. Completá el pago ahí; esta pantalla se actualiza sola cuando se confirma.")
    dismissible: false
    onClosed: ended(paid)

    PlanPaymentWait {
        institutionId: dialog.institutionId
        planCode: dialog.plan.code
        onEnded: paid => {
            dialog.paid = paid;
            dialog.close();
        }
    }
    ProgressBar {
        width: parent?.width ?? 0
        indeterminate: true
    }
}
