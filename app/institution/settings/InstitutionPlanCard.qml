pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Institution

/// The institution's plan: what it costs, what it includes and how much of it there is.
Card {
    id: card

    property alias planCode: current.planCode
    readonly property platformPlan plan: current.plan
    readonly property bool planned: current.reading.loaded && plan.code !== ""
    readonly property real fifth: Math.max(140, (width - 2 * padding - 4 * 16) / 5)

    width: parent?.width ?? 0
    spacing: 20
    title: qsTr("Plan y funciones")

    component Named: Column {
        required property string label
        required property string value

        width: card.fifth
        spacing: 2

        Label { width: parent.width; text: parent.label; size: 12; color: Theme.mutedTextColor; elide: Text.ElideRight }
        Label { width: parent.width; text: parent.value; weight: Font.DemiBold; wrapMode: Text.Wrap }
    }
    component Heading: Label {
        size: 13
        weight: Font.DemiBold
        Accessible.role: Accessible.Heading
    }

    InstitutionPlanState {
        id: current
        planCode: ""
    }
    LoadFailureNotice {
        title: qsTr("No se pudo leer el plan")
        reading: current.reading
        onRetryRequested: current.load()
    }
    BusyIndicator {
        visible: !current.reading.loaded && current.reading.busy
        size: 20
    }
    Row {
        visible: current.reading.loaded
        spacing: 12

        Label {
            anchors.verticalCenter: parent.verticalCenter
            text: card.planned ? qsTr("Plan actual:") : qsTr("Tu institución no tiene un plan activo.")
        }
        Badge {
            anchors.verticalCenter: parent.verticalCenter
            visible: card.planned
            size: 13
            text: card.plan.label
            tone: Theme.mutedTextColor
        }
        Label {
            anchors.verticalCenter: parent.verticalCenter
            visible: card.planned && current.byContract
            text: qsTr("Por contrato")
            font.italic: true
            color: Theme.mutedTextColor
        }
        Button {
            visible: !card.planned || !current.byContract
            kind: Button.Outlined
            text: card.planned ? qsTr("Cambiar plan y facturación") : qsTr("Ver planes")
            onClicked: HomeShell.goToSection("org_tvlo_plans")
        }
    }
    Flow {
        width: parent.width
        visible: card.planned
        spacing: 16

        Named { label: qsTr("Precio mensual"); value: card.plan.monthlyPriceText }
        Named { label: qsTr("Anual (por mes)"); value: card.plan.annualPriceText }
    }
    Repeater {
        model: card.planned ? current.included : []

        Column {
            id: section

            required property planMarketingSection modelData

            width: parent?.width ?? 0
            spacing: 10

            Heading { text: section.modelData.title || qsTr("Incluye") }
            Flow {
                width: parent.width
                spacing: 12

                Repeater {
                    model: section.modelData.items

                    MetaItem {
                        required property string modelData

                        iconName: "check"
                        text: modelData
                        color: Theme.textColor
                    }
                }
            }
        }
    }
    Column {
        width: parent.width
        visible: card.planned
        spacing: 12

        Heading { text: qsTr("Límites de tu institución") }
        LoadFailureNotice {
            title: qsTr("No se pudieron leer los límites")
            reading: current.limitReading
            onRetryRequested: current.readLimits()
        }
        Flow {
            width: parent.width
            spacing: 16

            Repeater {
                model: current.limits

                Named {
                    required property planQuotaLine modelData

                    label: modelData.label
                    value: modelData.value
                }
            }
        }
    }
}
