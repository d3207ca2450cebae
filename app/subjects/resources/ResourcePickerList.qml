pragma ComponentBehavior: Bound

import QtQuick
import Tavello

/// The open folder of an instructor's resources, and the way through them. Files are ticked, unless it is about folders.
Column {
    id: view

    required property ResourcePicker picker
    property string emptyText: qsTr("Esta carpeta está vacía.")
    property alias listHeight: area.height

    /// Enter on a file: this one, and that is all.
    signal settled

    function takeFocus() {
        list.forceActiveFocus();
    }
    function activate(entry: resourceEntry) {
        if (entry.isFolder) {
            list.currentIndex = 0;
            picker.open(entry.id);
        } else if (!picker.foldersOnly && entry.file.isReady) {
            picker.toggle(entry.id);
        }
    }
    function preview(file: storedFile) {
        Dialogs.showAppDialog(view, previewDialog, {file: file, files: picker.listed()});
    }

    width: parent?.width ?? 0
    spacing: 8

    FolderPath {
        names: [qsTr("Recursos"), ...view.picker.path]
        onChosen: depth => view.picker.goUpTo(depth)
    }
    LoadFailureNotice {
        reading: view.picker.reading
        onRetryRequested: {
            view.takeFocus(); // the button goes
            view.picker.reload();
        }
    }
    Item {
        id: area
        width: parent.width
        height: 340

        FolderList {
            id: list
            anchors.fill: parent
            clip: true
            interactive: false
            model: view.picker.entries
            Accessible.name: qsTr("Archivos")
            onKeyPressed: event => {
                event.accepted = true;
                const entry = currentItem?.row;
                const enters = event.key === Qt.Key_Return || event.key === Qt.Key_Enter;
                if (event.key === Qt.Key_Backspace) {
                    view.picker.goUpTo(view.picker.path.length - 1);
                } else if (event.key === Qt.Key_Right && entry && !entry.isFolder) {
                    currentItem.reachPreview();
                } else if (entry && (enters || event.key === Qt.Key_Space)) {
                    if (!enters || entry.isFolder || !view.picker.selected.includes(entry.id))
                        view.activate(entry);
                    if (enters && !entry.isFolder)
                        view.settled();
                } else {
                    event.accepted = false;
                }
            }

            SmoothWheel {
                flickable: list
            }
            delegate: ItemDelegate {
                id: line

                required property resourceEntry row
                required property int index
                readonly property bool ticked: view.picker.selected.includes(row.id)

                function reachPreview() {
                    eye.forceActiveFocus(Qt.TabFocusReason);
                }

                x: 4
                width: list.width - 8
                implicitHeight: 44
                text: row.name
                subtitle: row.isFolder || row.file.isReady ? "" : qsTr("Procesándose")
                size: 13
                icon.name: row.isFolder ? "folder" : row.file.kind === "picture" ? "image" : "file"
                enabled: row.isFolder || row.file.isReady
                highlighted: ticked
                underKeys: list.activeFocus && list.currentIndex === index && KeyboardUse.active
                focusPolicy: Qt.NoFocus
                Keys.forwardTo: [list]
                Accessible.checkable: !row.isFolder
                Accessible.checked: ticked
                onClicked: {
                    list.currentIndex = index;
                    list.forceActiveFocus(Qt.MouseFocusReason);
                    view.activate(row);
                }

                Label {
                    anchors.verticalCenter: parent.verticalCenter
                    visible: !line.row.isFolder
                    text: line.row.file.sizeText
                    size: 12
                    color: Theme.mutedTextColor
                    Accessible.ignored: true
                }
                IconButton {
                    id: eye
                    anchors.verticalCenter: parent.verticalCenter
                    size: 32
                    visible: !line.row.isFolder
                    focusPolicy: Qt.NoFocus
                    icon.name: "eye"
                    text: qsTr("Vista previa")
                    onClicked: view.preview(line.row.file)
                    // Any key but its own leads back to the list.
                    Keys.onPressed: event => {
                        focus = [Qt.Key_Return, Qt.Key_Enter, Qt.Key_Space].includes(event.key);
                        event.accepted = event.key === Qt.Key_Left;
                    }
                }
                SvgIcon {
                    anchors.verticalCenter: parent.verticalCenter
                    size: 18
                    opacity: line.ticked || line.row.isFolder ? 1 : 0
                    name: line.row.isFolder ? "chevron-right" : "check"
                    color: line.row.isFolder ? Theme.mutedTextColor : Theme.accentTextColor
                }
            }
        }
        BusyIndicator {
            anchors.centerIn: parent
            running: view.picker.reading.busy && !view.picker.reading.loaded
        }
        Label {
            anchors.centerIn: parent
            width: parent.width - 64
            visible: view.picker.reading.loaded && view.picker.count === 0
            horizontalAlignment: Text.AlignHCenter
            text: view.emptyText
            color: Theme.mutedTextColor
            wrapMode: Text.Wrap
        }
    }
    Component {
        id: previewDialog
        FilePreviewDialog {}
    }
}
