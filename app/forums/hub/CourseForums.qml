pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Forums

/// The courses that have a forum, and beside them or in their place the forum of one.
ForumsPart {
    id: part

    required property ForumsScreenState hub
    /// The next forum begins with a new question.
    property bool asks: false
    readonly property bool wide: width >= 860
    readonly property bool split: wide && !(hub.reading.loaded && hub.courseId === "")
    readonly property bool forumShown: shown && hub.courseId !== "" && (wide || hub.opened)

    signal backRequested

    function enterForum() {
        Qt.callLater(() => place.item?.forceActiveFocus());
    }
    /// False when there is nothing to go back to.
    function back(): bool {
        if (hub.openedFrom || (!wide && hub.opened))
            hub.back();
        else if (!wide || list.activeFocus)
            return false;
        list.forceActiveFocus();
        return true;
    }

    ForumCourseList {
        id: list
        width: part.split ? 300 : parent.width
        height: parent.height
        visible: part.wide || !part.forumShown
        focus: true
        hub: part.hub
        marksSelected: part.wide
        onOpened: course => {
            part.hub.openForum(course.id, course.name);
            part.enterForum();
        }
    }
    Divider {
        x: list.width + 15
        visible: part.split
        vertical: true
    }
    CrossFadeSwitcher {
        id: place
        x: part.wide ? list.width + 16 : 0
        width: parent.width - x
        height: parent.height
        identity: part.forumShown ? part.hub.courseId + "|" + part.hub.topicId : ""
        view: identity ? forum : null
    }
    Component {
        id: forum

        CourseForumScreen {
            hasBack: !part.wide || part.hub.openedFrom !== ""
            Component.onCompleted: {
                asks = part.asks;
                part.asks = false;
                // They stay while another forum fades in.
                courseName = part.hub.courseName;
                topicId = part.hub.topicId;
                courseId = part.hub.courseId;
            }
            onBackRequested: part.backRequested()
            onActed: part.hub.reload()
        }
    }
}
