pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Instructor

/// How the course looks to others, with the chapters that are on screen: in the store, in lists, and on its page.
Column {
    id: preview

    required property CourseBuilderScreenState builder

    readonly property course course: builder.document.course
    readonly property coursePresentation presentation: course.presentation
    readonly property var chapters: builder.chapters
    readonly property int lessons: chapters.reduce((sum, chapter) => sum + chapter.steps.length, 0)

    width: parent?.width ?? 0
    topPadding: 16
    bottomPadding: 32
    spacing: 24

    Item {
        width: parent.width
        height: Math.max(heading.height, edit.height)

        Label {
            id: heading
            anchors.verticalCenter: parent.verticalCenter
            width: edit.x - 16
            text: qsTr("Vista previa en el Store")
            size: 16
            weight: Font.Bold
            wrapMode: Text.Wrap
            Accessible.role: Accessible.Heading
        }
        Button {
            id: edit
            anchors.right: parent.right
            visible: preview.builder.document.mine
            kind: Button.Outlined
            size: 13
            icon.name: "pencil"
            text: qsTr("Editar la presentación")
            onClicked: HomeShell.open("presentation", {kind: "course", productId: preview.course.id})
        }
    }
    Part {
        title: qsTr("En su página")
        missing: preview.course.thumbnailUrl ? "" : qsTr("Falta el banner horizontal.")

        // Drawn at the size that the store gives it, so that its lines break as they do there.
        Item {
            width: parent.width
            height: banner.height * banner.scale

            ProductHeroBanner {
                id: banner
                width: 1200
                scale: parent.width / width
                transformOrigin: Item.TopLeft
                // Letters that are made smaller one by one stand unevenly.
                layer.enabled: GraphicsInfo.api !== GraphicsInfo.Software
                layer.smooth: true
                layer.mipmap: true
                minimumHeight: 0
                maximumHeight: 10000
                productId: preview.course.id
                title: preview.course.name
                posterUrl: preview.course.thumbnailUrl
                titleLogoUrl: preview.course.titleLogoUrl
                metaLine: [ProductKinds.label("course"), preview.presentation.category, ContentLabels.level(preview.presentation)].filter(Boolean).join(" · ")
                tagline: preview.presentation.tagline || preview.course.description
                factsLine: [ContentLabels.length(preview.presentation), qsTr("%n clases", "", preview.lessons)].filter(Boolean).join(" · ")
                actions: Button {
                    focusPolicy: Qt.NoFocus
                    text: qsTr("Inscribirme")
                    Accessible.ignored: true
                }
            }
        }
    }
    Row {
        width: parent.width
        spacing: 32

        Part {
            width: 160
            title: qsTr("En el Store")
            missing: preview.course.posterUrl ? "" : qsTr("Falta el póster.")

            StorePoster {
                width: parent.width
                source: preview.course.posterUrl
                seed: preview.course.id
                icon: ProductKinds.icon("course")
                name: preview.course.name
                presentation: preview.presentation
                titleLogoUrl: preview.course.titleLogoUrl
            }
        }
        Column {
            width: parent.width - 192
            spacing: 24

            Part {
                title: qsTr("En las listas de cursos")
                missing: preview.course.iconUrl ? "" : qsTr("Falta el ícono.")

                Rectangle {
                    width: parent.width
                    height: 64
                    radius: Theme.radius
                    color: Theme.surfaceColor
                    border.color: Theme.borderColor

                    RoundedThumbnail {
                        x: 10
                        anchors.verticalCenter: parent.verticalCenter
                        source: preview.course.iconUrl
                    }
                    Label {
                        x: 66
                        anchors.verticalCenter: parent.verticalCenter
                        width: parent.width - x - 12
                        text: preview.course.name
                        weight: Font.DemiBold
                        elide: Text.ElideRight
                    }
                }
            }
            Part {
                visible: instructor.profile.name !== ""
                title: qsTr("Instructor")

                InstructorCard {
                    id: instructor
                    width: Math.min(parent.width, 360)
                    userId: preview.course.assignedInstructorId || preview.course.createdBy
                    withBadge: true
                }
            }
            Points {
                title: qsTr("Qué vas a aprender")
                iconName: "check"
                points: preview.presentation.learnings
            }
            Points {
                title: qsTr("Requisitos")
                iconName: "circle"
                points: preview.presentation.requirements
            }
        }
    }
    Part {
        title: qsTr("Contenido")

        Label {
            visible: preview.chapters.length === 0
            text: qsTr("Todavía no hay capítulos.")
            color: Theme.mutedTextColor
        }
        Column {
            width: parent.width

            Repeater {
                model: preview.chapters.length

                Item {
                    id: chapter

                    required property int index
                    readonly property var fields: preview.chapters[index] ?? {title: "", steps: []}

                    width: parent?.width ?? 0
                    height: 40

                    Divider {
                        visible: chapter.index > 0
                    }
                    Label {
                        anchors.verticalCenter: parent.verticalCenter
                        width: 28
                        text: chapter.index + 1
                        size: 13
                        weight: Font.DemiBold
                    }
                    Label {
                        x: 28
                        anchors.verticalCenter: parent.verticalCenter
                        width: count.x - x - 16
                        text: String(chapter.fields.title ?? "").trim() || qsTr("Capítulo %1").arg(chapter.index + 1)
                        weight: Font.Medium
                        elide: Text.ElideRight
                    }
                    Label {
                        id: count
                        anchors.right: parent.right
                        anchors.verticalCenter: parent.verticalCenter
                        text: qsTr("%n clases", "", chapter.fields.steps.length)
                        size: 13
                        color: Theme.mutedTextColor
                    }
                }
            }
        }
    }

    component Part: Column {
        id: part

        property alias title: caption.text
        /// What the person still has to add.
        property string missing

        width: parent?.width ?? 0
        spacing: 8

        Label {
            id: caption
            width: parent.width
            size: 12
            weight: Font.Bold
            font.capitalization: Font.AllUppercase
            font.letterSpacing: 0.5
            color: Theme.mutedTextColor
            elide: Text.ElideRight
            Accessible.role: Accessible.Heading
        }
        Row {
            visible: part.missing !== ""
            spacing: 6

            SvgIcon {
                anchors.verticalCenter: parent.verticalCenter
                size: 14
                name: "alert-triangle"
                color: Theme.warningTextColor
            }
            Label {
                width: Math.min(implicitWidth, part.width - 20)
                text: part.missing
                size: 12
                color: Theme.warningTextColor
                wrapMode: Text.Wrap
            }
        }
    }
    component Points: Part {
        id: list

        property string iconName
        property var points: []

        visible: points.length > 0

        Repeater {
            model: list.points

            Row {
                id: point

                required property string modelData

                width: list.width
                spacing: 8

                SvgIcon {
                    y: 2
                    size: 16
                    name: list.iconName
                    color: Theme.mutedTextColor
                }
                Label {
                    width: parent.width - 24
                    text: point.modelData
                    lineHeight: 1.4
                    wrapMode: Text.Wrap
                }
            }
        }
    }
}
