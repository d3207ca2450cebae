pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Instructor

/// The files that the instructor gives back, and those on their way.
Card {
    id: card

    required property SubmissionReviewState review

    readonly property Correction correction: review.correction
    readonly property bool open: !["approved", "failed"].includes(correction.work.submission.status)

    signal askToRemove(file: storedFile)
    onAskToRemove: file => Dialogs.ask(card, {
        title: qsTr("Quitar archivo de corrección"),
        text: qsTr("¿Quitar \"%1\"? No se puede deshacer.").arg(file.name),
        acceptText: qsTr("Quitar"),
        danger: true,
        progress: Qt.binding(() => review.removing)
    }, () => review.removeCorrection(file))

    title: qsTr("Archivos de corrección")

    Label {
        width: parent.width
        visible: card.review.reading.loaded && card.review.corrections.length === 0 && uploads.count === 0
        text: card.open ? qsTr("Todavía no subiste archivos de corrección.") : qsTr("Sin archivos de corrección.")
        size: 13
        color: Theme.mutedTextColor
        wrapMode: Text.Wrap
    }
    Repeater {
        model: card.review.corrections

        SubmissionFile {
            required property storedFile modelData

            width: parent.width
            file: modelData
            removable: card.open
            onOpenRequested: card.review.openFile(file)
            onRemoveRequested: card.askToRemove(file)
        }
    }
    Repeater {
        id: uploads
        model: card.correction.uploads

        UploadRow {
            required property correctionUpload row

            width: parent.width
            name: row.name
            size: row.sizeText
            progress: row.progress
            stage: row.failure ? UploadRow.Failed : row.progress < 1 ? UploadRow.Sending : UploadRow.Checking
            message: row.failure
            cancellable: false
            onRetryRequested: card.correction.retryUpload(row.id)
            onRemoveRequested: card.correction.dropUpload(row.id)
        }
    }
    Button {
        visible: card.open
        kind: Button.Tonal
        size: 13
        text: card.review.corrections.length > 0 ? qsTr("Subir otro archivo") : qsTr("Subir corrección")
        icon.name: "upload"
        onClicked: card.correction.addFile()
    }
}
