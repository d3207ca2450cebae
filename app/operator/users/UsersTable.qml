pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Operator

/// A page of the platform's users, and the way to the others.
Column {
    id: place

    required property OperatorUsersState users
    readonly property alias view: table

    width: parent?.width ?? 0

    function openFirst() {
        if (users.page.count > 0)
            table.open(users.first());
    }
    function showQuota(user: operatorUserRow) {
        Dialogs.showAppDialog(place, quota, {instructorId: user.id, instructorName: user.name});
    }

    Component {
        id: detail

        UserDetailDialog {
            onSuspensionChanged: place.users.refresh()
        }
    }
    Component {
        id: quota

        InstructorQuotaDialog {}
    }
    Component {
        id: mending

        RowButton {
            id: repair

            readonly property bool working: place.users.repairing.includes(row.id)

            visible: row.needsRepair
            enabled: !working
            icon.name: working ? "" : "wrench"
            text: qsTr("Reparar biblioteca")
            onClicked: place.users.repairLibrary(row)

            BusyIndicator {
                anchors.centerIn: parent
                visible: repair.working
                size: 16
            }
        }
    }
    Connections {
        target: place.users

        function onTurned() {
            Qt.callLater(table.show, 0);
        }
    }
    DataTable {
        id: table
        model: place.users.rows
        rowHeight: 56
        onOpened: row => Dialogs.showAppDialog(place, detail, {user: row})
        button: place.users.page.repairable ? mending : null
        menu: RowMenu {
            id: menu

            MenuItem {
                icon.name: "user"
                text: qsTr("Ver ficha")
                onTriggered: table.open(menu.row)
            }
            MenuItem {
                icon.name: "hard-drive"
                enabled: menu.row.teaches
                text: qsTr("Cuota de almacenamiento")
                toolTip: enabled ? "" : qsTr("Solo instructores")
                onTriggered: place.showQuota(menu.row)
            }
            MenuItem {
                visible: menu.row.needsRepair
                enabled: !place.users.repairing.includes(menu.row.id)
                icon.name: "wrench"
                text: qsTr("Reparar biblioteca")
                onTriggered: place.users.repairLibrary(menu.row)
            }
        }

        PersonColumn {
            title: qsTr("Nombre")
            width: 210
            text: row => row.name
            note: row => row.email
            picture: row => row.avatarUrl
        }
        TextColumn {
            title: qsTr("Rol e institución")
            text: row => row.furtherRoles > 0 ? row.roleText + " +" + row.furtherRoles : row.roleText
            note: row => row.institutions.slice(0, 3).join(", ") + (row.institutions.length > 3 ? " " + qsTr("+%1 más").arg(row.institutions.length - 3) : "")
        }
        BadgeColumn {
            title: qsTr("Estado")
            width: 110
            kind: "account"
            code: row => row.standing
        }
        TableColumn {
            id: presence

            title: qsTr("Conexión")
            width: 145
            text: row => {
                if (row.online)
                    return qsTr("En línea");
                const days = (PastTime.now.getTime() - row.lastSeen.getTime()) / 86400000;
                return days < 30 ? PastTime.ago(row.lastSeen) : Qt.formatDate(row.lastSeen, "dd/MM/yyyy") || qsTr("Nunca");
            }
            note: row => row.sessionText ? qsTr("Sesión: %1").arg(row.sessionText) : ""
            cell: TextCell {
                id: seen

                required property var row

                text: presence.textOf(row)
                note: presence.note(row)
                leading: Rectangle {
                    width: 8
                    height: 8
                    radius: 4
                    color: seen.row.online ? Theme.successColor : Theme.withAlpha(Theme.mutedTextColor, 0.4)
                }
            }
        }
        TextColumn {
            title: qsTr("Equipo")
            width: 145
            text: row => row.appVersion ? "v" + row.appVersion : row.device ? qsTr("Sin versión") : ""
            note: row => row.device
        }
        TextColumn {
            title: qsTr("Ubicación")
            width: 105
            text: row => row.place.split(", ")[0]
            note: row => row.place.split(", ").slice(1).join(", ")
        }
        BadgeColumn {
            title: qsTr("Biblioteca")
            visible: place.users.page.withLibraries
            width: 95
            kind: "library"
            code: row => !row.hasLibrary ? "" : place.users.repairing.includes(row.id) ? "repairing" : row.libraryWorks ? "works" : "broken"
        }
    }
    Pager {
        before: place.users.page.before
        count: place.users.page.count
        total: place.users.page.total
        busy: place.users.reading.busy || place.users.turning.busy
        failure: place.users.turning.failure ? qsTr("No se pudo actualizar la lista: %1").arg(place.users.turning.failure) : ""
        onPreviousRequested: place.users.showPrevious()
        onNextRequested: place.users.showNext()
    }
}
