pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Commerce

/// The institution's own plan, those that it could have, and paying for them.
Page {
    id: page

    function press(offer: offeredPlan) {
        const plan = offer.plan;
        if (offer.action.kind === 1) {
            if (!shop.askByMail(plan))
                Dialogs.showAppDialog(page, mail, {written: shop.mailText(plan)});
        } else if (offer.action.kind === 2) {
            shop.checkOut(plan);
        } else if (offer.action.kind === 3) {
            shop.askToChange(plan);
        }
    }

    title: qsTr("Plan de la institución")
    subtitle: shop.institutionId !== "" && !shop.billingReading.loaded ? qsTr("Elegí el plan para tu institución.")
        : shop.soldOnline ? qsTr("Elegí el plan para tu institución. Se paga con tarjeta a través de Stripe y se activa apenas se confirma el pago. Enterprise se contrata por contacto directo.")
        : qsTr("Elegí el plan para tu institución. La contratación es por contacto directo: te respondemos a la brevedad.")
    reading: shop.reading
    failureTitle: qsTr("No se pudieron cargar los planes")
    skeleton: SkeletonTileGrid {}
    onRetryRequested: shop.load(true)

    PlatformPlanScreenState {
        id: shop
        onPaymentBegun: plan => {
            const dialog = Dialogs.showAppDialog(page, payment, {plan: plan, institutionId: shop.institutionId});
            dialog.ended.connect(active => shop.finishPayment(plan, active));
        }
        onChangeAsked: plan => Dialogs.ask(page, {
            title: qsTr("Cambiar al plan %1").arg(plan.label),
            text: Qt.binding(() => shop.changeText),
            acceptText: qsTr("Confirmar cambio"),
            careful: true,
            progress: Qt.binding(() => shop.paying)
        }, () => shop.change())
        onRefused: (title, text, lines, offersAnnual) => Dialogs.showAppDialog(page, refusal, {title: title, text: text, lines: lines, offersAnnual: offersAnnual})
    }
    Component {
        id: payment

        PlanPaymentDialog {}
    }
    Component {
        id: detail

        PlanDetailDialog { shop: page.shopState }
    }
    Component {
        id: refusal

        Dialog {
            id: refused

            property var lines: []
            property bool offersAnnual: false

            maximumWidth: 560
            acceptText: offersAnnual ? qsTr("Ver planes anuales") : ""
            rejectText: qsTr("Entendido")
            onAccepted: page.shopState.annual = true

            Label {
                width: parent?.width ?? 0
                text: refused.lines.map(line => "· " + line).join("\n")
                wrapMode: Text.Wrap
            }
        }
    }
    Component {
        id: mail

        Dialog {
            id: message

            property string written

            title: qsTr("Contactar para contratar")
            text: qsTr("No se pudo abrir el programa de correo. Escribinos a %1 con este mensaje:").arg(page.shopState.billingAddress)
            maximumWidth: 560
            acceptText: qsTr("Copiar mensaje")
            rejectText: qsTr("Cerrar")
            onAccepted: {
                Sharing.copy(written);
                SnackBars.show(qsTr("Mensaje copiado al portapapeles."));
            }

            SelectableText {
                width: parent?.width ?? 0
                text: message.written
                size: 13
            }
        }
    }
    readonly property PlatformPlanScreenState shopState: shop

    LoadFailureNotice {
        title: qsTr("No se pudo leer cómo paga tu institución: por ahora los planes se contratan por mail")
        reading: shop.billingReading
        onRetryRequested: shop.load()
    }
    Notice {
        visible: shop.banner.text !== ""
        tone: [Theme.mutedTextColor, Theme.movingColor, Theme.warningColor, Theme.errorColor][shop.banner.weight]
        iconName: ["info", "credit-card", "alert-triangle", "alert-circle"][shop.banner.weight]
        text: shop.banner.text

        Button {
            visible: shop.banner.actionText !== ""
            kind: Button.Outlined
            size: 12
            busy: shop.paying.busy
            text: shop.banner.actionText
            onClicked: shop.openBilling()
        }
    }
    Notice {
        visible: text !== ""
        kind: Notice.Warning
        text: shop.assignedText
    }
    VideoDeliveryCard {
        visible: shop.institutionId !== "" && !shop.isOperatorsOwn
        institutionId: visible ? shop.institutionId : ""
    }
    Row {
        id: period
        width: parent.width
        spacing: 12

        SegmentedControl {
            options: [qsTr("Mensual"), qsTr("Anual")]
            currentIndex: shop.annual ? 1 : 0
            onActivated: index => shop.annual = index === 1
        }
        Badge {
            anchors.verticalCenter: parent.verticalCenter
            visible: shop.savings > 0
            text: qsTr("ahorrá %1 %").arg(shop.savings)
            tone: Theme.successColor
        }
        Label {
            anchors.verticalCenter: parent.verticalCenter
            width: period.width - x
            wrapMode: Text.Wrap
            text: shop.annual ? qsTr("Anual: cursos, programas y carreras sin límite de duración.")
                : qsTr("Mensual: cursos, programas y carreras de hasta 3 meses. Para duraciones mayores, plan anual.")
            size: 13
            color: Theme.mutedTextColor
        }
    }
    EmptyState {
        visible: shop.reading.loaded && shop.plans.length === 0
        title: qsTr("No hay planes disponibles")
        text: qsTr("El catálogo de planes no está cargado todavía. Escribinos a %1 y te asesoramos.").arg(shop.billingAddress)
        actionText: qsTr("Reintentar")
        onActionRequested: shop.load(true)
    }
    Grid {
        id: grid

        readonly property real cardWidth: (width - (columns - 1) * spacing) / columns
        property real tallest: 0

        width: parent.width
        columns: Math.max(1, Math.min(shop.plans.length, Math.floor((width + 16) / 256)))
        spacing: 16

        Repeater {
            model: shop.plans

            PlanCard {
                required property offeredPlan modelData

                width: grid.cardWidth
                height: Math.max(grid.tallest, implicitHeight)
                offer: modelData
                compared: shop.plans.some(plan => plan.referenceText !== "")
                busy: shop.paying.busy
                onPressed: page.press(modelData)
                onDetailRequested: Dialogs.showAppDialog(page, detail, {plan: modelData.plan})
                onImplicitHeightChanged: grid.tallest = Math.max(grid.tallest, implicitHeight)
            }
        }
    }
}
