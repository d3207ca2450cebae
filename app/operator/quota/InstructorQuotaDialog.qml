import QtQuick
import Tavello
import Tavello.Operator

/// An instructor's room for files and videos, where the operator can give them another one.
Dialog {
    id: dialog

    required property string instructorId
    required property string instructorName
    readonly property storageQuota quota: storage.quota

    component Line: Row {
        property string label
        property alias value: figure.text
        property alias color: figure.color
        default property alias more: place.data

        width: parent?.width ?? 0
        spacing: 8

        Label {
            width: Theme.textSize(130)
            text: parent.label
            size: 13
            color: Theme.mutedTextColor
        }
        Label {
            id: figure
            size: 13
            weight: Font.DemiBold
        }
        Row {
            id: place
        }
    }

    iconName: "hard-drive"
    title: qsTr("Cuota de almacenamiento")
    text: instructorName
    acceptText: storage.reading.loaded ? qsTr("Guardar") : ""
    rejectText: qsTr("Cerrar")
    closeOnAccept: false
    busy: storage.saving.busy
    failure: storage.saving.failure
    unsaved: storage.unsaved
    onAccepted: storage.save()
    Component.onCompleted: storage.reload()

    InstructorQuotaState {
        id: storage
        instructorId: dialog.instructorId
    }
    BusyIndicator {
        anchors.horizontalCenter: parent?.horizontalCenter
        visible: storage.reading.busy && !storage.reading.loaded
        running: visible
    }
    LoadFailureNotice {
        title: qsTr("No se pudo leer la cuota.")
        reading: storage.reading
        onRetryRequested: storage.reload()
    }
    Column {
        width: parent?.width ?? 0
        visible: storage.reading.loaded
        spacing: 8

        Line {
            label: qsTr("Cuota vigente")
            value: InstructorStorageStore.format(dialog.quota.bytes)

            Badge {
                kind: "quota"
                code: dialog.quota.source
                iconName: ""
            }
        }
        Line {
            label: qsTr("Consumo actual")
            value: InstructorStorageStore.format(dialog.quota.usedBytes)
            color: dialog.quota.bytes < dialog.quota.usedBytes ? Theme.errorTextColor : Theme.textColor
        }
        Line {
            visible: dialog.quota.videoBytes > 0
            label: qsTr("  · de video")
            value: InstructorStorageStore.format(dialog.quota.videoBytes)
        }
    }
    Column {
        width: parent?.width ?? 0
        visible: storage.reading.loaded
        spacing: 12

        Label {
            text: qsTr("Override")
            weight: Font.Bold
            Accessible.role: Accessible.Heading
        }
        Label {
            width: parent.width
            text: (dialog.quota.hasPublished ? qsTr("Reemplaza al default y no respeta el escalón por publicar: la cuota negociada rige tal cual. Dejalo vacío para volver al default (%1, ya publicó).")
                                           : qsTr("Reemplaza al default y no respeta el escalón por publicar: la cuota negociada rige tal cual. Dejalo vacío para volver al default (%1, sin publicar).")).arg(InstructorStorageStore.format(dialog.quota.defaultBytes))
            size: 13
            color: Theme.mutedTextColor
            wrapMode: Text.Wrap
        }
        Row {
            spacing: 8

            TextField {
                id: field
                width: 160
                enabled: !storage.saving.busy
                label: qsTr("Cuota en GB")
                placeholderText: qsTr("Sin override")
                text: storage.text
                maximumLength: 20
                validator: RegularExpressionValidator { regularExpression: /[0-9.,]*/ }
                errorText: storage.refused ? qsTr("Ingresá un número de GB mayor que cero.") : ""
                onTextEdited: storage.text = text
            }
            Button {
                y: field.topInset
                visible: dialog.quota.negotiated
                kind: Button.Text
                waiting: storage.saving.busy
                text: qsTr("Volver al default")
                onClicked: storage.returnToDefault()
            }
        }
        Notice {
            visible: storage.tooSmall
            kind: Notice.Warning
            text: qsTr("Esa cuota queda por debajo de lo que ya ocupa (%1). No se borra nada ni se le corta el acceso: solo si la superan sus archivos, sin contar los videos, no puede subir más archivos hasta liberar espacio.").arg(InstructorStorageStore.format(dialog.quota.usedBytes))
        }
    }
}
