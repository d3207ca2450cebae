import Tavello

/// Says that there is nothing to study yet, and where to find something.
EmptyState {
    iconName: "book-open"
    actionText: qsTr("Ir al Store")
    actionIcon: "store"
    onActionRequested: HomeShell.goToSection("store")
}
