pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Student

/// The student's newest attempt at an assignment: how it stands, its files, and what to do next.
Card {
    id: card

    required property AssignmentSubmissionState handIn

    readonly property submission latest: handIn.assignment.latest
    readonly property int phase: handIn.phase
    readonly property bool draft: phase === AssignmentSubmissionState.Draft
    /// What the instructor said last. It stays in sight while the student mends it.
    readonly property submission answered: draft && handIn.earlier.length > 0 ? handIn.earlier[0] : latest

    /// The button that had the keyboard is gone.
    signal handedIn

    onDraftChanged: {
        if (draft && again.focus)
            Qt.callLater(attach.forceActiveFocus, Qt.TabFocusReason);
        else if (!draft && send.focus)
            handedIn();
    }

    width: parent?.width ?? 0
    title: latest.attemptNumber > 1 ? qsTr("Tu entrega · intento %1").arg(latest.attemptNumber) : qsTr("Tu entrega")

    LoadFailureNotice {
        title: qsTr("No se pudo cargar tu entrega")
        reading: card.handIn.reading
        onRetryRequested: card.handIn.load()
    }
    LoadingArea {
        reading: card.handIn.reading
        skeleton: SkeletonListRows { count: 3; rowHeight: 52 }
        contentHeight: column.height

        Column {
            id: column
            width: parent.width
            spacing: 12

            Flow {
                width: parent.width
                spacing: 10

                Badge {
                    id: state
                    kind: "submission"
                    code: card.latest.status
                    text: code === "not_accepted" ? qsTr("Devuelto: no cumple los requisitos") : look.text
                }
                Label {
                    height: state.height
                    verticalAlignment: Text.AlignVCenter
                    visible: card.latest.submittedText !== ""
                    text: qsTr("Entregado el %1").arg(card.latest.submittedText)
                    size: 12
                    color: Theme.mutedTextColor
                }
            }
            MetaItem {
                iconName: card.handIn.assignment.isOverdue ? "alert-triangle" : "clock"
                text: card.handIn.assignment.isToHandIn ? card.handIn.assignment.dueText : ""
                color: card.handIn.assignment.isOverdue ? Theme.errorTextColor : card.handIn.assignment.isDueSoon ? Theme.warningTextColor : Theme.mutedTextColor
            }
            Notice {
                readonly property var words: ({
                    [AssignmentSubmissionState.InReview]: {icon: "clock", title: qsTr("En manos de tu instructor"), text: qsTr("Te avisamos cuando haya una devolución.")},
                    [AssignmentSubmissionState.Retryable]: {
                        icon: "undo-2",
                        title: card.latest.status === "needs_correction" ? qsTr("Hay algo para corregir") : qsTr("Tu entrega volvió sin corregir"),
                        text: qsTr("Mirá la devolución, hacé los cambios y volvé a entregar.")
                    },
                    [AssignmentSubmissionState.Exhausted]: {icon: "alert-triangle", title: qsTr("No te quedan reentregas"), text: qsTr("Consultá a tu instructor cómo seguir.")},
                    [AssignmentSubmissionState.Closed]: card.latest.status === "approved"
                        ? {icon: "check-circle-2", title: qsTr("Trabajo aprobado"), text: qsTr("No tenés que hacer nada más.")}
                        : {icon: "lock", title: qsTr("Entrega cerrada"), text: qsTr("Este trabajo ya fue calificado.")}
                })
                readonly property var word: words[card.phase]

                visible: !card.draft
                tone: Theme.stateColors[States.of("submission", card.latest.status).tone]
                iconName: word?.icon ?? ""
                title: word?.title ?? ""
                text: word?.text ?? ""
            }
            SubmissionFeedback {
                width: parent.width
                submission: card.answered
                earlier: card.draft
                onOpenRequested: file => card.handIn.openFile(file.id)
            }
            Label {
                text: qsTr("Archivos")
                size: 13
                weight: Font.Bold
                Accessible.role: Accessible.Heading
            }
            Label {
                width: parent.width
                visible: card.handIn.files.length === 0 && card.handIn.upload.name === ""
                text: card.draft ? qsTr("Subí tu trabajo en uno o más archivos.") : qsTr("No se entregaron archivos.")
                size: 13
                color: Theme.mutedTextColor
                wrapMode: Text.Wrap
            }
            Repeater {
                model: card.handIn.files

                SubmissionFile {
                    required property storedFile modelData

                    width: column.width
                    waiting: card.handIn.busy
                    file: modelData
                    removable: card.draft
                    onOpenRequested: card.handIn.openFile(file.id)
                    onRemoveRequested: card.askToRemove(file.id, file.name)
                }
            }
            UploadRow {
                readonly property submissionUpload sent: card.handIn.upload

                visible: name !== ""
                name: sent.name
                size: sent.sizeText
                progress: sent.progress
                stage: sent.sending ? UploadRow.Sending : UploadRow.Failed
                message: sent.sending ? "" : qsTr("Se cortó la subida")
                cancellable: false
                retryable: false
                onRemoveRequested: card.askToRemove(sent.fileId, name)

                Button {
                    visible: !card.handIn.upload.sending
                    waiting: card.handIn.busy
                    kind: Button.Tonal
                    size: 12
                    text: qsTr("Retomar")
                    onClicked: card.handIn.resumeUpload()
                }
            }
            Column {
                width: parent.width
                visible: card.draft
                spacing: 8

                Button {
                    id: attach
                    width: parent.width
                    kind: card.handIn.files.length === 0 && card.handIn.upload.name === "" ? Button.Filled : Button.Outlined
                    waiting: card.handIn.busy
                    text: card.handIn.files.length === 0 ? qsTr("Subir un archivo") : qsTr("Agregar otro archivo")
                    icon.name: "upload"
                    onClicked: card.handIn.attachFile()
                }
                Button {
                    id: send
                    width: parent.width
                    // What broke off doesn't go along.
                    visible: card.handIn.files.some(file => file.hasArrived)
                    waiting: card.handIn.busy
                    text: qsTr("Entregar")
                    icon.name: "send"
                    onClicked: card.handIn.submit()
                }
                Label {
                    width: parent.width
                    visible: send.visible
                    text: qsTr("Después de entregar no vas a poder cambiar los archivos.")
                    size: 12
                    color: Theme.mutedTextColor
                    wrapMode: Text.Wrap
                }
            }
            Button {
                id: again
                width: parent.width
                visible: card.phase === AssignmentSubmissionState.Retryable
                waiting: card.handIn.busy
                text: qsTr("Preparar otra entrega")
                icon.name: "refresh-cw"
                onClicked: card.handIn.startNewAttempt()
            }
            Label {
                width: parent.width
                visible: card.handIn.resubmissionsLeft > 0 && card.phase !== AssignmentSubmissionState.Closed
                text: qsTr("Si hace falta corregir, podés volver a entregar %n veces.", "", card.handIn.resubmissionsLeft)
                size: 12
                color: Theme.mutedTextColor
                wrapMode: Text.Wrap
            }
            Notice {
                width: parent.width
                visible: card.draft && card.handIn.resubmissionsLeft === 0
                kind: Notice.Warning
                text: qsTr("Es la última vez que podés entregar este trabajo.")
            }
        }
    }

    Connections {
        target: card.handIn
        function onLacksFiles(names: var) {
            Dialogs.ask(card, {
                title: qsTr("¿Entregar sin “%1”?").arg(names.join("”, “")),
                text: names.length === 1 ? qsTr("Ese archivo no terminó de subir.") : qsTr("Esos archivos no terminaron de subir."),
                acceptText: qsTr("Entregar"),
                careful: true
            }, () => card.handIn.submit(true));
        }
    }
    function askToRemove(fileId: string, name: string) {
        Dialogs.ask(card, {title: qsTr("Quitar archivo"), text: qsTr("“%1” se borra de tu entrega.").arg(name), acceptText: qsTr("Quitar"), danger: true}, () => handIn.removeFile(fileId));
    }
}
