import QtQuick
import Tavello
import Tavello.Instructor

/// What students hand in, until when, and what they get for it.
Column {
    id: form

    required property StepEditor step

    readonly property var settings: step.settings
    readonly property var modes: ["none", "date", "access_time"]
    readonly property string mode: settings.due_mode || "none"

    /// The person asked for it to be saved, so what is missing is said.
    property bool asked: false
    property bool saving: false

    function save() {
        asked = true;
        if (title.ownError !== "")
            title.forceActiveFocus(Qt.TabFocusReason);
        else if (days.visible && (days.empty || !days.valid))
            days.forceActiveFocus(Qt.TabFocusReason);
        else if (mode === "date" && !day.valid)
            day.forceActiveFocus(Qt.TabFocusReason);
        else {
            saving = true;
            step.builder.document.saveNow();
        }
    }
    function dayFromNow(days: int): date {
        const day = new Date();
        day.setDate(day.getDate() + days);
        return day;
    }

    width: parent?.width ?? 0
    spacing: 20

    StepField {
        id: title
        width: parent.width
        editable: form.step.editable
        label: qsTr("Título del trabajo práctico")
        value: form.settings.assignment_title ?? ""
        helpText: text.trim() === "" ? qsTr("Sin título, los alumnos no lo ven.") : ""
        ownError: form.asked && text.trim() === "" ? helpText : ""
        onTextEdited: form.step.set({assignment_title: text})
    }
    StepText {
        step: form.step
        key: "content"
        label: qsTr("Consigna")
        minimumHeight: 240
        images: true
        videos: true
        placeholderText: qsTr("Qué hay que entregar y cómo se corrige…")
    }
    StepField {
        width: parent.width
        visible: !form.step.editable
        editable: false
        label: qsTr("Fecha de entrega")
        value: {
            if (form.mode === "date" && form.settings.due_date)
                return Qt.formatDate(StepTimes.dayOf(form.settings.due_date), "dd/MM/yyyy");
            const days = Number(form.settings.due_days_after_access);
            return form.mode === "access_time" && days > 0 ? qsTr("%n días desde que empieza", "", days) : qsTr("Sin límite");
        }
    }
    Column {
        width: parent.width
        visible: form.step.editable
        spacing: 10

        Label {
            text: qsTr("Fecha de entrega")
            size: 13
            weight: Font.Medium
        }
        SegmentedControl {
            options: [qsTr("Sin límite"), qsTr("Por fecha"), qsTr("Por tiempo de acceso")]
            currentIndex: Math.max(0, form.modes.indexOf(form.mode))
            onActivated: index => form.step.set({due_mode: form.modes[index]})
        }
        DateField {
            id: day
            visible: form.mode === "date"
            label: qsTr("Hasta el")
            date: StepTimes.dayOf(form.settings.due_date ?? "")
            minimum: form.dayFromNow(-1)
            maximum: form.dayFromNow(5 * 365)
            suggestion: form.dayFromNow(7)
            missed: form.asked
            onEdited: day => form.step.set({due_date: StepTimes.endOf(day) || null})
        }
        StepNumber {
            id: days
            visible: form.mode === "access_time"
            label: qsTr("Días desde que empieza")
            value: form.settings.due_days_after_access
            optional: true
            least: 1
            most: 9999
            wrongText: qsTr("Ingresá un número de días.")
            errorText: form.asked && empty ? wrongText : ""
            onEdited: days => form.step.set({due_days_after_access: days ?? null})
        }
    }
    StepSwitch {
        title: qsTr("Puede seguir sin entregar")
        description: qsTr("Los alumnos avanzan en el curso y lo entregan después.")
        editable: form.step.editable
        checked: form.settings.allow_defer === true
        onToggled: on => form.step.set({allow_defer: on})
    }
    StepSwitch {
        title: qsTr("Obligatorio para el certificado")
        description: qsTr("Los alumnos tienen que aprobarlo para terminar el curso y recibir el certificado.")
        editable: form.step.editable
        checked: form.settings.certificate_required === true
        onToggled: on => form.step.set({certificate_required: on})
    }
    StepFiles {
        builder: form.step.builder
        stepId: form.step.itemId
        folders: true
        settings: form.step.settings
        editable: form.step.editable
        onEdited: changes => form.step.set(changes)
        title: qsTr("Material descargable")
    }
    Row {
        visible: form.step.editable
        spacing: 12

        Button {
            kind: Button.Tonal
            size: 13
            text: qsTr("Guardar trabajo práctico")
            icon.name: "check"
            onClicked: form.save()
        }
        Label {
            anchors.verticalCenter: parent.verticalCenter
            text: form.step.builder.document.unsaved ? qsTr("Cambios sin guardar") : qsTr("Guardado")
            size: 13
            color: Theme.mutedTextColor
        }
    }
    Connections {
        target: form.step.builder.document
        function onRested() {
            if (form.saving && !form.step.builder.document.unsaved) {
                form.saving = false;
                SnackBars.show(qsTr("Trabajo práctico guardado en el curso."), SnackBars.Success);
            }
        }
    }
}
