pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Student

/// How much the student has studied, and how far they are in their courses and assignments.
Page {
    id: page

    /// The part that the menu names: general, cursos, modulos or trabajos.
    readonly property string part: HomeShell.statsTab

    function showPart() {
        const goal = ({cursos: courses, modulos: modules, trabajos: assignments})[part];
        stopWheel();
        scroll.to = goal ? Math.max(0, Math.min(goal.mapToItem(contentItem, 0, 0).y - 16, contentHeight - height)) : 0;
        scroll.restart();
    }

    title: qsTr("Estadísticas")
    maximumWidth: 1080
    bodySpacing: 24
    reading: StudentLearning.reading
    failureTitle: qsTr("No pudimos cargar lo que estás cursando")
    onRetryRequested: StudentLearning.reload()
    onPartChanged: Qt.callLater(showPart)

    NumberAnimation {
        id: scroll
        target: page
        property: "contentY"
        duration: 400
        easing.type: Easing.InOutQuad
    }
    StudentStatisticsState {
        id: figures
        Component.onCompleted: StudentLearning.reload()
    }
    Card {
        width: parent.width
        title: qsTr("Tu tiempo de estudio")
        subtitle: figures.hasStudyDays ? qsTr("Esto es un ejemplo: el tiempo de cada día todavía no se registra.") : ""

        Label {
            width: parent.width
            visible: !figures.hasStudyDays
            text: qsTr("El tiempo de cada día todavía no se registra. Cuánto video viste en total está en Inicio.")
            color: Theme.mutedTextColor
            wrapMode: Text.Wrap
        }
        StatTiles {
            visible: figures.hasStudyDays

            StatTile {
                iconName: "clock"
                label: qsTr("Hoy")
                value: figures.today
                caption: figures.weeklyChangeText ? qsTr("%1 % que la semana anterior").arg(figures.weeklyChangeText) : ""
            }
            StatTile { iconName: "calendar"; label: qsTr("Últimos 30 días"); value: figures.month }
            StatTile { iconName: "trending-up"; label: qsTr("Días seguidos"); value: figures.streak }
        }
        BarChart {
            width: parent.width
            height: 200
            visible: figures.hasStudyDays
            labels: figures.days
            values: figures.hours
            format: hours => qsTr("%1 h").arg(hours.toLocaleString(Qt.locale(AppLocaleController.language), "f", Number.isInteger(hours) ? 0 : 1))
        }
    }
    Card {
        id: courses
        width: parent.width
        title: qsTr("Cursos")

        Label {
            visible: StudentLearning.courseCount === 0
            text: qsTr("Todavía no estás cursando nada")
            color: Theme.mutedTextColor
        }
        Repeater {
            model: StudentLearning.courses

            Item {
                id: line

                required property learningItem row

                width: parent?.width ?? 0
                height: name.height + 14

                Label {
                    id: name
                    width: parent.width - bar.width - percent.width - 32
                    text: line.row.productName
                    elide: Text.ElideRight
                }
                ProgressBar {
                    id: bar
                    anchors.right: percent.left
                    anchors.rightMargin: 12
                    anchors.verticalCenter: name.verticalCenter
                    width: 240
                    value: line.row.progressPercent / 100
                }
                Label {
                    id: percent
                    anchors.right: parent.right
                    width: Theme.textSize(48)
                    horizontalAlignment: Text.AlignRight
                    text: Theme.evenDigits(qsTr("%1 %").arg(line.row.progressPercent))
                    weight: Font.DemiBold
                }
            }
        }
    }
    Card {
        id: modules
        width: parent.width
        title: qsTr("Módulos")

        Label {
            width: parent.width
            text: qsTr("Cuánto te falta de cada módulo está dentro de cada curso.")
            color: Theme.mutedTextColor
            wrapMode: Text.Wrap
        }
    }
    Card {
        id: assignments
        width: parent.width
        title: qsTr("Entregas")

        LoadFailureNotice {
            title: qsTr("No pudimos cargar tus trabajos prácticos")
            reading: figures.reading
            onRetryRequested: figures.reload()
        }
        SkeletonListRows {
            visible: !figures.reading.loaded && figures.reading.failure === ""
            count: 3
            rowHeight: 44
        }
        StatTiles {
            visible: figures.assignmentCount > 0

            StatTile { iconName: "clipboard-list"; label: qsTr("Trabajos prácticos"); value: figures.assignmentCount }
            StatTile { iconName: "check-circle-2"; label: qsTr("Aprobados"); value: figures.approved; tone: Theme.successColor }
            StatTile { iconName: "clock"; label: qsTr("En corrección"); value: figures.inReview; tone: Theme.warningColor }
        }
        Label {
            visible: figures.reading.loaded && figures.assignmentCount === 0
            text: qsTr("Tus cursos no tienen trabajos prácticos.")
            color: Theme.mutedTextColor
        }
        DataTable {
            visible: figures.assignmentCount > 0
            model: figures.assignments
            opens: () => false

            TextColumn { title: qsTr("Trabajo práctico"); text: row => row.title; note: row => row.courseName }
            NumberColumn { title: qsTr("Nota"); width: 80; text: row => row.latest.gradeText }
            BadgeColumn { title: qsTr("Estado"); width: 150; text: row => row.latest.statusText; tone: row => row.latest.statusColor }
        }
    }
}
