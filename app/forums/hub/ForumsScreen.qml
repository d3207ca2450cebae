pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Forums

/// All forums that somebody takes part in: the questions of all of them, a search, and each course's own forum.
FocusScope {
    id: screen

    /// student, teacher or org.
    required property string scope
    /// A forum that opens at once, at a question if there is one.
    property string courseId
    property string courseName
    property string topicId

    readonly property bool student: scope === "student"
    readonly property string searched: hub.tab === "search" ? hub.search : ""
    readonly property var tabs: [
        {key: "mine", text: qsTr("Mis consultas"), offered: student},
        {key: "open", text: qsTr("Abiertas"), offered: !student},
        {key: "resolved", text: qsTr("Resueltas"), offered: !student},
        {key: "courses", text: qsTr("Por curso"), offered: true}
    ].filter(tab => tab.offered)

    function showTab(tab: string) {
        search.clear();
        hub.showTab(tab);
    }
    function openQuestion(question: forumQuestionSummary) {
        search.clear();
        hub.openQuestion(question);
        forums.enterForum();
    }
    /// Gives the keyboard to the part that shows.
    function enter() {
        for (let i = 0; i < body.children.length; ++i) {
            const part = body.children[i] as ForumsPart;
            if (part?.shown)
                part.forceActiveFocus();
        }
    }
    function back(): bool {
        if (hub.tab === "search")
            hub.find("");
        else if (!forums.shown || !forums.back())
            return false;
        if (!forums.shown)
            enter();
        return true;
    }

    onSearchedChanged: {
        if (search.text.trim() !== searched)
            search.text = searched;
    }
    Component.onCompleted: {
        if (courseId)
            hub.openForum(courseId, courseName, topicId);
    }
    Keys.onEscapePressed: event => event.accepted = back()
    Keys.onDownPressed: enter()

    ForumsScreenState {
        id: hub
        scope: screen.scope
    }
    PageHeader {
        id: header
        x: 24
        y: 24
        width: Math.min(parent.width - 48, 1600)
        title: screen.student ? qsTr("Foro") : qsTr("Foros")
        badge: Item {
            id: besideTitle
            implicitWidth: childrenRect.x + childrenRect.width
            implicitHeight: childrenRect.height
        }

        SearchField {
            id: search
            placeholderText: qsTr("Buscar en los foros")
            onSettled: text => hub.find(text)
        }
        IconButton {
            waiting: hub.reading.busy
            size: 40
            icon.name: "refresh-cw"
            text: qsTr("Actualizar")
            onClicked: hub.refresh()
        }
    }
    Row {
        id: tabs
        x: parent === besideTitle ? 12 : 0
        parent: header.width > width + 480 * Theme.textScale ? besideTitle : belowTitle
        spacing: 8

        TabStop {}
        Repeater {
            model: screen.tabs

            FilterTabChip {
                required property var modelData

                selected: hub.tab === modelData.key
                text: modelData.text
                onClicked: screen.showTab(modelData.key)
            }
        }
    }
    SuspendedInstitutionNotices {
        id: suspended
        withShut: screen.student
        x: 24
        y: header.y + header.height + (visible ? 16 : 0)
        width: header.width
    }
    Item {
        id: belowTitle
        x: 24
        y: suspended.y + (suspended.visible ? suspended.height : 0) + (height > 0 ? 12 : 0)
        height: childrenRect.height
    }
    Item {
        id: body
        x: 24
        y: belowTitle.y + belowTitle.height + (belowTitle.height > 0 ? 16 : 24)
        width: header.width
        height: parent.height - y

        Repeater {
            model: screen.student ? ["mine", "search"] : []

            StudentQuestionPanel {
                required property string modelData

                anchors.fill: parent
                shown: hub.ready && hub.tab === modelData
                institutionId: hub.institutionId
                kind: modelData
                mayBeMissing: suspended.needed
                search: modelData === "search" ? hub.search : ""
                onSearchEnded: hub.find("")
                onAskRequested: {
                    forums.asks = true;
                    screen.showTab("courses");
                }
                onCourseForumRequested: question => screen.openQuestion(question)
            }
        }
        Repeater {
            model: screen.student ? [] : ["open", "resolved", "search"]

            StaffQuestionFeed {
                required property string modelData

                anchors.fill: parent
                shown: hub.ready && hub.tab === modelData
                scope: screen.scope
                institutionId: hub.institutionId
                kind: modelData
                search: modelData === "search" ? hub.search : ""
                onSearchEnded: hub.find("")
                onOpened: question => screen.openQuestion(question)
            }
        }
        CourseForums {
            id: forums
            anchors.fill: parent
            shown: hub.ready && hub.tab === "courses"
            hub: hub
            onBackRequested: screen.back()
        }
    }
}
