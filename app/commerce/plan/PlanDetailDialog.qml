pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Commerce

/// All that a plan has.
Dialog {
    id: dialog

    required property PlatformPlanScreenState shop
    required property platformPlan plan
    readonly property var features: shop.featuresOf(plan)

    title: qsTr("Plan %1").arg(plan.label)
    text: plan.description
    maximumWidth: 560

    Label {
        width: parent?.width ?? 0
        text: qsTr("Cuotas %1").arg(dialog.plan.label)
        weight: Font.Bold
        wrapMode: Text.Wrap
        Accessible.role: Accessible.Heading
    }
    Repeater {
        model: dialog.shop.quotasOf(dialog.plan)

        Item {
            id: quota

            required property planQuotaLine modelData

            width: parent?.width ?? 0
            height: value.height

            Label { text: quota.modelData.label; color: Theme.mutedTextColor }
            Label { id: value; anchors.right: parent.right; text: quota.modelData.value; weight: Font.Medium }
        }
    }
    Divider { width: parent?.width ?? 0 }
    Label {
        visible: dialog.features.length === 0
        text: qsTr("Sin funciones habilitadas.")
        color: Theme.mutedTextColor
    }
    Repeater {
        model: dialog.features

        Column {
            id: feature

            required property var modelData

            width: parent?.width ?? 0
            spacing: 2

            Label { width: parent.width; text: (feature.modelData.heading ? "" : "✓ ") + feature.modelData.title; weight: feature.modelData.heading ? Font.Bold : Font.Medium; wrapMode: Text.Wrap }
            Label { width: parent.width; visible: text !== ""; text: feature.modelData.text; size: 12.5; color: Theme.mutedTextColor; wrapMode: Text.Wrap }
        }
    }
}
