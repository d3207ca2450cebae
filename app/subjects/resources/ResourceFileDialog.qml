pragma ComponentBehavior: Bound

import QtQuick
import Tavello

/// Has an instructor choose files of their resources, and upload some first: when accepted, `chosen()` are the ones.
Dialog {
    id: dialog

    /// The course whose folder opens first. When it has none, it is the one at the top with this name.
    property string courseId
    property string folderName
    property alias imagesOnly: picker.imagesOnly
    property alias multiple: picker.multiple

    function chosen(): var {
        return picker.chosen();
    }

    maximumWidth: 720
    title: imagesOnly ? qsTr("Elegir imagen de Recursos") : qsTr("Elegir de Recursos")
    actions: [
        Button {
            kind: Button.Text
            text: qsTr("Cancelar")
            onClicked: dialog.reject()
        },
        Button {
            kind: Button.Outlined
            text: qsTr("Subir aquí")
            icon.name: "upload"
            enabled: picker.reading.loaded && !picker.isReadOnly
            busy: picker.uploading.busy
            onClicked: picker.upload()
        },
        Button {
            text: picker.selected.length > 1 ? qsTr("Agregar (%1)").arg(picker.selected.length) : qsTr("Agregar")
            enabled: dialog.acceptEnabled
            onClicked: dialog.accept()
        }
    ]
    acceptText: qsTr("Agregar")
    acceptEnabled: picker.selected.length > 0 && !picker.uploading.busy && !picker.reading.failure
    Component.onCompleted: picker.start(courseId, folderName)
    onOpened: list.takeFocus()

    ResourcePicker {
        id: picker
    }
    Notice {
        visible: text !== ""
        kind: Notice.Error
        text: picker.uploading.failure
    }
    ResourcePickerList {
        id: list
        picker: picker
        onSettled: dialog.tryAccept()
        listHeight: Math.max(160, Math.min(380, dialog.maximumHeight - 230))
        emptyText: picker.isReadOnly ? qsTr("Acá no hay archivos para elegir.")
            : dialog.imagesOnly ? qsTr("No hay imágenes en esta carpeta. Subí una con \"Subir aquí\".")
            : qsTr("Esta carpeta está vacía. Subí archivos con \"Subir aquí\".")
    }
    ProgressBar {
        width: parent?.width ?? 0
        visible: picker.uploading.busy && picker.progress > 0
        value: picker.progress
    }
}
