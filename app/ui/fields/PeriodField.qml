import QtQuick
import Tavello

/// One of the usual periods up to now ("today", "week", "month", "year"), or a "custom" one from one day to another.
Flow {
    id: field

    property string period: "month"
    property alias from: from.date
    property alias to: to.date
    property date minimum
    property date maximum

    signal edited(period: string, from: date, to: date)

    /// Says what is missing: a custom period has at least one end.
    function complete(): bool {
        const missing = period === "custom" && isNaN(from.date) && isNaN(to.date);
        from.missed = missing;
        if (missing)
            from.forceActiveFocus();
        return !missing;
    }

    spacing: 8

    FilterDropdown {
        label: qsTr("Período")
        width: Math.max(200, Theme.textSize(187))
        value: field.period
        items: [
            {value: "today", text: qsTr("Hoy")},
            {value: "week", text: qsTr("Esta semana")},
            {value: "month", text: qsTr("Este mes")},
            {value: "year", text: qsTr("Este año")},
            {value: "custom", text: qsTr("Rango personalizado")}
        ]
        onChosen: period => field.edited(period, field.from, field.to)
    }
    DateField {
        id: from
        visible: field.period === "custom"
        label: qsTr("Desde")
        size: 13
        fieldHeight: 36
        minimum: field.minimum
        maximum: isNaN(to.date) ? field.maximum : to.date
        onEdited: day => field.edited(field.period, day, field.to)
    }
    DateField {
        id: to
        visible: field.period === "custom"
        label: qsTr("Hasta")
        size: 13
        fieldHeight: 36
        minimum: isNaN(from.date) ? field.minimum : from.date
        maximum: field.maximum
        onEdited: day => field.edited(field.period, field.from, day)
    }
}
