import QtQuick
import Tavello
import TavelloGallery

Column {
    spacing: 28

    Samples {
        title: "Dates"

        DateField { id: due; label: "Fecha límite"; date: new Date(2027, 2, 18) }
        DateField { label: "Acceso desde"; optional: true; minimum: new Date(); suggestion: new Date(2028, 0, 10); helpText: "Sin fecha, hoy mismo." }
        DateField { id: wrong; label: "Vence el" }
        DateField { id: late; label: "Pagado hasta"; maximum: new Date(2027, 11, 31) }
        DateField { label: "Publicado"; date: new Date(2027, 2, 18); enabled: false }
        DateField { label: "Entrega"; errorText: "Elegí una fecha." }
    }
    Samples {
        title: "Times"

        TimeField { label: "Hora"; time: new Date(2027, 2, 18, 18, 30) }
        TimeField { id: noTime; label: "Hora de fin" }
        TimeField { label: "Recordatorio"; optional: true }
    }
    Samples {
        title: "Periods"

        PeriodField { onEdited: (chosen, first, last) => { period = chosen; from = first; to = last } }
        PeriodField { period: "custom"; from: new Date(2027, 2, 1); to: new Date(2027, 2, 18) }
    }
    Item { width: 1; height: 320 }

    Component.onCompleted: {
        wrong.value.choose("31/2/2027");
        late.value.choose("1/1/2028");
        noTime.value.choose("25:00");
        Qt.callLater(due.open);
    }
}
