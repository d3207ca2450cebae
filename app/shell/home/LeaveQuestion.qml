import QtQuick
import QtQuick.Templates as T
import Tavello

/// Asks before the person leaves the section, or the program, with something typed that would be lost:
/// `LeaveQuestion { unsaved: form.unsaved; saving: form.saving.busy }`.
Item {
    id: guard

    property bool unsaved: false
    /// Whoever leaves meanwhile goes on once it is saved.
    property bool saving: false
    /// What is unsaved stands there again when the person comes back: nobody has to be asked.
    property bool kept: false
    readonly property bool holding: enabled && !agreed && (saving || (unsaved && !kept))
    property var afterSaving: null
    property T.Dialog question: null
    property bool agreed: false

    function ask(goOn: var) {
        if (saving)
            afterSaving = goOn;
        if (saving || question)
            return;
        question = Dialogs.ask(guard, {
            title: qsTr("Hay cambios sin guardar"),
            text: qsTr("Si salís ahora, se pierden."),
            acceptText: qsTr("Salir sin guardar"),
            rejectText: qsTr("Seguir editando"),
            danger: true
        }, () => {
            agreed = true;
            goOn();
            agreed = false;
        });
    }

    onSavingChanged: Qt.callLater(() => {
        const goOn = afterSaving;
        if (saving || !goOn)
            return;
        afterSaving = null;
        if (!unsaved)
            goOn();
        else if (!kept)
            ask(goOn);
    })

    Connections {
        target: HomeShell
        enabled: guard.holding

        function onLeaving() {
            HomeShell.hold();
            guard.ask(() => HomeShell.goOn());
        }
    }
    Connections {
        target: guard.Window.window
        enabled: guard.holding

        function onClosing(close) {
            if (!close.accepted)
                return;
            close.accepted = false;
            const window = target;
            guard.ask(() => window.close());
        }
    }
}
