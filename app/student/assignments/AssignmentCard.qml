import QtQuick
import Tavello
import Tavello.Student

/// An assignment with when it is due and how it stands, and the ways to its hand-in and to its course.
Rectangle {
    id: card

    required property assignment modelData
    required property ProductChoice choice

    readonly property submission latest: modelData.latest
    readonly property bool locked: !modelData.wasHandedIn && (modelData.courseLock !== "" || choice.reading.loaded && choice.locks(modelData.stepId))

    implicitWidth: parent?.width ?? 0
    implicitHeight: texts.height + 32
    radius: Theme.radiusLarge
    color: Theme.surfaceColor
    border.color: modelData.isOverdue ? Theme.errorTextColor : Theme.borderColor

    Column {
        id: texts
        x: 20
        anchors.verticalCenter: parent.verticalCenter
        width: required.x - x - 8
        spacing: 4

        Label {
            width: parent.width
            text: card.modelData.title
            size: 15
            weight: Font.Bold
            color: card.locked ? Theme.mutedTextColor : Theme.textColor
            elide: Text.ElideRight
            Accessible.role: Accessible.Heading
        }
        MetaItem {
            iconName: card.modelData.isOverdue ? "alert-triangle" : "clock"
            text: card.modelData.isToHandIn || card.latest.submittedDay === "" ? card.modelData.dueText : qsTr("Entregado el %1").arg(card.latest.submittedDay)
            color: card.modelData.isOverdue ? Theme.errorTextColor : card.modelData.isDueSoon ? Theme.warningTextColor : Theme.mutedTextColor
        }
        MetaItem {
            iconName: "lock"
            text: !card.locked ? "" : card.modelData.courseLock || AssignmentTexts.lock(card.choice.blocker(card.modelData.stepId))
        }
        Label {
            width: parent.width
            visible: card.latest.status === "not_accepted"
            text: card.latest.returnedReason || qsTr("No cumple los requisitos. Volvé a entregarlo.")
            size: 12
            color: Theme.mutedTextColor
            wrapMode: Text.Wrap
            maximumLineCount: 2
            elide: Text.ElideRight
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
        x: buttons.x - width - 8
        width: Theme.textSize(112)
        height: parent.height

        Badge {
            anchors.centerIn: parent
            kind: "submission"
            code: card.latest.status
        }
    }
    Row {
        id: buttons
        anchors.right: parent.right
        anchors.rightMargin: 16
        anchors.verticalCenter: parent.verticalCenter
        spacing: 8

        IconButton {
            anchors.verticalCenter: parent.verticalCenter
            enabled: !card.locked && card.modelData.courseLock === "" && card.modelData.stepId !== ""
            icon.name: "book-open"
            text: qsTr("Ver en el curso")
            Accessible.name: text + ": " + card.modelData.title
            onClicked: HomeShell.open("course_detail", {courseId: card.modelData.courseId, courseTitle: card.modelData.courseName, stepId: card.modelData.stepId})
        }
        Button {
            width: Math.max(152, implicitWidth)
            kind: card.modelData.isToHandIn ? Button.Tonal : Button.Outlined
            enabled: !card.locked
            icon.name: card.modelData.isToHandIn ? "upload" : "eye"
            text: card.modelData.isToHandIn ? qsTr("Entregar") : qsTr("Ver entrega")
            Accessible.name: text + ": " + card.modelData.title
            onClicked: HomeShell.open("assignment_submission", {assignment: card.modelData})
        }
    }
}
