pragma ComponentBehavior: Bound

import QtQuick
import Tavello

/// Has an instructor choose a folder of their resources: when accepted, `folderId` is the one.
Dialog {
    id: dialog

    /// Those that can't be chosen again.
    property var taken: []
    readonly property alias folderId: picker.folderId
    readonly property alias folderName: picker.folderName
    /// What the folder holds now, with those inside it.
    readonly property alias fileCount: picker.folderFiles
    readonly property alias fileSize: picker.folderSize

    maximumWidth: 720
    title: qsTr("Elegir carpeta de Recursos")
    acceptText: qsTr("Usar esta carpeta")
    acceptEnabled: folderId !== "" && !taken.includes(folderId) && !picker.reading.busy
    Component.onCompleted: picker.start("", "")
    onOpened: list.takeFocus()

    ResourcePicker {
        id: picker
        foldersOnly: true
    }
    ResourcePickerList {
        id: list
        picker: picker
        listHeight: Math.max(160, Math.min(360, dialog.maximumHeight - 260))
        emptyText: picker.folderId ? qsTr("Esta carpeta está vacía.") : qsTr("Todavía no tenés carpetas en Recursos.")
    }
    Label {
        width: parent?.width ?? 0
        size: 13
        color: Theme.mutedTextColor
        elide: Text.ElideMiddle
        text: {
            if (!picker.folderId)
                return qsTr("Abrí la carpeta que querés usar.");
            if (dialog.taken.includes(picker.folderId))
                return qsTr("Esta carpeta ya está en el paso.");
            const files = picker.folderFiles;
            const inside = files ? qsTr("%n archivos", "", files) + " · " + picker.folderSize : qsTr("Vacía");
            return qsTr("%2: %1, con sus subcarpetas.").arg(inside).arg(picker.folderName);
        }
    }
}
