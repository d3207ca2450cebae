pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Operator

/// Suspends, reactivates and closes institutions, each after it was said what that does.
Item {
    id: standing

    readonly property action changing: status.changing

    /// The institution may stand differently now, also when it failed.
    signal tried
    signal closed
    /// It is open again, but its students only get in once its payment is noted.
    signal paymentMissing(id: string)

    function suspend(id: string, name: string) {
        status.look(id);
        ask({
            title: qsTr("Suspender institución"),
            text: Qt.binding(() => [
                qsTr("El equipo y los alumnos de %1 pierden el acceso en el momento, hasta que se reactive. No se borra nada.").arg(name),
                status.cardText,
                qsTr("Si la institución se fue, usá \"Cerrar institución\": hace lo mismo, pero queda registrado como cierre.")
            ].filter(text => text).join("\n\n")),
            acceptText: qsTr("Suspender"),
            danger: true
        }, InstitutionStatusState.Suspend, id, name);
    }
    /// Where the page says already how it stands.
    function resumeAtOnce(id: string, name: string) {
        status.resume(id, name);
    }
    function resume(id: string, name: string) {
        status.look(id);
        ask({
            title: qsTr("Reactivar \"%1\"").arg(name),
            text: Qt.binding(() => status.debtText || qsTr("%1 vuelve a funcionar: su equipo y sus alumnos recuperan el acceso en el momento.").arg(name)),
            acceptText: qsTr("Reactivar")
        }, InstitutionStatusState.Resume, id, name);
    }
    function close(id: string, name: string, publicId: string, admins: int) {
        Dialogs.showAppDialog(standing, closing, {institutionId: id, name: name, publicId: publicId, admins: admins});
    }
    function ask(question: var, change: int, id: string, name: string) {
        Dialogs.ask(standing, Object.assign({
            hintLabel: qsTr("Motivo (queda en el registro)"),
            progress: Qt.binding(() => status.changing)
        }, question), reason => status.change(change, id, name, reason));
    }

    visible: false

    InstitutionStatusState {
        id: status
        onTried: standing.tried()
        onPaymentMissing: institutionId => standing.paymentMissing(institutionId)
    }
    Component {
        id: closing

        CloseInstitutionDialog {
            onTried: done => {
                standing.tried();
                if (done)
                    standing.closed();
            }
        }
    }
}
