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
        button: RowButton {
            id: repair

            readonly property bool working: place.users.repairing.includes(row.id)

            visible: row.hasLibrary && !row.libraryWorks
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
                text: qsTr("Cuota de storage")
                toolTip: enabled ? "" : qsTr("Solo instructores")
                onTriggered: place.showQuota(menu.row)
            }
            MenuItem {
                visible: menu.row.hasLibrary && !menu.row.libraryWorks
                enabled: !place.users.repairing.includes(menu.row.id)
                icon.name: "wrench"
                text: qsTr("Reparar biblioteca")
                onTriggered: place.users.repairLibrary(menu.row)
            }
        }

        PersonColumn {
            title: qsTr("Nombre")
            width: 260
            text: row => row.name
            note: row => row.email
            picture: row => row.avatarUrl
        }
        TextColumn {
            title: qsTr("Rol")
            width: 120
            text: row => row.roleText
            note: row => row.furtherRoles > 0 ? qsTr("+%n roles", "", row.furtherRoles) : ""
        }
        TextColumn {
            title: qsTr("Instituciones")
            text: row => row.institutions.slice(0, 3).join(", ")
            note: row => row.institutions.length > 3 ? qsTr("+%1 más").arg(row.institutions.length - 3) : ""
        }
        BadgeColumn {
            title: qsTr("Estado")
            width: 120
            kind: "account"
            code: row => row.standing
        }
        TableColumn {
            id: presence

            title: qsTr("Conexión")
            width: 168
            text: row => row.online ? qsTr("En línea") : PastTime.ago(row.lastSeen) || qsTr("Nunca")
            cell: TextCell {
                id: seen

                required property var row

                text: presence.textOf(row)
                note: row.sessionText ? qsTr("Sesión: %1").arg(row.sessionText) : ""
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
            width: 200
            text: row => row.appVersion ? "v" + row.appVersion : row.device ? qsTr("Sin versión") : ""
            note: row => row.device
        }
        TextColumn {
            title: qsTr("Ubicación")
            width: 160
            text: row => row.place
        }
        BadgeColumn {
            title: qsTr("Biblioteca")
            width: 120
            kind: "library"
            code: row => !row.hasLibrary ? "" : place.users.repairing.includes(row.id) ? "repairing" : row.libraryWorks ? "works" : "broken"
        }
    }
    Pager {
        before: place.users.page.before
        count: place.users.page.count
        total: place.users.page.total
        busy: place.users.reading.busy
        onPreviousRequested: place.users.showPrevious()
        onNextRequested: place.users.showNext()
    }
}
