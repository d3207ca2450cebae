pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Institution

/// What an institution shows of itself, what it allows, and what its plan holds.
Page {
    title: qsTr("Configuración")
    subtitle: qsTr("Datos de la institución, plan asignado y funciones activas.")
    maximumWidth: 1080
    bodySpacing: 20
    reading: institution.reading
    failureTitle: qsTr("No se pudieron cargar los datos de la institución")
    skeleton: SkeletonShimmer {
        implicitWidth: parent?.width ?? 0

        Column {
            width: parent?.width ?? 0
            spacing: 20

            Repeater {
                model: [220, 380, 180]

                SkeletonBlock {
                    required property real modelData

                    implicitHeight: modelData
                    radius: Theme.radiusLarge
                }
            }
        }
    }
    onRetryRequested: institution.reload()

    InstitutionSettingsState {
        id: institution
    }
    LeaveQuestion {
        unsaved: institution.unsaved || accreditations.unsaved
        saving: institution.saving.busy || accreditations.saving
    }
    EmptyState {
        visible: !institution.found
        iconName: "building-2"
        title: qsTr("No tenés una institución asignada")
        text: qsTr("Contactá al administrador del sistema para que te asigne una institución.")
        actionText: qsTr("Cerrar sesión")
        actionIcon: "log-out"
        onActionRequested: LoginSession.signOut()
    }
    Card {
        width: parent.width
        visible: institution.found
        title: qsTr("Identidad visual")
        subtitle: qsTr("Tus alumnos ven estos logos en la ventana del curso mientras estudian. Subí dos versiones, para que se vean bien en modo claro y en modo oscuro.")

        Row {
            width: parent.width
            spacing: 16

            Repeater {
                model: ["light", "dark"]

                InstitutionLogoSlot {
                    required property string modelData

                    width: (parent.width - 16) / 2
                    variant: modelData
                    institutionId: institution.institutionId
                    ownUrl: institution.logos[modelData] ?? ""
                    generalUrl: institution.generalLogo
                    onStored: url => institution.takeLogo(modelData, url)
                }
            }
        }
    }
    AccreditationEditor {
        id: accreditations
        visible: institution.found
        institutionId: institution.found ? institution.institutionId : ""
    }
    Card {
        width: parent.width
        visible: institution.found
        title: qsTr("Información general")
        subtitle: qsTr("ID: %1").arg(institution.publicId || "—")

        InstitutionTextsForm { texts: institution }
    }
    Card {
        width: parent.width
        visible: institution.found
        spacing: 16
        title: qsTr("Datos bancarios para transferencias")
        subtitle: qsTr("Los datos bancarios que ven tus alumnos al comprar por transferencia se gestionan en Comercial › Medios de pago.")

        Button {
            kind: Button.Outlined
            icon.name: "landmark"
            text: qsTr("Ir a Medios de pago")
            onClicked: HomeShell.goToSection("org_payment_destinations")
        }
        Divider { width: parent.width }
        SwitchRow {
            title: qsTr("Aceptar pago en mostrador")
            description: qsTr("El alumno puede elegir pagar presencialmente en la sucursal. La orden queda pendiente hasta que la registrás en Órdenes.")
            checked: institution.paidAtCounter
            possible: !institution.savingCounter.busy
            saving: institution.savingCounter.busy
            onToggled: on => institution.payAtCounter(on)
        }
        ErrorLine { text: institution.savingCounter.failure }
    }
    Card {
        width: parent.width
        visible: institution.found
        title: qsTr("Contenido de los cursos")

        SwitchRow {
            title: qsTr("Permitir carpetas sincronizadas")
            description: qsTr("Los instructores pueden agregar a un curso una carpeta de Recursos (o de su OneDrive) con sus subcarpetas: lo que cambien en ella les llega solo a los alumnos. El riesgo es que si el instructor borra o reemplaza un archivo, el curso lo pierde. Apagado, solo pueden agregar archivos sueltos; las carpetas que ya estaban siguen. En un préstamo de un instructor no rige: lo decidís al aceptar la propuesta.")
            checked: institution.syncedFolders
            possible: institution.folderReading.loaded && !institution.savingFolders.busy
            saving: institution.savingFolders.busy
            onToggled: on => institution.allowSyncedFolders(on)
        }
        ErrorLine { text: institution.savingFolders.failure }
        LoadFailureNotice {
            title: qsTr("No se pudo leer si se permiten")
            reading: institution.folderReading
            onRetryRequested: institution.readFolderRule()
        }
    }
    InstitutionPlanCard {
        visible: institution.found
        planCode: institution.planCode
    }
}
