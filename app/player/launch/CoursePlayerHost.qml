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
        function onAccessEnded(courseId: string, courseName: string) {
            host.ended?.close();
            host.ended = Dialogs.showAppDialog(host, accessEnd, {courseId: courseId, courseName: courseName});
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
            id: ending

            required property string courseId
            required property string courseName

            title: qsTr("Tu acceso terminó")
            text: qsTr("Ya no tenés acceso a «%1». Si creés que es un error, consultá a tu institución.").arg(ending.courseName)

            SuspendedInstitutionNotices {
                visible: needed && institutionId !== ""
                institutionId: StudentLearning.institutionOf(ending.courseId)
            }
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
