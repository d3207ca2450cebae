pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Forums

/// A student's questions, or those that a search finds, with the conversation of one beside them or in their place.
FocusScope {
    id: panel

    property string organizationId
    /// Without a search text they are the student's own.
    property string search
    /// Offers the ways to ask and to the forum of a course.
    property bool leadsToForum: false
    readonly property bool wide: width >= 860
    /// In a narrow panel the conversation stands in place of the list.
    property bool opened: false
    readonly property forumQuestionSummary question: feed.selected

    signal askRequested
    signal courseForumRequested(question: forumQuestionSummary)

    ForumQuestionsState {
        id: feed
        scope: "student"
        organizationId: panel.organizationId
        kind: panel.search.trim() ? "search" : "mine"
        search: panel.search
    }
    Component {
        id: deletion

        Dialog {
            required property string questionId

            danger: true
            title: qsTr("¿Eliminar esta pregunta?")
            text: qsTr("Se elimina del foro y no se puede recuperar.")
            acceptText: qsTr("Eliminar pregunta")
            onAccepted: feed.deleteQuestion(questionId)
        }
    }
    LoadFailureNotice {
        id: failure
        width: list.width
        reading: feed.reading
        onRetryRequested: feed.reload()
    }
    ForumQuestionList {
        id: list
        y: failure.visible ? failure.height + 12 : 0
        width: panel.wide ? 340 : parent.width
        height: parent.height - y
        visible: panel.wide || !panel.opened
        questions: feed
        marksSelected: panel.wide
        deletes: true
        opensPage: !panel.wide
        onOpened: question => {
            feed.select(question.id);
            panel.opened = true;
        }
        onDeletionRequested: question => Dialogs.showAppDialog(panel, deletion, {questionId: question.id})
        emptyView: EmptyState {
            iconName: panel.search.trim() ? "search-x" : "message-circle"
            title: panel.search.trim() ? qsTr("No encontramos preguntas con “%1”").arg(panel.search.trim()) : qsTr("Todavía no hiciste preguntas")
            text: panel.search.trim() ? "" : qsTr("Preguntá en el foro de tu curso: te responden quienes lo dictan y tus compañeros.")
            actionText: panel.search.trim() || !panel.leadsToForum ? "" : qsTr("Hacer una pregunta")
            actionIcon: "message-circle"
            onActionRequested: panel.askRequested()
        }
    }
    Divider {
        x: list.width + 12
        visible: panel.wide
        vertical: true
    }
    CrossFadeSwitcher {
        x: panel.wide ? list.width + 13 : 0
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
            leadsToForum: panel.leadsToForum
            topicId: panel.question.id
            courseName: panel.question.courseName
            closed: panel.question.isClosed || panel.question.isResolved
            // It keeps its question while another one fades in.
            Component.onCompleted: {
                topicId = panel.question.id;
                courseName = panel.question.courseName;
            }
            onBackRequested: panel.opened = false
            onActed: feed.reload()
            onDeleted: {
                feed.forget(topicId);
                panel.opened = false;
            }
            onCourseForumRequested: panel.courseForumRequested(panel.question)
        }
    }
}
