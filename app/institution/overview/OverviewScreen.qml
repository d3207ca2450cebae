pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Institution

/// Where an institution's staff land: how it stands, and the ways to what they do most.
Page {
    title: overview.name || qsTr("Institución")
    subtitle: qsTr("Vista general de tu institución")
    bodySpacing: 24
    actions: Button {
        kind: Button.Outlined
        icon.name: "refresh-cw"
        text: qsTr("Actualizar")
        busy: overview.courses.busy || overview.usage.busy
        onClicked: overview.load()
    }

    component Figure: StatTile {
        property reading counting

        loading: counting.busy && !counting.loaded
        caption: counting.failure ? qsTr("No se pudo contar") : ""
    }

    OverviewState {
        id: overview
    }
    StatTiles {
        Figure {
            iconName: "book-open"
            label: qsTr("Cursos publicados")
            counting: overview.courses
            value: counting.loaded ? overview.courseCount : ""
            leads: true
            onClicked: HomeShell.beginSection("org_courses")
        }
        Figure {
            iconName: "users"
            label: qsTr("Personal activo")
            counting: overview.staff
            value: counting.loaded ? overview.staffCount : ""
            leads: true
            onClicked: HomeShell.beginSection("org_staff")
        }
        Figure {
            iconName: "graduation-cap"
            label: qsTr("Alumnos inscriptos")
            counting: overview.usage
            value: counting.loaded ? overview.studentCount ?? "—" : ""
            leads: true
            onClicked: HomeShell.beginSection("org_users_active")
        }
        StatTile {
            iconName: "credit-card"
            label: qsTr("Plan actual")
            value: overview.planName || qsTr("Sin plan")
            leads: true
            onClicked: HomeShell.beginSection("org_tvlo_plans")
        }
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
                    {text: qsTr("Contenido propio"), icon: "layers", section: "org_own_content"},
                    {text: qsTr("Contenido externo"), icon: "link", section: "org_external_content"},
                    {text: qsTr("Configuración"), icon: "settings", section: "org_settings"}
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
    Flow {
        id: cards

        readonly property bool usesPlan: !overview.isOperatorsOwn && overview.institutionId !== ""
        readonly property bool hasPlan: overview.planName !== ""
        readonly property bool wide: hasPlan && width >= 1100

        width: parent.width
        visible: usesPlan
        spacing: 16

        VideoDeliveryCard {
            id: delivery
            width: cards.wide ? Math.round((cards.width - cards.spacing) * 2 / 3) : cards.width
            height: cards.wide ? Math.max(implicitHeight, plan.implicitHeight) : implicitHeight
            institutionId: cards.usesPlan ? overview.institutionId : ""
            offersPlans: true
        }
        Card {
            id: plan
            visible: cards.hasPlan
            width: cards.wide ? cards.width - delivery.width - cards.spacing : cards.width
            height: cards.wide ? Math.max(implicitHeight, delivery.implicitHeight) : implicitHeight

            Label {
                width: parent.width
                height: 32 // as the card beside it
                verticalAlignment: Text.AlignVCenter
                text: qsTr("Uso del plan %1").arg(overview.planName)
                size: 16
                weight: Font.Bold
                elide: Text.ElideRight
            }
            LoadFailureNotice {
                title: qsTr("No se pudo leer el uso del plan")
                reading: overview.usage
                onRetryRequested: overview.load()
            }
            Repeater {
                model: overview.usage.loaded || !overview.usage.failure ? overview.planUse : []

                Column {
                    id: use

                    required property planUse modelData
                    readonly property bool known: overview.usage.loaded

                    width: parent?.width ?? 0
                    spacing: 4

                    Item {
                        width: parent.width
                        height: label.height

                        Label { id: label; text: use.modelData.label; size: 13 }
                        Label {
                            anchors.right: parent.right
                            text: use.known ? Theme.evenDigits(use.modelData.text) : "…"
                            size: 13
                            weight: Font.DemiBold
                            Accessible.name: use.known ? use.modelData.text : "…"
                        }
                    }
                    ProgressBar {
                        width: parent.width
                        visible: !use.known || use.modelData.share >= 0
                        thickness: 5
                        value: use.known ? use.modelData.share : 0
                        accent: use.modelData.share >= 1 ? Theme.warningColor : Theme.mutedTextColor
                    }
                }
            }
        }
    }
}
