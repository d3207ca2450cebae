import QtQuick
import Tavello

/// Plays a voice note. Its file is fetched when it is played first.
Rectangle {
    id: player

    required property storedFile file
    required property FileDownloads downloads
    readonly property string failure: state.starting.failure

    implicitWidth: 360
    implicitHeight: 52
    radius: height / 2
    color: "transparent"
    border.width: 1
    border.color: Theme.outlineColor
    Accessible.role: Accessible.Grouping
    Accessible.name: qsTr("Nota de voz")

    VoiceNoteState {
        id: state
        fileId: player.file.id
        fileName: player.file.name
    }
    Button {
        id: button
        x: 6
        anchors.verticalCenter: parent.verticalCenter
        width: 40
        height: 40
        horizontalPadding: 0
        busy: state.starting.busy
        icon.name: state.playing ? "pause" : "play"
        Accessible.name: state.playing ? qsTr("Pausar") : qsTr("Reproducir")
        onClicked: state.playing ? state.pause() : state.play()

        background: ClickSurface {
            radius: 20
            color: button.accent
            veilColor: button.contentColor
        }
        ToolTip {
            text: button.Accessible.name
            pressed: button.pressed
            focused: button.visualFocus
        }
    }
    Slider {
        id: slider
        anchors.verticalCenter: parent.verticalCenter
        x: 54
        width: sign.x - x - 8
        visible: !player.failure
        enabled: state.ready
        to: Math.max(1, state.duration)
        stepSize: 1000
        accent: Theme.accentTextColor
        Accessible.name: qsTr("Posición")
        onMoved: {
            if (!pressed)
                state.seek(value);
        }
        onPressedChanged: {
            if (!pressed)
                state.seek(value);
        }

        Binding on value {
            when: !slider.pressed
            value: state.position
            restoreMode: Binding.RestoreNone
        }
    }
    SvgIcon {
        id: sign
        anchors.verticalCenter: parent.verticalCenter
        x: time.x - width - 6
        visible: !player.failure
        size: 14
        name: "mic"
        color: Theme.mutedTextColor
    }
    Label {
        id: time
        anchors.verticalCenter: parent.verticalCenter
        x: parent.width - width - 16
        width: Math.max(implicitWidth, 28)
        visible: !player.failure
        horizontalAlignment: Text.AlignRight
        text: state.ready ? Theme.evenDigits(slider.pressed ? state.clockTime(slider.value) : state.time) : ""
        Accessible.name: state.time
        size: 11.5
        color: Theme.mutedTextColor
    }
    Label {
        anchors.verticalCenter: parent.verticalCenter
        x: 54
        width: download.x - x - 4
        visible: player.failure !== ""
        text: player.failure
        size: 12
        color: Theme.errorTextColor
        wrapMode: Text.Wrap
        maximumLineCount: 2
        elide: Text.ElideRight
    }
    IconButton {
        id: download
        anchors.verticalCenter: parent.verticalCenter
        x: parent.width - width - 8
        visible: player.failure !== ""
        waiting: player.downloads.busy.includes(player.file.id)
        icon.name: player.downloads.downloaded.includes(player.file.id) ? "folder" : "download"
        text: player.downloads.downloaded.includes(player.file.id) ? qsTr("Mostrar en la carpeta") : qsTr("Descargar")
        onClicked: player.downloads.download(player.file.id, player.file.name)
    }
}
