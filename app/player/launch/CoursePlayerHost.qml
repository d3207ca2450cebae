import QtQuick
import Tavello
import Tavello.Player

/// What the course player has to say in the main window.
Item {
    id: host

    readonly property string user: LoginSession.email
    property Dialog profile

    // What was said to one person is nobody else's to read.
    onUserChanged: {
        failure.close();
        ended.close();
        profile?.close();
    }

    Connections {
        target: CoursePlayer
        function onOpeningFailed(reason: string) {
            failure.text = reason;
            failure.open();
        }
        function onAccessEnded(courseName: string) {
            ended.text = qsTr("Ya no tenés acceso a «%1». Si creés que es un error, consultá a tu institución.").arg(courseName);
            ended.open();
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

        InstructorProfileSheet {}
    }
    Dialog {
        id: failure

        title: qsTr("No se pudo abrir el curso")
        acceptText: qsTr("Reintentar")
        onAccepted: CoursePlayer.retry()
    }
    Dialog {
        id: ended

        title: qsTr("Tu acceso terminó")
    }
    Dialog {
        id: liveClass

        title: qsTr("Clase en vivo")
        text: qsTr("Todavía no se puede entrar a las clases en vivo desde Tavello. Consultá a tu institución cómo participar.")
    }
}
