import QtQuick
import QtQuick.Templates as T
import Tavello

/// Asks before the person leaves the section, or the program, with something typed that would be lost:
/// `LeaveQuestion { unsaved: form.unsaved }`.
Item {
    id: guard

    property bool unsaved: false
    property T.Dialog question: null
    property bool agreed: false

    function ask(goOn: var) {
        if (question)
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

    Connections {
        target: HomeShell
        enabled: guard.enabled && guard.unsaved && !guard.agreed

        function onLeaving() {
            HomeShell.hold();
            guard.ask(() => HomeShell.goOn());
        }
    }
    Connections {
        target: guard.Window.window
        enabled: guard.enabled && guard.unsaved && !guard.agreed

        function onClosing(close) {
            if (!close.accepted)
                return;
            close.accepted = false;
            const window = target;
            guard.ask(() => window.close());
        }
    }
}
