pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Instructor

/// Has an instructor choose among the files that they keep. When accepted, `chosen` are those.
Dialog {
    id: dialog

    property alias picturesOnly: files.picturesOnly
    property var chosen: []

    function toggle(file: storedFile) {
        const others = chosen.filter(other => other.id !== file.id);
        chosen = others.length < chosen.length ? others : picturesOnly ? [file] : [...chosen, file];
    }

    maximumWidth: 720
    title: picturesOnly ? qsTr("Elegir una imagen") : qsTr("Elegir archivos de Recursos")
    acceptText: qsTr("Agregar")
    acceptEnabled: chosen.length > 0
    onOpened: search.forceActiveFocus()

    StoredFilesDialogState {
        id: files
    }
    SearchField {
        id: search
        placeholderText: qsTr("Buscar por nombre…")
        onSettled: text => files.query = text
        Keys.onDownPressed: list.forceActiveFocus()
    }
    LoadFailureNotice {
        width: parent.width
        reading: files.reading
        onRetryRequested: files.reload()
    }
    Item {
        width: parent.width
        height: 320

        BusyIndicator {
            anchors.centerIn: parent
            visible: files.reading.busy && !files.reading.loaded
        }
        EmptyState {
            anchors.centerIn: parent
            visible: files.reading.loaded && list.count === 0
            iconName: "folder"
            title: search.text ? qsTr("Ningún archivo tiene ese nombre") : qsTr("Todavía no tenés archivos en Recursos")
        }
        ListView {
            id: list
            anchors.fill: parent
            model: files.files
            delegate: ItemDelegate {
                id: row

                required property storedFile row
                readonly property bool on: dialog.chosen.some(file => file.id === row.row.id)

                width: ListView.view.width
                text: row.row.name
                subtitle: row.row.sizeText
                icon.name: row.row.kind === "picture" ? "image" : "file"
                highlighted: on
                Accessible.checkable: true
                Accessible.checked: on
                onClicked: dialog.toggle(row.row)

                SvgIcon {
                    visible: row.on
                    size: 16
                    name: "check"
                    color: Theme.accentTextColor
                }
            }
        }
    }
}
