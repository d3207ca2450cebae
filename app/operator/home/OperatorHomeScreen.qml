pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Operator

/// Where the platform's operator lands: how it stands, who joined it, and the ways to what they do most.
Page {
    title: qsTr("Inicio")
    subtitle: qsTr("Vista general de la plataforma")
    actions: Button {
        kind: Button.Outlined
        icon.name: "refresh-cw"
        text: qsTr("Actualizar")
        busy: home.institutions.busy || home.users.busy || home.recentReading.busy
        onClicked: home.load()
    }

    component Figure: StatTile {
        property reading counting

        loading: counting.busy && !counting.loaded
        caption: counting.failure ? qsTr("No se pudo contar") : ""
        leads: true
    }

    OperatorHomeState {
        id: home
    }
    StatTiles {
        Figure {
            iconName: "building-2"
            label: qsTr("Instituciones activas")
            hint: qsTr("Excluye operadoras")
            counting: home.institutions
            value: counting.loaded ? home.institutionCount : ""
            onClicked: HomeShell.beginSection("master_institutions")
        }
        Figure {
            iconName: "users"
            label: qsTr("Usuarios activos")
            hint: qsTr("Operadores, personal, alumnos e instructores")
            counting: home.users
            value: counting.loaded ? home.userCounts.total : ""
            onClicked: HomeShell.beginSection("master_users")
        }
        Figure {
            iconName: "radio"
            label: qsTr("En línea ahora")
            hint: qsTr("Con la app abierta")
            counting: home.users
            value: counting.loaded ? home.userCounts.online : ""
            onClicked: HomeShell.beginSection("master_security_sessions")
        }
    }
    Item {
        width: 1
        height: 8
    }
    DashboardSectionHeader {
        title: qsTr("Instituciones recientes")
        target: qsTr("Instituciones")
        onClicked: HomeShell.beginSection("master_institutions")
    }
    LoadFailureNotice {
        title: qsTr("No se pudieron cargar las instituciones recientes")
        reading: home.recentReading
        onRetryRequested: home.load()
    }
    SkeletonListRows {
        visible: home.recentReading.busy && !home.recentReading.loaded
        count: 5
        rowHeight: 44
    }
    DashboardListCard {
        visible: home.recentReading.loaded
        emptyText: home.recentCount === 0 ? qsTr("Todavía no hay instituciones creadas.") : ""
        model: home.recent
        row: DashboardListRow {
            required property listedInstitution row

            text: row.name || qsTr("Sin nombre")
            subtitle: [row.publicId, (PlatformPlanCatalogue.names[row.planCode] ?? row.planCode) || qsTr("Sin plan"), row.createdDay].filter(part => part).join(" · ")
            onClicked: HomeShell.open("master_institution", {institutionId: row.id})
        }
    }
    Item {
        width: 1
        height: 8
    }
    Column {
        width: parent.width
        spacing: 12

        Label { text: qsTr("Accesos rápidos"); size: 16; weight: Font.Bold; Accessible.role: Accessible.Heading }
        Flow {
            width: parent.width
            spacing: 12

            Repeater {
                model: [
                    {text: qsTr("Instituciones"), icon: "building-2", section: "master_institutions"},
                    {text: qsTr("Planes de la plataforma"), icon: "dollar-sign", section: "master_tvlo_plans"}
                ]

                Button {
                    required property var modelData

                    kind: Button.Outlined
                    icon.name: modelData.icon
                    text: modelData.text
                    onClicked: HomeShell.beginSection(modelData.section)
                }
            }
        }
    }
}
