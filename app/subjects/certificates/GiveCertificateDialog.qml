pragma ComponentBehavior: Bound

import QtQuick
import Tavello

/// Gives a student of the institution a certificate by hand.
Dialog {
    id: dialog

    required property string institutionId
    required property string userId
    required property string studentName

    readonly property bool own: form.way === GiveCertificateState.Own

    /// It has closed, and there may be one more certificate.
    signal sent

    title: qsTr("Agregar certificado · %1").arg(studentName)
    maximumWidth: Theme.textSize(560)
    acceptText: !own ? qsTr("Agregar") : form.canIssue ? qsTr("Emitir") : ""
    closeOnAccept: false
    busy: form.giving.busy
    unsaved: fields.typed || form.target.id !== "" || form.fileName !== ""
    failure: form.giving.failure
    onAccepted: form.give()
    onClosed: {
        if (form.attempted)
            sent();
    }
    Component.onCompleted: form.reload()

    GiveCertificateState {
        id: form
        institutionId: dialog.institutionId
        userId: dialog.userId
        onGiven: dialog.close()
    }
    SegmentedControl {
        width: parent?.width ?? 0
        enabled: !dialog.busy
        options: [qsTr("Emitir de Tavello"), qsTr("Archivo de otra entidad"), qsTr("Enlace al portal")]
        currentIndex: form.way
        onActivated: index => form.way = index
    }
    Column {
        width: parent?.width ?? 0
        visible: dialog.own
        enabled: !dialog.busy
        spacing: 8

        TabStop {}
        LoadFailureNotice {
            title: qsTr("No se pudo leer lo que cursa el alumno")
            reading: form.reading
            onRetryRequested: form.reload()
        }
        BusyIndicator {
            visible: form.reading.busy && !form.reading.loaded
        }
        Label {
            width: parent.width
            visible: form.reading.loaded
            text: form.targets.length > 0 ? qsTr("Con la plantilla de tu institución. Elegí qué completó:")
                : qsTr("%1 no tiene cursos, programas ni carreras en tu institución. Podés cargar un certificado de otra entidad.").arg(dialog.studentName)
            wrapMode: Text.Wrap
        }
        Repeater {
            model: form.targets

            Column {
                id: line

                required property certificateTarget modelData

                width: parent?.width ?? 0

                RadioButton {
                    width: parent.width
                    mandatory: true
                    enabled: !line.modelData.given
                    text: "%1: %2".arg(ProductKinds.label(line.modelData.kind)).arg(line.modelData.name)
                    checked: form.target.id === line.modelData.id
                    Accessible.description: note.text
                    onClicked: form.target = line.modelData
                }
                Label {
                    id: note
                    width: parent.width
                    leftPadding: 30
                    visible: text !== ""
                    text: line.modelData.given ? qsTr("Ya tiene el certificado.")
                        : line.modelData.unearned ? qsTr("Todavía no cumple el criterio del certificado. Podés emitirlo igual.") : ""
                    size: 12.5
                    color: line.modelData.given ? Theme.mutedTextColor : Theme.warningTextColor
                    wrapMode: Text.Wrap
                    Accessible.ignored: true
                }
            }
        }
        ErrorLine {
            text: form.targetProblem
        }
    }
    Column {
        width: parent?.width ?? 0
        visible: !dialog.own
        enabled: !dialog.busy
        spacing: 16

        TextField {
            width: parent.width
            label: qsTr("Certificación")
            errorText: form.titleProblem
            maximumLength: 200
            placeholderText: form.way === GiveCertificateState.Link ? "Autodesk Certified User: AutoCAD" : "Autodesk Certified Professional: Revit"
            text: form.title
            onTextEdited: form.title = text
        }
        TextField {
            width: parent.width
            label: qsTr("Emitido por")
            errorText: form.issuerProblem
            maximumLength: 120
            placeholderText: "Autodesk"
            text: form.issuer
            onTextEdited: form.issuer = text
        }
        TextField {
            width: parent.width
            visible: form.way === GiveCertificateState.Link
            label: qsTr("Enlace al portal")
            helpText: qsTr("Donde el alumno lo obtiene o lo descarga.")
            errorText: form.linkProblem
            text: form.link
            onTextEdited: form.link = text
        }
        Column {
            width: parent.width
            visible: form.way === GiveCertificateState.File
            spacing: 4

            Button {
                kind: Button.Outlined
                icon.name: form.fileName ? "file-text" : "upload"
                text: form.fileName || qsTr("Elegir archivo (PDF, PNG o JPG, hasta 15 MB)")
                onClicked: form.pickFile()
            }
            ErrorLine {
                text: form.fileProblem
            }
        }
    }
    TextArea {
        width: parent?.width ?? 0
        enabled: !dialog.busy
        label: qsTr("Nota para el alumno (opcional)")
        minimumLines: 1
        maximumLines: 3
        maximumLength: 500
        text: form.note
        onTextEdited: form.note = text
    }
}
