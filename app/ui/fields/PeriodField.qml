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

    /// Says what is wrong: a custom period has at least one end, and doesn't end before it begins.
    function complete(): bool {
        if (period !== "custom")
            return true;
        from.value.finish();
        to.value.finish();
        from.missed = isNaN(from.date) && isNaN(to.date);
        const wrong = [from, to].find(day => day.problem !== "");
        if (wrong)
            wrong.forceActiveFocus();
        return !wrong;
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
        optional: true
        patient: true
        minimum: field.minimum
        maximum: field.maximum
        onEdited: day => field.edited(field.period, day, field.to)
    }
    DateField {
        id: to
        visible: field.period === "custom"
        label: qsTr("Hasta")
        size: 13
        fieldHeight: 36
        optional: true
        patient: true
        minimum: field.minimum
        maximum: field.maximum
        errorText: from.date > to.date ? qsTr("Es anterior al comienzo.") : ""
        onEdited: day => field.edited(field.period, field.from, day)
    }
}
