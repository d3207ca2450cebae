import QtQuick
import Tavello

/// How the uploads go, and which files didn't get there.
Column {
    readonly property bool any: ResourceUploads.busy || ResourceUploads.failures.length > 0

    width: parent?.width ?? 0
    visible: any
    spacing: 12

    Column {
        width: parent.width
        visible: ResourceUploads.busy && ResourceUploads.message === ""
        spacing: 6

        Label {
            width: parent.width
            text: ResourceUploads.count === 1 ? qsTr("Subiendo %1…").arg(ResourceUploads.name)
                : qsTr("Subiendo %1 de %2: %3…").arg(ResourceUploads.number).arg(ResourceUploads.count).arg(ResourceUploads.name)
            size: 13
            color: Theme.mutedTextColor
            elide: Text.ElideMiddle
        }
        ProgressBar {
            width: parent.width
            value: ResourceUploads.progress
        }
    }
    Notice {
        visible: ResourceUploads.message !== ""
        kind: Notice.Warning
        title: ResourceUploads.message
        text: qsTr("%n archivos por subir", "", ResourceUploads.count - ResourceUploads.number + 1)
    }
    Notice {
        readonly property var failures: ResourceUploads.failures
        readonly property int most: 4

        visible: failures.length > 0
        kind: Notice.Error
        title: qsTr("%n archivos no se subieron", "", failures.length)
        text: failures.slice(0, most).join("\n") + (failures.length > most ? "\n" + qsTr("y %n más", "", failures.length - most) : "")

        Button {
            kind: Button.Tonal
            size: 12
            text: qsTr("Reintentar")
            onClicked: ResourceUploads.retry()
        }
        Button {
            kind: Button.Text
            size: 12
            text: qsTr("Descartar")
            onClicked: ResourceUploads.forgetFailures()
        }
    }
}
