pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Forums

/// A student's questions, or those that a search finds, with the conversation of one beside them or in their place.
ForumsPart {
    id: panel

    property alias institutionId: feed.institutionId
    /// mine or search.
    property alias kind: feed.kind
    property alias search: feed.search
    /// The page says already why there may be none.
    property bool mayBeMissing: false
    readonly property bool wide: width >= 860
    readonly property bool split: wide && !(feed.reading.loaded && question.id === "")
    /// In a narrow panel the conversation stands in place of the list.
    property bool opened: false
    readonly property forumQuestionSummary question: feed.selected

    signal searchEnded
    signal askRequested
    signal courseForumRequested(question: forumQuestionSummary)

    function open(id: string) {
        feed.select(id);
        opened = true;
        Qt.callLater(() => place.item?.forceActiveFocus());
    }
    function close() {
        opened = false;
        list.forceActiveFocus();
    }

    Keys.onEscapePressed: event => {
        event.accepted = !list.activeFocus && (wide || opened);
        if (event.accepted)
            close();
    }

    ForumQuestionsState {
        id: feed
        scope: "student"
        watched: panel.shown
    }
    LoadFailureNotice {
        id: failure
        width: list.width
        reading: feed.reading
        onRetryRequested: feed.refresh()
    }
    ForumQuestionList {
        id: list
        y: failure.visible ? failure.height + 12 : 0
        width: panel.split ? 340 : parent.width
        height: parent.height - y
        visible: panel.wide || !panel.opened
        focus: true
        questions: feed
        delegate: ForumQuestionRow {
            width: list.width
            states: feed.statesOf(row)
            selected: panel.wide && row.id === panel.question.id
            opensPage: !panel.wide
            deletable: row.canDelete
            onClicked: panel.open(row.id)
            onDeletionRequested: {
                const id = row.id;
                ForumDeletion.ask(panel, row.body, () => feed.deleteQuestion(id), {progress: Qt.binding(() => feed.deleting)});
            }
        }
        skeleton: SkeletonListRows { count: 6; rowHeight: 112 }
        emptyView: EmptyState {
            readonly property bool searching: feed.kind === "search"

            visible: searching || !panel.mayBeMissing
            iconName: searching ? "search-x" : "message-circle"
            title: searching ? qsTr("No encontramos consultas con “%1”").arg(feed.search) : qsTr("Todavía no hiciste consultas")
            text: searching ? "" : qsTr("Preguntá en el foro de tu curso: te responden quienes lo dictan y tus compañeros.")
            actionText: searching ? qsTr("Borrar la búsqueda") : qsTr("Hacer una consulta")
            onActionRequested: searching ? panel.searchEnded() : panel.askRequested()
        }
    }
    Divider {
        x: list.width + 15
        visible: panel.split
        vertical: true
    }
    CrossFadeSwitcher {
        id: place
        x: panel.wide ? list.width + 16 : 0
        width: parent.width - x
        height: parent.height
        visible: panel.wide || panel.opened
        identity: panel.wide || panel.opened ? panel.question.id : ""
        view: identity ? conversation : null
    }
    Component {
        id: conversation

        ForumThreadView {
            hasBack: !panel.wide
            leadsToForum: true
            topicId: panel.question.id
            courseName: panel.question.courseName
            closed: panel.question.isClosed || panel.question.isResolved
            // It keeps its question while another one fades in.
            Component.onCompleted: {
                topicId = panel.question.id;
                courseName = panel.question.courseName;
            }
            onBackRequested: panel.close()
            onDeleted: {
                feed.forget(topicId);
                panel.close();
            }
            onCourseForumRequested: panel.courseForumRequested(panel.question)
        }
    }
}
