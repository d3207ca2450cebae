pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Commerce

/// How students pay an institution: online, and into which accounts.
Page {
    id: page

    function edit(destination: var) {
        Dialogs.showAppDialog(page, editor, destination ? {destination: destination} : {});
    }
    signal remove(destination: paymentDestination)
    onRemove: destination => {
        const question = qsTr("¿Seguro que querés eliminar \"%1\"? No se puede deshacer. Si tiene comprobantes o inscripciones asociadas, no se podrá eliminar.").arg(destination.name);
        Dialogs.ask(page, {
            title: qsTr("Eliminar medio de pago"),
            text: accounts.isOnlyOne(destination) ? question + "\n\n" + qsTr("Es tu única cuenta en %1.").arg(destination.currency) : question,
            acceptText: qsTr("Eliminar"),
            danger: true,
            progress: Qt.binding(() => accounts.removing)
        }, () => accounts.remove(destination));
    }

    component Heading: Label {
        width: parent?.width ?? 0
        size: 16
        weight: Font.Bold
        Accessible.role: Accessible.Heading
    }

    title: qsTr("Medios de pago")
    subtitle: qsTr("Medios de pago habilitados para recibir transferencias de tus alumnos.")
    actions: Button {
        icon.name: "plus"
        text: qsTr("Agregar medio de pago")
        enabled: HomeShell.institutionId !== ""
        onClicked: page.edit(null)
    }

    PaymentDestinationsScreenState {
        id: accounts
    }
    Component {
        id: editor

        PaymentDestinationForm {
            // It may be stored though the answer was lost.
            onClosed: if (tried) accounts.reload()
        }
    }
    Heading {
        visible: HomeShell.institutionId !== ""
        text: qsTr("Cobro en línea")
    }
    MercadoPagoConnectionCard {
        visible: HomeShell.institutionId !== ""
    }
    Heading {
        visible: HomeShell.institutionId !== ""
        topPadding: 16
        text: qsTr("Transferencia")
    }
    LoadFailureNotice {
        title: qsTr("No se pudieron cargar los medios de pago")
        reading: accounts.reading
        onRetryRequested: accounts.reload()
    }
    SkeletonListRows {
        width: parent.width
        visible: accounts.reading.busy && !accounts.reading.loaded
        count: 3
        rowHeight: 88
    }
    EmptyState {
        visible: accounts.reading.loaded && accounts.empty
        iconName: "landmark"
        title: qsTr("Sin medios de pago")
        text: qsTr("Agregá el primero para que tus alumnos puedan transferir al inscribirse.")
    }
    Repeater {
        model: accounts.destinations

        PaymentDestinationCard {
            width: parent.width
            busy: accounts.toggling.busy
            onEditRequested: page.edit(row)
            onToggleRequested: accounts.toggle(row)
            onRemovalRequested: destination => page.remove(destination)
        }
    }
}
