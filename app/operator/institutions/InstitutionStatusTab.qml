import QtQuick
import Tavello
import Tavello.Operator

/// What kind of institution it is, whether it is active, and the way to change that.
Column {
    id: tab

    property institutionDetail detail
    property bool unpaid: false

    signal reloadRequested
    signal planRequested

    width: parent?.width ?? 0
    spacing: 16

    InstitutionStatusActions {
        id: status
        onTried: tab.reloadRequested()
        onClosed: HomeShell.back()
        onPaymentMissing: tab.planRequested()
    }
    Card {
        width: parent.width
        title: tab.detail.runsPlatform ? qsTr("Operadora de Tavello") : qsTr("Institución cliente")

        Label {
            width: parent.width
            size: 13
            color: Theme.mutedTextColor
            wrapMode: Text.Wrap
            text: {
                if (tab.detail.runsPlatform)
                    return qsTr("Opera la plataforma. Eso es permanente: no se puede cambiar, suspender ni cerrar.");
                if (tab.detail.planCode === "")
                    return qsTr("Sin plan asignado. Asigná uno desde la pestaña Plan.");
                return qsTr("Plan actual: %1.").arg(PlatformPlanCatalogue.names[tab.detail.planCode] ?? tab.detail.planCode);
            }
        }
    }
    Card {
        width: parent.width
        visible: !tab.detail.runsPlatform || !tab.detail.active
        title: !tab.detail.active ? qsTr("La institución está suspendida o cerrada")
            : tab.unpaid ? qsTr("La institución está suspendida por falta de pago") : qsTr("La institución está activa")
        subtitle: tab.detail.active && tab.unpaid ? qsTr("Se reactiva apenas paga. Un pago que no es con tarjeta se anota en la pestaña Plan. Si además la suspendés acá, su equipo y sus alumnos pierden el acceso hasta que la reactives.")
            : tab.detail.active ? qsTr("Suspendela para un corte temporal: su equipo y sus alumnos pierden el acceso hasta que se reactive. No se borra nada.")
            : qsTr("Su equipo y sus alumnos no pueden entrar hasta que se reactive. No se borró nada.")

        Button {
            kind: tab.detail.active ? Button.Outlined : Button.Filled
            icon.name: tab.detail.active ? "pause" : "play"
            text: tab.detail.active ? qsTr("Suspender institución") : qsTr("Reactivar institución")
            busy: !tab.detail.active && status.changing.busy
            onClicked: tab.detail.active ? status.suspend(tab.detail.id, tab.detail.name) : status.resumeAtOnce(tab.detail.id, tab.detail.name)
        }
        ErrorLine {
            text: tab.detail.active ? "" : status.changing.failure
        }
    }
    Card {
        width: parent.width
        visible: !tab.detail.runsPlatform
        title: qsTr("Cerrar la institución")
        subtitle: qsTr("Para una institución que se fue. Pierde el acceso igual que al suspenderla, y queda registrado como cierre. No se borra nada y se puede reabrir.")

        Button {
            kind: Button.Outlined
            accent: Theme.errorColor
            contentColor: Theme.errorTextColor
            icon.name: "lock"
            text: qsTr("Cerrar institución")
            onClicked: status.close(tab.detail.id, tab.detail.name, tab.detail.publicId, tab.detail.activeAdmins)
        }
    }
}
