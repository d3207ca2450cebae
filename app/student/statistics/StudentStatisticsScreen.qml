pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Student

/// How much the student has studied, and how far they are in their courses and assignments.
Page {
    id: page

    /// The part that the menu names: general, cursos, modulos or trabajos.
    readonly property string part: HomeShell.statsTab

    /// Before that, what stands above a part still grows.
    readonly property bool complete: [StudentLearning.reading, StudentLearning.bundlesReading, figures.reading]
        .every(reading => !reading.busy && (reading.loaded || reading.failure !== ""))

    function showPart() {
        const goal = ({cursos: courses, modulos: modules, trabajos: assignments})[part];
        stopWheel();
        scroll.to = goal ? Math.max(0, Math.min(goal.mapToItem(contentItem, 0, 0).y - 16, contentHeight - height)) : 0;
        scroll.restart();
    }

    title: qsTr("Estadísticas")
    bodySpacing: 32
    reading: StudentLearning.reading
    failureTitle: qsTr("No se pudo cargar lo que estás cursando")
    onRetryRequested: StudentLearning.reload()
    onCompleteChanged: {
        if (complete && (scroll.running || Math.abs(contentY - scroll.to) < 1))
            Qt.callLater(showPart);
    }

    Connections {
        target: HomeShell
        function onStatsTabChosen() {
            Qt.callLater(page.showPart);
        }
    }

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
    Section {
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
        Card {
            width: parent.width
            visible: figures.hasStudyDays

            BarChart {
                width: parent.width
                height: 200
                labels: figures.days
                values: figures.hours
                format: hours => qsTr("%1 h").arg(hours.toLocaleString(Qt.locale(AppLocaleController.localeName), "f", Number.isInteger(hours) ? 0 : 1))
            }
        }
    }
    Column {
        id: courses
        width: parent.width
        spacing: 24

        Card {
            width: parent.width
            visible: StudentLearning.courseCount > 0 || StudentLearning.currentCount === 0
            title: qsTr("Cursos")
            subtitle: StudentLearning.courseCount > 0 ? qsTr("Pasos completados") : ""

            Label {
                visible: StudentLearning.courseCount === 0 && StudentLearning.bundlesReading.loaded
                text: qsTr("Todavía no estás cursando nada")
                color: Theme.mutedTextColor
            }
            Repeater {
                model: StudentLearning.courses

                Advance {
                    required property learningItem row

                    name: row.productName
                    percent: row.progressPercent
                }
            }
        }
        Card {
            width: parent.width
            visible: products.count > 0
            title: qsTr("Carreras, programas y bundles")

            Repeater {
                id: products
                model: StudentLearning.products

                Advance {
                    id: product

                    required property learningItem row

                    name: row.productName || ProductKinds.label(row.kind)
                    percent: taken.progressPercent

                    TakenProduct {
                        id: taken
                        kind: product.row.kind
                        productId: product.row.productId
                        Component.onCompleted: reload()
                    }
                }
            }
        }
        LoadFailureNotice {
            width: parent.width
            title: qsTr("No se pudieron cargar tus bundles")
            reading: StudentLearning.bundlesReading
            onRetryRequested: StudentLearning.reload()
        }
    }
    Card {
        id: modules
        width: parent.width
        title: qsTr("Capítulos")

        Label {
            width: parent.width
            text: qsTr("Cuánto te falta de cada capítulo está dentro de cada curso.")
            color: Theme.mutedTextColor
            wrapMode: Text.Wrap
        }
    }
    Section {
        id: assignments
        title: qsTr("Entregas")

        LoadFailureNotice {
            title: qsTr("No se pudieron cargar tus trabajos prácticos")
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
            BadgeColumn { title: qsTr("Estado"); width: 150; kind: "submission"; code: row => row.latest.status }
        }
    }

    component Section: Column {
        property alias title: heading.text
        property alias subtitle: more.text

        width: parent.width
        spacing: 16

        Column {
            width: parent.width
            spacing: 4

            Label {
                id: heading
                size: 16
                weight: Font.Bold
                Accessible.role: Accessible.Heading
            }
            Label {
                id: more
                width: parent.width
                visible: text !== ""
                size: 13
                color: Theme.mutedTextColor
                wrapMode: Text.Wrap
            }
        }
    }
    component Advance: Item {
        id: line

        property string name
        /// -1 while nobody knows.
        property int percent

        width: parent?.width ?? 0
        height: title.height + 14

        Label {
            id: title
            width: parent.width - bar.width - figure.width - 32
            text: line.name
            elide: Text.ElideRight
        }
        ProgressBar {
            id: bar
            anchors.right: figure.left
            anchors.rightMargin: 12
            anchors.verticalCenter: title.verticalCenter
            width: 240
            value: Math.max(0, line.percent) / 100
        }
        Label {
            id: figure
            anchors.right: parent.right
            width: Theme.textSize(48)
            horizontalAlignment: Text.AlignRight
            text: line.percent < 0 ? "—" : Theme.evenDigits(Accessible.name)
            weight: Font.DemiBold
            Accessible.name: line.percent < 0 ? "—" : qsTr("%1 %").arg(line.percent)
        }
    }
}
