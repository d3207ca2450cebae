import Tavello

/// A dialog that asks before it acts. Dialogs.ask() opens it.
Dialog {
    id: question

    property var run
    /// How that goes, when it takes time.
    property action progress
    property bool answered: false

    function closeWhenDone() {
        if (answered && !progress.busy && progress.failure === "")
            close();
    }

    busy: progress.busy
    closeOnAccept: false
    onAccepted: {
        answered = true;
        Qt.callLater(closeWhenDone);
        run();
    }
    onProgressChanged: Qt.callLater(closeWhenDone)

    Notice {
        visible: question.answered && text !== ""
        kind: Notice.Error
        text: question.progress.failure
    }
}
