import QtQuick
import Tavello

/// Records a voice note: `Dialogs.showAppDialog(this, recorder).recorded.connect(path => draft.addFiles([path]))`.
Dialog {
    id: dialog

    readonly property int stage: state.stage
    readonly property bool failed: stage === VoiceRecordingState.NoMicrophone || stage === VoiceRecordingState.Failed
    readonly property bool paused: stage === VoiceRecordingState.Paused

    /// The file is the receiver's.
    signal recorded(path: string)

    function placeFocus() {
        if (!pausing.visible || !pausing.activeFocus)
            (failed || stage === VoiceRecordingState.Starting ? cancel : finish).forceActiveFocus();
    }

    dismissible: failed
    unsaved: !failed && stage !== VoiceRecordingState.Starting
    iconName: "mic"
    iconColor: failed ? Theme.mutedTextColor : Theme.errorTextColor
    title: qsTr("Nota de voz")
    text: stage === VoiceRecordingState.NoMicrophone ? qsTr("No encontramos un micrófono. Conectá uno y probá de nuevo.")
        : failed ? qsTr("No se pudo grabar en esta computadora.") : ""
    onStageChanged: placeFocus()
    onOpened: placeFocus()

    VoiceRecordingState {
        id: state
        onFinished: path => {
            if (path)
                dialog.recorded(path);
            dialog.close();
        }
    }
    Column {
        width: parent.width
        visible: !dialog.failed
        spacing: 12

        Label {
            text: Theme.evenDigits(state.time)
            Accessible.name: state.time
            size: 32
            weight: Font.Bold
        }
        Rectangle {
            width: parent.width
            height: 6
            radius: 3
            color: Theme.withAlpha(Theme.mutedTextColor, 0.2)

            Rectangle {
                width: Math.max(parent.height, parent.width * state.level)
                height: parent.height
                radius: 3
                visible: state.level > 0
                color: Theme.accentTextColor

                Behavior on width {
                    NumberAnimation { duration: 120 }
                }
            }
        }
        Label {
            width: parent.width
            text: dialog.stage === VoiceRecordingState.Interrupted ? qsTr("El micrófono se desconectó. Podés usar lo que se grabó hasta ahí.")
                : dialog.paused ? qsTr("En pausa") : qsTr("Hasta 5 minutos")
            size: 13
            color: Theme.mutedTextColor
            wrapMode: Text.Wrap
        }
    }
    actions: [
        Button {
            id: cancel
            kind: Button.Text
            text: qsTr("Cancelar")
            onClicked: dialog.close()
        },
        Button {
            id: pausing
            visible: dialog.stage === VoiceRecordingState.Recording || dialog.paused
            kind: Button.Outlined
            icon.name: dialog.paused ? "play" : "pause"
            text: dialog.paused ? qsTr("Seguir") : qsTr("Pausar")
            onClicked: dialog.paused ? state.resume() : state.pause()
        },
        Button {
            id: finish
            visible: !dialog.failed
            enabled: dialog.stage !== VoiceRecordingState.Starting
            icon.name: "check"
            text: qsTr("Listo")
            onClicked: state.finish()
        }
    ]
}
