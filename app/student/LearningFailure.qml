import Tavello

/// Says that the student's courses couldn't be read. Those from before stay on screen.
LoadFailureNotice {
    title: qsTr("No pudimos cargar lo que estás cursando")
    text: StudentLearning.failure
    busy: StudentLearning.loading
    onRetryRequested: StudentLearning.reload()
}
