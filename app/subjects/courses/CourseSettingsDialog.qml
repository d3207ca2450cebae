pragma ComponentBehavior: Bound

import QtQuick
import Tavello

/// What a course is called, how students go through it, and how it is graded:
/// `Dialogs.showAppDialog(page, settings, {courseId: id})`.
Dialog {
    id: dialog

    required property string courseId

    readonly property bool general: tabs.currentIndex === 0
    readonly property bool certifying: tabs.currentIndex === 2
    readonly property bool editable: settings.target !== CourseSettingsState.Nowhere

    maximumWidth: 720
    title: qsTr("Configuración del curso")
    acceptText: settings.reading.loaded && !settings.offered && (certifying ? certificate.editable : !general || editable) ? qsTr("Guardar") : ""
    acceptEnabled: [settings.unsaved, settings.gradingUnsaved, certificate.unsaved][tabs.currentIndex]
    rejectText: qsTr("Cerrar")
    closeOnAccept: false
    unsaved: settings.unsaved || settings.gradingUnsaved || certificate.unsaved
    busy: settings.saving.busy || settings.savingGrading.busy || certificate.saving.busy
    failure: [settings.saving, settings.savingGrading, certificate.saving][tabs.currentIndex].failure
    onAccepted: [settings.save, settings.saveGrading, certificate.save][tabs.currentIndex]()

    CourseSettingsState {
        id: settings
        courseId: dialog.courseId
    }
    LoadFailureNotice {
        width: parent?.width
        title: qsTr("No se pudo cargar la configuración")
        reading: settings.reading
        onRetryRequested: settings.reload()
    }
    SkeletonListRows {
        visible: !settings.reading.loaded && settings.reading.busy
        count: 5
        rowHeight: 60
    }
    Notice {
        width: parent?.width
        visible: settings.offered
        text: qsTr("Ofreciste este curso a una institución: hasta que responda, o canceles el envío, no cambia nada.")
    }
    TabBar {
        id: tabs
        width: parent?.width
        visible: settings.reading.loaded

        TabButton { text: qsTr("General") }
        TabButton { text: qsTr("Calificaciones") }
        TabButton { text: qsTr("Certificado") }
    }
    Column {
        width: parent?.width
        visible: settings.reading.loaded && dialog.general
        spacing: 16

        Notice {
            visible: !dialog.editable && !settings.offered
            text: qsTr("Ahora no se puede cambiar. Si el curso está publicado, empezá un borrador; si está en revisión, esperá la respuesta.")
        }
        TextField {
            width: parent.width
            enabled: dialog.editable
            label: qsTr("Nombre")
            refusal: settings.saving.problemOf("name")
            text: settings.name
            onTextEdited: settings.name = text
        }
        TextArea {
            width: parent.width
            enabled: dialog.editable
            label: qsTr("Descripción")
            text: settings.description
            onTextEdited: settings.description = text
        }
        OptionGroup {
            enabled: dialog.editable
            title: qsTr("Modalidad")
            value: settings.modality
            options: [
                ["asincronico", qsTr("Asincrónica"), qsTr("Cada alumno avanza a su ritmo.")],
                ["sincronico", qsTr("Sincrónica"), qsTr("Con clases en vivo, en días y horarios fijos.")],
                ["hibrido", qsTr("Híbrida"), qsTr("Con clases en vivo y contenido para ver cuando quieran.")]
            ]
            onChosen: value => settings.modality = value
        }
        OptionGroup {
            enabled: dialog.editable
            title: qsTr("Cómo se recorre")
            value: settings.navigation
            options: [
                ["free", qsTr("Libre"), qsTr("Los alumnos abren los pasos en el orden que quieran.")],
                ["linear", qsTr("En orden"), qsTr("Cada paso se abre al completar el anterior.")],
                ["linear_fixed", qsTr("En orden, sin adelantar videos"), qsTr("Además, los videos se miran enteros.")]
            ]
            onChosen: value => settings.navigation = value
        }
        ContentModelSelector {
            enabled: dialog.editable && settings.students === 0
            hasStudents: settings.students > 0
            contentModel: settings.contentModel
            onChosen: model => settings.contentModel = model
        }
    }
    Column {
        id: grading

        function change(values: var) {
            const choice = settings.grading;
            Object.assign(choice, values);
            settings.grading = choice;
        }

        width: parent?.width
        visible: settings.reading.loaded && tabs.currentIndex === 1
        enabled: !settings.offered
        spacing: 16

        OptionGroup {
            title: qsTr("Cómo se califican los trabajos prácticos")
            value: settings.grading.numeric ? "numeric" : "states"
            options: [
                ["states", qsTr("Por resultado"), qsTr("Aprobado, a corregir o desaprobado.")],
                ["numeric", qsTr("Con nota"), qsTr("De 0 a 100. La nota decide el resultado.")]
            ]
            onChosen: value => grading.change({numeric: value === "numeric"})
        }
        Row {
            visible: settings.grading.numeric
            width: parent.width
            spacing: 16

            TextField {
                width: (parent.width - 16) / 2
                label: qsTr("Nota para aprobar")
                inputMethodHints: Qt.ImhDigitsOnly
                text: settings.grading.passMinimum
                onTextEdited: grading.change({passMinimum: text})
            }
            TextField {
                width: (parent.width - 16) / 2
                label: qsTr("Nota mínima para \"a corrección\"")
                inputMethodHints: Qt.ImhDigitsOnly
                text: settings.grading.correctionMinimum
                onTextEdited: grading.change({correctionMinimum: text})
            }
        }
        SwitchRow {
            title: qsTr("Reentregas sin límite")
            description: qsTr("Los alumnos pueden volver a entregar un trabajo a corregir todas las veces que haga falta.")
            checked: settings.grading.unlimited
            onToggled: on => grading.change({unlimited: on})
        }
        TextField {
            visible: !settings.grading.unlimited
            width: 240
            label: qsTr("Cantidad de reentregas")
            inputMethodHints: Qt.ImhDigitsOnly
            text: settings.grading.resubmissions
            onTextEdited: grading.change({resubmissions: text})
        }
    }
    ProductCertificateSettings {
        id: certificate
        visible: settings.reading.loaded && dialog.certifying
        enabled: !settings.offered
        kind: "course"
        productId: dialog.courseId
    }
}
