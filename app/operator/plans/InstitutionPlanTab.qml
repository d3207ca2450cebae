pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Operator

/// The plan of an institution, another one beside it, and how it is paid.
Column {
    id: tab

    property institutionDetail detail
    readonly property alias unsaved: billing.unsaved
    readonly property alias saving: billing.saving
    readonly property alias unpaid: billing.suspended
    property alias paying: billing.paying

    signal reloadRequested

    width: parent?.width ?? 0
    spacing: 16

    PlanChangeState {
        id: plans
        institution: tab.detail
        onApplied: text => {
            SnackBars.show(text, SnackBars.Success);
            tab.reloadRequested();
        }
        onOutdated: {
            SnackBars.show(qsTr("Alguien más cambió el plan mientras tanto. Revisalo antes de cambiarlo."), SnackBars.Error);
            tab.reloadRequested();
        }
    }
    LoadFailureNotice {
        title: qsTr("Error al cargar el catálogo de planes")
        reading: plans.reading
        onRetryRequested: plans.load()
    }
    SkeletonListRows {
        visible: plans.reading.busy && !plans.reading.loaded
        width: parent.width
    }
    Card {
        width: parent.width
        visible: plans.reading.loaded && tab.detail.runsPlatform
        title: qsTr("Plan Operadora")

        Label {
            width: parent.width
            text: qsTr("Esta institución opera la plataforma Tavello. El plan Operadora solo se asigna desde la base de datos y no se puede modificar desde acá.")
            size: 13
            color: Theme.mutedTextColor
            wrapMode: Text.Wrap
        }
        Label {
            text: qsTr("Todas las funciones están habilitadas.")
            size: 13
            weight: Font.Bold
        }
        Label {
            text: qsTr("Funciones incluidas")
            size: 13
            color: Theme.mutedTextColor
        }
        Flow {
            width: parent.width
            spacing: 6

            Repeater {
                model: plans.operatorFeatures

                Badge {
                    required property string modelData

                    text: modelData
                    iconName: "check"
                    tone: Theme.successColor
                }
            }
        }
    }
    EmptyState {
        visible: plans.reading.loaded && plans.catalogueEmpty && !tab.detail.runsPlatform
        iconName: "credit-card"
        title: qsTr("La tabla tvlo_plans está vacía")
        text: qsTr("Corré la migración 20260703170000_tvlo_plans.sql en el SQL Editor de Supabase para crear y seedear el catálogo.")
        actionText: qsTr("Reintentar")
        actionIcon: "refresh-cw"
        onActionRequested: plans.load()
    }
    Card {
        width: parent.width
        visible: plans.reading.loaded && !plans.catalogueEmpty && !tab.detail.runsPlatform
        title: qsTr("Plan actual: %1").arg(plans.currentText)

        // The button that applies it is in view as soon as a plan is chosen.
        Grid {
            id: choice

            readonly property real columnWidth: (width - (columns - 1) * spacing) / columns

            width: parent.width
            columns: width >= 640 ? 2 : 1
            spacing: 24

            OptionGroup {
                width: choice.columnWidth
                enabled: !plans.changing.busy
                title: qsTr("Cambiar plan a:")
                value: plans.selected
                options: plans.offered.map(plan => [plan.code, qsTr("%1 (%2)  ·  %3").arg(plan.label).arg(plan.code).arg(plan.monthlyText), plans.capacityOf(plan)])
                    .concat([["", qsTr("Sin plan (quitar plan)"), qsTr("Congela la gestión del admin hasta asignar un plan nuevo. Alumnos y datos intactos.")]])
                onChosen: code => plans.selected = code
            }
            Column {
                width: choice.columnWidth
                visible: plans.differs
                spacing: 8

                Label {
                    text: qsTr("Comparación")
                    size: 13
                    weight: Font.Bold
                    Accessible.role: Accessible.Heading
                }
                component Compared: Row {
                    id: line

                    property string label
                    property string before
                    property string after
                    property color tone: Theme.textColor

                    readonly property real part: (width - 2 * spacing) / 7

                    width: parent?.width ?? 0
                    spacing: 8

                    Label { width: 3 * line.part; text: line.label; size: 13; color: Theme.mutedTextColor; wrapMode: Text.Wrap }
                    Label { width: 2 * line.part; text: line.before; size: 13; weight: Font.DemiBold; wrapMode: Text.Wrap }
                    Label { width: 2 * line.part; text: line.after; size: 13; weight: Font.DemiBold; color: line.tone; wrapMode: Text.Wrap }
                }
                Compared {
                    before: plans.nameOf(tab.detail.planCode)
                    after: plans.nameOf(plans.selected)
                    tone: Theme.accentTextColor
                }
                Repeater {
                    model: plans.comparison

                    Compared {
                        required property planComparisonRow modelData

                        label: modelData.label
                        before: modelData.before
                        after: modelData.after
                    }
                }
                Row {
                    anchors.right: parent.right
                    spacing: 8

                    Button {
                        kind: Button.Text
                        text: qsTr("Cancelar")
                        waiting: plans.changing.busy
                        onClicked: plans.selected = tab.detail.planCode
                    }
                    Button {
                        kind: Button.Filled
                        text: qsTr("Aplicar cambio de plan")
                        busy: plans.changing.busy
                        onClicked: {
                            plans.lookAtPayment();
                            Dialogs.ask(tab, {
                                title: plans.selected === "" ? qsTr("Quitar plan") : qsTr("Confirmar cambio de plan"),
                                text: Qt.binding(() => plans.question),
                                acceptText: plans.selected === "" ? qsTr("Quitar plan") : qsTr("Aplicar"),
                                danger: plans.selected === "",
                                progress: Qt.binding(() => plans.changing)
                            }, () => plans.apply());
                        }
                    }
                }
            }
        }
    }
    InstitutionBillingCard {
        id: billing
        width: parent.width
        visible: !tab.detail.runsPlatform
        institutionId: tab.detail.runsPlatform ? "" : tab.detail.id
        planCode: tab.detail.planCode
    }
}
