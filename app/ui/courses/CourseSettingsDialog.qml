pragma ComponentBehavior: Bound

import QtQuick
import Tavello

/// What a course is called, how students go through it, and how it is graded:
/// `Dialogs.showAppDialog(page, settings, {courseId: id})`.
Dialog {
    id: dialog

    required property string courseId

    readonly property bool general: tabs.currentIndex === 0
    readonly property bool editable: settings.target !== CourseSettingsState.Nowhere

    maximumWidth: 720
    title: qsTr("Configuración del curso")
    acceptText: settings.reading.loaded && (!general || editable) ? qsTr("Guardar") : ""
    acceptEnabled: general ? settings.unsaved : settings.gradingUnsaved
    rejectText: qsTr("Cerrar")
    closeOnAccept: false
    unsaved: settings.unsaved || settings.gradingUnsaved
    busy: settings.saving.busy || settings.savingGrading.busy
    failure: general ? settings.saving.failure : settings.savingGrading.failure
    onAccepted: general ? settings.save() : settings.saveGrading()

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
    TabBar {
        id: tabs
        width: parent?.width
        visible: settings.reading.loaded

        TabButton { text: qsTr("General") }
        TabButton { text: qsTr("Calificaciones") }
    }
    Column {
        width: parent?.width
        visible: settings.reading.loaded && dialog.general
        spacing: 16

        Notice {
            visible: !dialog.editable
            text: qsTr("Ahora no se puede cambiar. Si el curso está publicado, empezá un borrador; si está en revisión, esperá la respuesta.")
        }
        TextField {
            width: parent.width
            enabled: dialog.editable
            label: qsTr("Nombre")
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
        Options {
            title: qsTr("Modalidad")
            value: settings.modality
            options: [
                ["asincronico", qsTr("Asincrónica"), qsTr("Cada alumno avanza a su ritmo.")],
                ["sincronico", qsTr("Sincrónica"), qsTr("Con clases en vivo, en días y horarios fijos.")],
                ["hibrido", qsTr("Híbrida"), qsTr("Con clases en vivo y contenido para ver cuando quieran.")]
            ]
            onChosen: value => settings.modality = value
        }
        Options {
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
        visible: settings.reading.loaded && !dialog.general
        spacing: 16

        Options {
            title: qsTr("Cómo se califican los trabajos prácticos")
            value: settings.grading.numeric ? "numeric" : "states"
            enabled: true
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

    component Options: Column {
        id: group

        property string title
        property string value
        /// Each a value, its name and what it means.
        property var options: []

        signal chosen(value: string)

        width: parent?.width ?? 0
        enabled: dialog.editable
        spacing: 6

        Label {
            text: group.title
            size: 13
            weight: Font.DemiBold
        }
        Repeater {
            model: group.options

            RadioButton {
                id: option

                required property var modelData

                width: group.width
                checked: group.value === modelData[0]
                text: modelData[1]
                Accessible.description: modelData[2]
                onClicked: {
                    checked = Qt.binding(() => group.value === option.modelData[0]);
                    group.chosen(modelData[0]);
                }
            }
        }
        Label {
            x: 34
            width: parent.width - x
            text: group.options.find(option => option[0] === group.value)?.[2] ?? ""
            size: 12
            color: Theme.mutedTextColor
            wrapMode: Text.Wrap
        }
    }
}
