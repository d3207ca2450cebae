pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.People

/// Takes a student's access to everything of the institution away, or gives it back.
Button {
    id: button

    required property StudentStandingState standing
    required property string studentName

    readonly property bool removed: standing.now.restriction === "removed"
    readonly property bool restricted: standing.now.restriction !== ""
    readonly property string restoreText: removed ? qsTr("Volver a sumar a la institución") : qsTr("Restaurar acceso a la formación")

    function ask(restriction: string, title: string, text: string, acceptText: string) {
        Dialogs.ask(button, {
            title: title,
            text: text,
            acceptText: acceptText,
            danger: restriction !== "",
            hintLabel: qsTr("Motivo"),
            helpText: qsTr("Mínimo %1 caracteres. Queda registrado.").arg(10),
            least: 10,
            most: 500,
            progress: Qt.binding(() => standing.changing)
        }, reason => standing.restrictTo(restriction, reason));
    }

    function restore() {
        ask("", restoreText, (removed ? qsTr("%1 recupera el acceso a lo que compró en esta institución y vuelve a figurar en Usuarios.") : qsTr("%1 recupera el acceso a lo que compró en esta institución.")).arg(studentName), qsTr("Restaurar"));
    }

    kind: Button.Outlined
    icon.name: "more-vertical"
    text: qsTr("Acciones")
    onClicked: menu.openAtEnd()

    Menu {
        id: menu

        MenuItem {
            visible: !button.restricted
            icon.name: "lock"
            text: qsTr("Bloquear acceso a la formación")
            onTriggered: button.ask("blocked", text, qsTr("%1 pierde el acceso a los cursos, programas y carreras de esta institución hasta que lo restaures. Sus compras no se borran.").arg(button.studentName), qsTr("Bloquear"))
        }
        MenuItem {
            visible: button.restricted
            icon.name: "user-check"
            text: button.restoreText
            onTriggered: button.restore()
        }
        MenuSeparator {
            visible: !button.removed
        }
        MenuItem {
            visible: !button.removed
            danger: true
            icon.name: "user-x"
            text: qsTr("Quitar de la institución")
            onTriggered: button.ask("removed", text, qsTr("%1 pierde el acceso a todo lo que compró en esta institución y deja de figurar en Usuarios. Su cuenta no se borra. Para revertirlo, agregá su email en la base de usuarios.").arg(button.studentName), qsTr("Quitar"))
        }
    }
}
