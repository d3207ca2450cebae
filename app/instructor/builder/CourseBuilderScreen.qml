pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Instructor

/// A course's chapters and steps at the left, and what is open of them at the right.
ListPage {
    id: page

    property string courseId
    property string courseName
    property string institutionName

    readonly property CourseDocument document: builder.document
    readonly property bool editable: document?.editable ?? false
    readonly property bool personal: (document?.mine ?? false) && document.course.origin === "personal_draft"
    /// Why nothing can be written although it is theirs: "archived" or "trashed".
    readonly property string putAway: document?.mine && document.course.lifecycleState !== "active" ? document.course.lifecycleState : ""
    readonly property bool unsaved: (document?.unsaved ?? false) || texts.unsaved

    function ask(question: var, run: var) {
        builder.beginQuestion();
        Dialogs.ask(page, Object.assign({progress: Qt.binding(() => builder.deciding)}, question), run).closed.connect(() => builder?.endQuestion());
    }
    function sendForReview() {
        texts.save();
        ask({
            title: qsTr("Enviar a revisión"),
            text: [qsTr("Tu institución lo revisa antes de publicarlo. Hasta que responda, no vas a poder editarlo."), builder.incompleteText].filter(Boolean).join("\n\n"),
            acceptText: qsTr("Enviar a revisión")
        }, () => builder.sendForReview());
    }
    function discardDraft() {
        ask({
            title: qsTr("Descartar los cambios"),
            text: !page.document?.colleagueId ? qsTr("El curso queda como está publicado. Lo que cambiaste en el borrador se pierde.")
                : qsTr("El curso queda como está publicado. Se pierde lo que cambiaste en el borrador, y lo que haya cambiado %1.").arg(colleague.profile.name || qsTr("otra persona")),
            acceptText: qsTr("Descartar los cambios"),
            danger: true
        }, () => builder.discardDraft());
    }
    function save() {
        texts.save();
        document.saveNow();
    }
    function decide(mine: bool) {
        builder.decide(mine);
        if (document.contestedTitle === "" && !editor.activeFocus)
            outline.forceActiveFocus(Qt.TabFocusReason); // the buttons are gone, and "Volver" would come first
    }

    title: document?.course.name || courseName
    // In a small window the course goes before what the list of courses has said.
    subtitle: height < Theme.textSize(720) ? "" : document?.course.institutionName || institutionName
    backText: qsTr("Volver")
    maximumWidth: Infinity
    reading: document?.reading ?? page.unread
    failureTitle: qsTr("No se pudo abrir el curso")
    onBackRequested: HomeShell.back()
    onRetryRequested: document.reload()

    property reading unread

    /// Takes one of two versions, of which it shows all that goes with the other one.
    component ContestedVersion: Column {
        id: version

        property alias text: words.text
        property alias kind: choice.kind
        property alias actionText: choice.text

        signal chosen

        spacing: 8

        Button {
            id: choice
            size: 12
            focusPolicy: Qt.TabFocus // whoever clicks goes on writing where they were
            onClicked: version.chosen()
        }
        ScrollView {
            width: parent.width
            height: Math.min(implicitHeight, Theme.textSize(100))

            Label {
                id: words
                width: parent.width - 12 // the scroll bar's place
                size: 13
                wrapMode: Text.Wrap
            }
        }
    }

    badge: Badge {
        /// As CourseDocument.mode counts them.
        readonly property var standing: page.document?.offered ? ["offer", "pending"]
            : page.document?.feedback ? ["course", "changes_requested"]
            : [["course", "draft"], ["course", "pending_review"], ["course", page.document?.course.isPublished ? "published" : "unpublished"], ["draft", "draft"], ["draft", "pending_review"]][page.document?.mode ?? 0]

        visible: page.document?.reading.loaded ?? false
        kind: standing[0]
        code: standing[1]
    }
    actions: [
        Row {
            anchors.verticalCenter: parent?.verticalCenter
            // As wide for each of its texts, or the title would move while somebody types.
            width: Theme.textSize(160)
            visible: page.editable || page.unsaved
            layoutDirection: Qt.RightToLeft
            spacing: 6
            rightPadding: 8
            Accessible.role: Accessible.StatusBar
            Accessible.name: savedText.text

            Label {
                id: savedText
                anchors.verticalCenter: parent.verticalCenter
                text: !page.unsaved ? qsTr("Guardado") : page.document?.saving.busy ? qsTr("Guardando…") : qsTr("Cambios sin guardar")
                size: 13
                color: Theme.mutedTextColor
                Accessible.ignored: true
            }
            BusyIndicator {
                anchors.verticalCenter: parent.verticalCenter
                visible: page.unsaved && (page.document?.saving.busy ?? false)
                size: 16
            }
            SvgIcon {
                anchors.verticalCenter: parent.verticalCenter
                visible: !page.unsaved
                size: 16
                name: "check"
                color: Theme.successTextColor
            }
        },
        Button {
            kind: Button.Outlined
            enabled: builder.stepCount > 0
            text: qsTr("Vista previa")
            icon.name: "eye"
            onClicked: {
                texts.save();
                builder.preview();
            }
        },
        Button {
            readonly property bool starts: page.document?.mode === EditMode.NeedsDraft

            visible: (page.document?.mine ?? false) && (starts || (page.editable && builder.canBeReviewed))
            enabled: starts || builder.stepCount > 0
            text: starts ? qsTr("Editar en un borrador") : qsTr("Enviar a revisión")
            icon.name: starts ? "edit" : "send"
            busy: builder.deciding.busy
            onClicked: starts ? builder.startDraft() : page.sendForReview()
        },
        Button {
            visible: page.personal && page.editable
            enabled: builder.stepCount > 0
            text: qsTr("Transferir a institución")
            icon.name: "building-2"
            onClicked: {
                page.save();
                Dialogs.showAppDialog(page, transfer, {courseId: page.courseId, courseName: page.title});
            }
        },
        IconButton {
            id: more
            anchors.verticalCenter: parent?.verticalCenter
            visible: page.document?.mine ?? false
            icon.name: "more-vertical"
            text: qsTr("Más acciones")
            onClicked: moreMenu.open()

            Menu {
                id: moreMenu
                x: parent.width - width

                MenuItem {
                    text: qsTr("Configuración del curso")
                    icon.name: "settings"
                    onTriggered: Dialogs.showAppDialog(page, settings, {courseId: page.courseId})
                }
                MenuItem {
                    text: qsTr("Presentación en el Store")
                    icon.name: "store"
                    onTriggered: HomeShell.open("presentation", {kind: "course", productId: page.courseId})
                }
                MenuItem {
                    // Their own course can also go to an institution of their own.
                    visible: page.personal && InstitutionContextStore.planAccess === InstitutionContextStore.NoPlan
                    text: qsTr("Crear tu institución")
                    icon.name: "building-2"
                    onTriggered: Navigator.push("InstitutionSetupForm.qml")
                }
                MenuSeparator { visible: page.editable }
                MenuItem {
                    visible: page.editable
                    text: qsTr("Guardar ahora")
                    icon.name: "check"
                    onTriggered: page.save()
                }
                MenuItem {
                    visible: page.editable
                    text: qsTr("Deshacer")
                    icon.name: "undo-2"
                    enabled: builder.canUndo
                    onTriggered: builder.undo()
                }
                MenuItem {
                    visible: page.editable
                    text: qsTr("Rehacer")
                    icon.name: "redo-2"
                    enabled: builder.canRedo
                    onTriggered: builder.redo()
                }
                MenuItem {
                    visible: page.document?.mode === EditMode.Draft
                    danger: true
                    text: qsTr("Descartar los cambios")
                    icon.name: "trash-2"
                    onTriggered: page.discardDraft()
                }
            }
        }
    ]
    Component {
        id: transfer

        CourseTransferDialog {}
    }
    Component {
        id: settings

        CourseSettingsDialog {
            onClosed: page.document.reload()
        }
    }
    above: [
        SuspendedInstitutionNotices {
            visible: needed && institutionId !== ""
            institutionId: page.document?.course.institutionId ?? ""
        },
        Notice {
            visible: text !== ""
            kind: Notice.Warning
            title: qsTr("Tu institución pidió cambios")
            text: page.document?.feedback ?? ""
        },
        Notice {
            visible: page.putAway !== ""
            text: page.putAway === "trashed" ? qsTr("Este curso está en la papelera. Para editarlo, recuperalo en «Mis cursos».")
                                             : qsTr("Este curso está archivado. Para editarlo, restauralo en «Mis cursos».")
        },
        Notice {
            visible: page.document?.offered ?? false
            text: qsTr("Le ofreciste este curso a una institución. Hasta que responda no se puede editar.")

            Button {
                kind: Button.Outlined
                size: 12
                text: qsTr("Cancelar envío")
                busy: builder.deciding.busy
                onClicked: builder.withdrawOffer()
            }
        },
        Notice {
            id: contest
            visible: (page.document?.contestedTitle ?? "") !== ""
            kind: Notice.Warning
            title: qsTr("«%1» también cambió en otro lugar").arg(page.document?.contestedTitle ?? "")
            text: qsTr("Elegí qué versión queda. Hasta entonces no se guarda nada.")

            ContestedVersion {
                width: (contest.width - 64) / 2
                text: page.document?.ownText || (page.document?.contestedText ? "—" : "")
                kind: Button.Tonal
                actionText: qsTr("Dejar la mía")
                onChosen: page.decide(true)
            }
            ContestedVersion {
                width: (contest.width - 64) / 2
                text: page.document?.contestedText || (page.document?.ownText ? "—" : "")
                kind: Button.Outlined
                actionText: qsTr("Usar la otra")
                onChosen: page.decide(false)
            }
        },
        LoadFailureNotice {
            title: page.unsaved ? qsTr("Tus últimos cambios no se guardaron") : ""
            text: page.document?.reading.loaded ? page.document.saving.failure : ""
            busy: page.document?.saving.busy ?? false
            onRetryRequested: page.save()
        },
        Notice {
            visible: text !== ""
            kind: Notice.Error
            text: builder.deciding.failure
        },
        Notice {
            visible: page.unsaved && !page.editable && (page.document?.reading.loaded ?? false)
            kind: Notice.Warning
            text: page.document?.mode === EditMode.NeedsDraft
                ? qsTr("El curso está publicado. Tus últimos cambios se guardan en cuanto lo edites en un borrador.")
                : page.putAway !== "" || page.document?.offered
                ? qsTr("Tus últimos cambios se guardan cuando el curso se pueda volver a editar.")
                : qsTr("El curso entró en revisión mientras escribías. Tus últimos cambios se guardan cuando se pueda volver a editar.")
        }
    ]

    Connections {
        target: page.document
        function onGathering() {
            texts.save();
        }
    }
    InstructorProfile {
        id: colleague
        userId: page.document?.colleagueId ?? ""
    }
    CourseBuilderScreenState {
        id: builder
        courseId: page.courseId
        onSelectedChanged: editor.open()
    }
    Item {
        anchors.fill: parent
        // A text that is written in has its own.
        Keys.onPressed: event => {
            event.accepted = event.matches(StandardKey.Undo) || event.matches(StandardKey.Redo);
            if (event.matches(StandardKey.Undo))
                builder.undo();
            else if (event.accepted)
                builder.redo();
        }

        CourseOutlineList {
            id: outline
            width: Math.min(360, Math.max(280, parent.width * 0.3))
            height: parent.height - (fixed.visible ? fixed.height + 32 : 0)
            builder: builder
            editable: page.editable && !builder.structureFixed
            focus: true
        }
        // In the place of the buttons that it takes away.
        Column {
            id: fixed
            x: 12
            anchors.bottom: parent.bottom
            anchors.bottomMargin: 16
            width: outline.width - 2 * x
            visible: builder.structureFixed && page.editable
            spacing: 8

            Label {
                width: parent.width
                text: builder.structureBroken ? qsTr("Este curso es de contenido fijo y ya tiene alumnos: el borrador solo se puede enviar con los capítulos y pasos que están publicados.")
                    : qsTr("Este curso es de contenido fijo y tiene alumnos: podés cambiar lo que dice cada paso, pero no agregar, quitar ni mover.")
                size: 12.5
                color: Theme.mutedTextColor
                wrapMode: Text.Wrap
            }
            Button {
                visible: builder.structureBroken
                kind: Button.Tonal
                size: 12
                text: qsTr("Volver a los publicados")
                icon.name: "undo-2"
                onClicked: {
                    builder.restoreStructure();
                    outline.forceActiveFocus(Qt.TabFocusReason); // the button is gone
                }
            }
        }
        Rectangle {
            id: line
            anchors.left: outline.right
            anchors.leftMargin: 16
            width: 1
            height: parent.height
            color: Theme.dividerColor
        }
        RichTextGroup {
            id: texts

            readonly property RichTextField text: active as RichTextField

            anchors.left: line.right
            anchors.leftMargin: 16
            anchors.right: parent.right
            height: parent.height

            RichTextToolbar {
                id: toolbar
                width: parent.width
                visible: page.editable && texts.text !== null
                editor: texts.text?.editor ?? null
                images: texts.text?.images ?? false
                videos: texts.text?.videos ?? false
                onImageRequested: texts.text.pickImage()
            }
            Divider {
                id: edge
                y: toolbar.height + 8
                width: parent.width
                visible: toolbar.visible
            }
            ScrollView {
                // The focus ring of a field may stand out at the side.
                x: -4
                y: toolbar.visible ? edge.y + 1 : 0
                width: parent.width + 4
                height: parent.height - y
                padding: 4
                maximumWidth: 860
                alignment: Qt.AlignLeft

                Loader {
                    id: editor

                    /// Begins anew. What was typed in the one before is handed over first.
                    function open() {
                        texts.save();
                        // A dialog that closes gives the keyboard back to the page, and there "Eliminar paso" would come first.
                        if (!activeFocus)
                            outline.focus = true;
                        if (builder.selected === "")
                            source = "";
                        else if (builder.selected === "material")
                            setSource(Navigator.urlOf("CourseMaterialEditor.qml"), {builder: builder});
                        else if (builder.selected === "store")
                            setSource(Navigator.urlOf("CourseStorePreview.qml"), {builder: builder});
                        else
                            setSource(Navigator.urlOf(builder.chapterSelected ? "ChapterEditor.qml" : "StepEditor.qml"),
                                {builder: builder, itemId: builder.selected, item: builder.item});
                    }

                    width: parent.width - 12 // the scroll bar's place
                }
                Connections {
                    target: editor.item
                    ignoreUnknownSignals: true
                    function onRemoveRequested() {
                        if (builder.chapterSelected)
                            outline.remove(outline.rowAt(builder.selectedRow));
                        else
                            builder.remove(builder.selected); // it has no row while its chapter is folded
                        // Whoever writes in what somebody else removes stays here: over there the next key may remove more.
                        if (editor.Window.activeFocusItem === editor)
                            outline.forceActiveFocus(Qt.TabFocusReason);
                    }
                }
            }
        }
        EmptyState {
            id: nothing
            anchors.centerIn: texts
            width: texts.width
            visible: builder.selected === ""
            iconName: "layers"
            title: page.editable ? qsTr("Empezá por el primer paso") : qsTr("Este curso todavía no tiene contenido")
            text: page.editable ? qsTr("Un curso tiene capítulos, y cada capítulo, pasos: videos, artículos, trabajos prácticos y más.") : ""
            actionText: page.editable ? qsTr("Agregar paso") : ""
            actionIcon: "plus"
            onActionRequested: outline.addStep(nothing)
        }
    }
}
