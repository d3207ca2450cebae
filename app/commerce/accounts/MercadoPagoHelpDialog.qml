pragma ComponentBehavior: Bound

import QtQuick
import Tavello

/// How to connect the institution's account at the payment provider.
Dialog {
    id: dialog

    required property var countryNames

    readonly property var steps: [
        {
            title: qsTr("Tené la cuenta de Mercado Pago de la institución"),
            text: qsTr("Idealmente una cuenta a nombre de la institución (no la personal de alguien del equipo), verificada y habilitada para cobrar. Funciona en: %1.").arg(countryNames.join(", "))
        },
        {
            title: qsTr("Elegí el país de esa cuenta"),
            text: qsTr("En esta pantalla, en el selector de país. Tiene que ser el país donde está registrada la cuenta de Mercado Pago.")
        },
        {
            title: qsTr("Tocá \"Conectar Mercado Pago\""),
            text: qsTr("Se abre el navegador en la página de Mercado Pago. Iniciá sesión con la cuenta de la institución. Si ya estabas con otra cuenta abierta, cerrá esa sesión primero.")
        },
        {
            title: qsTr("Autorizá a Tavello"),
            text: qsTr("Mercado Pago te pide permiso para que Tavello cree cobros en tu nombre. Tavello lo usa solo para crear los cobros de tus cursos y consultar esos pagos. Podés quitar el permiso cuando quieras, desde acá (\"Desconectar\") o desde tu cuenta de Mercado Pago.")
        },
        {
            title: qsTr("Volvé y tocá \"Ya conecté\""),
            text: qsTr("Cuando el navegador diga \"Listo: Mercado Pago quedó conectado\", volvé a Tavello. El estado pasa a \"Conectado\".")
        },
        {
            title: qsTr("Revisá la moneda de tus precios"),
            text: qsTr("El botón \"Pagar con Mercado Pago\" aparece solo en los cursos y programas con precio en la moneda de tu cuenta (por ejemplo ARS para Argentina). Lo demás sigue por transferencia.")
        }
    ]

    component Heading: Label {
        width: parent?.width ?? 0
        size: 13.5
        weight: Font.Bold
        wrapMode: Text.Wrap
    }
    component Body: Label {
        width: parent?.width ?? 0
        size: 12.5
        color: Theme.mutedTextColor
        wrapMode: Text.Wrap
        lineHeight: 1.35
    }

    title: qsTr("Cómo conectar Mercado Pago")
    maximumWidth: 608
    rejectText: qsTr("Entendido")

    Body {
        text: qsTr("Tus alumnos pagan en línea y quedan inscriptos al instante. El dinero entra directo a la cuenta de la institución: Tavello no lo toca ni cobra comisión. Mercado Pago cobra su propia comisión según tu país y plazo de acreditación.")
    }
    Repeater {
        model: dialog.steps

        Row {
            id: step

            required property var modelData
            required property int index

            width: parent?.width ?? 0
            spacing: 12

            Rectangle {
                width: 24
                height: 24
                radius: 12
                color: "transparent"
                border.width: 1
                border.color: Theme.outlineColor

                Label {
                    anchors.centerIn: parent
                    text: step.index + 1
                    size: 12
                    weight: Font.Bold
                }
            }
            Column {
                width: step.width - 36
                spacing: 2

                Heading { text: step.modelData.title }
                Body { text: step.modelData.text }
            }
        }
    }
    Column {
        width: parent.width
        spacing: 4

        Heading { text: qsTr("¿Tu país no tiene Mercado Pago?") }
        Body { text: qsTr("Por ejemplo Bolivia. Cargá los datos bancarios de la institución en \"Agregar medio de pago\": el alumno transfiere, avisa desde la app y vos confirmás el pago en Órdenes.") }
    }
    Column {
        width: parent.width
        spacing: 4

        Heading { text: qsTr("Si algo sale mal") }
        Body { text: qsTr("Si un alumno pagó y no quedó inscripto (por ejemplo, porque se llenó el cupo de tu plan), la orden aparece en Órdenes con \"Revisar\". El pago queda registrado: podés darlo de alta a mano o devolver el dinero desde Mercado Pago.") }
    }
}
