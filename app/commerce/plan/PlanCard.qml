pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Commerce

/// One of the platform's plans, with what it costs and the one thing to do about it.
Rectangle {
    id: card

    required property offeredPlan offer
    /// Others say what they cost otherwise: the prices stand in one line.
    property bool compared: false
    /// A payment is on its way.
    property bool busy: false

    signal pressed
    signal detailRequested

    implicitHeight: texts.height + button.height + 48
    radius: Theme.radius
    color: Theme.surfaceColor
    border.width: offer.isCurrent ? 2 : 1
    border.color: offer.isCurrent ? Theme.accentColor : Theme.borderColor

    Column {
        id: texts
        x: 16
        y: 16
        width: parent.width - 32
        spacing: 8

        Flow {
            width: parent.width
            spacing: 8

            Label { width: Math.min(implicitWidth, parent.width); text: card.offer.plan.label; size: 17; weight: Font.Bold; wrapMode: Text.Wrap }
            Badge { visible: text !== ""; text: card.offer.badge; tone: card.offer.isCurrent ? Theme.accentColor : Theme.warningColor }
        }
        Label { width: parent.width; visible: text !== ""; text: card.offer.plan.description; size: 12.5; color: Theme.mutedTextColor; wrapMode: Text.Wrap }
        Label { visible: card.compared; text: card.offer.referenceText || " "; size: 13; color: Theme.mutedTextColor; font.strikeout: card.offer.referenceText !== ""; Accessible.ignored: true }
        Label { width: parent.width; text: card.offer.priceText; size: 22; weight: Font.Bold; wrapMode: Text.Wrap }
        Label { width: parent.width; text: card.offer.billingText; size: 12; color: Theme.mutedTextColor; wrapMode: Text.Wrap }
        Divider { width: parent.width }
        Repeater {
            model: card.offer.quotas

            Item {
                id: quota

                required property planQuotaLine modelData

                width: parent?.width ?? 0
                height: value.height

                Label { width: parent.width - value.width - 8; text: quota.modelData.label; size: 13; color: Theme.mutedTextColor; elide: Text.ElideRight }
                Label { id: value; anchors.right: parent.right; text: quota.modelData.value; size: 13; weight: Font.Medium }
            }
        }
        Divider { width: parent.width }
        Label { width: parent.width; text: card.offer.featuresTitle; size: 13; weight: Font.Bold; wrapMode: Text.Wrap }
        Repeater {
            model: card.offer.features

            Row {
                id: feature

                required property string modelData

                width: parent?.width ?? 0
                spacing: 8

                SvgIcon { size: 15; name: "check"; color: Theme.successTextColor }
                Label { width: parent.width - 23; text: feature.modelData; size: 13; wrapMode: Text.Wrap }
            }
        }
        Button {
            kind: Button.Text
            size: 13
            text: qsTr("Ver todo")
            onClicked: card.detailRequested()
        }
    }
    Button {
        id: button
        x: 16
        y: parent.height - height - 16
        width: parent.width - 32
        kind: card.offer.action.kind === 0 ? Button.Outlined : card.offer.action.kind === 2 && card.offer.isCurrent ? Button.Filled : Button.Tonal
        enabled: card.offer.action.kind === 1 || card.offer.action.kind !== 0 && !card.busy
        text: card.offer.action.text
        onClicked: card.pressed()
    }
}
