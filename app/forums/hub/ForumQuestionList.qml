import QtQuick
import Tavello
import Tavello.Forums

/// The questions of a ForumQuestionsState, with the way to the next ones below them.
LoadingArea {
    id: area

    required property ForumQuestionsState questions
    property alias delegate: list.delegate
    property alias currentIndex: list.currentIndex
    readonly property alias currentItem: list.currentItem
    readonly property real gutter: 11

    reading: questions.reading
    empty: list.count === 0

    Label {
        id: found
        visible: area.questions.kind === "search" && list.count > 0
        bottomPadding: 12
        text: qsTr("%n consultas en todos tus foros", "", area.questions.total)
        size: 13
        color: Theme.mutedTextColor
    }
    // Its scroll bar stands beside the questions.
    ListView {
        id: list
        anchors.fill: parent
        anchors.topMargin: found.visible ? found.height : 0
        anchors.rightMargin: -area.gutter
        anchors.bottomMargin: more.visible ? more.height + 8 : 0
        focus: true
        spacing: 8
        bottomMargin: 16
        model: area.questions.questions
        add: Transition {
            NumberAnimation { property: "opacity"; from: 0; to: 1; duration: Theme.slow }
        }
        displaced: Transition {
            NumberAnimation { property: "y"; duration: Theme.slow; easing.type: Easing.OutCubic }
            // Others may come before one has faded in.
            NumberAnimation { property: "opacity"; to: 1; duration: Theme.slow }
        }
    }
    ProgressBar {
        width: parent.width
        height: 2
        visible: opacity > 0
        opacity: area.questions.reading.busy ? 1 : 0
        indeterminate: true

        // Most answers come sooner.
        Behavior on opacity {
            enabled: area.questions.reading.busy
            SequentialAnimation {
                PauseAnimation { duration: 400 }
                NumberAnimation { duration: Theme.quick }
            }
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
