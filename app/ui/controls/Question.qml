import Tavello

/// A dialog that asks before it acts. Dialogs.ask() opens it.
Dialog {
    id: question

    property var run
    /// How that goes, when it takes time.
    property action progress
    property bool answered: false
    /// With it the person may write something, which `run` is given.
    property string hint

    function closeWhenDone() {
        if (answered && !progress.busy && progress.failure === "")
            close();
    }

    busy: progress.busy
    closeOnAccept: false
    onAccepted: {
        answered = true;
        Qt.callLater(closeWhenDone);
        run(words.text.trim());
    }
    onOpened: {
        if (words.visible)
            words.forceActiveFocus();
    }
    onProgressChanged: Qt.callLater(closeWhenDone)

    TextArea {
        id: words
        width: parent?.width ?? 0
        visible: question.hint !== ""
        enabled: !question.busy
        placeholderText: question.hint
    }
    Notice {
        visible: question.answered && text !== ""
        kind: Notice.Error
        text: question.progress.failure
    }
}
