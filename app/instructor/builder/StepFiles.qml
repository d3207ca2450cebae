pragma ComponentBehavior: Bound

import QtQuick
import Tavello

/// The files and folders that students get with a step or with the course, by the keys of a step's settings.
Column {
    id: files

    property var settings: ({})
    property bool editable: false
    property string title

    signal edited(changes: var)

    readonly property var entries: [
        ...(settings.folders ?? []).map(folder => ({id: folder.folder_id, name: folder.name, icon: "folder", key: "folders", idKey: "folder_id"})),
        ...(settings.files ?? []).map(file => ({id: file.file_id, name: file.name, icon: "file", key: "files", idKey: "file_id"}))
    ]

    function add(chosen: var) {
        const known = settings.files ?? [];
        const added = chosen.filter(file => !known.some(other => other.file_id === file.id)).map(file => ({file_id: file.id, name: file.name, size: file.size}));
        if (added.length)
            edited({files: [...known, ...added]});
    }
    function remove(entry: var) {
        edited({[entry.key]: settings[entry.key].filter(other => other[entry.idKey] !== entry.id)});
    }

    width: parent?.width ?? 0
    spacing: 8

    Label {
        text: files.title
        size: 13
        weight: Font.Medium
    }
    Repeater {
        model: files.entries

        Item {
            id: row

            required property var modelData

            width: files.width
            height: 40

            SvgIcon {
                anchors.verticalCenter: parent.verticalCenter
                size: 18
                name: row.modelData.icon
                color: Theme.mutedTextColor
            }
            Label {
                x: 30
                anchors.verticalCenter: parent.verticalCenter
                width: parent.width - x - 44
                text: row.modelData.name
                elide: Text.ElideMiddle
            }
            IconButton {
                anchors.right: parent.right
                anchors.verticalCenter: parent.verticalCenter
                visible: files.editable
                icon.name: "x"
                text: qsTr("Quitar %1").arg(row.modelData.name)
                onClicked: files.remove(row.modelData)
            }
            Divider {
                anchors.bottom: parent.bottom
                width: parent.width
            }
        }
    }
    Label {
        visible: files.entries.length === 0 && !files.editable
        text: qsTr("Sin archivos")
        color: Theme.mutedTextColor
    }
    Button {
        visible: files.editable
        kind: Button.Outlined
        size: 13
        text: qsTr("Agregar archivos")
        icon.name: "paperclip"
        onClicked: {
            const dialog = Dialogs.showAppDialog(files, Qt.createComponent(Navigator.urlOf("StoredFilesDialog.qml")), {});
            dialog.accepted.connect(() => files.add(dialog.chosen));
        }
    }
}
