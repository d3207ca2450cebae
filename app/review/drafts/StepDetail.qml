pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Review

/// What the selected step holds.
ScrollView {
    id: detail

    required property DraftReviewScreenState review
    readonly property var step: review.step
    readonly property var look: StepTypes.look(step.type || "video")

    padding: 20
    spacing: 12
    maximumWidth: 760
    alignment: Qt.AlignLeft

    Row {
        spacing: 8

        Badge {
            text: detail.look.text
            iconName: detail.look.icon
            tone: detail.look.color
        }
        Badge {
            kind: "course"
            code: detail.step.status === "published" ? "published" : "draft"
        }
        Badge {
            visible: detail.step.prerequisite === true
            text: qsTr("Prerequisito")
            tone: Theme.mutedTextColor
        }
        Badge {
            visible: detail.step.freePreview === true
            text: qsTr("Vista previa gratuita")
            tone: Theme.mutedTextColor
        }
    }
    Label {
        width: parent.width
        text: detail.step.title?.trim() || detail.look.text
        size: 18
        weight: Font.Bold
        wrapMode: Text.Wrap
        Accessible.role: Accessible.Heading
    }
    Repeater {
        model: detail.review.summary

        Label {
            required property string modelData

            width: parent?.width ?? 0
            text: modelData
            lineHeight: 1.4
            wrapMode: Text.Wrap
        }
    }
}
