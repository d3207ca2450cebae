pragma ComponentBehavior: Bound

import QtQuick
import Tavello

/// The person's folders, and what is in the open one.
Item {
    id: browser

    required property FileDialogState dialog
    readonly property bool saving: dialog.fileMode === FileDialogState.SaveFile
    readonly property var selection: dialog.selection
    /// Whether there is something to go on with.
    readonly property bool complete: saving ? name.text.trim() !== "" : selection.length > 0 || dialog.fileMode === FileDialogState.OpenFolder

    function takeFocus() {
        if (!saving)
            return files.forceActiveFocus();
        name.forceActiveFocus();
        name.select(0, name.text.lastIndexOf("."));
    }
    function accept() {
        name.errorText = dialog.accept();
    }
    function activate(row: int) {
        name.errorText = dialog.activate(row);
    }
    function goUp() {
        dialog.open(dialog.folder + "/..");
    }

    implicitHeight: 440
    Component.onCompleted: dialog.list()

    Connections {
        target: browser.dialog
        function onListed(row: int) {
            path.errorText = "";
            files.currentIndex = row;
            files.positionViewAtIndex(row, ListView.Contain);
        }
    }

    IconButton {
        id: up
        size: Theme.controlHeight
        steps: true
        icon.name: "arrow-up"
        text: qsTr("Carpeta superior")
        enabled: browser.dialog.folder !== "/"
        onClicked: browser.goUp()
    }
    TextField {
        id: path
        anchors.left: up.right
        anchors.leftMargin: 8
        anchors.right: filter.visible ? filter.left : parent.right
        anchors.rightMargin: filter.visible ? 8 : 0
        Accessible.name: qsTr("Carpeta")
        text: browser.dialog.folder
        onTextEdited: errorText = ""
        Keys.onReturnPressed: go()
        Keys.onEnterPressed: go()

        function go() {
            errorText = browser.dialog.acceptTyped(text);
            if (errorText === "")
                files.forceActiveFocus();
        }
    }
    ComboBox {
        id: filter
        anchors.right: parent.right
        width: 180
        visible: count > 1
        Accessible.name: qsTr("Tipo de archivo")
        model: browser.dialog.nameFilters
        onActivated: index => browser.dialog.list(index)
    }

    Item {
        anchors.top: path.bottom
        anchors.topMargin: 12
        anchors.bottom: name.visible ? name.top : parent.bottom
        anchors.bottomMargin: name.visible ? 12 : 0
        width: parent.width

        FolderList {
            id: places
            width: 180
            height: parent.height
            Accessible.name: qsTr("Lugares")
            model: browser.dialog.places
            delegate: ItemDelegate {
                required property folderEntry modelData

                x: 4
                width: places.width - 8
                text: modelData.name
                icon.name: modelData.icon
                size: 13
                highlighted: browser.dialog.folder === modelData.path
                focusPolicy: Qt.NoFocus
                onClicked: browser.dialog.open(modelData.path)
            }
        }
        FolderList {
            id: files

            property string typed

            anchors.left: places.right
            anchors.leftMargin: 12
            anchors.right: parent.right
            height: parent.height
            Accessible.name: qsTr("Archivos")
            model: browser.dialog.entries
            onMoved: modifiers => {
                if (!(modifiers & Qt.ControlModifier))
                    browser.dialog.select(currentIndex, modifiers);
            }
            Keys.onReturnPressed: browser.activate(currentIndex)
            Keys.onEnterPressed: browser.activate(currentIndex)
            onKeyPressed: event => {
                event.accepted = true;
                if (event.key === Qt.Key_Backspace)
                    browser.goUp();
                else if (event.matches(StandardKey.SelectAll))
                    browser.dialog.selectAll();
                else if (event.key === Qt.Key_Space && !typing.running)
                    browser.dialog.select(currentIndex, Qt.ControlModifier);
                else if (event.text >= " " && !(event.modifiers & (Qt.ControlModifier | Qt.AltModifier)))
                    find(event.text);
                else
                    event.accepted = false;
            }

            function find(letter: string) {
                typed = (typing.running ? typed : "") + letter;
                typing.restart();
                const row = browser.dialog.find(typed);
                if (row >= 0) {
                    currentIndex = row;
                    browser.dialog.select(row);
                }
            }

            Timer {
                id: typing
                interval: 1000
            }
            delegate: ItemDelegate {
                id: entry

                required property folderEntry row
                required property int index

                x: 4
                width: files.width - 8
                implicitHeight: Math.max(44, implicitContentHeight + topPadding + bottomPadding)
                leftPadding: 17
                spacing: 19
                text: row.name
                icon.name: row.icon
                size: 13
                highlighted: browser.selection.includes(row.path)
                focusPolicy: Qt.NoFocus
                Keys.forwardTo: [files]
                Accessible.description: row.size + " " + row.modified
                onClicked: {
                    files.currentIndex = index;
                    files.forceActiveFocus(Qt.MouseFocusReason);
                    browser.dialog.click(index);
                }
                onDoubleClicked: browser.activate(index)

                Label {
                    text: entry.row.size
                    size: 12
                    color: Theme.mutedTextColor
                    Accessible.ignored: true
                }
                Label {
                    width: 76
                    horizontalAlignment: Text.AlignRight
                    text: entry.row.modified
                    size: 12
                    color: Theme.mutedTextColor
                    Accessible.ignored: true
                }
                Rectangle {
                    parent: entry
                    z: 1
                    x: 8
                    anchors.verticalCenter: parent.verticalCenter
                    width: 36
                    height: 36
                    visible: picture.status === NetworkImage.Ready
                    color: Theme.fieldFillColor

                    NetworkImage {
                        id: picture
                        anchors.fill: parent
                        localFile: entry.row.picture
                    }
                }
            }

            Label {
                parent: files
                anchors.centerIn: parent
                width: parent.width - 48
                horizontalAlignment: Text.AlignHCenter
                text: browser.dialog.loading ? "" : browser.dialog.note
                color: Theme.mutedTextColor
                wrapMode: Text.Wrap
            }
        }
    }
    TextField {
        id: name
        anchors.bottom: parent.bottom
        width: parent.width
        visible: browser.saving
        label: qsTr("Nombre")
        text: browser.dialog.name
        onTextEdited: browser.dialog.name = text
    }
}
