pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Forums

/// The questions of the forums that somebody teaches or runs.
FocusScope {
    id: feed

    property string scope: "teacher"
    property string organizationId
    /// open, resolved or search.
    property string kind: "open"
    property string search

    signal opened(question: forumQuestionSummary)

    ForumQuestionsState {
        id: state
        scope: feed.scope
        organizationId: feed.organizationId
        kind: feed.kind
        search: feed.search
    }
    LoadFailureNotice {
        id: failure
        width: list.width
        reading: state.reading
        onRetryRequested: state.reload()
    }
    ForumQuestionList {
        id: list
        y: failure.visible ? failure.height + 12 : 0
        width: Math.min(parent.width, 900)
        height: parent.height - y
        questions: state
        opensPage: true
        onOpened: question => feed.opened(question)
        emptyView: EmptyState {
            iconName: feed.kind === "search" ? "search-x" : "check-circle-2"
            title: feed.kind === "search" ? qsTr("No encontramos preguntas con “%1”").arg(feed.search.trim())
                : feed.kind === "resolved" ? qsTr("Todavía no hay preguntas resueltas") : qsTr("No hay preguntas abiertas")
        }
    }
}
