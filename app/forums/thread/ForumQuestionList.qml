pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Forums

/// The questions of a ForumQuestionsState, with the way to the next ones below them.
LoadingArea {
    id: area

    required property ForumQuestionsState questions
    property bool opensPage: false
    property bool marksSelected: false
    /// Offers to delete what the person may delete.
    property bool deletes: false

    signal opened(question: forumQuestionSummary)
    signal deletionRequested(question: forumQuestionSummary)

    reading: questions.reading
    empty: list.count === 0
    skeleton: SkeletonListRows { count: 6; rowHeight: 112 }

    ListView {
        id: list
        anchors.fill: parent
        anchors.bottomMargin: more.visible ? more.height + 8 : 0
        spacing: 8
        model: area.questions.questions
        delegate: ForumQuestionRow {
            width: ListView.view.width
            selected: area.marksSelected && row.id === area.questions.selected.id
            opensPage: area.opensPage
            deletable: area.deletes && row.canDelete
            onClicked: area.opened(row)
            onDeletionRequested: area.deletionRequested(row)
        }
    }
    Button {
        id: more
        anchors.bottom: parent.bottom
        anchors.horizontalCenter: parent.horizontalCenter
        visible: list.count > 0 && list.count < area.questions.total
        kind: Button.Text
        busy: area.questions.readingMore.busy
        text: qsTr("Ver más")
        onClicked: area.questions.loadMore()
    }
}
