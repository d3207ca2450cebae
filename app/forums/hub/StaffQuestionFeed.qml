pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Forums

/// The questions of the forums that somebody teaches or runs.
ForumsPart {
    id: panel

    property alias scope: feed.scope
    property alias institutionId: feed.institutionId
    /// open, resolved or search.
    property alias kind: feed.kind
    property alias search: feed.search

    /// The question that was opened last, and its place.
    property string openedId
    property int openedAt

    /// After an answer the keyboard goes on to the next question that waits for one.
    function goOn() {
        if (openedId === "" || !activeFocus || !feed.current)
            return;
        const next = feed.nextUnanswered(openedId, openedAt);
        // Unless they have gone elsewhere meanwhile. The answered one may have moved.
        const stays = list.currentIndex === openedAt || (list.currentItem as ForumQuestionCard)?.row.id === openedId;
        if (next >= 0 && stays)
            list.currentIndex = next;
        openedId = "";
    }

    signal searchEnded
    signal opened(question: forumQuestionSummary)

    onActiveFocusChanged: goOn()

    ForumQuestionsState {
        id: feed
        watched: panel.shown
        onChanged: panel.goOn()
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
        width: parent.width
        height: parent.height - y
        focus: true
        questions: feed
        delegate: ForumQuestionCard {
            required property int index

            width: list.width
            states: feed.statesOf(row)
            onClicked: {
                panel.openedId = row.id;
                panel.openedAt = index;
                panel.opened(row);
            }
        }
        skeleton: SkeletonListRows { count: 6; rowHeight: 104; leadingSize: 36 }
        emptyView: EmptyState {
            iconName: ({open: "inbox", resolved: "check-circle-2"})[feed.kind] ?? "search-x"
            title: ({
                open: qsTr("No hay consultas abiertas"),
                resolved: qsTr("Todavía no hay consultas resueltas")
            })[feed.kind] ?? qsTr("No encontramos consultas con “%1”").arg(feed.search)
            actionText: feed.kind === "search" ? qsTr("Borrar la búsqueda") : ""
            onActionRequested: panel.searchEnded()
        }
    }
}
