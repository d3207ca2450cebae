pragma ComponentBehavior: Bound

import QtQuick
import Tavello

/// More time with a product: for free, at once or when the institution agrees, or as a purchase.
Dialog {
    id: dialog

    property accessExtensionOffer offer
    property string productName
    property string optionId
    readonly property var option: Array.from(offer.options).find(one => one.id === optionId)
    readonly property bool blocked: offer.pendingRequest !== "" || offer.liveOrderId !== ""

    signal answered(var value)

    title: qsTr("Extender el acceso")
    acceptText: {
        if (blocked)
            return offer.pendingRequest ? "" : qsTr("Ir a Compras");
        if (!option || option.price > 0)
            return qsTr("Continuar al pago");
        return offer.needsApproval ? qsTr("Pedir la extensión") : qsTr("Extender ahora");
    }
    rejectText: blocked ? qsTr("Cerrar") : cancelText
    acceptEnabled: blocked || option !== undefined
    onAccepted: {
        if (blocked)
            HomeShell.goToSection("mf_compras");
        else
            answered(optionId);
    }

    Label {
        width: parent.width
        text: dialog.productName
        weight: Font.DemiBold
        wrapMode: Text.Wrap
    }
    Label {
        width: parent.width
        visible: text !== ""
        text: !dialog.offer.endDay ? ""
            : !dialog.offer.expired ? qsTr("Tu acceso termina el %1.").arg(dialog.offer.endDay)
            : dialog.offer.closingDay ? qsTr("Tu acceso terminó el %1. Podés extenderlo hasta el %2.").arg(dialog.offer.endDay).arg(dialog.offer.closingDay)
            : qsTr("Tu acceso terminó el %1.").arg(dialog.offer.endDay)
        size: 13
        color: Theme.mutedTextColor
        wrapMode: Text.Wrap
    }
    Notice {
        width: parent.width
        visible: dialog.blocked
        text: dialog.offer.pendingRequest ? qsTr("Pediste %1 más. La institución todavía no respondió.").arg(dialog.offer.pendingRequest)
            : dialog.offer.liveOrderIsExtension ? qsTr("Ya tenés una extensión esperando el pago. La encontrás en Compras.")
            : qsTr("Tenés una compra de este producto sin terminar. Completala o cancelala en Compras.")
    }
    Column {
        width: parent.width
        visible: !dialog.blocked
        spacing: 8

        TabStop {}
        Repeater {
            model: dialog.offer.options

            Choice {
                id: choice

                required property extensionOption modelData

                width: parent.width
                implicitHeight: Math.max(56, texts.height + 20)
                enabled: modelData.available
                checked: dialog.optionId === modelData.id
                text: "+ " + modelData.label
                Accessible.description: [price.text, hint.text].filter(part => part).join(", ")
                onClicked: dialog.optionId = modelData.id

                background: ClickSurface {
                    color: choice.checked ? Theme.withAlpha(Theme.accentColor, 0.08) : "transparent"
                    border.width: choice.checked ? 2 : 1
                    border.color: choice.checked ? Theme.accentColor : Theme.outlineColor
                }
                contentItem: Item {
                    SvgIcon {
                        x: 12
                        anchors.verticalCenter: parent.verticalCenter
                        size: 18
                        name: choice.checked ? "check-circle-2" : "circle"
                        color: choice.checked ? Theme.accentTextColor : Theme.mutedTextColor
                    }
                    Column {
                        id: texts
                        x: 42
                        anchors.verticalCenter: parent.verticalCenter
                        width: price.x - x - 12
                        spacing: 2

                        Label { text: choice.text; weight: Font.DemiBold; Accessible.ignored: true }
                        Label {
                            id: hint
                            width: parent.width
                            visible: text !== ""
                            text: choice.modelData.price > 0 ? "" : !choice.modelData.available ? qsTr("Ya la usaste.")
                                : dialog.offer.needsApproval ? qsTr("La institución la tiene que aprobar.") : qsTr("Se aplica en el momento.")
                            size: 12
                            color: Theme.mutedTextColor
                            wrapMode: Text.Wrap
                            Accessible.ignored: true
                        }
                    }
                    Label {
                        id: price
                        anchors.right: parent.right
                        anchors.rightMargin: 14
                        anchors.verticalCenter: parent.verticalCenter
                        text: choice.modelData.priceText
                        size: 13.5
                        weight: Font.DemiBold
                        Accessible.ignored: true
                    }
                }
            }
        }
    }
}
