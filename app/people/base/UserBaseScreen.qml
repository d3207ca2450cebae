pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.People

/// Everybody whom the institution knows, or only those who can study now, or no longer.
ListPage {
    id: page

    /// active or inactive; without it there are all, to search and to add to.
    property string status
    readonly property ShownList people: base.people
    readonly property bool full: status === ""

    readonly property var words: ({
        active: {
            title: qsTr("Usuarios activos"),
            about: qsTr("Usuarios con contenido vigente en tu institución."),
            none: qsTr("Sin usuarios activos"),
            why: qsTr("Nadie tiene contenido vigente hoy. Cuando un usuario compre o le asignes contenido, aparece acá.")
        },
        inactive: {
            title: qsTr("Usuarios inactivos"),
            about: qsTr("Usuarios que tuvieron contenido y se les venció. Siguen en la base con todo su historial."),
            none: qsTr("Sin usuarios no activos"),
            why: qsTr("Nadie tiene contenido vencido. Los usuarios cuyo acceso expire van a aparecer acá, conservando su historial.")
        },
        "": {
            title: qsTr("Base de usuarios"),
            about: qsTr("El padrón completo de tu institución: con o sin cuenta, con o sin contenido. Nadie sale de la base."),
            none: qsTr("Base de usuarios vacía"),
            why: qsTr("Agregá usuarios a la base de tu institución. También entran solos cuando compran contenido por el Store.")
        }
    })[status]

    function add(email: string) {
        Dialogs.showAppDialog(page, editor, {email: email});
    }
    function makeAccount(person: var) {
        PlanDialogs.addWithin(room.limit, () => Dialogs.showAppDialog(page, credentials, {person: person}));
    }
    /// What was refused may have been done already, by somebody else or with an answer that never came.
    function readAfter(failure: string) {
        if (failure)
            base.load();
    }
    function askToDelete(person: var) {
        Dialogs.ask(page, {
            title: qsTr("Eliminar usuario"),
            text: qsTr("¿Eliminar a %1 (%2) de la base de usuarios de la institución? Si se le mandó una invitación, el enlace deja de funcionar. Su cuenta de Tavello, si la tuviera, no se toca.").arg(person.name).arg(person.email),
            acceptText: qsTr("Eliminar"),
            danger: true,
            progress: Qt.binding(() => base.deleting)
        }, () => base.remove(person));
    }

    title: people.complete && base.reading.loaded ? "%1 (%2)".arg(words.title).arg(people.count.toLocaleString(Qt.locale(AppLocaleController.localeName), "f", 0)) : words.title
    subtitle: words.about
    reading: base.reading
    failureTitle: qsTr("No se pudo cargar el padrón")
    empty: people.empty
    skeleton: SkeletonTable { leadingSize: 32 }
    emptyView: EmptyState {
        readonly property bool searching: page.full && page.people.narrowed

        iconName: searching ? "search" : "users"
        title: {
            if (!searching)
                return page.words.none;
            return page.people.search.trim() ? qsTr("Sin resultados para \"%1\" en tu base").arg(page.people.search.trim()) : qsTr("Sin resultados con estos filtros");
        }
        text: searching ? qsTr("Podés agregarlo a tu base, y después invitarlo o crearle una cuenta.") : page.words.why
        actionText: page.full && adding.decision.granted ? qsTr("Agregar usuario") : ""
        actionIcon: "user-plus"
        onActionRequested: page.add(base.searchedEmail())
    }
    actions: [
        Button {
            visible: page.full
            enabled: false
            kind: Button.Outlined
            icon.name: "upload"
            text: qsTr("Importar · Pronto")
        },
        PermissionGatedAction {
            visible: page.full
            action: PermissionGate.UsersAdd

            Button {
                icon.name: "user-plus"
                text: qsTr("Agregar usuario")
                onClicked: page.add("")
            }
        }
    ]
    above: FilterBar {
        visible: page.full
        list: page.people

        SearchField {
            list: page.people
            implicitWidth: Theme.textSize(360)
            placeholderText: qsTr("Buscar en tu base por nombre o email…")
            take: row => table.open(row)
            Keys.onDownPressed: table.go(0)
        }
        FilterDropdown {
            width: Theme.textSize(160)
            Accessible.name: qsTr("Curso")
            items: [{text: qsTr("Curso: Todos"), value: ""}].concat(base.products.map(product => ({
                text: ({program: qsTr("Programa: %1"), career: qsTr("Carrera: %1"), bundle: qsTr("Bundle: %1")}[product.kind] ?? "%1").arg(product.name),
                value: product.id
            })))
            value: page.people.filters.product
            onChosen: value => page.people.filter("product", value)
        }
        FilterDropdown {
            Accessible.name: qsTr("Estado")
            items: [{text: qsTr("Estado: Todos"), value: ""}, {text: qsTr("Activo"), value: "active"}, {text: qsTr("No activo"), value: "inactive"}]
            value: page.people.filters.status
            onChosen: value => page.people.filter("status", value)
        }
        FilterDropdown {
            width: Theme.textSize(190)
            Accessible.name: qsTr("Vencimiento")
            items: [{text: qsTr("Vencimiento: Todos"), value: ""}].concat([7, 30, 90].map(days => ({text: qsTr("Vence en %1 días").arg(days), value: days})))
            value: page.people.filters.daysLeft
            onChosen: value => page.people.filter("daysLeft", value)
        }
    }
    onRetryRequested: base.load()
    onStatusChanged: people.filter("status", status)

    UserBaseScreenState {
        id: base
    }
    PermissionGate {
        id: adding
        action: PermissionGate.UsersAdd
    }
    PlanLimitGate {
        id: room
        limit: "max_students"
    }
    Component {
        id: editor
        ContactEditorDialog {
            onSaved: contact => base.take(contact)
            onRejected: page.readAfter(failure)
        }
    }
    Component {
        id: credentials
        StudentCredentialsDialog {
            onCreated: account => {
                if (account.password)
                    Dialogs.showAppDialog(page, password, {account: account});
                base.takeAccount(person, account);
            }
            onRejected: page.readAfter(failure)
        }
    }
    Component {
        id: password
        StudentPasswordDialog {}
    }
    ListMemory {
        list: page.people
        view: table
    }
    PeopleTable {
        id: table
        anchors.fill: parent
        focus: true
        model: page.people
        opens: row => row.userId !== ""
        onOpened: row => HomeShell.open("org_student_detail", {userId: row.userId})
        button: RowButton {
            id: main

            readonly property bool opens: row.userId !== ""
            readonly property bool working: base.busy.includes(row.id)

            visible: opens || base.actions(row).includes("invite")
            enabled: !working
            icon.name: working ? "" : opens ? "chevron-right" : "mail"
            text: opens ? qsTr("Abrir ficha") : qsTr("Invitar por email")
            onClicked: opens ? table.open(row) : base.invite(row, "email")

            BusyIndicator {
                anchors.centerIn: parent
                visible: main.working
                size: 16
            }
        }
        offersMenu: row => base.actions(row).length > 0
        menu: RowMenu {
            id: menu

            readonly property var actions: base.actions(row)
            readonly property bool invitable: actions.includes("invite")
            readonly property bool free: !base.busy.includes(row.id)

            MenuItem {
                visible: menu.row.userId !== ""
                icon.name: "user"
                text: qsTr("Abrir ficha")
                onTriggered: table.open(menu.row)
            }
            MenuItem {
                visible: menu.invitable
                enabled: menu.free
                icon.name: "lock"
                text: room.reached ? qsTr("Llegaste al límite de alumnos de tu plan") : qsTr("Generar credenciales")
                onTriggered: page.makeAccount(menu.row)
            }
            MenuItem {
                visible: menu.invitable
                enabled: menu.free
                icon.name: "mail"
                text: qsTr("Invitar por email")
                onTriggered: base.invite(menu.row, "email")
            }
            MenuItem {
                visible: menu.invitable
                enabled: menu.free && menu.row.phone !== ""
                icon.name: "message-circle"
                text: qsTr("Invitar por WhatsApp")
                toolTip: menu.row.phone ? "" : qsTr("Sin teléfono cargado")
                onTriggered: base.invite(menu.row, "whatsapp")
            }
            MenuItem {
                visible: menu.invitable
                enabled: menu.free
                icon.name: "link"
                text: qsTr("Copiar enlace de invitación")
                onTriggered: base.invite(menu.row, "copy_link")
            }
            MenuSeparator {
                visible: menu.actions.includes("edit")
            }
            MenuItem {
                visible: menu.actions.includes("edit")
                enabled: menu.free
                icon.name: "pencil"
                text: qsTr("Editar datos")
                onTriggered: Dialogs.showAppDialog(page, editor, {person: menu.row})
            }
            MenuItem {
                visible: menu.actions.includes("delete")
                enabled: menu.free
                danger: true
                icon.name: "trash-2"
                text: qsTr("Eliminar")
                onTriggered: page.askToDelete(menu.row)
            }
        }
    }
}
