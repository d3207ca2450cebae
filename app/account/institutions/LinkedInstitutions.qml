pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Account

/// The institutions that an instructor works with.
Column {
    id: list

    required property InstitutionLinksState links
    readonly property alias count: repeater.count

    signal searchRequested
    signal askToLeave(institution: institutionEntry)
    onAskToLeave: institution => Dialogs.ask(list, {
        title: qsTr("Salir de la institución"),
        text: qsTr("¿Seguro que querés dejar de estar vinculado a %1? Podés volver a solicitar vinculación más adelante.").arg(institution.name),
        acceptText: qsTr("Salir"),
        danger: true,
        progress: Qt.binding(() => links.acting)
    }, () => links.leave(institution))

    EmptyState {
        visible: repeater.count === 0
        iconName: "building-2"
        title: qsTr("No tenés vinculaciones activas")
        text: qsTr("Buscá una institución para pedirle que te sume a su equipo.")
        actionText: qsTr("Buscar institución")
        actionIcon: "search"
        onActionRequested: list.searchRequested()
    }
    Repeater {
        id: repeater
        model: list.links.institutions

        InstitutionRow {
            id: line
            iconName: row.member ? "building-2" : "book-open"
            details: !row.member ? qsTr("Por asignación de cursos (%1)").arg(row.courses) : row.joinedDay ? qsTr("Desde %1").arg(row.joinedDay) : qsTr("Vínculo activo")

            Button {
                visible: line.row.member
                kind: Button.Text
                accent: Theme.errorColor
                size: 12
                icon.name: "log-out"
                text: qsTr("Salir")
                Accessible.description: line.row.name
                waiting: list.links.acting.busy
                onClicked: list.askToLeave(line.row)
            }
        }
    }
}
