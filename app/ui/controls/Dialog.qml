pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Templates as T
import Tavello

/// Asks or tells something before anything else goes on. Escape and a click outside reject it, Enter accepts it.
/// What is written into it stands one below the other and takes `width: parent.width`.
T.Dialog {
    id: control

    default property alias content: column.data
    property string text
    /// An icon in front of the title.
    property string iconName
    property color iconColor: Theme.accentTextColor
    /// The texts of the usual buttons. Without an acceptText there is only one, to close it.
    property string acceptText
    property string rejectText: acceptText === "" ? qsTr("Cerrar") : qsTr("Cancelar")
    property bool acceptEnabled: true
    /// Accepting can't be undone.
    property bool danger: false
    /// The accepted action is under way: the dialog waits.
    property bool busy: false
    /// Why that went wrong. It stands above the buttons, in sight however long the dialog is.
    property string failure
    /// When false, whoever handles `accepted` closes it, once all went well.
    property bool closeOnAccept: true
    /// Whether Escape and a click outside close it.
    property bool dismissible: true
    /// Something that was typed into it would be lost: closing it asks first.
    property bool unsaved: false
    /// Buttons in place of the usual ones.
    property alias actions: row.data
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

    function tryAccept() {
        if (acceptText === "" || !acceptEnabled || busy)
            return;
        if (closeOnAccept)
            accept();
        else
            accepted();
    }
    function tryReject() {
        if (!unsaved) {
            reject();
        } else if (!busy) {
            Dialogs.ask(parent, {
                title: qsTr("Hay cambios sin guardar"),
                text: qsTr("Si cerrás ahora, se pierden."),
                acceptText: qsTr("Cerrar sin guardar"),
                rejectText: qsTr("Seguir editando"),
                danger: true
            }, () => reject());
        }
    }

    parent: T.Overlay.overlay
    x: Math.round(((parent?.width ?? 0) - width) / 2)
    y: Math.round(((parent?.height ?? 0) - height) / 2)
    width: Math.min(maximumWidth, (parent?.width ?? 0) - 48)
    height: Math.min(implicitContentHeight + topPadding + bottomPadding, maximumHeight)
    padding: 24
    modal: true
    focus: true
    closePolicy: {
        if (!dismissible || unsaved || busy)
            return T.Popup.NoAutoClose;
        return fresh.running ? T.Popup.CloseOnEscape : T.Popup.CloseOnEscape | T.Popup.CloseOnPressOutside;
    }

    /// The second click of a double click falls on what lies around the dialog that the first one has opened.
    readonly property Timer fresh: Timer {
        interval: Qt.styleHints.mouseDoubleClickInterval
        running: control.visible
    }

    onOpened: (contentItem as DialogContent).takeFocus()

    contentItem: DialogContent {
        title: control.title
        iconName: control.iconName
        iconColor: control.iconColor
        text: control.text
        body: control.body
        buttons: control.buttons
        acceptText: control.acceptText
        rejectText: control.rejectText
        acceptEnabled: control.acceptEnabled
        danger: control.danger
        busy: control.busy
        failure: control.failure
        onAccepted: control.tryAccept()
        onRejected: control.tryReject()
        Keys.onEscapePressed: event => {
            event.accepted = control.unsaved; // without it the closePolicy decides
            if (control.unsaved)
                control.tryReject();
        }
    }

    background: PopupSurface {
        radius: 16
        depth: 40
    }

    onAboutToShow: ModalTint.opened(control, barrierColor)
    onAboutToHide: ModalTint.closed(control)

    T.Overlay.modal: Rectangle {
        color: control.barrierColor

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
