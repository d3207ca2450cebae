pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Operator

/// Every institution of the platform. Two letters and Enter open the one that is meant.
ListPage {
    id: page

    function create() {
        Dialogs.showAppDialog(page, creation, {});
    }

    title: qsTr("Instituciones")
    subtitle: qsTr("Gestioná todas las instituciones de Tavello.")
    reading: platform.reading
    failureTitle: qsTr("No se pudieron cargar las instituciones")
    empty: platform.rows.empty
    skeleton: SkeletonTable { rowHeight: 44 }
    emptyView: EmptyState {
        iconName: platform.rows.narrowed ? "search" : "building-2"
        title: platform.rows.narrowed ? qsTr("No se encontraron instituciones para \"%1\".").arg(platform.rows.search.trim()) : qsTr("Todavía no hay instituciones creadas.")
        text: platform.rows.narrowed ? "" : qsTr("Empezá creando la primera.")
        actionText: platform.rows.narrowed ? qsTr("Limpiar") : qsTr("Crear institución")
        onActionRequested: platform.rows.narrowed ? platform.rows.showAll() : page.create()
    }
    actions: Button {
        icon.name: "plus"
        text: qsTr("Crear institución")
        onClicked: page.create()
    }
    above: FilterBar {
        list: platform.rows
        filtered: false // the field's own cross does that

        SearchField {
            list: platform.rows
            placeholderText: qsTr("Buscar por nombre o ID…")
            onAccepted: {
                if (text.trim() && platform.rows.count > 0)
                    table.open(platform.first());
            }
            Keys.onDownPressed: table.go(0)
            Component.onCompleted: forceActiveFocus()
        }
    }
    onRetryRequested: platform.reload()

    InstitutionsScreenState {
        id: platform
    }
    InstitutionStatusActions {
        id: status
        onTried: platform.reload()
        onPaymentMissing: id => HomeShell.open("master_institution", {institutionId: id, atPlan: true})
    }
    Component {
        id: creation

        CreateInstitutionDialog {
            onTried: institutionId => {
                if (institutionId)
                    HomeShell.open("master_institution", {institutionId: institutionId});
                else
                    platform.reload();
            }
        }
    }
    ListMemory {
        list: platform.rows
        view: table
    }
    DataTable {
        id: table
        anchors.fill: parent
        model: platform.rows
        onOpened: row => HomeShell.open("master_institution", {institutionId: row.id})
        menu: RowMenu {
            id: menu

            MenuItem {
                icon.name: "eye"
                text: qsTr("Ver detalle")
                onTriggered: table.open(menu.row)
            }
            MenuItem {
                icon.name: menu.row.active ? "pause" : "play"
                text: menu.row.active ? qsTr("Suspender") : qsTr("Reactivar")
                enabled: !menu.row.runsPlatform || !menu.row.active
                toolTip: enabled ? "" : qsTr("Las operadoras no se pueden suspender. Reactivarlas sí.")
                onTriggered: menu.row.active ? status.suspend(menu.row.id, menu.row.name) : status.resume(menu.row.id, menu.row.name)
            }
            MenuSeparator {}
            MenuItem {
                icon.name: "lock"
                danger: true
                text: qsTr("Cerrar institución")
                enabled: !menu.row.runsPlatform
                toolTip: enabled ? "" : qsTr("Las operadoras no se pueden cerrar.")
                onTriggered: status.close(menu.row.id, menu.row.name, menu.row.publicId, menu.row.admins)
            }
        }

        TextColumn {
            title: qsTr("Nombre")
            strong: true
            sortKey: "name"
            text: row => row.name
            icon: row => row.runsPlatform ? "shield-check" : ""
        }
        TextColumn {
            title: qsTr("ID")
            width: 110
            sortKey: "number"
            text: row => row.publicId
        }
        TextColumn {
            title: qsTr("Plan")
            width: 200
            sortKey: "planCode"
            text: row => {
                if (row.runsPlatform)
                    return qsTr("Operadora");
                if (row.planCode === "")
                    return qsTr("Sin plan");
                return PlatformPlanCatalogue.names[row.planCode] ?? row.planCode;
            }
        }
        TableColumn {
            title: qsTr("Admins")
            width: 90
            alignment: Qt.AlignRight
            sortKey: "admins"
            text: row => row.admins
            cell: Label {
                required property var row

                text: Theme.evenDigits(String(row.admins))
                size: 13
                horizontalAlignment: Text.AlignRight
                Accessible.ignored: true
                color: row.admins === 0 ? Theme.errorTextColor : Theme.mutedTextColor
            }
        }
        BadgeColumn {
            title: qsTr("Estado")
            width: 140
            sortKey: "status"
            kind: "institution"
            code: row => row.status
        }
        DateColumn {
            title: qsTr("Creada")
            sortKey: "createdAt"
            text: row => row.createdDay
        }
    }
}
