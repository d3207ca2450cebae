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
        PlanDialogHost {}
    }
    Samples {
        title: "Updates"

        UpdateAvailableCard { installedVersion: "1.0.0"; newVersion: "1.1.0" }
        UpdateAvailableCard { installedVersion: "1.0.0"; newVersion: "1.1.0"; downloading: true; progress: 0.5 }
        UpdateRequiredPrompt { width: 560; height: 300; installedVersion: "1.0.0"; newVersion: "1.1.0"; errorText: "No se pudo descargar la actualización." }
        UpdateRequiredPrompt { width: 460; height: 300; installedVersion: "1.0.0"; newVersion: "1.1.0"; downloading: true }
    }
}
