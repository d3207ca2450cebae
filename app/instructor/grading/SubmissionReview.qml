pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Instructor

/// Where an instructor works on one hand-in: what came, what was asked, and what to say to it.
FocusScope {
    id: review

    required property StudentWorkPageState work
    required property SubmissionReviewState handIn
    readonly property QtObject ownState: handIn

    readonly property studentWork now: review.handIn.correction.work
    readonly property string status: now.submission.status

    signal backRequested

    /// Whoever came by the keys looks at the first file next.
    function goToFiles() {
        if (KeyboardUse.active && files.count > 0)
            handedIn.nextItemInFocusChain().forceActiveFocus(Qt.TabFocusReason);
    }

    Connections {
        target: review.handIn
        enabled: !files.ready
        function onChanged() {
            files.ready = review.handIn.reading.loaded;
            if (files.ready)
                Qt.callLater(review.goToFiles);
        }
    }
    Connections {
        target: review.handIn.correction
        function onDecided(submission: submission) {
            const next = submission.status === "in_review" ? grading : page.backLink;
            Qt.callLater(next.forceActiveFocus, Qt.TabFocusReason);
        }
    }
    Page {
        id: page
        anchors.fill: parent
        backText: qsTr("Volver a la bandeja")
        title: review.now.name
        subtitle: [review.work.course.name, review.work.assignment.title].join(" · ")
        badge: Badge { kind: "correction"; code: review.now.state }
        onBackRequested: review.backRequested()

        Flow {
            width: parent.width
            spacing: 16

            Fact { width: 190; iconName: "upload"; label: qsTr("Entregó"); value: review.now.submission.submittedText }
            Fact { width: 190; iconName: "clock"; label: qsTr("Fecha límite"); value: review.now.dueText || qsTr("Sin límite") }
            Fact { width: 190; iconName: "refresh-cw"; label: qsTr("Intento"); value: qsTr("%1 (%n entregas usadas)", "", review.now.attemptsUsed).arg(review.now.submission.attemptNumber) }
            Fact { width: 240; iconName: "mail"; label: qsTr("Email"); value: review.now.email; visible: value !== "" }
        }
        Notice {
            visible: review.now.isLate
            kind: Notice.Warning
            text: qsTr("Entregada fuera de término. La fecha límite de este alumno era el %1.").arg(review.now.dueText)
        }
        LoadFailureNotice {
            title: qsTr("No se pudo cargar la entrega")
            reading: review.handIn.reading
            onRetryRequested: review.handIn.reload()
        }
        LoadFailureNotice {
            title: qsTr("No se pudieron cargar la consigna y la escala del curso")
            reading: review.work.briefReading
            onRetryRequested: review.work.reloadBrief()
        }
        Item {
            id: columns

            readonly property bool wide: width >= Theme.textSize(820)
            readonly property real side: wide ? Theme.textSize(380) : width
            readonly property real main: wide ? width - side - 16 : width

            width: parent.width
            height: Math.max(about.y + about.height, decision.y + decision.height)

            // In this order for the Tab key: the files, the decision, the rest.
            Card {
                id: handedIn
                width: columns.main
                title: qsTr("Archivos de la entrega")
                spacing: 8

                SkeletonListRows {
                    visible: !review.handIn.reading.loaded && !review.handIn.reading.failure
                    count: 1
                    rowHeight: 52
                }
                Label {
                    visible: review.handIn.reading.loaded && review.handIn.files.length === 0
                    text: qsTr("La entrega no tiene archivos.")
                    size: 13
                    color: Theme.mutedTextColor
                }
                Repeater {
                    id: files

                    property bool ready: false

                    model: review.handIn.files

                    SubmissionFile {
                        required property storedFile modelData

                        width: parent.width
                        file: modelData
                        onOpenRequested: review.handIn.openFile(file)
                    }
                }
            }
            Column {
                id: decision
                x: columns.wide ? columns.main + 16 : 0
                y: columns.wide ? 0 : handedIn.height + 16
                width: columns.side
                spacing: 16

                Card {
                    width: parent.width
                    title: review.status === "submitted" ? qsTr("Admisión") : review.status === "in_review" ? qsTr("Calificación") : ""

                    AdmissionForm {
                        width: parent.width
                        visible: review.status === "submitted"
                        correction: review.handIn.correction
                    }
                    GradingForm {
                        id: grading
                        width: parent.width
                        visible: review.status === "in_review" && review.work.briefReading.loaded
                        correction: review.handIn.correction
                        scale: review.work.scale
                    }
                    DecisionResult {
                        width: parent.width
                        visible: review.status !== "submitted" && review.status !== "in_review"
                        work: review.now
                    }
                    ErrorLine {
                        text: review.handIn.correction.deciding.failure
                    }
                }
                Notice {
                    visible: text !== ""
                    title: qsTr("Lo que escribiste y no se envió")
                    text: review.handIn.correction.leftOver

                    Button {
                        kind: Button.Tonal
                        size: 12
                        text: qsTr("Copiar")
                        onClicked: review.handIn.correction.copyLeftOver()
                    }
                    Button {
                        kind: Button.Text
                        size: 12
                        text: qsTr("Descartar")
                        onClicked: review.handIn.correction.discardLeftOver()
                    }
                }
                CorrectionFiles {
                    width: parent.width
                    review: review.handIn
                }
            }
            Column {
                id: about
                y: columns.wide ? handedIn.height + 16 : decision.y + decision.height + 16
                width: columns.main
                spacing: 16

                Card {
                    width: parent.width
                    visible: review.work.briefReading.loaded
                    title: qsTr("Consigna")

                    Label {
                        visible: !statement.visible
                        text: qsTr("Este trabajo práctico no tiene consigna cargada.")
                        size: 13
                        color: Theme.mutedTextColor
                    }
                    RichTextArea {
                        id: statement
                        width: parent.width
                        visible: review.work.statement.length > 0 || review.work.plainStatement !== ""
                        readOnly: true
                        size: 13
                        lineHeight: 1.45
                        delta: review.work.statement
                        plainText: review.work.plainStatement
                    }
                }
                SubmissionHistory {
                    width: parent.width
                    attempts: review.handIn.earlier
                    onOpenRequested: file => review.handIn.openFile(file)
                }
            }
        }
    }
}
