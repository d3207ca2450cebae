pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Operator

/// Who administers an institution. The operator gives and takes that.
Column {
    id: tab

    property institutionDetail detail

    signal reloadRequested

    signal askToRemove(admin: institutionAdmin)
    onAskToRemove: admin => {
        // Somebody else may remove the others while it asks.
        const last = () => tab.detail.isLastAdmin(admin.id);
        if (detail.runsPlatform && last()) {
            SnackBars.show(qsTr("No podés dejar %1 sin admin — es la institución operadora.").arg(detail.name), SnackBars.Error);
            return;
        }
        Dialogs.ask(tab, {
            title: qsTr("Remover admin"),
            text: Qt.binding(() => last() ? qsTr("%1 es el último admin activo. La institución quedará sin admins. ¿Continuar?").arg(admin.email)
                : qsTr("¿Remover a %1 como admin de la institución?").arg(admin.email)),
            acceptText: qsTr("Remover"),
            danger: true,
            progress: Qt.binding(() => team.removing)
        }, () => team.remove(admin, last()));
    }

    width: parent?.width ?? 0
    spacing: 16

    InstitutionAdminsState {
        id: team
        detail: tab.detail
        onTried: tab.reloadRequested()
    }
    Component {
        id: newAdmin

        AssignAdminDialog {
            institutionId: tab.detail.id
            onTried: tab.reloadRequested()
        }
    }
    Item {
        width: parent.width
        height: assign.height

        Label {
            anchors.verticalCenter: parent.verticalCenter
            width: parent.width - assign.width - 12
            text: qsTr("Admins asignados")
            size: 16
            weight: Font.Bold
            elide: Text.ElideRight
            Accessible.role: Accessible.Heading
        }
        Button {
            id: assign
            anchors.right: parent.right
            icon.name: "user-plus"
            text: qsTr("Asignar nuevo admin")
            onClicked: Dialogs.showAppDialog(tab, newAdmin, {})
        }
    }
    EmptyState {
        visible: team.admins.empty
        iconName: "users"
        title: qsTr("Esta institución no tiene admins activos.")
        text: qsTr("Asigná uno para que pueda operar.")
    }
    DataTable {
        visible: !team.admins.empty
        model: team.admins
        opens: () => false
        button: RowButton {
            icon.name: "user-minus"
            text: qsTr("Remover")
            onClicked: tab.askToRemove(row)
        }

        PersonColumn {
            title: qsTr("Nombre")
            sortKey: "name"
            text: row => row.name || row.email
            note: row => row.name ? row.email : ""
        }
        TextColumn {
            title: qsTr("Miembro desde")
            width: 200
            sortKey: "joinedAt"
            text: row => row.joinedDay
        }
    }
}
