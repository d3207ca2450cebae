import QtQuick
import QtQuick.Templates as T

/// Written into a button of any kind, lets Enter and screen readers press it like the mouse, whose pointer becomes a hand
/// there. Clickable and Choice have one already. In what is no button itself it says `pressed`, also for Space.
HoverHandler {
    id: handler

    /// On a check box Enter is the dialog's or the form's.
    property bool enterPresses: true
    /// As of a Clickable. The mouse and Space are kept from it by KeyboardUse.
    property bool waiting: false
    readonly property Item control: parent

    signal pressed

    function press() {
        const button = control as T.AbstractButton;
        if (!control.enabled || waiting)
            return;
        if (button?.checkable && !(button.checked && button.autoExclusive)) {
            button.toggle();
            button.toggled();
        }
        button ? button.clicked() : pressed();
    }

    readonly property Connections keys: Connections {
        target: handler.enterPresses ? handler.control.Keys : null
        function onReturnPressed(event) {
            if (!event.isAutoRepeat)
                handler.press();
        }
        function onEnterPressed(event) {
            if (!event.isAutoRepeat)
                handler.press();
        }
        function onSpacePressed(event) {
            event.accepted = !(handler.control instanceof T.AbstractButton);
            if (event.accepted && !event.isAutoRepeat)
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
