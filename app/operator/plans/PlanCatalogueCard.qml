pragma ComponentBehavior: Bound

import QtQuick
import Tavello

/// One of the platform's plans: what it costs, allows and includes.
Card {
    id: card

    property platformPlan plan
    property string quotas
    property var features: []

    signal editRequested

    Item {
        width: parent.width
        height: edit.height

        Row {
            anchors.verticalCenter: parent.verticalCenter
            spacing: 8

            Label {
                anchors.verticalCenter: parent.verticalCenter
                text: card.plan.label
                size: 16
                weight: Font.Bold
            }
            Badge {
                anchors.verticalCenter: parent.verticalCenter
                text: card.plan.code
                tone: Theme.mutedTextColor
            }
            Badge {
                anchors.verticalCenter: parent.verticalCenter
                visible: !card.plan.isActive
                text: qsTr("INACTIVO")
                tone: Theme.errorColor
            }
        }
        Button {
            id: edit
            anchors.right: parent.right
            kind: Button.Outlined
            size: 13
            icon.name: "pencil"
            text: qsTr("Editar")
            Accessible.name: qsTr("Editar %1").arg(card.plan.label)
            onClicked: card.editRequested()
        }
    }
    Label {
        width: parent.width
        text: qsTr("Mensual: %1   ·   Anual (por mes): %2").arg(card.plan.monthlyPriceText).arg(card.plan.annualPriceText)
        size: 13
        weight: Font.Medium
        wrapMode: Text.Wrap
    }
    Label {
        width: parent.width
        text: card.quotas
        size: 12
        color: Theme.mutedTextColor
        wrapMode: Text.Wrap
    }
    Flow {
        width: parent.width
        visible: card.features.length > 0
        spacing: 6

        Repeater {
            model: card.features

            Badge {
                required property string modelData

                text: modelData
                tone: Theme.mutedTextColor
            }
        }
    }
}
