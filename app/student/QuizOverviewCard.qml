import QtQuick
import Tavello
import Tavello.Student

/// A quiz with how it went so far, and the way to its step.
Rectangle {
    id: card

    required property quizOverview row
    /// Why the student can't open it yet.
    property string lockText

    readonly property bool locked: row.attempts === 0 && lockText !== ""

    implicitWidth: parent?.width ?? 0
    implicitHeight: texts.height + 32
    radius: Theme.radiusLarge
    color: Theme.surfaceColor
    border.color: Theme.borderColor
    opacity: locked ? 0.5 : 1

    Behavior on opacity {
        NumberAnimation { duration: Theme.calm }
    }

    Column {
        id: texts
        x: 20
        anchors.verticalCenter: parent.verticalCenter
        width: required.x - x - 16
        spacing: 4

        Label {
            width: parent.width
            text: card.row.title || "—"
            size: 15
            weight: Font.Bold
            elide: Text.ElideRight
        }
        Label {
            width: parent.width
            visible: text !== ""
            text: {
                const parts = [];
                if (card.row.bestPercent >= 0)
                    parts.push(qsTr("Mejor resultado: %1 %").arg(card.row.bestPercent));
                if (card.row.attempts > 0)
                    parts.push(qsTr("%n intentos", "", card.row.attempts));
                return parts.join(" · ");
            }
            size: 12
            color: Theme.mutedTextColor
            elide: Text.ElideRight
        }
        MetaItem {
            iconName: "lock"
            text: card.locked ? card.lockText : ""
        }
    }
    Item {
        id: required
        x: status.x - width
        width: 112
        height: parent.height

        Badge {
            anchors.centerIn: parent
            visible: card.row.isRequired
            text: qsTr("Obligatoria")
            tone: Theme.mutedTextColor
        }
    }
    Item {
        id: status
        x: button.x - width - 8
        width: 136
        height: parent.height

        Badge {
            anchors.centerIn: parent
            text: card.row.passed ? qsTr("Aprobada") : card.row.attempts > 0 ? qsTr("No aprobada") : qsTr("Sin intentos")
            tone: card.row.passed ? Theme.successColor : card.row.attempts > 0 ? Theme.errorColor : Theme.mutedTextColor
        }
    }
    Button {
        id: button
        anchors.right: parent.right
        anchors.rightMargin: 20
        anchors.verticalCenter: parent.verticalCenter
        width: Math.max(120, implicitWidth)
        kind: Button.Outlined
        enabled: !card.locked && card.row.id !== ""
        text: qsTr("Abrir")
        Accessible.name: text + ": " + card.row.title
        onClicked: HomeShell.openCourseAtStep(card.row.courseId, card.row.courseName, card.row.id)
    }
}
