import Tavello

FileDialog {
    readonly property url selectedFolder: selectedFile

    fileMode: FileDialogState.OpenFolder
}
