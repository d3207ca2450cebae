pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Player

/// A course that the signed-in student takes: where they go on, how far they are, and what there is.
FocusScope {
    id: screen

    required property string courseId
    property string courseTitle
    property string stepId
    /// Opens the player at once, where the student goes on.
    property bool autoOpen: false

    focus: true
    Component.onDestruction: {
        if (opening)
            CoursePlayer.endOpening();
    }

    readonly property bool opening: CoursePlayer.opening === courseId

    function play(stepId: string, chapterId: string) {
        if (!opening)
            CoursePlayer.prepareCoursePlayer(courseId, courseTitle, stepId, chapterId);
    }

    CourseScreenState {
        id: courseState
        courseId: screen.courseId
        stepId: screen.stepId
        autoOpen: screen.autoOpen
        Component.onCompleted: start()
        onPlayerWanted: stepId => screen.play(stepId, "")
    }
    Connections {
        target: CoursePlayer
        // It may have failed because the access has ended.
        function onOpeningFailed() {
            courseState.refresh();
        }
    }

    Notice {
        id: unsaved

        readonly property real room: visible ? height + 32 : 0

        x: 24
        y: 24
        width: Math.min(parent.width - 48, 1080)
        visible: CourseProgress.unsaved > 0
        kind: Notice.Error
        text: qsTr("No se pudo guardar tu avance en los últimos %n pasos. Revisá tu conexión y reintentá.", "", CourseProgress.unsaved)

        // What the student is looking at stays in its place.
        onVisibleChanged: {
            const view = area.item as Flickable;
            if (view?.contentY > 0)
                view.contentY += (visible ? 1 : -1) * (height + 32);
        }

        Button {
            kind: Button.Outlined
            size: 12
            busy: CourseProgress.saving
            text: qsTr("Reintentar")
            onClicked: CourseProgress.retry()
        }
    }
    LoadingStateSwitcher {
        id: area
        anchors.fill: parent
        anchors.topMargin: unsaved.room
        stateKey: courseState.view
        loading: skeleton
        error: trouble
        content: page
        views: ({shut: trouble})
    }

    Component {
        id: skeleton

        CourseSkeleton {}
    }
    Component {
        id: trouble

        Page {
            maximumWidth: 1080
            title: screen.courseTitle
            backText: qsTr("Volver")
            onBackRequested: HomeShell.back()

            Notice {
                visible: courseState.view === "shut" && !suspended.visible
                kind: Notice.Warning
                iconName: "lock"
                title: ["locked", "reserved"].includes(courseState.access.state) ? qsTr("Este curso todavía no se abre") : qsTr("Ya no tenés acceso a este curso")
                text: courseState.endedDetail || (courseState.access.state === "open" ? "" : courseState.access.text) || qsTr("Si creés que es un error, consultá a tu institución.")
            }
            SuspendedInstitutionNotices {
                id: suspended
                visible: needed && institutionId !== "" && courseState.view === "shut"
                institutionId: StudentLearning.institutionOf(screen.courseId)
            }
            Notice {
                visible: courseState.view === "error"
                kind: Notice.Error
                title: qsTr("No se pudo abrir el curso")
                text: courseState.failure

                Button {
                    kind: Button.Outlined
                    size: 12
                    text: qsTr("Reintentar")
                    onClicked: courseState.reload()
                }
            }
        }
    }
    Component {
        id: page

        ScrollView {
            id: view
            padding: 24
            spacing: 16
            maximumWidth: 1080
            alignment: Qt.AlignLeft

            ProductHeroBanner {
                width: parent?.width ?? 0
                // The way on must be in sight without scrolling.
                maximumHeight: Math.max(260, Math.min(400, view.height * 0.4))
                productId: screen.courseId
                title: screen.courseTitle
                posterUrl: courseState.thumbnailUrl
                titleLogoUrl: courseState.titleLogoUrl
                metaLine: ContentLabels.about(courseState.presentation)
                tagline: courseState.tagline
                videoUrl: courseState.bannerVideoUrl
                cornerAction: Button {
                    kind: Button.Text
                    contentColor: "white"
                    text: qsTr("Volver")
                    icon.name: "arrow-left"
                    onClicked: HomeShell.back()
                }
            }
            Notice {
                visible: !courseState.presentationKnown || !courseState.gradeKnown
                iconName: "refresh-cw"
                tone: Theme.mutedTextColor
                text: qsTr("No se pudo leer toda la información de este curso.")

                Button {
                    kind: Button.Outlined
                    size: 12
                    busy: courseState.retrying
                    text: qsTr("Reintentar")
                    onClicked: courseState.retry()
                }
            }
            CourseProgressCard {
                width: parent?.width ?? 0
                course: courseState
                opening: screen.opening
                onPlay: screen.play(courseState.owedAssignment(), "")
            }
            Label {
                topPadding: 12
                visible: certificate.visible
                text: qsTr("Tu certificado")
                size: 18
                weight: Font.Bold
                Accessible.role: Accessible.Heading
            }
            CertificateProgressCard {
                id: certificate
                visible: progress.open
                progress: courseState.certificate
            }
            Label {
                topPadding: 12
                text: qsTr("Contenido del curso")
                size: 18
                weight: Font.Bold
                Accessible.role: Accessible.Heading
            }
            Card {
                width: parent?.width ?? 0
                visible: courseState.chapterCount === 0

                Label {
                    width: parent.width
                    text: qsTr("Este curso todavía no tiene contenido.")
                    color: Theme.mutedTextColor
                    horizontalAlignment: Text.AlignHCenter
                    wrapMode: Text.Wrap
                }
            }
            Column {
                width: parent?.width ?? 0
                spacing: 10

                TabStop {}
                Repeater {
                    model: courseState.chapters

                    ChapterCard {
                        id: chapter

                        required property int index
                        readonly property int entrance: 500 + 50 * Math.min(index, 10)

                        width: parent?.width ?? 0
                        opening: screen.opening
                        onPlay: screen.play("", row.id)

                        NumberAnimation on opacity {
                            from: 0
                            to: 1
                            duration: chapter.entrance
                            easing.type: Easing.InOutQuad
                        }
                        transform: Translate {
                            NumberAnimation on y {
                                from: 12
                                to: 0
                                duration: chapter.entrance
                                easing.type: Easing.InOutQuad
                            }
                        }
                    }
                }
            }
        }
    }
}
