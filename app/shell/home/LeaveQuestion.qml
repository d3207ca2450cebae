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

    function leave(goOn: var) {
        if (saving)
            afterSaving = goOn;
        else
            ask(goOn);
    }
    function ask(goOn: var) {
        if (question)
            return;
        question = Dialogs.ask(guard, {
            title: saving ? qsTr("Todavía se está guardando") : qsTr("Hay cambios sin guardar"),
            text: saving ? qsTr("Si salís ahora, puede que no se guarde.") : qsTr("Si salís ahora, se pierden."),
            acceptText: saving ? qsTr("Salir igual") : qsTr("Salir sin guardar"),
            rejectText: saving ? qsTr("Esperar") : qsTr("Seguir editando"),
            danger: true
        }, () => {
            afterSaving = null;
            agreed = true;
            goOn();
            agreed = false;
        });
    }
    function goOnWhenSaved() {
        const goOn = afterSaving;
        if (saving || !goOn)
            return;
        afterSaving = null;
        question?.close();
        if (!unsaved)
            goOn();
        else if (!kept)
            ask(goOn);
    }

    onSavingChanged: Qt.callLater(goOnWhenSaved)

    Timer {
        interval: 4000
        running: guard.afterSaving !== null
        onTriggered: guard.ask(guard.afterSaving)
    }
    Connections {
        target: HomeShell
        enabled: guard.holding

        function onLeaving() {
            HomeShell.hold();
            guard.leave(() => HomeShell.goOn());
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
            guard.leave(() => window.close());
        }
    }
}
