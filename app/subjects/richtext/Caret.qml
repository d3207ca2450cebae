import QtQuick
import Tavello

/// Where a formatted text is being written. It stays in sight, and no taller than a letter beside a picture.
Item {
    id: caret

    readonly property TextEdit text: parent as TextEdit
    /// Nobody moved it: the text around it is another one.
    property bool still: false
    readonly property bool shown: text.activeFocus && !text.readOnly

    function keepInSight() {
        // Who clicks a tall picture doesn't want to see where it ends.
        if (shown && text.selectedText !== "\uFFFC")
            place.show(y + height - mark.height - 8, y + height + 8);
    }

    onXChanged: moved()
    onYChanged: moved()

    function moved() {
        blinking.restart();
        mark.lit = true;
        if (still)
            return;
        keepInSight();
        grown.restart();
    }

    ScrolledIn {
        id: place
        item: caret.text
    }
    // A new line is in the page only when that has been laid out.
    Timer {
        id: grown
        interval: 30
        onTriggered: caret.keepInSight()
    }
    Rectangle {
        id: mark

        property bool lit: true

        anchors.bottom: parent.bottom
        width: 1.5
        height: Math.min(caret.height, Math.ceil(letters.height))
        visible: caret.shown && lit
        color: Theme.textColor
    }
    FontMetrics {
        id: letters
        font: caret.text.font
    }
    Timer {
        id: blinking
        interval: Application.styleHints.cursorFlashTime / 2
        running: caret.shown && interval > 0
        repeat: true
        onTriggered: mark.lit = !mark.lit
    }
}
