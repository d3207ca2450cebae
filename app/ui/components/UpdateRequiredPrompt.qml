pragma ComponentBehavior: Bound

import QtQuick
import Tavello

/// Takes the place of the program while its version may no longer be used.
Rectangle {
    id: prompt

    required property string installedVersion
    required property string newVersion
    property bool downloading: false
    /// From 0 to 1, or -1 while the size isn't known.
    property real progress: -1
    property string errorText

    signal updateRequested

    color: Theme.backgroundColor

    Column {
        id: column
        anchors.centerIn: parent
        width: Math.min(440, parent.width - 48)

        component Line: Label {
            width: column.width
            horizontalAlignment: Text.AlignHCenter
            wrapMode: Text.Wrap
        }

        Line {
            text: qsTr("Actualización obligatoria")
            size: 22
            weight: Font.Bold
            Accessible.role: Accessible.Heading
        }
        Line {
            topPadding: 10
            text: qsTr("Esta versión de Tavello ya no está habilitada. Instalá la nueva versión para continuar.")
            lineHeight: 1.4
        }
        Line {
            topPadding: 8
            text: "v" + prompt.installedVersion + " → v" + prompt.newVersion
            size: 12
            color: Theme.mutedTextColor
        }
        Item { width: 1; height: 22 }
        Button {
            anchors.horizontalCenter: parent.horizontalCenter
            visible: !prompt.downloading
            text: qsTr("Actualizar ahora")
            onClicked: prompt.updateRequested()
        }
        Line {
            visible: prompt.downloading
            text: qsTr("Descargando la actualización…")
            size: 13
        }
        Item { width: 1; height: 10; visible: prompt.downloading }
        ProgressBar {
            anchors.horizontalCenter: parent.horizontalCenter
            visible: prompt.downloading
            width: 220
            indeterminate: prompt.progress < 0
            value: prompt.progress
        }
        Line {
            visible: text !== ""
            topPadding: 12
            text: prompt.errorText
            color: Theme.errorTextColor
        }
    }
}
