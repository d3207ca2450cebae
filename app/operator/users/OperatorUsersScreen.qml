pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Operator

/// Everybody with an account on the platform, for its operator to find.
Page {
    id: page

    readonly property usersQuestion question: platform.question
    readonly property usersPage counts: platform.page
    readonly property bool anyRole: question.roles.length === platform.roles.length

    /// Looks for the same name wherever it may be.
    function searchEverywhere() {
        platform.ask({institutionId: "", roles: platform.roles, status: "all", onlineOnly: false});
    }
    function showAll() {
        platform.ask({search: "", institutionId: "", roles: platform.roles, status: "all", onlineOnly: false});
    }
    /// The first role that is chosen shows its people alone, further ones add theirs.
    function chooseRole(code: string) {
        const chosen = anyRole ? [code] : platform.roles.filter(role => question.roles.includes(role) !== (role === code));
        // A guest is nobody's student or staff yet, and so never active.
        const status = chosen.includes("guest") && question.status === "active" ? "all" : question.status;
        platform.ask({roles: chosen.length > 0 ? chosen : platform.roles, status: status});
    }

    title: qsTr("Usuarios")
    subtitle: !platform.reading.loaded ? qsTr("Todas las cuentas de Tavello, de cualquier institución o de ninguna.")
        : qsTr("%L1 en total · %L2 de personal · %L3 alumnos · %L4 invitados · %L5 en línea ahora").arg(counts.users).arg(counts.staff).arg(counts.students).arg(counts.guests).arg(counts.online)
    reading: platform.reading
    failureTitle: platform.reading.loaded ? qsTr("No se pudo actualizar la lista") : qsTr("No se pudieron cargar los usuarios")
    skeleton: SkeletonTable { leadingSize: 32 }
    onRetryRequested: platform.load()
    Component.onCompleted: {
        if (!platform.reading.busy) // or what was asked last time is on its way
            platform.ask({status: "active"});
        platform.loadInstitutions();
    }
    actions: InstructorTitlesButton {}
    above: [
        LoadFailureNotice {
            title: qsTr("No se pudieron cargar los títulos de instructor")
            reading: TitleReviews.reading
            onRetryRequested: TitleReviews.reload()
        },
        FilterBar {
            filtered: page.question.search !== "" || page.question.institutionId !== "" || page.question.onlineOnly
                || page.question.status === "inactive" || !page.anyRole
            onCleared: page.showAll()

            UserSearch {
                table: list
                onMissed: if (nobody.elsewhere) page.searchEverywhere()
            }
            FilterDropdown {
                readonly property bool unread: platform.institutionsReading.failure !== "" && !platform.institutionsReading.loaded

                width: Theme.textSize(220)
                enabled: !unread
                Accessible.name: qsTr("Institución")
                items: [{text: unread ? qsTr("Instituciones sin leer") : qsTr("Institución: Todas"), value: ""}].concat(platform.institutions)
                value: page.question.institutionId
                onChosen: value => platform.ask({institutionId: value})
            }
            FilterDropdown {
                Accessible.name: qsTr("Estado")
                items: [{text: qsTr("Estado: Activos"), value: "active"}, {text: qsTr("Estado: Inactivos"), value: "inactive"}, {text: qsTr("Estado: Todos"), value: "all"}]
                value: page.question.status
                onChosen: value => platform.ask({status: value})
            }
            Chip {
                text: qsTr("Solo en línea")
                selected: page.question.onlineOnly
                onClicked: platform.ask({onlineOnly: !page.question.onlineOnly})
            }
            Row {
                spacing: 8

                Repeater {
                    model: platform.roles

                    Chip {
                        required property string modelData
                        text: platform.roleText(modelData)
                        selected: !page.anyRole && page.question.roles.includes(modelData)
                        onClicked: page.chooseRole(modelData)
                    }
                }
            }
        }
    ]

    OperatorUsersState {
        id: platform
    }
    ListMemory {
        view: list.view
        choice: JSON.stringify({search: page.question.search, institutionId: page.question.institutionId, roles: page.question.roles, status: page.question.status, onlineOnly: page.question.onlineOnly, before: page.counts.before})
        onBroughtBack: choice => platform.ask(JSON.parse(choice))
    }
    UsersTable {
        id: list
        users: platform
        visible: platform.page.total > 0
    }
    EmptyState {
        id: nobody

        /// Others aren't shown, among whom the name may be.
        readonly property bool elsewhere: page.question.search !== ""
            && (page.question.institutionId !== "" || page.question.status !== "all" || page.question.onlineOnly || !page.anyRole)

        visible: platform.reading.loaded && platform.page.total === 0
        iconName: "users"
        title: page.question.search ? qsTr("No encontramos a \"%1\"").arg(page.question.search) : qsTr("No hay usuarios que coincidan con los filtros aplicados")
        text: elsewhere ? qsTr("Solo buscamos entre quienes cumplen los filtros.") : ""
        actionText: elsewhere ? qsTr("Buscar sin filtros") : qsTr("Limpiar filtros")
        actionIcon: elsewhere ? "search" : "x"
        onActionRequested: elsewhere ? page.searchEverywhere() : page.showAll()
    }
}
