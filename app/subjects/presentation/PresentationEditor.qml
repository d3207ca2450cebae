pragma ComponentBehavior: Bound

import QtQuick
import Tavello

/// How a course, program or bundle presents itself in the store, with a look at it above: `PresentationEditor { kind: "course";
/// productId: id }`.
FocusScope {
    id: section

    property string kind: "course"
    required property string productId

    Page {
        id: page
        width: parent.width
        height: parent.height - (bar.visible ? bar.height : 0)

        readonly property string kind: section.kind
        readonly property string productId: section.productId
        readonly property coursePresentation form: editor.form
        readonly property string kindName: ProductKinds.label(kind)
        readonly property var levels: [
            {text: qsTr("Sin indicar"), value: ""},
            {text: qsTr("Inicial"), value: "inicial"},
            {text: qsTr("Intermedio"), value: "intermedio"},
            {text: qsTr("Avanzado"), value: "avanzado"}
        ]

        function change(values: var) {
            const form = editor.form;
            Object.assign(form, values);
            editor.form = form;
        }

        component Place: PresentationSlot {
            courseId: page.kind === "course" ? page.productId : ""
            editable: !editor.offered
        }

        title: qsTr("Presentación en el Store")
        subtitle: editor.name
        backText: qsTr("Volver")
        onBackRequested: HomeShell.back()
        maximumWidth: 1080
        reading: editor.reading
        failureTitle: qsTr("No se pudo cargar la presentación")
        onRetryRequested: editor.reload()
        above: Notice {
            visible: editor.offered
            text: qsTr("Ofreciste este curso a una institución: hasta que responda, o canceles el envío, no cambia nada.")
        }

        PresentationEditorState {
            id: editor
            kind: page.kind
            productId: page.productId
            Component.onCompleted: reload()
        }
        LeaveQuestion {
            unsaved: editor.unsaved
            saving: editor.saving.busy
            kept: true
        }
        ProductHeroBanner {
            productId: page.productId
            title: editor.name
            posterUrl: editor.media.card ?? ""
            titleLogoUrl: editor.media.logo ?? ""
            videoUrl: editor.media.card_video ?? ""
            metaLine: [page.kindName, ContentLabels.about(page.form)].filter(text => text).join(" · ")
            tagline: page.form.tagline
            maximumHeight: 340
        }
        Card {
            width: parent.width
            title: qsTr("Imágenes")
            subtitle: qsTr("Se guardan al elegirlas. Cada una puede pesar hasta 3 MB, y el video hasta 30 MB.")

            Flow {
                width: parent.width
                spacing: 24

                Place { editor: editor; place: "card"; title: qsTr("Banner horizontal"); hint: "1920 × 800"; ratio: 2.4 }
                Place { editor: editor; place: "poster"; title: qsTr("Póster vertical"); hint: "1000 × 1500"; ratio: 2 / 3 }
                Place { editor: editor; place: "icon"; title: qsTr("Ícono"); hint: "512 × 512" }
                Place { editor: editor; place: "logo"; title: qsTr("Título como imagen"); hint: qsTr("En lugar del nombre. PNG o WEBP."); ratio: 2.5 }
                Place { editor: editor; place: "card_video"; title: qsTr("Video del banner"); hint: qsTr("MP4, sin sonido"); ratio: 2.4 }
            }
        }
        Card {
            width: parent.width
            enabled: !editor.offered
            spacing: 16
            title: qsTr("Textos")

            TextField {
                width: parent.width
                label: qsTr("Frase principal")
                helpText: qsTr("Lo primero que se lee debajo del nombre.")
                text: page.form.tagline
                onTextEdited: page.change({tagline: text})
            }
            Row {
                width: parent.width
                spacing: 16

                readonly property real share: (width - 32) / 4

                TextField {
                    width: 2 * parent.share
                    label: qsTr("Categoría")
                    text: page.form.category
                    onTextEdited: page.change({category: text})
                }
                ComboBox {
                    width: parent.share
                    label: qsTr("Nivel")
                    model: page.levels
                    textRole: "text"
                    valueRole: "value"
                    currentIndex: Math.max(0, page.levels.findIndex(level => level.value === page.form.level))
                    onActivated: index => page.change({level: page.levels[index].value})
                }
                TextField {
                    width: parent.share
                    label: qsTr("Duración en horas")
                    inputMethodHints: Qt.ImhFormattedNumbersOnly
                    text: editor.hours
                    refusal: editor.saving.problemOf("hours")
                    onTextEdited: editor.hours = text
                }
            }
            TextArea {
                width: parent.width
                label: qsTr("Qué se aprende")
                helpText: qsTr("Un punto por línea.")
                text: editor.learnings
                onTextEdited: editor.learnings = text
            }
            TextArea {
                width: parent.width
                label: qsTr("Requisitos")
                helpText: qsTr("Un punto por línea.")
                text: editor.requirements
                onTextEdited: editor.requirements = text
            }
            TextField {
                width: parent.width
                label: qsTr("Registro de propiedad intelectual")
                text: page.form.copyrightRegistration
                onTextEdited: page.change({copyrightRegistration: text})
            }
        }
        Card {
            width: parent.width
            enabled: !editor.offered
            title: qsTr("Póster")

            Row {
                width: parent.width
                spacing: 24

                StorePoster {
                    id: poster
                    source: editor.media.poster ?? ""
                    seed: page.productId
                    icon: ProductKinds.icon(page.kind)
                    name: editor.name
                    presentation: page.form
                    titleLogoUrl: editor.media.logo ?? ""
                }
                Column {
                    width: parent.width - poster.width - 24
                    spacing: 16

                    SwitchRow {
                        title: qsTr("Otro título en el póster")
                        description: qsTr("En lugar del nombre. Si lo dejás vacío, se ve el título como imagen.")
                        checked: page.form.customPosterTitle
                        onToggled: on => page.change({customPosterTitle: on})
                    }
                    TextField {
                        width: parent.width
                        visible: page.form.customPosterTitle
                        label: qsTr("Título del póster")
                        text: page.form.storeTitle
                        onTextEdited: page.change({storeTitle: text})
                    }
                    TextField {
                        width: parent.width
                        label: qsTr("Primera línea debajo del título")
                        text: page.form.posterLine2
                        onTextEdited: page.change({posterLine2: text})
                    }
                    TextField {
                        width: parent.width
                        label: qsTr("Segunda línea debajo del título")
                        text: page.form.posterLine1
                        onTextEdited: page.change({posterLine1: text})
                    }
                }
            }
        }
        Card {
            width: parent.width
            visible: page.kind === "course"
            enabled: !editor.offered
            title: qsTr("Tráiler")
            subtitle: qsTr("Un video de tu biblioteca, de hasta 3 minutos, que cualquiera puede ver en el Store.")

            Row {
                spacing: 8

                Label {
                    anchors.verticalCenter: parent.verticalCenter
                    visible: page.form.trailerVideoId !== ""
                    rightPadding: 8
                    text: editor.trailerTitle || qsTr("Un video que ya no está en tu biblioteca")
                }
                Button {
                    kind: Button.Outlined
                    icon.name: "video"
                    text: page.form.trailerVideoId ? qsTr("Cambiar") : qsTr("Elegir un video")
                    onClicked: Dialogs.showAppDialog(page, library, {})
                }
                IconButton {
                    anchors.verticalCenter: parent.verticalCenter
                    visible: page.form.trailerVideoId !== ""
                    icon.name: "trash-2"
                    text: qsTr("Quitar el tráiler")
                    onClicked: editor.chooseTrailer("", 0)
                }
            }
            Label {
                width: parent.width
                visible: text !== ""
                text: editor.trailerFailure
                size: 12
                color: Theme.errorTextColor
                wrapMode: Text.Wrap

                Spoken {}
            }
        }
        Component {
            id: library

            LibraryVideoDialog {
                title: qsTr("Elegir el tráiler")
                acceptText: qsTr("Elegir")
                chosenId: page.form.trailerVideoId
                onAccepted: editor.chooseTrailer(video.videoId, video.durationSeconds)
            }
        }
    }
    Item {
        id: bar
        anchors.bottom: parent.bottom
        width: parent.width
        height: Math.max(Theme.textSize(56), line.height + 16)
        visible: editor.reading.loaded && !editor.offered

        Divider {
            width: parent.width
        }
        Row {
            id: line
            x: page.padding
            anchors.verticalCenter: parent.verticalCenter
            width: Math.min(parent.width - 2 * x, page.maximumWidth)
            spacing: 16

            Button {
                id: saving
                anchors.verticalCenter: parent.verticalCenter
                text: qsTr("Guardar")
                enabled: editor.unsaved
                busy: editor.saving.busy
                onClicked: editor.save()
            }
            Button {
                anchors.verticalCenter: parent.verticalCenter
                kind: Button.Text
                visible: editor.unsaved
                waiting: editor.saving.busy
                text: qsTr("Descartar los cambios")
                onClicked: editor.discard()
            }
            Label {
                anchors.verticalCenter: parent.verticalCenter
                width: parent.width - x
                text: editor.saving.failure || (editor.unsaved ? qsTr("Cambios sin guardar") : "")
                size: 13
                color: editor.saving.failure ? Theme.errorTextColor : Theme.mutedTextColor
                wrapMode: Text.Wrap

                Spoken {}
            }
        }
    }
}
