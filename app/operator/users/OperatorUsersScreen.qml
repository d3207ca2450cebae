pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Operator

/// Everybody with an account on the platform, for its operator to find.
Page {
    id: page

    readonly property usersQuestion question: users.question
    readonly property usersPage counts: users.page
    readonly property var everyRole: ["master", "org_admin", "coordinator", "instructor", "student", "guest"]
    readonly property bool anyRole: question.roles.length === everyRole.length

    function showAll() {
        users.ask({search: "", institutionId: "", roles: everyRole, status: "all", onlineOnly: false});
    }
    /// The first role that is chosen shows its people alone, further ones add theirs.
    function chooseRole(code: string) {
        const chosen = anyRole ? [code] : everyRole.filter(role => question.roles.includes(role) !== (role === code));
        users.ask({roles: chosen.length > 0 ? chosen : everyRole});
    }

    title: qsTr("Usuarios")
    subtitle: qsTr("Todas las cuentas de Tavello, de cualquier institución o de ninguna.")
    reading: users.reading
    failureTitle: users.reading.loaded ? qsTr("No se pudo actualizar la lista") : qsTr("No se pudieron cargar los usuarios")
    skeleton: SkeletonListRows { count: 8; rowHeight: 56; leadingSize: 32 }
    onRetryRequested: users.load()
    Component.onCompleted: {
        if (!users.reading.busy) // or what was asked last time is on its way
            users.ask({status: "active"});
        users.loadInstitutions();
    }
    above: [
        StatTiles {
            component Count: StatTile {
                loading: users.reading.busy && !users.reading.loaded
            }

            Count {
                iconName: "users"
                label: qsTr("Usuarios en total")
                value: users.reading.loaded ? page.counts.users : ""
            }
            Count {
                iconName: "briefcase"
                label: qsTr("Personal")
                value: users.reading.loaded ? page.counts.staff : ""
            }
            Count {
                iconName: "graduation-cap"
                label: qsTr("Alumnos")
                value: users.reading.loaded ? page.counts.students : ""
            }
            Count {
                iconName: "user"
                label: qsTr("Invitados")
                value: users.reading.loaded ? page.counts.guests : ""
            }
            Count {
                iconName: "radio"
                label: qsTr("En línea ahora")
                value: users.reading.loaded ? page.counts.online : ""
                leads: true
                onClicked: HomeShell.goToSection("master_security_sessions")
            }
        },
        InstructorTitleReviewPanel {},
        FilterBar {
            filtered: page.question.search !== "" || page.question.institutionId !== "" || page.question.onlineOnly
                || page.question.status === "inactive" || !page.anyRole
            onCleared: page.showAll()

            UserSearch {
                list: people
            }
            FilterDropdown {
                readonly property bool unread: users.institutionsReading.failure !== "" && !users.institutionsReading.loaded

                width: Theme.textSize(210)
                enabled: !unread
                Accessible.name: qsTr("Institución")
                items: [{text: unread ? qsTr("Institución: sin conexión") : qsTr("Institución: Todas"), value: ""}].concat(users.institutions)
                value: page.question.institutionId
                onChosen: value => users.ask({institutionId: value})
            }
            FilterDropdown {
                Accessible.name: qsTr("Estado")
                items: [{text: qsTr("Estado: Activos"), value: "active"}, {text: qsTr("Estado: Inactivos"), value: "inactive"}, {text: qsTr("Estado: Todos"), value: "all"}]
                value: page.question.status
                onChosen: value => users.ask({status: value})
            }
            Chip {
                height: 36
                text: qsTr("Solo en línea")
                selected: page.question.onlineOnly
                onClicked: users.ask({onlineOnly: !page.question.onlineOnly})
            }
            Row {
                spacing: 8

                Repeater {
                    model: page.everyRole

                    Chip {
                        required property string modelData

                        height: 36
                        text: users.roleText(modelData)
                        selected: !page.anyRole && page.question.roles.includes(modelData)
                        onClicked: page.chooseRole(modelData)
                    }
                }
            }
        }
    ]

    OperatorUsersState {
        id: users
    }
    ListMemory {
        view: people.table
        choice: JSON.stringify({search: page.question.search, institutionId: page.question.institutionId, roles: page.question.roles, status: page.question.status, onlineOnly: page.question.onlineOnly})
        onBroughtBack: choice => users.ask(JSON.parse(choice))
    }
    UsersTable {
        id: people
        people: users
        visible: users.page.total > 0
    }
    EmptyState {
        readonly property bool more: page.question.status === "active"

        visible: users.page.total === 0
        iconName: "users"
        title: page.question.search ? qsTr("No encontramos a \"%1\"").arg(page.question.search) : qsTr("Nadie coincide con estos filtros")
        text: more ? qsTr("Solo buscamos entre los usuarios activos.") : ""
        actionText: more ? qsTr("Buscar entre todos") : qsTr("Limpiar filtros")
        actionIcon: more ? "search" : "x"
        onActionRequested: more ? users.ask({status: "all"}) : page.showAll()
    }
}
