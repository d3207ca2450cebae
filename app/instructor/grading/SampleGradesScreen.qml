pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Instructor

/// How hand-ins of several institutions will be graded in one place. Until there is a backend for it, it shows examples.
Page {
    id: page

    property string openId
    // The same in whichever panel is open.
    property string grade
    property string comments

    title: qsTr("Calificaciones")
    subtitle: qsTr("Las entregas de todas tus instituciones en un solo lugar.")

    SampleGradesScreenState {
        id: state
    }
    Notice {
        visible: state.count > 0
        title: qsTr("Esto es un ejemplo")
        text: qsTr("Estas entregas son inventadas y sus botones no hacen nada. Las de tus alumnos están en Trabajos prácticos.")
    }
    FilterBar {
        visible: state.institutions.length > 1

        FilterDropdown {
            width: 220
            Accessible.name: qsTr("Institución")
            items: state.institutions
            value: state.institutionId
            onChosen: value => state.institutionId = value
        }
        FilterDropdown {
            width: 220
            Accessible.name: qsTr("Curso")
            items: state.courses
            value: state.courseId
            onChosen: value => state.courseId = value
        }
    }
    EmptyState {
        visible: state.count === 0
        iconName: "file-text"
        title: qsTr("No hay trabajos prácticos entregados")
    }
    Repeater {
        model: state.handIns

        Card {
            id: card

            required property sampleHandIn row
            readonly property color tone: row.inReview ? Theme.movingColor : Theme.warningColor
            readonly property bool open: page.openId === row.id

            width: parent.width
            padding: 16

            Item {
                width: parent.width
                height: Math.max(texts.height, end.height)

                TextCell {
                    id: texts
                    width: parent.width - end.width - 16
                    iconName: "file-text"
                    strong: true
                    text: card.row.title
                    note: [card.row.student, card.row.courseName, card.row.module, card.row.institutionName].filter(text => text).join(" · ")
                }
                Row {
                    id: end
                    anchors.right: parent.right
                    spacing: 12

                    Label {
                        anchors.verticalCenter: parent.verticalCenter
                        text: card.row.day
                        size: 12
                        color: Theme.mutedTextColor
                    }
                    Badge {
                        anchors.verticalCenter: parent.verticalCenter
                        text: card.row.inReview ? qsTr("En revisión") : qsTr("Pendiente")
                        tone: card.tone
                    }
                    Button {
                        kind: Button.Tonal
                        size: 12
                        text: card.open ? qsTr("Cerrar") : qsTr("Corregir")
                        onClicked: page.openId = card.open ? "" : card.row.id
                    }
                }
            }
            Divider {
                width: parent.width
                visible: card.open
            }
            Row {
                visible: card.open
                width: parent.width
                spacing: 12

                SvgIcon {
                    anchors.verticalCenter: parent.verticalCenter
                    size: 18
                    name: "paperclip"
                    color: Theme.mutedTextColor
                }
                Label {
                    anchors.verticalCenter: parent.verticalCenter
                    text: card.row.title + ".rvt"
                    size: 13
                    color: Theme.mutedTextColor
                }
                Button {
                    enabled: false
                    kind: Button.Text
                    size: 12
                    text: qsTr("Descargar")
                }
            }
            Row {
                visible: card.open
                width: parent.width
                spacing: 12

                TextField {
                    id: grade
                    width: 120
                    label: qsTr("Nota (0-10)")
                    inputMethodHints: Qt.ImhDigitsOnly
                    text: page.grade
                    onTextEdited: page.grade = text
                }
                TextField {
                    width: parent.width - grade.width - 12
                    label: qsTr("Comentarios")
                    text: page.comments
                    onTextEdited: page.comments = text
                }
            }
            Row {
                visible: card.open
                anchors.right: parent.right
                spacing: 8

                Button {
                    enabled: false
                    kind: Button.Outlined
                    text: qsTr("Pedir correcciones")
                }
                Button {
                    enabled: false
                    kind: Button.Accept
                    text: qsTr("Aprobar")
                }
            }
        }
    }
}
