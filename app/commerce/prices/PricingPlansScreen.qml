pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Commerce

/// Under which plans an institution sells, and the way to the students who ask for more time.
ListPage {
    id: page

    function edit(plan: var) {
        Dialogs.showAppDialog(page, editor, plan ? {plan: plan} : {});
    }
    function remove(plan: pricingPlan) {
        const question = qsTr("¿Eliminar el plan \"%1\"?").arg(plan.name);
        prices.considerRemoval(plan);
        Dialogs.ask(page, {
            title: qsTr("Eliminar plan"),
            text: Qt.binding(() => [question, prices.removalText].filter(text => text).join(" ")),
            acceptText: qsTr("Eliminar"),
            danger: true,
            progress: Qt.binding(() => prices.removing)
        }, () => prices.remove());
    }

    title: qsTr("Planes de precios")
    subtitle: HomeShell.institutionId === "" ? qsTr("Seleccioná una institución para gestionar planes.")
        : qsTr("Cada plan combina modalidad, tiempo de acceso y precio. Después se asigna a carreras, programas o cursos.")
    reading: prices.reading
    failureTitle: qsTr("No se pudieron cargar los planes de precios")
    empty: prices.empty
    skeleton: HomeShell.institutionId === "" ? null : rows
    emptyView: EmptyState {
        iconName: "tag"
        title: qsTr("Todavía no creaste planes")
        text: qsTr("Cada plan combina modalidad, duración de acceso y precio.")
        actionText: qsTr("Crear plan")
        actionIcon: "plus"
        onActionRequested: page.edit(null)
    }
    actions: [
        Button {
            visible: prices.pendingRequests > 0 || prices.offersExtensions
            kind: Button.Outlined
            icon.name: "calendar"
            text: prices.pendingRequests > 0 ? qsTr("Solicitudes de extensión (%1)").arg(prices.pendingRequests) : qsTr("Solicitudes de extensión")
            onClicked: Dialogs.showAppDialog(page, requests, {})
        },
        Button {
            visible: !prices.empty
            icon.name: "plus"
            text: qsTr("Nuevo plan")
            onClicked: page.edit(null)
        }
    ]
    onRetryRequested: prices.reload()

    PricingPlansScreenState {
        id: prices
    }
    Component {
        id: rows
        SkeletonListRows { count: 6; rowHeight: 88 }
    }
    Component {
        id: editor

        PricingPlanEditorDialog {
            // Its plan may be stored though it says that something went wrong.
            onClosed: if (tried) prices.reload()
        }
    }
    Component {
        id: requests

        ExtensionRequestsDialog {
            onClosed: prices.countRequests()
        }
    }
    ListView {
        id: list

        anchors { fill: parent; rightMargin: -page.gutter }
        spacing: 8
        bottomMargin: 24
        model: prices.plans
        delegate: PricingPlanCard {
            width: list.width - page.gutter
            onEditRequested: page.edit(row)
            onRemovalRequested: plan => page.remove(plan)
        }
    }
}
