import Tavello.Account

/// Greets somebody who has just become an instructor.
ResultPage {
    iconName: "award"
    title: qsTr("¡Bienvenido como instructor!")
    text: qsTr("Ya formás parte del ecosistema de creadores de Tavello.")
    hint: qsTr("Desde el panel podés crear tus cursos, vincularte a una institución o crear la tuya.")
    actionText: qsTr("Ir al panel")
}
