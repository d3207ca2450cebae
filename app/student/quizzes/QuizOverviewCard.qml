import QtQuick
import Tavello
import Tavello.Student

/// A quiz with how it went so far, and the way to its step.
Rectangle {
    id: card

    required property quizOverview modelData
    required property ProductChoice choice

    readonly property bool locked: modelData.attempts === 0 && choice.reading.loaded && choice.locks(modelData.id)

    implicitWidth: parent?.width ?? 0
    implicitHeight: Math.max(texts.height, actions.height) + 32
    radius: Theme.radiusLarge
    color: Theme.surfaceColor
    border.color: Theme.borderColor

    Column {
        id: texts
        x: 20
        anchors.verticalCenter: parent.verticalCenter
        width: required.x - x - 16
        spacing: 4

        Label {
            width: parent.width
            text: card.modelData.title || "—"
            size: 15
            weight: Font.Bold
            color: card.locked ? Theme.mutedTextColor : Theme.textColor
            elide: Text.ElideRight
            Accessible.role: Accessible.Heading
        }
        Label {
            width: parent.width
            visible: text !== ""
            text: {
                const parts = [];
                if (card.modelData.bestPercent >= 0)
                    parts.push(qsTr("Mejor resultado: %1 %").arg(card.modelData.bestPercent));
                if (card.modelData.attempts > 0)
                    parts.push(qsTr("%n intentos", "", card.modelData.attempts));
                if (!card.modelData.canStart)
                    parts.push(qsTr("No te quedan intentos"));
                return parts.join(" · ");
            }
            size: 12
            color: Theme.mutedTextColor
            elide: Text.ElideRight
        }
        MetaItem {
            iconName: "lock"
            text: card.locked ? AssignmentTexts.lock(card.choice.blocker(card.modelData.id)) : ""
        }
    }
    Item {
        id: required
        x: status.x - width
        width: Theme.textSize(104)
        height: parent.height

        Badge {
            anchors.centerIn: parent
            visible: card.modelData.isRequired
            text: qsTr("Obligatorio")
            tone: Theme.mutedTextColor
        }
    }
    Item {
        id: status
        x: actions.x - width - 8
        width: Theme.textSize(116)
        height: parent.height

        Badge {
            anchors.centerIn: parent
            kind: "quiz"
            code: card.modelData.passed ? "passed" : card.modelData.attempts > 0 ? "failed" : ""
        }
    }
    Row {
        id: actions
        anchors.right: parent.right
        anchors.rightMargin: 20
        anchors.verticalCenter: parent.verticalCenter
        width: Theme.textSize(200) // whatever the button says, and without one
        spacing: 8

        IconButton {
            anchors.verticalCenter: parent.verticalCenter
            enabled: !card.locked && card.modelData.id !== ""
            icon.name: "book-open"
            text: qsTr("Ver en el curso")
            Accessible.name: text + ": " + card.modelData.title
            onClicked: HomeShell.open("course_detail", {courseId: card.modelData.courseId, courseTitle: card.modelData.courseName, stepId: card.modelData.id})
        }
        Button {
            width: parent.width - x
            visible: card.modelData.canStart
            kind: card.modelData.passed ? Button.Outlined : Button.Tonal
            enabled: !card.locked && card.modelData.id !== ""
            text: card.modelData.passed ? qsTr("Hacer de nuevo") : qsTr("Responder")
            Accessible.name: text + ": " + card.modelData.title
            onClicked: HomeShell.open("quiz_take", {stepId: card.modelData.id, courseId: card.modelData.courseId})
        }
    }
}
