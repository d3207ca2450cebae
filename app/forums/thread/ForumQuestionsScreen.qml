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
        title: screen.scope === "student" ? qsTr("Mis preguntas") : qsTr("Preguntas abiertas")
        backText: screen.topicId ? qsTr("Todas las preguntas") : ""
        onBackRequested: screen.topicId = ""
    }
    Loader {
        x: 24
        y: header.y + header.height + 16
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
