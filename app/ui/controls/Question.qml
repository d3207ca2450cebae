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
    property string hintLabel
    property string helpText: least > 0 ? qsTr("%1 / %2 mínimo").arg(length).arg(least) : ""
    /// How many letters that takes.
    property int least: 0
    /// How many it may have; without end when 0.
    property int most: 0
    /// What stands there already.
    property alias written: words.text
    readonly property int length: words.text.trim().length
    property bool tooShort: false

    function closeWhenDone() {
        if (answered && !progress.busy && progress.failure === "")
            close();
    }

    busy: progress.busy
    closeOnAccept: false
    onAccepted: {
        tooShort = length < least;
        if (tooShort)
            return;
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
        visible: question.hint !== "" || question.hintLabel !== ""
        enabled: !question.busy
        label: question.hintLabel
        placeholderText: question.hint
        maximumLength: question.most
        errorText: question.tooShort && question.length < question.least ? qsTr("Escribí al menos %1 caracteres.").arg(question.least) : ""
        helpText: question.helpText
    }
    Notice {
        visible: question.answered && text !== ""
        kind: Notice.Error
        text: question.progress.failure
    }
}
