pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Instructor

/// A student's attempts at a quiz, and what they answered in each.
Dialog {
    id: dialog

    property alias userId: reviewState.userId
    property alias stepId: reviewState.stepId
    required property string studentName

    readonly property quizReview review: reviewState.review
    readonly property int attemptCount: review.attempts.length

    maximumWidth: 720
    title: [reviewState.reading.loaded ? review.title || qsTr("Cuestionario") : "", studentName].filter(text => text).join(" · ")
    text: {
        if (!reviewState.reading.loaded)
            return "";
        const used = review.maxAttempts > 0 ? qsTr("Intentos: %1 de %2").arg(attemptCount).arg(review.maxAttempts) : qsTr("Intentos: %1").arg(attemptCount);
        return [qsTr("Mínimo para aprobar: %1 %").arg(review.passingGrade), used].join(" · ");
    }

    QuizReviewState {
        id: reviewState
        Component.onCompleted: load()
    }
    BusyIndicator {
        anchors.horizontalCenter: parent?.horizontalCenter
        height: 160
        visible: reviewState.reading.busy && !reviewState.reading.loaded
    }
    LoadFailureNotice {
        title: qsTr("No se pudieron cargar los intentos")
        reading: reviewState.reading
        onRetryRequested: reviewState.load()
    }
    Label {
        width: parent?.width ?? 0
        topPadding: 16
        bottomPadding: 16
        visible: reviewState.reading.loaded && dialog.attemptCount === 0
        text: qsTr("Todavía no respondió este cuestionario.")
        size: 13
        color: Theme.mutedTextColor
    }
    QuizAttempts {
        width: parent?.width ?? 0
        visible: dialog.attemptCount > 0
        reviewState: reviewState
    }
}
