import QtQuick
import Tavello

/// The communities of the student's institution. No backend has any yet.
Page {
    title: qsTr("Comunidad")
    subtitle: qsTr("Los grupos de tu institución.")

    EmptyState {
        iconName: "users"
        title: qsTr("Todavía no hay comunidades")
        text: HomeShell.institutions.length > 0 ? qsTr("Cuando tu institución abra una, la vas a ver acá.") : qsTr("Cuando te sumes a una institución vas a ver las suyas acá.")
        actionText: qsTr("Ir al foro")
        onActionRequested: HomeShell.goToSection("forum")
    }
}
