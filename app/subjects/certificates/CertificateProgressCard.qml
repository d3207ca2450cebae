pragma ComponentBehavior: Bound

import QtQuick
import Tavello

/// How far it is to a certificate, and what is still missing.
Rectangle {
    id: card

    required property certificateProgress progress
    readonly property string logoUrl: !Theme.light && progress.darkLogoUrl !== "" ? progress.darkLogoUrl : progress.lightLogoUrl

    implicitWidth: parent?.width ?? 0
    implicitHeight: column.height + 28
    radius: Theme.radius
    color: Theme.surfaceColor
    border.color: Theme.borderColor

    SvgIcon {
        x: 14
        y: 16
        name: "award"
        color: Theme.mutedTextColor
    }
    Column {
        id: column
        x: 46
        y: 14
        width: parent.width - x - 14
        spacing: 8

        Item {
            width: parent.width
            height: names.height

            Column {
                id: names
                width: parent.width - percent.width - 12
                spacing: 2

                Label {
                    width: parent.width
                    text: card.progress.name
                    weight: Font.DemiBold
                    elide: Text.ElideRight
                }
                Label {
                    width: parent.width
                    visible: text !== ""
                    text: card.progress.external && card.progress.issuerText !== "" ? card.progress.issuerText : card.progress.institutionName
                    size: 12
                    color: Theme.mutedTextColor
                    elide: Text.ElideRight
                }
            }
            Label {
                id: percent
                anchors.right: parent.right
                text: bar.text
                weight: Font.DemiBold
            }
        }
        ProgressBar {
            id: bar
            width: parent.width
            value: card.progress.fraction
            Accessible.name: qsTr("Avance hacia el certificado")
        }
        Label {
            width: parent.width
            text: {
                const parts = [];
                if (card.progress.kind !== "course")
                    parts.push(qsTr("%1 de %n cursos", "", card.progress.unitsTotal).arg(card.progress.unitsDone));
                if (card.progress.countsSteps)
                    parts.push(qsTr("%1 de %n pasos", "", card.progress.stepsTotal).arg(card.progress.stepsDone));
                if (card.progress.kind === "course" && card.progress.assignmentsTotal > 0)
                    parts.push(qsTr("%1 de %n trabajos prácticos", "", card.progress.assignmentsTotal).arg(card.progress.assignmentsDone));
                return parts.join(" · ");
            }
            size: 12
            color: Theme.mutedTextColor
            wrapMode: Text.Wrap
        }
        Works {
            title: qsTr("Te falta")
            iconName: "circle"
            names: card.progress.missing
        }
        Works {
            title: qsTr("En manos de tu instructor")
            iconName: "clock"
            names: card.progress.handedIn
        }
        SizedNetworkImage {
            visible: card.logoUrl !== ""
            width: 96
            height: 40
            source: card.logoUrl
            fit: NetworkImage.Contain
        }
    }

    component Works: Column {
        id: works

        property string title
        property string iconName
        property var names: []

        width: parent?.width ?? 0
        visible: names.length > 0
        topPadding: 4
        spacing: 4

        Label {
            text: works.title
            size: 12
            weight: Font.DemiBold
        }
        Repeater {
            model: works.names

            Row {
                id: item

                required property string modelData

                spacing: 8

                SvgIcon {
                    y: 2
                    size: 13
                    name: works.iconName
                    color: Theme.mutedTextColor
                }
                Label {
                    width: works.width - 21
                    text: item.modelData
                    size: 12.5
                    wrapMode: Text.Wrap
                }
            }
        }
    }
}
