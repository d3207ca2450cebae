pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Instructor

/// How a student does in the quizzes of a course, and the way to each of their attempts.
Dialog {
    id: dialog

    required property string userId
    required property string courseId
    property string courseName
    property string studentName

    function showAttempts(quiz: var) {
        Dialogs.showAppDialog(contentItem, attempts, {userId: userId, stepId: quiz.id, studentName: studentName});
    }

    maximumWidth: 720
    title: qsTr("Cuestionarios · %1").arg(studentName)
    text: courseName

    Component {
        id: attempts
        QuizAttemptsDialog {}
    }
    StudentEvaluationsState {
        id: evaluations
        Component.onCompleted: load(dialog.userId, dialog.courseId)
    }
    LoadFailureNotice {
        width: parent?.width
        title: qsTr("No se pudieron cargar los cuestionarios.")
        reading: evaluations.reading
        onRetryRequested: evaluations.load(dialog.userId, dialog.courseId)
    }
    SkeletonListRows {
        visible: !evaluations.reading.loaded && evaluations.reading.busy
        count: 4
        rowHeight: 56
    }
    Label {
        width: parent?.width ?? 0
        visible: evaluations.reading.loaded && evaluations.count === 0
        text: qsTr("Este curso no tiene cuestionarios.")
        color: Theme.mutedTextColor
    }
    DataTable {
        visible: evaluations.reading.loaded && evaluations.count > 0
        model: evaluations.quizzes
        opens: row => row.attempts > 0
        onOpened: row => dialog.showAttempts(row)
        button: RowButton {
            visible: row.attempts > 0
            icon.name: "chevron-right"
            text: qsTr("Ver intentos")
            onClicked: dialog.showAttempts(row)
        }

        TextColumn { title: qsTr("Cuestionario"); strong: true; text: row => row.title; note: row => row.chapter }
        NumberColumn { title: qsTr("Intentos"); width: 90; text: row => row.attempts }
        NumberColumn { title: qsTr("Mejor"); width: 80; text: row => row.bestPercent < 0 ? "" : qsTr("%1 %").arg(row.bestPercent) }
        BadgeColumn {
            title: qsTr("Estado")
            width: 130
            text: row => row.attempts === 0 ? qsTr("Sin rendir") : row.passed ? qsTr("Aprobada") : qsTr("No aprobada")
            tone: row => row.attempts === 0 ? Theme.mutedTextColor : row.passed ? Theme.successColor : Theme.errorColor
        }
    }
}
