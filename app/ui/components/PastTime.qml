pragma Singleton

import QtQuick

/// How long ago something was, which goes on while somebody looks at it.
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
        if (days < 30)
            return days === 1 ? qsTr("Ayer") : qsTr("Hace %1 días").arg(days);
        const months = Math.floor(days / 30);
        if (months > 11)
            return qsTr("Hace más de un año");
        return months === 1 ? qsTr("Hace 1 mes") : qsTr("Hace %1 meses").arg(months);
    }
    /// "Hoy, 14:05", and on another day its date.
    function moment(time: date): string {
        const day = Qt.formatDate(time, "dd/MM/yyyy");
        const hour = Qt.formatTime(time, "HH:mm");
        return day === Qt.formatDate(now, "dd/MM/yyyy") ? qsTr("Hoy, %1").arg(hour) : day + " " + hour;
    }
}
