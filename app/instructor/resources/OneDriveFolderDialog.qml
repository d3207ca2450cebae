pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Instructor

/// Has the person choose the folder of their cloud drive that is copied.
Dialog {
    id: dialog

    signal folderChosen(name: string)

    readonly property string shortName: drive.folder.length > 24 ? drive.folder.slice(0, 23) + "…" : drive.folder

    maximumWidth: 560
    title: qsTr("Elegí la carpeta de OneDrive")
    text: qsTr("Tavello solo lee esa carpeta y lo que tiene adentro. Nunca escribe ni borra en tu OneDrive.")
    acceptText: drive.isTop ? qsTr("Usar todo OneDrive") : qsTr("Usar \"%1\"").arg(shortName)
    acceptEnabled: drive.reading.loaded
    busy: drive.choosing.busy
    closeOnAccept: false
    onAccepted: drive.choose()
    onOpened: list.forceActiveFocus()

    OneDriveFolders {
        id: drive
        onChosen: name => {
            dialog.folderChosen(name);
            dialog.close();
        }
    }
    FolderPath {
        names: drive.path
        enabled: !drive.reading.busy
        onChosen: depth => drive.goUpTo(depth)
    }
    Notice {
        visible: text !== ""
        kind: Notice.Error
        text: drive.choosing.failure
    }
    LoadFailureNotice {
        reading: drive.reading
        onRetryRequested: {
            drive.reload();
            list.forceActiveFocus();
        }
    }
    FolderList {
        id: list
        width: parent?.width ?? 0
        height: Math.max(140, Math.min(300, dialog.maximumHeight - 300))
        clip: true
        interactive: false
        model: drive.folders
        Accessible.name: dialog.title
        onKeyPressed: event => {
            event.accepted = true;
            if (event.key === Qt.Key_Space && drive.folders[currentIndex])
                drive.open(drive.folders[currentIndex]);
            else if (event.key === Qt.Key_Backspace && drive.path.length > 1)
                drive.goUpTo(drive.path.length - 2);
            else
                event.accepted = false;
        }

        SmoothWheel {
            flickable: list
        }
        delegate: ItemDelegate {
            id: line

            required property oneDriveFolder modelData
            required property int index

            x: 4
            width: list.width - 8
            text: modelData.name
            icon.name: "folder"
            size: 13
            focusPolicy: Qt.NoFocus
            underKeys: list.activeFocus && list.currentIndex === index && KeyboardUse.active
            onClicked: drive.open(modelData)

            Label {
                anchors.verticalCenter: parent.verticalCenter
                text: line.modelData.children
                size: 12
                color: Theme.mutedTextColor
                Accessible.ignored: true
            }
            SvgIcon {
                anchors.verticalCenter: parent.verticalCenter
                size: 16
                name: "chevron-right"
                color: Theme.mutedTextColor
            }
        }

        BusyIndicator {
            parent: list
            anchors.centerIn: parent
            running: drive.reading.busy
        }
        Label {
            parent: list
            anchors.centerIn: parent
            width: parent.width - 48
            visible: drive.reading.loaded && drive.folders.length === 0
            horizontalAlignment: Text.AlignHCenter
            text: drive.fileCount > 0 ? qsTr("Esta carpeta no tiene subcarpetas. Tiene %n archivos.", "", drive.fileCount) : qsTr("Esta carpeta está vacía.")
            color: Theme.mutedTextColor
            wrapMode: Text.Wrap
        }
    }
    Label {
        visible: drive.isCut
        text: qsTr("Se muestran las primeras 1000.")
        size: 12
        color: Theme.mutedTextColor
    }
}
