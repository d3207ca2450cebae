pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Student

/// The student's start page.
Page {
    id: screen

    readonly property string firstName: (CurrentProfileStore.profile?.firstName ?? "").trim()

    title: firstName ? qsTr("Hola, %1").arg(firstName) : qsTr("Inicio")
    maximumWidth: 1200
    reading: StudentLearning.reading
    failureTitle: qsTr("No pudimos cargar lo que estás cursando")
    bodySpacing: 28
    skeleton: LearningSkeleton {}
    above: [
        SuspendedInstitutionNotices {},
        StatTiles {
            StatTile {
                iconName: "graduation-cap"
                label: qsTr("Estás cursando")
                value: StudentLearning.reading.loaded ? home.enrolments : ""
                loading: !StudentLearning.reading.loaded && !StudentLearning.reading.failure
                leads: true
                onClicked: HomeShell.goToSection("mf_resumen")
            }
            StatTile {
                iconName: "clock"
                label: qsTr("Horas de estudio")
                value: home.hoursReading.loaded ? home.hours : ""
                unit: "h"
                caption: home.hoursReading.failure ? qsTr("No las pudimos leer") : qsTr("De video visto")
                loading: !home.hoursReading.loaded && !home.hoursReading.failure
            }
            StatTile {
                iconName: "clipboard-list"
                label: qsTr("Trabajos prácticos")
                value: home.workReading.loaded ? home.approved : ""
                unit: qsTr("aprobados")
                caption: home.workReading.failure ? qsTr("No los pudimos leer") : qsTr("%n en corrección", "", home.inReview)
                loading: !home.workReading.loaded && !home.workReading.failure
                leads: true
                onClicked: HomeShell.goToSection("my_assignments")
            }
        }
    ]
    onRetryRequested: home.reload()

    StudentHomeState {
        id: home
    }
    ContinueCard {
        width: parent.width
        visible: home.next.productId !== ""
        row: home.next
    }
    EmptyLearning {
        width: parent.width
        visible: home.enrolments === 0
        title: qsTr("Todavía no estás cursando nada")
        text: qsTr("En el Store hay cursos, programas y carreras para empezar.")
    }
    Block {
        title: qsTr("Carreras, programas y paquetes")
        model: home.products
    }
    Block {
        title: qsTr("Cursos en marcha")
        model: home.courses
        onAllRequested: HomeShell.goToSection("mf_cursos")
    }

    component Block: Column {
        id: block

        property string title
        property alias model: rows.model

        signal allRequested

        width: parent.width
        visible: rows.count > 0
        spacing: 12

        Label {
            text: block.title
            size: 18
            weight: Font.Bold
            Accessible.role: Accessible.Heading
        }
        Repeater {
            id: rows
            LearningRow {
                required property int index

                visible: index < 5
                showKind: row.kind !== "course"
            }
        }
        Button {
            visible: rows.count > 5
            kind: Button.Text
            text: qsTr("Ver los %n", "", rows.count)
            onClicked: block.allRequested()
        }
    }
}
