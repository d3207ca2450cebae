pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Review

/// What an instructor wants to change in a published course, and the institution's answer.
ListPage {
    id: page

    property string draftId

    /// Stays for another attempt.
    property string feedback
    readonly property bool loaded: review.reading.loaded
    readonly property bool compared: review.course.id !== ""

    function approve() {
        const loses = !compared || review.removesSteps;
        Dialogs.ask(page, {
            title: qsTr("¿Aprobar este borrador?"),
            text: [
                qsTr("Los cambios pasarán a la versión publicada y los alumnos los verán."),
                loses ? qsTr("Los pasos eliminados se borran junto con el progreso de los alumnos que los completaron.") : "",
                qsTr("Esta acción es irreversible.")
            ].filter(text => text).join(" "),
            acceptText: qsTr("Aprobar"),
            careful: loses,
            progress: Qt.binding(() => review.deciding)
        }, () => review.approve());
    }
    function reject() {
        Dialogs.ask(page, {
            maximumWidth: 560,
            title: qsTr("Rechazar con feedback"),
            text: qsTr("El borrador vuelve al instructor con tu feedback. Quedará editable para que corrija y reenvíe a revisión."),
            hintLabel: qsTr("Feedback al instructor"),
            hint: qsTr("Explicá qué hay que cambiar..."),
            least: 10,
            written: feedback,
            acceptText: qsTr("Rechazar"),
            danger: true,
            progress: Qt.binding(() => review.deciding)
        }, words => {
            feedback = words;
            review.reject(words);
        });
    }

    title: review.course.name || review.draft.name || (loaded ? qsTr("Curso") : "")
    subtitle: !loaded ? "" : [
        qsTr("Instructor: %1").arg(author.name || "…"),
        qsTr("Enviado: %1").arg(isNaN(review.draft.submittedAt) ? "—" : Qt.formatDate(review.draft.submittedAt, "dd/MM/yyyy"))
    ].join(" · ")
    badge: ContentModelBadge {
        visible: page.compared
        compact: true
        contentModel: review.course.contentModel
    }
    backText: qsTr("Volver a Cambios pendientes")
    onBackRequested: HomeShell.back()
    reading: review.reading
    failureTitle: qsTr("No se pudo abrir el borrador")
    onRetryRequested: review.reload()
    // What stands above the steps is read first: until then the keys scroll.
    onLoadedChanged: Qt.callLater(() => (changes.any ? body : outline).forceActiveFocus())
    above: [
        Notice {
            visible: review.renewed
            kind: Notice.Warning
            title: qsTr("El instructor volvió a enviar este borrador")
            text: qsTr("Todavía no se decidió nada. Esto es lo que manda ahora.")
        },
        Notice {
            visible: page.loaded && text !== ""
            kind: Notice.Warning
            text: review.obstacle
        },
        Notice {
            visible: page.loaded && !page.compared
            kind: Notice.Warning
            text: review.draft.name !== "" ? qsTr("Este borrador incluye la ficha del curso, pero no se pudo cargar el curso publicado para compararla. Recargá antes de aprobar.")
                : qsTr("No se pudo cargar el curso publicado para compararlo. Recargá antes de aprobar.")

            Button {
                kind: Button.Outlined
                size: 12
                busy: review.reading.busy
                text: qsTr("Recargar")
                icon.name: "refresh-cw"
                onClicked: review.reload()
            }
        },
        Notice {
            visible: page.loaded && !review.materialKnown
            kind: Notice.Warning
            text: qsTr("No se pudieron leer los archivos y enlaces del curso: puede haber cambios que acá no se ven.")
        }
    ]

    DraftReviewScreenState {
        id: review
        draftId: page.draftId
        onDecided: HomeShell.back()
    }
    NameOf {
        id: author
        userId: review.draft.createdBy
    }
    ScrollView {
        id: body
        anchors.fill: parent
        anchors.rightMargin: -page.gutter
        maximumWidth: width - page.gutter
        alignment: Qt.AlignLeft
        spacing: 16

        ChangeList {
            id: changes
            width: parent.width
            review: review
        }
        Rectangle {
            width: parent.width
            height: Math.max(320, body.height - (changes.visible ? changes.height + body.spacing : 0))
            radius: Theme.radiusLarge
            color: Theme.surfaceColor
            border.width: 1
            border.color: Theme.borderColor

            SegmentedControl {
                id: versions
                x: 12
                y: 12
                width: Math.max(296, implicitWidth)
                options: [qsTr("Versión actual"), qsTr("Borrador propuesto")]
                currentIndex: review.proposed ? 1 : 0
                onActivated: index => {
                    review.proposed = index === 1;
                    outline.currentIndex = review.selectedRow;
                }
            }
            ListView {
                id: outline
                x: 12
                y: versions.y + versions.height + 8
                width: versions.width
                height: parent.height - y - 12
                model: review.outline
                highlightMoveDuration: 0
                Accessible.name: qsTr("Capítulos y pasos")
                onCurrentItemChanged: {
                    if (currentItem?.activeFocus)
                        review.select((currentItem as OutlineItem).row.id);
                }
                delegate: OutlineItem {
                    id: item
                    leftPadding: row.isChapter ? 12 : 20
                    text: row.title || (row.isChapter ? qsTr("Capítulo %1").arg(row.number) : look.text)
                    highlighted: !row.isChapter && review.step.id === row.id
                    Accessible.description: row.isChapter ? qsTr("%n pasos", "", row.stepCount) : look.text
                    onClicked: review.select(row.id)

                    Label {
                        anchors.verticalCenter: parent.verticalCenter
                        visible: item.row.isChapter
                        text: qsTr("%n pasos", "", item.row.stepCount)
                        size: 12
                        color: Theme.mutedTextColor
                        Accessible.ignored: true
                    }
                }
            }
            Label {
                x: outline.x
                y: outline.y + 24
                width: outline.width
                visible: page.loaded && outline.count === 0
                horizontalAlignment: Text.AlignHCenter
                text: review.proposed ? qsTr("El borrador no tiene capítulos.")
                    : page.compared ? qsTr("La versión publicada no tiene capítulos.") : qsTr("No se pudo cargar la versión publicada.")
                size: 13
                color: Theme.mutedTextColor
                wrapMode: Text.Wrap
            }
            Rectangle {
                id: line
                x: versions.x + versions.width + 12
                width: 1
                height: parent.height
                color: Theme.dividerColor
            }
            StepDetail {
                anchors.left: line.right
                anchors.right: parent.right
                height: parent.height
                visible: review.selectedRow >= 0
                review: review
            }
            Label {
                anchors.left: line.right
                anchors.right: parent.right
                height: parent.height
                visible: review.selectedRow < 0
                horizontalAlignment: Text.AlignHCenter
                verticalAlignment: Text.AlignVCenter
                text: qsTr("Seleccioná un paso para ver su contenido.")
                color: Theme.mutedTextColor
            }
        }
    }
    footer: Item {
        width: parent.width
        height: 64
        visible: page.loaded

        Button {
            anchors.verticalCenter: parent.verticalCenter
            waiting: review.deciding.busy
            kind: Button.Outlined
            text: qsTr("Rechazar")
            onClicked: page.reject()
        }
        Button {
            anchors.right: parent.right
            anchors.verticalCenter: parent.verticalCenter
            busy: review.deciding.busy
            enabled: review.obstacle === ""
            kind: Button.Accept
            text: qsTr("Aprobar")
            onClicked: page.approve()
        }
    }
}
