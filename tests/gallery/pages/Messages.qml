import QtQuick
import Tavello
import TavelloGallery

Column {
    spacing: 28

    Samples {
        title: "Snack bars"

        Button { text: "Neutral"; onClicked: SnackBars.show("Guardamos tus cambios.") }
        Button { text: "Success"; onClicked: SnackBars.show("Tu foto se actualizó.", SnackBars.Success) }
        Button { text: "Error"; onClicked: SnackBars.show("No se pudo guardar: probá de nuevo en unos minutos.", SnackBars.Error) }
        Button { text: "With an action"; onClicked: SnackBars.offer("Descargamos apuntes.pdf.", "Mostrar", () => SnackBars.show("…")) }
        SnackBarHost {}
    }
    Samples {
        title: "The plan is in the way"

        Button { text: "Limit"; kind: Button.Tonal; onClicked: PlanDialogs.showLimit("max_students") }
        Button { text: "Missing feature"; kind: Button.Tonal; onClicked: PlanDialogs.showLock(SampleRecords.lock) }
        Button { text: "Rule"; kind: Button.Tonal; onClicked: PlanDialogs.refusedByRule("No existe el acceso de por vida: toda inscripción tiene fecha de fin.", false) }
        PermissionGatedAction { action: PermissionGate.UsersAdd; Button { text: "Agregar alumno" } }
        PlanLimitedAction { id: limited; limit: "max_courses"; Button { text: "Crear curso"; onClicked: limited.run(() => SnackBars.show("…")) } }
        PlanDialogHost {}
    }
    Samples {
        title: "What could not be read"

        LoadFailureNotice { width: 460; title: "No se pudieron cargar tus cursos"; text: "No hay conexión con el servidor."; onRetryRequested: busy = true }
        LoadFailurePage { width: 460; height: 240; title: "No se pudo cargar tu cuenta"; text: "No hay conexión con el servidor."; onRetryRequested: busy = true }
    }
    Samples {
        id: voice
        title: "Voice notes"

        VoiceNotePlayer { file: SampleRecords.file("f1000000-0000-4000-8000-000000000024", "nota-de-voz.m4a"); downloads: FileDownloads {} }
        VoiceNotePlayer { file: SampleRecords.file("none", "Una que no está.m4a"); downloads: FileDownloads {} }
        Button { text: "Record one"; onClicked: Dialogs.showAppDialog(voice, recorder, {}) }
        Component { id: recorder; VoiceRecorderDialog {} }
    }
    Samples {
        title: "Downloads"

        Repeater {
            model: [{id: "f1000000-0000-4000-8000-000000000005", name: "Planta.pdf"}, {id: "none", name: "Uno que no está.pdf"}]

            Button {
                required property var modelData

                kind: Button.Outlined
                text: modelData.name
                icon.name: downloads.downloaded.includes(modelData.id) ? "check" : "download"
                busy: downloads.busy.includes(modelData.id)
                onClicked: downloads.download(modelData.id, modelData.name)
            }
        }
        FileDownloads { id: downloads }
    }
    Samples {
        title: "Updates"

        UpdateAvailableCard { installedVersion: "1.0.0"; newVersion: "1.1.0" }
        UpdateAvailableCard { installedVersion: "1.0.0"; newVersion: "1.1.0"; downloading: true; progress: 0.5 }
        UpdateRequiredPrompt { width: 560; height: 300; installedVersion: "1.0.0"; newVersion: "1.1.0"; errorText: "No se pudo descargar la actualización." }
        UpdateRequiredPrompt { width: 460; height: 300; installedVersion: "1.0.0"; newVersion: "1.1.0"; downloading: true }
    }
}
