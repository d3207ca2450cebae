pragma Singleton

import QtQuick

QtObject {
    /// Why the student can't hand it in yet, or take a quiz.
    function lock(blocker: string): string {
        return blocker === "" ? qsTr("Se habilita más adelante en el curso") : qsTr("Se habilita cuando completes “%1”").arg(blocker);
    }
}
