// qmllint disable unqualified
import QtQuick
import Tavello
import Tavello.Forums

/// The questions of the forums that somebody takes part in. A question that another section leads to opens at once.
FocusScope {
    id: screen

    property string scope
    property string courseId
    property string courseName
    property string topicId

    PageHeader {
        id: header
        x: 24
        y: 24
        width: parent.width - 48
        visible: !screen.topicId
        title: screen.scope === "student" ? qsTr("Mis preguntas") : qsTr("Preguntas abiertas")
    }
    Loader {
        x: 24
        y: header.visible ? header.y + header.height + 16 : 8
        width: parent.width - 48
        height: parent.height - y
        focus: true
        sourceComponent: screen.topicId ? conversation : screen.scope === "student" ? own : feed
    }
    Component {
        id: conversation

        ForumThreadView {
            topicId: screen.topicId
            courseName: screen.courseName
            focus: true
            hasBack: true
            onBackRequested: screen.topicId = ""
            onDeleted: screen.topicId = ""
        }
    }
    Component {
        id: own

        StudentQuestionPanel {}
    }
    Component {
        id: feed

        StaffQuestionFeed {
            scope: screen.scope
            onOpened: question => {
                screen.courseName = question.courseName;
                screen.topicId = question.id;
            }
        }
    }
}
