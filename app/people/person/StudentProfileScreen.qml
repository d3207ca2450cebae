pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.People

/// A student of the institution: who they are, what they may study, and what can be done about it.
Page {
    id: page

    property string userId
    /// Whoever was removed is to come back.
    property bool restores: false

    function load() {
        learner.reload();
        access.reload();
    }

    title: learner.profile.name || qsTr("Alumno")
    subtitle: learner.profile.name === learner.profile.email ? "" : learner.profile.email
    backText: qsTr("Volver a Usuarios")
    maximumWidth: 1080
    reading: learner.reading
    failureTitle: qsTr("No se pudo cargar el detalle del alumno")
    onBackRequested: HomeShell.back()
    onRetryRequested: load()
    Component.onCompleted: load()

    picture: UserAvatar {
        visible: learner.reading.loaded
        diameter: 48
        name: learner.profile.name
        source: learner.profile.avatarUrl
        Accessible.ignored: true
    }
    badge: Badge {
        visible: learner.reading.loaded && access.reading.loaded
        size: 12
        kind: "student"
        code: access.now.restriction || "active"
        Accessible.description: explanation.text

        ToolTip {
            id: explanation
            text: access.now.restriction === "" ? "" : [
                access.now.reason && qsTr("Motivo: %1").arg(access.now.reason),
                access.now.sinceText && qsTr("Desde %1").arg(access.now.sinceText),
                access.now.byEmail && qsTr("Por %1").arg(access.now.byEmail)
            ].filter(line => line).join("\n")
        }
    }
    actions: [
        Button {
            visible: text !== ""
            kind: Button.Text
            accent: "#25D366"
            icon.name: "phone"
            text: learner.profile.phone
            Accessible.description: "WhatsApp"
            onClicked: Sharing.openChat(learner.profile.phone)
        },
        StudentActionsButton {
            readonly property bool wanted: page.restores && visible && removed

            onWantedChanged: {
                if (!wanted)
                    return;
                HomeShell.settle("restores");
                restore();
            }
            visible: learner.reading.loaded && standing.now.canAct
            standing: access
            studentName: page.title
        }
    ]
    above: [
        LoadFailureNotice {
            wanted: learner.reading.loaded
            title: qsTr("No se pudo leer el estado.")
            reading: access.reading
            onRetryRequested: access.reload()
        },
        TabBar {
            id: tabs
            width: parent?.width ?? 0
            visible: learner.reading.loaded || learner.reading.busy

            TabButton { text: qsTr("Cursos y suscripciones") }
            TabButton { text: qsTr("Certificados") }
            TabButton { text: qsTr("Datos") }
            TabButton { text: qsTr("Historial") }
        }
    ]

    StudentProfileScreenState {
        id: learner
        userId: page.userId
    }
    StudentStandingState {
        id: access
        userId: page.userId
        onRestricted: restriction => {
            if (restriction === "removed")
                HomeShell.back();
        }
    }
    AssignedProducts {
        visible: tabs.currentIndex === 0
        student: learner
    }
    StudentCertificatesTab {
        visible: tabs.currentIndex === 1
        userId: page.userId
        studentName: learner.profile.name
    }
    StudentDataTab {
        visible: tabs.currentIndex === 2
        profile: learner.profile
    }
    EmptyState {
        visible: tabs.currentIndex === 3
        iconName: "history"
        title: qsTr("Historial de actividad")
        text: qsTr("El historial de actividad del alumno estará disponible próximamente.")
    }
}
