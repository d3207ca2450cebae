import Tavello

/// Until when, or from when, the student has access.
MetaItem {
    required property learningItem row

    iconName: row.access === "reserved" ? "calendar" : "clock"
    color: row.access === "reserved" ? Theme.accentTextColor : row.access === "ended" ? Theme.errorTextColor : Theme.mutedTextColor
    text: {
        if (row.access === "reserved")
            return qsTr("Disponible el %1").arg(row.startDay);
        if (row.endDay === "")
            return qsTr("Sin fecha de fin");
        return row.access === "ended" ? qsTr("Tu acceso terminó el %1").arg(row.endDay) : qsTr("Disponible hasta el %1").arg(row.endDay);
    }
}
