import Tavello

/// What the person acts as.
HeaderChooser {
    function nameOf(role: int): string {
        switch (role) {
        case Role.Student:
            return qsTr("Alumno");
        case Role.Instructor:
            return qsTr("Instructor");
        case Role.Coordinator:
            return qsTr("Coordinador");
        case Role.InstitutionAdmin:
            return qsTr("Administrador");
        case Role.Master:
            return qsTr("Operador");
        default:
            return qsTr("Invitado");
        }
    }

    label: qsTr("Tu rol")
    icon.name: "user-cog"
    options: HomeShell.roles.map(nameOf)
    currentIndex: HomeShell.roles.indexOf(RoleContext.activeRole)
    onActivated: index => HomeShell.leave(() => RoleContext.activeRole = HomeShell.roles[index])
}
