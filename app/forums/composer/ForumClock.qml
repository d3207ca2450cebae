pragma Singleton

import QtQuick

/// The time in forums, which goes on while somebody looks at it.
QtObject {
    id: clock

    property date now: new Date()
    readonly property Timer timer: Timer {
        interval: 20000
        running: true
        repeat: true
        onTriggered: clock.now = new Date()
    }

    /// "Hace 5 min".
    function ago(time: date): string {
        const minutes = Math.floor((now.getTime() - time.getTime()) / 60000);
        if (isNaN(minutes))
            return "";
        if (minutes < 1)
            return qsTr("Recién");
        if (minutes < 60)
            return qsTr("Hace %1 min").arg(minutes);
        if (minutes < 24 * 60)
            return qsTr("Hace %1 h").arg(Math.floor(minutes / 60));
        const days = Math.floor(minutes / 60 / 24);
        return days === 1 ? qsTr("Ayer") : qsTr("Hace %1 días").arg(days);
    }
}
