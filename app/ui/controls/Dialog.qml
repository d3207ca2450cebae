pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Templates as T
import Tavello

/// Asks or tells something before anything else goes on. Escape and a click outside reject it, Enter accepts it.
/// What is written into it stands one below the other and takes `width: parent.width`.
///
/// The keyboard begins in its first mandatory field, also when that has to load first. Before it closes with something typed in
/// it, it asks; while it is `busy` it stays. Accepting it says below each `mandatory: true` field that it is empty, and goes to
/// the first that has an errorText.
T.Dialog {
    id: control

    default property alias content: column.data
    property string text
    /// Its content shows the title in a way of its own.
    property bool ownTitle: false
    /// An icon in front of the title.
    property string iconName
    property color iconColor: Theme.accentTextColor
    /// The texts of the usual buttons. Without an acceptText there is only one, to close it.
    property string acceptText
    property string rejectText: acceptText === "" ? qsTr("Cerrar") : cancelText
    readonly property string cancelText: qsTr("Cancelar")
    property bool acceptEnabled: true
    /// Accepting can't be undone.
    property bool danger: false
    /// It takes money, access or work away from somebody: the keyboard begins on the way back, and else on what was asked for.
    property bool careful: danger
    /// The accepted action is under way: the dialog waits.
    property bool busy: false
    /// Why that went wrong. It stands above the buttons, in sight however long the dialog is.
    property string failure
    /// When false, whoever handles `accepted` closes it, once all went well.
    property bool closeOnAccept: true
    /// Whether Escape and a click outside close it.
    property bool dismissible: true
    /// Something would be lost with it: closing it asks first, unless the button says that it cancels.
    property bool unsaved: fields.typed
    /// Buttons in place of the usual ones.
    property alias actions: row.data
    /// 440 for a question, 560 for a form, 720 for choosing from a list.
    property real maximumWidth: 440
    /// Stays clear of the window's title bar.
    readonly property real maximumHeight: (parent?.height ?? 0) - 80
    property color barrierColor: Theme.barrierColor

    readonly property Column body: Column {
        id: column
        width: parent?.width ?? 0
        spacing: 16
    }
    readonly property Row buttons: Row {
        id: row
        spacing: 8
    }

    readonly property FormFields fields: FormFields {
        within: control.body
        focused: control.focused
    }
    readonly property TopmostWheel wheel: TopmostWheel {
        overlay: control.visible ? control.parent : null
    }
    /// Where it stood when the person went on in it. It stays there, so that what this shows or hides moves nothing from under
    /// the pointer, unless most of it would have no room.
    property real heldAt: -1
    readonly property Item focused: contentItem.Window.activeFocusItem
    readonly property real wantedHeight: Math.min(implicitContentHeight + topPadding + bottomPadding, maximumHeight)
    readonly property real roomBelow: (parent?.height ?? 0) - 40 - heldAt
    readonly property bool stays: heldAt >= 0 && roomBelow >= Math.min(wantedHeight, 0.75 * maximumHeight)

    /// Asks whether it may close.
    property T.Dialog question: null

    function tryAccept() {
        if (acceptText === "" || !acceptEnabled || busy || !fields.complete())
            return;
        if (closeOnAccept) {
            accept();
        } else {
            accepted();
            fields.goToFirstWrong();
        }
    }
    /// What closes it otherwise than by its purpose, such as a button of its own, comes here.
    function tryReject() {
        if (busy)
            return;
        if (unsaved)
            askToLose(() => reject());
        else
            reject();
    }
    function askToLose(goOn: var) {
        if (question)
            return;
        question = Dialogs.ask(contentItem, {
            title: qsTr("Hay cambios sin guardar"),
            text: qsTr("Si cerrás ahora, se pierden."),
            acceptText: qsTr("Cerrar sin guardar"),
            rejectText: qsTr("Seguir editando"),
            danger: true
        }, goOn);
    }

    onFocusedChanged: {
        if (opened && focused !== (contentItem as DialogContent).begun)
            heldAt = y;
    }
    onBusyChanged: {
        if (!busy && opened)
            Qt.callLater(fields.goToFirstWrong); // the fields hear of it after this
    }

    Connections {
        target: control.visible ? control.contentItem.Window.window : null

        function onClosing(close) {
            if (!close.accepted || !control.unsaved && !control.busy)
                return;
            close.accepted = false;
            const window = target;
            control.askToLose(() => {
                enabled = false;
                window.close();
                enabled = true;
            });
        }
    }

    parent: T.Overlay.overlay
    x: Math.round(((parent?.width ?? 0) - width) / 2)
    y: stays ? heldAt : Math.round(((parent?.height ?? 0) - height) / 2)
    width: Math.min(maximumWidth, (parent?.width ?? 0) - 48)
    height: stays ? Math.min(wantedHeight, roomBelow) : wantedHeight
    padding: 24
    modal: true
    focus: true
    closePolicy: !dismissible || unsaved || busy ? T.Popup.NoAutoClose : T.Popup.CloseOnEscape | T.Popup.CloseOnPressOutside

    onOpened: {
        fields.start();
        (contentItem as DialogContent).takeFocus();
    }

    contentItem: DialogContent {
        title: control.ownTitle ? "" : control.title
        iconName: control.iconName
        iconColor: control.iconColor
        text: control.text
        body: control.body
        buttons: control.buttons
        acceptText: control.acceptText
        rejectText: control.rejectText
        acceptEnabled: control.acceptEnabled
        danger: control.danger
        careful: control.careful
        busy: control.busy
        failure: control.failure
        fields: control.fields
        onAccepted: control.tryAccept()
        onRejected: control.rejectText === control.cancelText ? control.reject() : control.tryReject()
        Keys.onEscapePressed: event => {
            event.accepted = control.unsaved; // without it the closePolicy decides
            if (control.unsaved && control.dismissible)
                control.tryReject();
        }
    }

    background: PopupSurface {
        radius: 16
        depth: 40

        // A popup can't refuse to be closed by a click beside it: this takes the click.
        MouseArea {
            x: -control.x
            y: -control.y
            width: control.parent?.width ?? 0
            height: control.parent?.height ?? 0
            enabled: control.unsaved && control.dismissible
            onClicked: event => {
                if (!parent.contains(mapToItem(parent, event.x, event.y)))
                    control.tryReject();
            }
        }
    }

    onAboutToShow: {
        heldAt = -1;
        (contentItem as DialogContent).begun = null;
        ModalTint.opened(control, barrierColor);
        Dialogs.shown = [control, ...Dialogs.shown];
    }
    onAboutToHide: {
        ModalTint.closed(control);
        Dialogs.shown = Dialogs.shown.filter(dialog => dialog && dialog !== control);
        question?.close();
    }

    T.Overlay.modal: Rectangle {
        id: barrier
        color: control.barrierColor

        WheelOver {
            function turn(x: real, y: real, exact: bool): bool {
                return true; // nothing below it scrolls
            }

            item: barrier
        }

        Behavior on opacity {
            NumberAnimation { duration: 150 }
        }
    }

    enter: Transition {
        NumberAnimation { property: "opacity"; from: 0; to: 1; duration: 150 }
        NumberAnimation { property: "scale"; from: 0.96; to: 1; duration: Theme.calm; easing.type: Easing.OutCubic }
    }
    exit: Transition {
        NumberAnimation { property: "opacity"; to: 0; duration: Theme.quick }
    }
}
