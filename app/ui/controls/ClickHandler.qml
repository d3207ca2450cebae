import QtQuick
import QtQuick.Templates as T

/// Written into a button of any kind, lets the keyboard and screen readers press it like the mouse, whose pointer
/// becomes a hand there. Clickable has one already.
HoverHandler {
    id: handler

    /// Whether Enter presses it as well. Where it doesn't, as on a check box, Enter is the dialog's or the form's.
    property bool enterPresses: true
    readonly property T.AbstractButton control: parent as T.AbstractButton

    function press() {
        if (!control.enabled)
            return;
        if (control.checkable && !(control.checked && control.autoExclusive)) {
            control.toggle();
            control.toggled();
        }
        control.clicked();
    }

    readonly property Connections keys: Connections {
        target: handler.enterPresses ? handler.control.Keys : null
        function onReturnPressed() {
            handler.press();
        }
        function onEnterPressed() {
            handler.press();
        }
    }
    // Left to itself, Qt changes what is checked and tells nobody.
    readonly property Connections reader: Connections {
        target: handler.control.Accessible
        function onPressAction() {
            handler.press();
        }
        function onToggleAction() {
            handler.press();
        }
    }

    cursorShape: Qt.PointingHandCursor
}
