import Tavello

/// As what somebody joins the team. Only administrators make others coordinators.
ComboBox {
    readonly property string role: currentValue ?? "instructor"

    width: 220
    label: qsTr("Rol")
    model: [
        {text: RoleContext.nameOf(Role.Instructor), value: "instructor"},
        ...(InstitutionContextStore.current.roles.includes("org_admin") ? [{text: RoleContext.nameOf(Role.Coordinator), value: "coordinator"}] : [])
    ]
    textRole: "text"
    valueRole: "value"
}
