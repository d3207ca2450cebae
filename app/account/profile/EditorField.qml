import QtQuick
import Tavello

/// One line of a longer form. Its text may go on from a fixed start, such as the address of a network.
TextField {
    id: field

    property string start
    /// The text is a whole address, which goes on from nothing.
    readonly property bool whole: text.includes("://")

    leftPadding: 14 + (start === "" || whole ? 0 : prefix.width + 2)
    // A long text is read from its beginning.
    onTextChanged: {
        if (!activeFocus)
            cursorPosition = 0;
    }
    onActiveFocusChanged: {
        if (!activeFocus)
            cursorPosition = 0;
    }

    Label {
        id: prefix
        x: 14
        y: field.topPadding
        height: field.height - field.topPadding - field.bottomPadding
        verticalAlignment: Text.AlignVCenter
        visible: !field.whole
        text: field.start
        color: Theme.mutedTextColor
        Accessible.ignored: true
    }
}
