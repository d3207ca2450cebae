import Tavello

/// Picks files, or where to save one. For desktops without a file dialog of their own.
Dialog {
    id: control

    property alias fileMode: dialogState.fileMode
    property alias nameFilters: dialogState.nameFilters
    property alias currentFolder: dialogState.currentFolder
    property alias selectedFile: dialogState.selectedFile
    property alias selectedFiles: dialogState.selectedFiles

    maximumWidth: 720
    onOpened: browser.takeFocus()

    actions: [
        Button {
            text: control.fileMode === FileDialogState.SaveFile ? qsTr("Guardar") : control.fileMode === FileDialogState.OpenFolder ? qsTr("Elegir carpeta") : qsTr("Abrir")
            enabled: browser.complete
            onClicked: browser.accept()
        },
        Button {
            text: qsTr("Cancelar")
            kind: Button.Text
            onClicked: control.reject()
        }
    ]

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
