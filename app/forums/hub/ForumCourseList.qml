pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Forums

/// The courses whose forums somebody takes part in, by program.
FocusScope {
    id: courses

    required property ForumsScreenState hub
    property bool marksSelected: false

    signal opened(course: forumCourse)

    LoadFailureNotice {
        id: failure
        width: parent.width
        reading: courses.hub.reading
        onRetryRequested: courses.hub.refresh()
    }
    LoadingArea {
        y: failure.visible ? failure.height + 12 : 0
        width: parent.width
        height: parent.height - y
        focus: true
        reading: courses.hub.reading
        empty: list.count === 0
        skeleton: SkeletonListRows { count: 8; rowHeight: 58 }
        emptyView: EmptyState {
            iconName: "messages-square"
            title: qsTr("Todavía no hay foros")
            text: qsTr("Cada curso trae el suyo.")
        }

        ListView {
            id: list
            anchors.fill: parent
            anchors.rightMargin: -11
            focus: true
            spacing: 2
            model: courses.hub.courses
            bottomMargin: 16
            delegate: ForumCourseRow {
                width: courses.width
                answers: courses.hub.scope !== "student"
                selected: courses.marksSelected && row.course.id === courses.hub.courseId
                opensPage: !courses.marksSelected
                onClicked: courses.opened(row.course)
            }
        }
    }
}
