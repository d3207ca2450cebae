pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Player

/// What the course player has to say in the main window.
Item {
    id: host

    readonly property string user: LoginSession.email
    property Dialog profile
    property Dialog ended

    // What was said to one person is nobody else's to read.
    onUserChanged: {
        failure.close();
        ended?.close();
        profile?.close();
        CourseProgress.retry(); // what was finished without a connection
    }

    Connections {
        target: CoursePlayer
        function onMainWindowWanted() {
            Navigator.comeToFront(host.Window.window);
        }
        function onOpeningFailed(reason: string) {
            failure.text = reason;
            failure.open();
        }
        function onAccessEnded(courseName: string, access: productAccess) {
            host.ended?.close();
            host.ended = Dialogs.showAppDialog(host, accessEnd, {courseName: courseName, access: access});
        }
        function onInstructorWanted(userId: string) {
            host.profile?.close();
            host.profile = Dialogs.showAppDialog(host, instructor, {userId: userId});
        }
        function onLiveClassWanted() {
            liveClass.open();
        }
    }
    Component {
        id: instructor

        InstructorProfileSheet {
            onClosed: {
                if (!leadsAway)
                    CoursePlayer.comeBack();
            }
        }
    }
    Component {
        id: accessEnd

        Dialog {
            required property string courseName
            required property productAccess access
            /// When it couldn't be read why, it may still seem open.
            readonly property bool over: ["none", "ended", "open"].includes(access.state)

            title: over ? qsTr("Tu acceso terminó") : qsTr("Por ahora no podés entrar a «%1»").arg(courseName)
            text: over ? qsTr("Ya no tenés acceso a «%1». Si creés que es un error, consultá a tu institución.").arg(courseName) : access.text
        }
    }
    Dialog {
        id: failure

        title: qsTr("No se pudo abrir el curso")
        acceptText: qsTr("Reintentar")
        onAccepted: CoursePlayer.retry()
    }
    Dialog {
        id: liveClass

        title: qsTr("Clase en vivo")
        text: qsTr("Todavía no se puede entrar a las clases en vivo desde Tavello. Consultá a tu institución cómo participar.")
        onClosed: CoursePlayer.comeBack()
    }
}
