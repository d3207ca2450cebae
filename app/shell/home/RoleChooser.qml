import Tavello

/// What the person acts as.
HeaderChooser {
    label: qsTr("Tu rol")
    icon.name: "user-cog"
    options: HomeShell.roles.map(role => RoleContext.nameOf(role))
    currentIndex: HomeShell.roles.indexOf(RoleContext.activeRole)
    onActivated: index => HomeShell.leave(() => RoleContext.activeRole = HomeShell.roles[index])
}
