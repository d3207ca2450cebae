pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Player

/// The live classes that come next.
Page {
    id: page

    readonly property var classes: upcoming.all

    title: qsTr("Clases en vivo")
    subtitle: qsTr("Las próximas clases de tus cursos.")

    UpcomingClasses {
        id: upcoming
    }
    Notice {
        visible: page.classes.length > 0
        title: qsTr("Esto es un ejemplo")
        text: qsTr("Estas clases son inventadas. A las de tus cursos entrás desde el curso.")
    }
    EmptyState {
        visible: page.classes.length === 0
        iconName: "video"
        title: qsTr("No hay clases en vivo programadas")
        text: qsTr("A las clases de tus cursos entrás desde el curso.")
        actionText: qsTr("Ver mis cursos")
        onActionRequested: HomeShell.goToSection("mf_cursos")
    }
    Repeater {
        model: page.classes

        Card {
            id: card

            required property upcomingClass modelData

            width: parent?.width ?? 0

            Item {
                width: parent?.width ?? 0
                height: texts.height

                Column {
                    id: texts
                    width: parent.width - join.width - 16
                    spacing: 6

                    Label {
                        width: parent.width
                        text: card.modelData.title
                        size: 16
                        weight: Font.Bold
                        wrapMode: Text.Wrap
                        Accessible.role: Accessible.Heading
                    }
                    Label {
                        width: parent.width
                        text: [card.modelData.instructor, card.modelData.course].join(" · ")
                        size: 13
                        color: Theme.mutedTextColor
                        wrapMode: Text.Wrap
                    }
                    Flow {
                        width: parent.width
                        topPadding: 8
                        spacing: 12

                        MetaItem { iconName: "calendar"; text: card.modelData.dayText }
                        MetaItem { iconName: "clock"; text: qsTr("%1 hs").arg(card.modelData.timeText) }
                        MetaItem { iconName: "timer"; text: qsTr("%1 min").arg(card.modelData.minutes) }
                    }
                }
                Button {
                    id: join
                    anchors.right: parent.right
                    kind: Button.Tonal
                    icon.name: "video"
                    text: qsTr("Entrar")
                    Accessible.name: text + ": " + card.modelData.title
                    onClicked: CoursePlayer.joinLiveClass()
                }
            }
        }
    }
}
