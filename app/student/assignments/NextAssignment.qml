import QtQuick
import Tavello
import Tavello.Student

/// An assignment that the student hands in soon, with the time that is left. One that the course still locks leads there.
Clickable {
    id: line

    required property assignment modelData
    required property ProductChoice choice

    readonly property bool locked: !modelData.wasHandedIn && choice.reading.loaded && choice.locks(modelData.stepId)
    readonly property color tone: modelData.isOverdue ? Theme.errorTextColor : modelData.isDueSoon ? Theme.warningTextColor : Theme.mutedTextColor

    implicitWidth: parent?.width ?? 0
    text: modelData.title
    Accessible.description: [course.text, left.text].join(", ")
    onClicked: {
        if (locked)
            HomeShell.open("course_detail", {courseId: modelData.courseId, courseTitle: modelData.courseName});
        else
            HomeShell.open("assignment_submission", {assignment: modelData});
    }

    contentItem: Item {
        implicitHeight: texts.height + 20

        SvgIcon {
            id: sign
            x: 8
            anchors.verticalCenter: parent.verticalCenter
            size: 18
            name: line.locked ? "lock" : line.modelData.isOverdue ? "alert-triangle" : "clock"
            color: line.tone
        }
        Column {
            id: texts
            x: 40
            anchors.verticalCenter: parent.verticalCenter
            width: left.x - x - 16
            spacing: 2

            Label {
                width: parent.width
                text: line.text
                weight: Font.DemiBold
                elide: Text.ElideRight
                Accessible.ignored: true
            }
            Label {
                id: course
                width: parent.width
                text: [line.modelData.courseName, line.locked ? AssignmentTexts.lock(line.choice.blocker(line.modelData.stepId)) : line.modelData.latest.id === "" ? "" : States.text("submission", line.modelData.latest.status)].filter(text => text).join(" · ")
                size: 13
                color: Theme.mutedTextColor
                elide: Text.ElideRight
                Accessible.ignored: true
            }
        }
        Label {
            id: left
            anchors.right: chevron.left
            anchors.rightMargin: 12
            anchors.verticalCenter: parent.verticalCenter
            text: line.modelData.timeLeftText
            size: 13
            weight: Font.DemiBold
            color: line.tone
            Accessible.ignored: true
        }
        SvgIcon {
            id: chevron
            anchors.right: parent.right
            anchors.rightMargin: 8
            anchors.verticalCenter: parent.verticalCenter
            size: 18
            name: "chevron-right"
            color: Theme.mutedTextColor
        }
    }
    background: ClickSurface {
        ringGap: -2
    }
}
