pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Account

/// Asks what somebody wants to be here: "student", "instructor" or "org_admin".
Column {
    id: choice

    property string role
    property string studentPill
    property string instructorPill
    property bool busy: false

    signal confirmed

    readonly property real cardHeight: Math.max(student.implicitHeight, instructor.implicitHeight, institution.implicitHeight)

    width: parent?.width ?? 0
    spacing: 28

    component RoleCard: ChoiceCard {
        required property string role

        width: (choice.width - 40) / 3
        height: choice.cardHeight
        enabled: !choice.busy
        checked: choice.role === role
        onToggled: choice.role = role
        onConfirmed: choice.confirmed()
    }

    Row {
        width: parent.width
        spacing: 20

        TabStop {}
        RoleCard {
            id: student
            focus: true
            role: "student"
            iconName: "graduation-cap"
            iconColor: "#1976D2"
            text: qsTr("Estudiante")
            description: qsTr("Quiero aprender: tomar cursos, practicar y obtener mis certificados.")
            pill: choice.studentPill
            pillColor: "#43A047"
        }
        RoleCard {
            id: instructor
            role: "instructor"
            iconName: "presentation"
            iconColor: "#43A047"
            text: qsTr("Instructor")
            description: qsTr("Quiero enseñar: crear mis cursos y acompañar a quienes los toman.")
            pill: choice.instructorPill
            pillColor: "#1976D2"
        }
        RoleCard {
            id: institution
            role: "org_admin"
            iconName: "building-2"
            iconColor: "#EF6C00"
            text: qsTr("Institución")
            subtitle: qsTr("Academia, escuela o empresa")
            description: qsTr("Quiero llevar mi organización: sus cursos, su equipo y sus estudiantes.")
            pill: qsTr("Para equipos")
            pillColor: "#EF6C00"
        }
    }
    Button {
        anchors.horizontalCenter: parent.horizontalCenter
        width: 280
        implicitHeight: 48
        size: 16
        text: qsTr("Continuar")
        enabled: choice.role !== ""
        busy: choice.busy
        onClicked: choice.confirmed()
    }
}
