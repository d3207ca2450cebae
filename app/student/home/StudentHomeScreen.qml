pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Student

/// The student's start page.
Page {
    id: screen

    readonly property string firstName: (CurrentProfileStore.profile?.firstName ?? "").trim()

    /// Opening the page reads everything anew as well, but quietly.
    property bool refreshing: false
    /// Where to go on takes both answers. Without one of them the other has to do.
    readonly property bool settled: [StudentLearning.reading, home.visits].every(reading => reading.loaded || reading.failure !== "")

    /// When all fails, the page says so once, and its retry reads everything.
    readonly property bool partFailed: StudentLearning.reading.failure === ""

    title: firstName ? qsTr("Hola, %1").arg(firstName) : qsTr("Inicio")
    actions: Button {
        kind: Button.Outlined
        busy: screen.refreshing && (StudentLearning.reading.busy || home.visits.busy || home.hoursReading.busy || home.workReading.busy)
        text: qsTr("Actualizar")
        icon.name: "refresh-cw"
        onClicked: {
            screen.refreshing = true;
            home.reload();
        }
    }
    reading: StudentLearning.reading
    failureTitle: qsTr("No se pudo cargar lo que estás cursando")
    bodySpacing: 28
    skeleton: SkeletonProductRows { size: 80 }
    above: [
        SuspendedInstitutionNotices {},
        LoadFailureNotice {
            width: parent?.width ?? 0
            wanted: screen.partFailed
            title: qsTr("No se pudieron cargar tus bundles")
            reading: StudentLearning.bundlesReading
            onRetryRequested: StudentLearning.reload()
        },
        StatTiles {
            StatTile {
                iconName: "graduation-cap"
                label: qsTr("Estás cursando")
                value: StudentLearning.reading.loaded ? home.enrolments : ""
                loading: !StudentLearning.reading.loaded && !StudentLearning.reading.failure
                leads: true
                onClicked: HomeShell.beginSection("mf_resumen")
            }
            StatTile {
                iconName: "clock"
                label: qsTr("Horas de estudio")
                value: home.hoursReading.loaded ? home.hours : ""
                unit: "h"
                caption: home.hoursReading.failure ? qsTr("No se pudieron leer") : qsTr("De video visto")
                loading: !home.hoursReading.loaded && !home.hoursReading.failure
            }
            StatTile {
                iconName: "clipboard-list"
                label: qsTr("Trabajos prácticos")
                value: home.workReading.loaded ? home.approved : ""
                unit: home.approved === 1 ? qsTr("aprobado") : qsTr("aprobados")
                caption: home.workReading.failure ? qsTr("No se pudieron leer") : home.workReading.loaded ? qsTr("%n en corrección", "", home.inReview) : ""
                loading: !home.workReading.loaded && !home.workReading.failure
                leads: true
                onClicked: HomeShell.beginSection("my_assignments")
            }
        },
        LoadFailureNotice {
            wanted: screen.partFailed
            title: qsTr("No se pudo ver dónde quedaste")
            reading: home.visits
            onRetryRequested: home.reload()
        },
        SkeletonBlock {
            height: 148
            visible: !screen.settled
        },
        ContinueCard {
            width: parent?.width ?? 0
            visible: screen.settled && home.visits.loaded && home.next.productId !== ""
            row: home.next
        }
    ]
    onRetryRequested: home.reload()

    StudentHomeState {
        id: home
    }
    EmptyLearning {
        width: parent.width
        visible: home.enrolments === 0 && StudentLearning.bundlesReading.loaded
        title: qsTr("Todavía no estás cursando nada")
        text: qsTr("En el Store hay cursos, programas y carreras para empezar.")
    }
    Block {
        title: qsTr("Carreras, programas y bundles")
        model: home.products
        count: home.productCount
        onAllRequested: HomeShell.beginSection("mf_resumen")
    }
    Block {
        title: qsTr("Cursos en marcha")
        model: home.courses
        count: home.courseCount
        onAllRequested: HomeShell.beginSection("mf_cursos")
    }

    component Block: Column {
        id: block

        property string title
        property alias model: rows.model
        /// With those that aren't shown here.
        property int count

        signal allRequested

        width: parent.width
        visible: count > 0
        spacing: 8

        Label {
            topPadding: 8
            bottomPadding: 4
            text: block.title
            size: 16
            weight: Font.Bold
            Accessible.role: Accessible.Heading
        }
        Repeater {
            id: rows
            LearningRow {
                showKind: row.kind !== "course"
            }
        }
        Button {
            visible: block.count > rows.count
            kind: Button.Text
            text: qsTr("Ver los %n", "", block.count)
            onClicked: block.allRequested()
        }
    }
}
