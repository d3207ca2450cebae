import QtQuick
import Tavello
import Tavello.Player

/// A step in its chapter's list. A click opens the player there.
Column {
    id: step

    required property stepRow row

    signal clicked

    Label {
        width: parent.width
        visible: text !== ""
        leftPadding: 12
        topPadding: 10
        bottomPadding: 4
        text: step.row.heading
        size: 12
        weight: Font.DemiBold
        color: Theme.mutedTextColor
        elide: Text.ElideRight
    }
    ItemDelegate {
        id: button
        width: parent.width
        enabled: !step.row.locked
        text: step.row.name
        subtitle: step.row.locked ? qsTr("Antes completá «%1»").arg(step.row.lockedBy) : ""
        highlighted: step.row.next
        opacity: 1
        Accessible.description: [subtitle, stepIcon.kind.label, step.row.duration].filter(Boolean).join(" · ")
        color: step.row.locked ? Theme.mutedTextColor : highlighted ? Theme.accentTextColor : Theme.textColor

        Label {
            anchors.verticalCenter: parent?.verticalCenter
            text: step.row.duration
            size: 12
            color: Theme.mutedTextColor
            Accessible.ignored: true
        }
        StepIcon {
            id: stepIcon
            anchors.verticalCenter: parent?.verticalCenter
            size: 18
            type: step.row.locked ? "locked" : step.row.status === "completed" ? "done" : step.row.type
            color: step.row.status === "completed" ? Theme.successTextColor : step.row.next ? Theme.accentTextColor : Theme.mutedTextColor
        }
        onClicked: step.clicked()
    }
}
