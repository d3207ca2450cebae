import QtQuick
import QtQuick.Templates as T
import Tavello

/// Shows the program's snack bars at the bottom of its window, above any dialog.
T.Popup {
    id: host

    property snackBar shown
    /// Another message came before this one stood there.
    property bool overtaken: false
    readonly property color fill: shown.look === SnackBars.Error ? Theme.errorColor : shown.look === SnackBars.Success ? Theme.successColor : Theme.light ? "#322B28" : "#EFE9E4"
    readonly property color textColor: Theme.textOn(fill)

    parent: T.Overlay.overlay
    x: Math.round(((parent?.width ?? 0) - width) / 2)
    y: {
        const lowest = (parent?.height ?? 0) - height - 24;
        return keyboard.top < lowest + height && keyboard.bottom > lowest ? Math.max(56, keyboard.top - height - 8) : lowest;
    }
    implicitWidth: row.width + leftPadding + rightPadding
    implicitHeight: row.height + topPadding + bottomPadding
    leftPadding: 18
    rightPadding: shown.actionText === "" ? 18 : 8
    verticalPadding: 6
    closePolicy: T.Popup.NoAutoClose
    Component.onCompleted: next()
    onClosed: next()
    onOpened: {
        if (overtaken)
            close();
    }

    /// What the keyboard is on, unless it is a whole page: a message doesn't cover it.
    readonly property Item focused: parent?.Window.activeFocusItem ?? null
    property rect keyboard
    /// The dialogs that it stands above.
    property var covered: []

    function findKeyboard() {
        if (action.activeFocus)
            return; // it would run away from itself
        keyboard = focused && focused.height < 120 ? focused.mapToItem(null, 0, 0, focused.width, focused.height) : Qt.rect(0, 0, 0, 0);
    }

    onAboutToShow: {
        findKeyboard();
        covered = Dialogs.shown;
    }

    // The page below may move, or the keyboard in it.
    Connections {
        target: host.visible ? host.parent.Window.window : null
        function onAfterAnimating() {
            host.findKeyboard();
        }
    }

    // Opened anew for each message, so that it stands above a dialog that came after the last one.
    function next() {
        overtaken = false;
        if (SnackBars.showing) {
            shown = SnackBars.current;
            open();
        }
    }

    Connections {
        target: SnackBars
        function onChanged() {
            if (host.opened)
                host.close();
            else if (host.visible)
                host.overtaken = true;
            else
                host.next();
        }
    }

    // The Tab key stays in the page or dialog below.
    Shortcut {
        sequence: "F6"
        context: Qt.ApplicationShortcut // a dialog keeps the others from what stands above it
        enabled: host.visible && action.visible && Dialogs.shown.every(dialog => host.covered.includes(dialog))
        onActivated: action.forceActiveFocus(Qt.ShortcutFocusReason)
    }
    Row {
        id: row
        spacing: 12

        Label {
            anchors.verticalCenter: parent.verticalCenter
            width: Math.min(implicitWidth, Math.min(640, (host.parent?.width ?? 0) - 48) - host.leftPadding - host.rightPadding - (action.visible ? action.width + row.spacing : 0))
            topPadding: 8
            bottomPadding: 8
            text: host.shown.text
            weight: Font.Medium
            color: host.textColor
            wrapMode: Text.Wrap

            Spoken {}
        }
        Button {
            id: action
            anchors.verticalCenter: parent.verticalCenter
            visible: host.shown.actionText !== ""
            text: host.shown.actionText
            kind: Button.Text
            contentColor: host.textColor
            font.underline: true
            Accessible.description: qsTr("Tecla F6")
            onClicked: SnackBars.runAction()
        }
    }

    background: Rectangle {
        radius: Theme.radius
        color: host.fill

        SoftShadow {
            z: -1
            anchors.fill: parent
            radius: parent.radius
            blur: 14
            drop: 4
        }
    }

    enter: Transition {
        NumberAnimation { property: "opacity"; from: 0; to: 1; duration: Theme.calm }
        NumberAnimation { property: "y"; from: host.y + 16; duration: Theme.calm; easing.type: Easing.OutCubic }
    }
    exit: Transition {
        NumberAnimation { property: "opacity"; to: 0; duration: Theme.quick }
    }
}
