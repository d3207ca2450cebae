pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Commerce

/// Whether students can pay online, and the ways to connect the institution's account or to let it go.
Card {
    id: card

    readonly property bool connected: provider.gateway.isActive
    readonly property bool known: provider.reading.loaded
    readonly property bool unsupported: provider.country === "XX"

    function disconnect() {
        Dialogs.ask(card, {
            title: qsTr("Desconectar Mercado Pago"),
            text: qsTr("Los alumnos dejan de ver \"Pagar con Mercado Pago\". Los pagos ya acreditados no se tocan, pero los que estén en curso (el alumno abrió el pago y todavía no pagó) ya no se confirman solos: si se pagan, los validás a mano en Órdenes. Lo mismo si conectás otra cuenta. Podés volver a conectarla cuando quieras."),
            acceptText: qsTr("Desconectar"),
            danger: true,
            progress: Qt.binding(() => provider.disconnecting)
        }, () => provider.disconnectAccount());
    }

    component Body: Label {
        width: parent?.width ?? 0
        visible: text !== ""
        size: 13
        color: Theme.mutedTextColor
        wrapMode: Text.Wrap
        lineHeight: 1.35
    }

    width: parent?.width ?? 0

    MercadoPagoState {
        id: provider
    }
    Component {
        id: help
        MercadoPagoHelpDialog {
            countryNames: provider.countries.slice(0, -1).map(country => country.text)
        }
    }
    Row {
        spacing: 10

        SvgIcon {
            anchors.verticalCenter: parent.verticalCenter
            size: 20
            name: "credit-card"
            color: Theme.mutedTextColor
        }
        Label {
            anchors.verticalCenter: parent.verticalCenter
            text: "Mercado Pago"
            size: 16
            weight: Font.Bold
            Accessible.role: Accessible.Heading
        }
        Badge {
            anchors.verticalCenter: parent.verticalCenter
            visible: card.known
            kind: "gateway"
            code: card.connected ? "connected" : "disconnected"
        }
        BusyIndicator {
            anchors.verticalCenter: parent.verticalCenter
            visible: provider.reading.busy
            size: 16
        }
    }
    LoadFailureNotice {
        title: qsTr("No se pudo ver si Mercado Pago está conectado")
        reading: provider.reading
        onRetryRequested: provider.reload()
    }
    Body {
        visible: card.known
        text: card.connected
            ? [qsTr("Cuenta %1").arg(provider.gateway.account), provider.gateway.currency ? qsTr("cobra en %1").arg(provider.gateway.currency) : ""].filter(part => part).join(" · ")
                + ". " + qsTr("Los alumnos pagan con tarjeta, débito o dinero en cuenta y la inscripción se activa sola. El dinero entra directo a tu cuenta.")
            : qsTr("Conectá la cuenta de Mercado Pago de la institución para que los alumnos paguen en línea y queden inscriptos al instante, sin confirmar transferencias a mano. El dinero entra directo a tu cuenta; Tavello no cobra comisión.")
    }
    Body {
        visible: card.connected && provider.gateway.currency !== ""
        text: qsTr("Solo se ofrece en productos con precio en %1.").arg(provider.gateway.currency)
    }
    Notice {
        visible: card.known && !card.connected && provider.authorisationStarted
        text: qsTr("Autorizá en la página de Mercado Pago que se abrió. Cuando te diga \"Listo\", volvé y tocá \"Ya conecté\".")
    }
    Body {
        visible: card.known && !card.connected && card.unsupported
        text: qsTr("Mercado Pago no opera en tu país (por ejemplo, Bolivia). Cobrá por transferencia cargando tus datos bancarios abajo.")
    }
    Flow {
        width: parent.width
        visible: card.known
        spacing: 8

        FilterDropdown {
            visible: !card.connected
            fieldHeight: 40
            Accessible.name: qsTr("País de la cuenta")
            enabled: !provider.connecting.busy
            items: provider.countries
            value: provider.country
            onChosen: country => provider.country = country
        }
        Button {
            visible: !card.connected && !card.unsupported
            kind: provider.authorisationStarted ? Button.Outlined : Button.Filled
            busy: provider.connecting.busy
            text: qsTr("Conectar Mercado Pago")
            onClicked: provider.connectAccount()
        }
        Button {
            visible: !card.connected && provider.authorisationStarted
            busy: provider.connecting.busy
            text: qsTr("Ya conecté")
            onClicked: provider.checkConnected()
        }
        Button {
            visible: !card.connected
            kind: Button.Text
            text: qsTr("Cómo conectarlo")
            onClicked: Dialogs.showAppDialog(card, help, {})
        }
        Button {
            visible: card.connected
            kind: Button.Outlined
            busy: provider.disconnecting.busy
            text: qsTr("Desconectar")
            onClicked: card.disconnect()
        }
    }
    ErrorLine {
        text: provider.connecting.failure
    }
}
