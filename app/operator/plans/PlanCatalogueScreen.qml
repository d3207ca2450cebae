pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Operator

/// What the platform sells to institutions. Its prices and limits are set here.
Page {
    id: page

    title: qsTr("Planes de la plataforma")
    subtitle: qsTr("Catálogo comercial de la plataforma. Cuota vacía = ilimitado; precio 0 = personalizado.")
    reading: catalogue.reading
    failureTitle: qsTr("Error al cargar los planes")
    actions: Button {
        kind: Button.Outlined
        icon.name: "refresh-cw"
        text: qsTr("Sincronizar precios con Stripe")
        busy: catalogue.syncing.busy
        onClicked: catalogue.syncPrices()
    }
    onRetryRequested: catalogue.load()

    PlanCatalogueScreenState {
        id: catalogue
        onPricesSynced: lines => Dialogs.showAppDialog(page, results, {lines: lines})
    }
    Component {
        id: editor

        PlanEditorDialog {
            onSaved: {
                SnackBars.show(qsTr("Plan %1 actualizado.").arg(code), SnackBars.Success);
                catalogue.load();
            }
        }
    }
    Component {
        id: results

        Dialog {
            id: synced

            property var lines: []

            title: qsTr("Precios en Stripe")

            SelectableText {
                width: parent?.width ?? 0
                text: synced.lines.length ? synced.lines.join("\n") : qsTr("No hubo precios para sincronizar.")
                size: 13
            }
        }
    }
    Notice {
        visible: catalogue.syncing.failure !== ""
        kind: Notice.Error
        title: qsTr("No se pudieron sincronizar los precios")
        text: catalogue.syncing.failure
    }
    EmptyState {
        visible: catalogue.reading.loaded && catalogue.plans.length === 0
        iconName: "dollar-sign"
        title: qsTr("No hay planes")
        text: qsTr("El catálogo de planes de la plataforma está vacío. Los planes nuevos se crean en la base de datos.")
        actionText: qsTr("Reintentar")
        onActionRequested: catalogue.load()
    }
    Repeater {
        model: catalogue.plans

        PlanCatalogueCard {
            required property platformPlan modelData

            width: parent?.width ?? 0
            plan: modelData
            quotas: catalogue.quotasText(modelData)
            features: PlatformPlanCatalogue.featureNames(modelData)
            onEditRequested: Dialogs.showAppDialog(page, editor, {code: modelData.code, label: modelData.label})
        }
    }
}
