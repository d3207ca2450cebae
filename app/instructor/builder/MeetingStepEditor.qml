import QtQuick
import Tavello
import Tavello.Instructor

/// A meeting on the service of another provider: its link, when it takes place, and the recording that follows.
Column {
    id: form

    required property StepEditor step

    readonly property var settings: step.settings
    readonly property string recording: settings.recording_video_id ?? ""
    /// As it is typed: what isn't a link yet isn't stored.
    property string address
    readonly property meetingLink link: MeetingLinks.find(address)
    readonly property string stored: (settings.meeting_url || settings.url || "").trim()
    readonly property string start: {
        if (settings.start_datetime)
            return settings.start_datetime;
        return settings.date ? settings.date + "T" + (settings.time || "00:00") + ":00" : "";
    }

    function pickRecording() {
        const dialog = Dialogs.showAppDialog(form, Qt.createComponent(Navigator.urlOf("LibraryVideoDialog.qml")),
            {title: qsTr("Elegir la grabación"), acceptText: qsTr("Elegir"), chosenId: recording});
        dialog.accepted.connect(() => form.step.set({recording_video_id: dialog.video.videoId}));
    }

    width: parent?.width ?? 0
    spacing: 20
    onStoredChanged: {
        if (stored !== link.url)
            address = stored;
    }
    Component.onCompleted: address = stored

    Column {
        width: parent.width
        spacing: 8

        StepField {
            width: parent.width
            editable: form.step.editable
            label: qsTr("URL de la sala")
            value: form.address
            placeholderText: "https://zoom.us/j/… · https://meet.google.com/… · https://teams.microsoft.com/…"
            ownError: text.trim() !== "" && form.link.url === "" && (text.trim().length > 19 || !activeFocus) ? qsTr("URL inválida. Usá un enlace http:// o https:// de una reunión.") : ""
            onTextEdited: {
                form.address = text;
                form.step.set(MeetingLinks.settingsOf(text));
            }
        }
        Badge {
            visible: form.link.url !== ""
            iconName: "check"
            tone: Theme.successColor
            text: form.link.provider === "generic" ? qsTr("URL de videoconferencia detectada") : qsTr("Reunión de %1 detectada").arg(form.link.providerName)
        }
    }
    StepStart {
        editable: form.step.editable
        start: form.start
        earliest: new Date(2020, 0, 1)
        onPicked: start => form.step.set({start_datetime: start || null, date: null, time: null})

        StepNumber {
            editable: form.step.editable
            label: qsTr("Duración en minutos")
            value: form.settings.duration_minutes || 60
            least: 1
            most: 99999
            wrongText: qsTr("Ingresá un número de minutos.")
            onEdited: minutes => form.step.set({duration_minutes: minutes})
        }
    }
    StepField {
        visible: form.link.provider === "zoom" || form.link.provider === "generic" || (form.link.provider === "" && text !== "")
        width: 320
        editable: form.step.editable
        label: qsTr("Código de acceso (opcional)")
        value: form.settings.passcode ?? ""
        placeholderText: qsTr("El de la sala, si tiene")
        onTextEdited: form.step.set({passcode: text.trim() || null})
    }
    StepText {
        step: form.step
        label: qsTr("Descripción / agenda (opcional)")
        placeholderText: qsTr("Qué van a ver / resolver en la clase…")
    }
    TextArea {
        id: notes

        readonly property SharedText shared: SharedText {
            field: notes
            value: form.settings.pre_class_notes ?? ""
        }

        width: parent.width
        visible: form.step.editable
        label: qsTr("Notas previas al alumno (opcional)")
        minimumLines: 6
        placeholderText: qsTr("Qué debe traer / preparar / repasar antes de la clase…")
        onTextEdited: form.step.set({pre_class_notes: text})
    }
    StepField {
        width: parent.width
        visible: !form.step.editable
        editable: false
        label: qsTr("Notas previas al alumno (opcional)")
        value: form.settings.pre_class_notes ?? ""
    }
    Card {
        width: parent.width
        title: qsTr("Grabación de la clase")

        Label {
            width: parent.width
            text: form.recording === "" ? qsTr("No hay grabación asociada. Subí el video a \"Mis videos\" y después asocialo acá.")
                                        : qsTr("Grabación asociada (video %1).").arg(form.step.builder.libraryVideo(form.recording).title || form.recording)
            size: 13
            wrapMode: Text.Wrap
        }
        Row {
            visible: form.step.editable
            spacing: 8

            Button {
                kind: Button.Outlined
                size: 13
                text: form.recording === "" ? qsTr("Asociar grabación") : qsTr("Cambiar")
                icon.name: "film"
                onClicked: form.pickRecording()
            }
            Button {
                visible: form.recording !== ""
                kind: Button.Text
                size: 13
                text: qsTr("Quitar")
                Accessible.name: qsTr("Quitar la grabación")
                onClicked: form.step.builder.takeOut(qsTr("Grabación quitada"), () => form.step.set({recording_video_id: null}))
            }
        }
    }
}
