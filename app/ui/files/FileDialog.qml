import Tavello

/// Picks files, or where to save one. For desktops without a file dialog of their own.
Dialog {
    id: control

    property alias fileMode: dialogState.fileMode
    property alias nameFilters: dialogState.nameFilters
    property alias currentFolder: dialogState.currentFolder
    property alias selectedFile: dialogState.selectedFile
    property alias selectedFiles: dialogState.selectedFiles

    function tryAccept() {
        browser.accept();
    }

    maximumWidth: 720
    acceptText: fileMode === FileDialogState.SaveFile ? qsTr("Guardar") : fileMode === FileDialogState.OpenFolder ? qsTr("Elegir carpeta") : qsTr("Abrir")
    acceptEnabled: browser.complete
    unsaved: false
    onOpened: browser.takeFocus()

    FileBrowser {
        id: browser
        width: parent.width
        height: Math.min(460, control.maximumHeight - 160)
        dialog: FileDialogState {
            id: dialogState
            onAccepted: control.accept()
        }
    }
}
