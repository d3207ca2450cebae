import Tavello
import Tavello.Account

/// An institution has just been created.
ResultPage {
    iconName: "building-2"
    title: qsTr("Tu organización quedó creada")
    text: qsTr("El equipo de Tavello se va a contactar con vos para activar el plan. Si no querés esperar, elegilo ahora en \"Plan de la institución\".")
    actionText: qsTr("Ir al panel")
    onFinished: {
        RoleContext.activeRole = Role.InstitutionAdmin;
        HomeShell.goToSection("org_dashboard"); // with the same role the home would stay where it was
        Navigator.replaceAll("PostLoginRouter.qml");
    }
}
