pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Forums

/// The courses that have a forum, and beside them or in their place the forum of one.
ForumsPart {
    id: part

    required property ForumsScreenState hub
    readonly property bool wide: width >= 860
    readonly property bool split: wide && !(hub.reading.loaded && hub.courseId === "")
    readonly property bool forumShown: shown && hub.courseId !== "" && (wide || hub.opened)

    // Without the screen of a course's forum a question opens as a conversation.
    readonly property url forumScreen: Navigator.urlOf("CourseForumScreen.qml")
    readonly property bool hasForumScreen: forumScreen.toString().includes("/Forums/")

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
        view: !identity ? null : part.hasForumScreen || !part.hub.topicId ? forum : conversation
    }
    Component {
        id: forum

        ScreenLoader {
            id: loader
            screen: part.forumScreen

            Component.onCompleted: properties = {
                courseId: part.hub.courseId,
                courseName: part.hub.courseName,
                topicId: part.hub.topicId
            }
            Binding {
                target: loader.item
                property: "hasBack"
                value: !part.wide || part.hub.openedFrom !== ""
            }
            Connections {
                target: loader.item
                function onBackRequested() {
                    part.backRequested();
                }
            }
        }
    }
    Component {
        id: conversation

        ForumThreadView {
            topicId: part.hub.topicId
            courseName: part.hub.courseName
            hasBack: !part.wide || part.hub.openedFrom !== ""
            Component.onCompleted: topicId = part.hub.topicId // it stays while another one fades in
            onBackRequested: part.backRequested()
            onDeleted: part.backRequested()
        }
    }
}
