import QtQuick
import QtQuick.Window
import Tavello

/// Written into what comes up or changes while the keyboard is elsewhere, has screen readers say it.
Item {
    id: spoken

    property string text: parent?.visible ? parent.Accessible.name || (parent as Text)?.text || "" : ""
    /// Otherwise it isn't said.
    property bool due: true
    /// A list that is drawn anew tells readers so much that they drop what comes with it.
    property int delay: 700

    function isNews(): bool {
        const dialog = Dialogs.shown[0];
        if (!dialog || Dialogs.isWithin(spoken, dialog.contentItem))
            return dialog?.opened ?? true; // all of it is read when it opens
        return Dialogs.isWithin(spoken, dialog.parent); // nobody hears what changes behind it
    }
    function announce() {
        if (isNews())
            comes.restart();
        else
            comes.stop();
    }

    onTextChanged: {
        message.visible = false;
        Qt.callLater(announce); // whether what is around it is visible may not be decided yet
    }

    // They speak only of what appears, and in a dialog they would read all of it before.
    Item {
        id: message
        parent: spoken.Window.contentItem
        visible: false
        Accessible.role: Accessible.Notification
        Accessible.name: spoken.text
    }
    Timer {
        id: comes
        interval: spoken.delay
        onTriggered: {
            message.visible = spoken.due && spoken.text !== "";
            goes.restart();
        }
    }
    Timer {
        id: goes
        interval: 1000
        onTriggered: message.visible = false
    }
}
