pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Forums

/// The questions of a ForumQuestionsState, with the way to the next ones at the end.
LoadingArea {
    id: area

    required property ForumQuestionsState questions
    property bool opensPage: false
    property bool marksSelected: false

    signal opened(question: forumQuestionSummary)
    signal deletionRequested(question: forumQuestionSummary)

    reading: questions.reading
    empty: list.count === 0
    skeleton: SkeletonListRows { count: 6; rowHeight: 112 }

    ListView {
        id: list
        anchors.fill: parent
        spacing: 8
        model: area.questions.questions
        delegate: ForumQuestionRow {
            width: ListView.view.width
            selected: area.marksSelected && row.id === area.questions.selected.id
            opensPage: area.opensPage
            deletable: row.canDelete
            onClicked: area.opened(row)
            onDeletionRequested: area.deletionRequested(row)
        }
        footer: Item {
            width: list.width
            height: more.visible ? 56 : 0

            Button {
                id: more
                anchors.centerIn: parent
                visible: list.count > 0 && list.count < area.questions.total
                kind: Button.Text
                busy: area.questions.readingMore.busy
                text: qsTr("Ver más")
                onClicked: area.questions.loadMore()
            }
        }
    }
}
