import QtQuick
import Tavello
import Tavello.Commerce

/// Accepts or rejects what a buyer wants to give back. It closes once that is stored.
Dialog {
    id: dialog

    required property OrdersScreenState shop
    required property withdrawalRequest request
    required property bool accepting
    property bool sent: false

    title: (accepting ? qsTr("Aceptar arrepentimiento %1") : qsTr("Rechazar arrepentimiento %1")).arg(request.code)
    text: !accepting ? qsTr("Solo corresponde si el pedido está fuera del plazo legal o si %1 ya empezó el curso y la ley de su país lo permite. El motivo le llega al alumno.").arg(request.buyer)
        : request.isUnconfirmed ? qsTr("La orden de %1 pasa a \"Devuelta\". Nadie validó su pago de %2: fijate primero si te llegó y, si es así, devolvelo por el mismo medio. Al alumno le llega el aviso.").arg(request.buyer).arg(request.amountText)
        : request.amountText ? qsTr("La orden de %1 pasa a \"Devuelta\". Hacé la devolución de %2 por el mismo medio de pago. Al alumno le llega el aviso.").arg(request.buyer).arg(request.amountText)
        : qsTr("La orden de %1 pasa a \"Devuelta\". Hacé la devolución por el mismo medio de pago. Al alumno le llega el aviso.").arg(request.buyer)
    maximumWidth: 560
    acceptText: accepting ? qsTr("Aceptar") : qsTr("Rechazar")
    rejectText: qsTr("Volver")
    danger: true
    closeOnAccept: false
    busy: shop.deciding.busy
    failure: sent ? shop.deciding.failure : ""
    onAccepted: {
        sent = true;
        if (accepting)
            shop.accept(request, note.text, revoke.checked);
        else
            shop.reject(request, note.text.trim());
    }
    onBusyChanged: {
        if (sent && !busy && shop.deciding.failure === "")
            close();
    }

    CheckBox {
        id: revoke
        visible: dialog.accepting
        checked: true
        text: qsTr("Quitarle el acceso")
    }
    TextArea {
        id: note
        width: parent.width
        enabled: !dialog.busy
        mandatory: !dialog.accepting
        errorText: missed && empty ? qsTr("Para rechazar hay que escribir el motivo.") : ""
        label: dialog.accepting ? qsTr("Nota para el alumno (opcional)") : qsTr("Motivo (obligatorio)")
    }
}
