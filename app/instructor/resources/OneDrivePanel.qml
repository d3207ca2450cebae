pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Instructor

/// Connects the cloud drive, and says how the copying from it goes.
Row {
    id: panel

    readonly property oneDriveConnection connection: state.connection

    readonly property string problem: state.changing.failure

    onProblemChanged: {
        if (problem !== "")
            SnackBars.show(problem, SnackBars.Error);
    }

    function chooseFolder() {
        Dialogs.showAppDialog(panel, folderDialog, {});
    }
    function changeFolder() {
        if (!connection.hasFolder)
            return chooseFolder();
        Dialogs.ask(panel, {
            title: qsTr("Cambiar la carpeta de OneDrive"),
            text: qsTr("Se deja de copiar \"%1\". Lo copiado que usa algún curso queda en Recursos como archivo normal; lo demás se quita de Recursos. En tu OneDrive no se borra nada.").arg(connection.folder),
            acceptText: qsTr("Elegir otra")
        }, () => Qt.callLater(chooseFolder));
    }
    function disconnectDrive() {
        Dialogs.ask(panel, {
            title: qsTr("Desconectar OneDrive"),
            text: qsTr("Tavello deja de leer tu OneDrive. Lo copiado que usa algún curso queda en Recursos como archivo normal; lo demás se quita de Recursos. En tu OneDrive no se borra nada."),
            acceptText: qsTr("Desconectar"),
            danger: true,
            progress: Qt.binding(() => state.disconnecting)
        }, () => state.disconnectDrive());
    }

    height: 36
    visible: state.loaded || state.failure !== ""
    spacing: 8

    component Line: Label {
        anchors.verticalCenter: parent?.verticalCenter
        visible: text !== ""
        size: 13
        lineHeight: 1
        wrapMode: Text.Wrap
        maximumLineCount: 2
        elide: Text.ElideRight
    }
    component Act: Button {
        height: 36
        size: 13
        kind: Button.Outlined
    }

    OneDrivePanelState {
        id: state
        onSignedIn: {
            if (!connection.hasFolder)
                panel.chooseFolder();
        }
        onSignInOpened: Dialogs.showAppDialog(panel, signInDialog, {})
    }
    Line {
        text: state.failure ? qsTr("No se pudo leer el estado de OneDrive.") : ""
        color: Theme.mutedTextColor
    }
    Act {
        visible: state.failure !== ""
        text: qsTr("Reintentar")
        onClicked: state.refresh()
    }
    SvgIcon {
        anchors.verticalCenter: parent.verticalCenter
        visible: state.connected
        size: 18
        name: panel.connection.needsReconnect ? "alert-triangle" : "folder-sync"
        color: panel.connection.needsReconnect ? Theme.readable(Theme.warningColor) : Theme.accentTextColor
    }
    Line {
        width: Math.min(implicitWidth, 240)
        text: !state.connected ? ""
            : panel.connection.needsReconnect ? qsTr("OneDrive pide volver a conectar")
            : panel.connection.hasFolder ? "OneDrive · " + panel.connection.folder : qsTr("OneDrive conectado")
        weight: Font.DemiBold

        ToolTip {
            text: panel.connection.account
        }
    }
    Act {
        visible: state.loaded && (!state.connected || panel.connection.needsReconnect)
        text: state.connected ? qsTr("Volver a conectar") : qsTr("Conectar OneDrive")
        icon.name: state.connected ? "" : "folder-sync"
        busy: state.changing.busy
        onClicked: state.connectDrive()
    }
    Row {
        anchors.verticalCenter: parent.verticalCenter
        visible: state.connected && !panel.connection.needsReconnect
        spacing: 8

        BusyIndicator {
            anchors.verticalCenter: parent.verticalCenter
            visible: state.syncing
            size: 16
        }
        Line {
            text: !state.syncing ? "" : state.underWay > 0 ? qsTr("Sincronizando %1…").arg(state.underWay) : qsTr("Revisando…")
            color: Theme.mutedTextColor
        }
        Line {
            width: Math.min(implicitWidth, 240)
            text: state.syncing || state.skippedCount > 0 ? "" : panel.connection.failure
            color: Theme.readable(Theme.warningColor)
        }
        Act {
            visible: !state.syncing && state.skippedCount > 0
            kind: Button.Text
            text: qsTr("%n sin sincronizar", "", state.skippedCount)
            onClicked: Dialogs.showAppDialog(panel, skippedDialog, {groups: state.skipped()})
        }
        Act {
            visible: !panel.connection.hasFolder
            text: qsTr("Elegir carpeta")
            enabled: !state.changing.busy
            onClicked: panel.chooseFolder()
        }
        IconButton {
            icon.name: "more-vertical"
            text: qsTr("Opciones de OneDrive")
            waiting: state.changing.busy
            onClicked: menu.open()

            Menu {
                id: menu
                MenuItem {
                    visible: panel.connection.hasFolder
                    enabled: !state.syncing
                    icon.name: "refresh-cw"
                    text: qsTr("Sincronizar ahora")
                    onTriggered: state.sync()
                }
                MenuItem {
                    visible: state.skippedCount > 0
                    icon.name: "list"
                    text: qsTr("Ver lo que no se sincronizó")
                    onTriggered: Dialogs.showAppDialog(panel, skippedDialog, {groups: state.skipped()})
                }
                MenuItem {
                    icon.name: "folder"
                    text: panel.connection.hasFolder ? qsTr("Cambiar carpeta") : qsTr("Elegir carpeta")
                    onTriggered: panel.changeFolder()
                }
                MenuItem {
                    danger: true
                    icon.name: "log-out"
                    text: qsTr("Desconectar")
                    onTriggered: panel.disconnectDrive()
                }
            }
        }
    }

    Component {
        id: signInDialog
        OneDriveSignInDialog {
            panel: state
        }
    }
    Component {
        id: folderDialog
        OneDriveFolderDialog {
            onFolderChosen: name => {
                SnackBars.show(qsTr("Carpeta elegida: %1. Empieza la copia a Recursos.").arg(name));
                state.refresh();
            }
        }
    }
    Component {
        id: skippedDialog
        OneDriveSkippedDialog {}
    }
}
