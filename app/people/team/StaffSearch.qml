pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.People

/// Finds somebody by their e-mail address, to invite them or to make an account for them.
Column {
    id: page

    required property StaffScreenState team

    /// A password that nobody can see again.
    signal credentialsMade(email: string, password: string, note: string)

    width: Math.min(parent?.width ?? 0, 560)
    spacing: 16

    StaffSearchState {
        id: candidate
    }
    Component {
        id: newInstructor

        CreateInstructorDialog {
            team: page.team
            onCreated: (email, password, note) => {
                candidate.clear();
                if (password)
                    page.credentialsMade(email, password, note);
            }
        }
    }
    Row {
        width: parent.width
        spacing: 8

        TextField {
            id: field
            width: parent.width - search.width - parent.spacing
            label: qsTr("Buscar usuario por email")
            placeholderText: qsTr("nombre@ejemplo.com")
            iconName: "mail"
            inputMethodHints: Qt.ImhEmailCharactersOnly
            text: candidate.email
            onTextEdited: candidate.email = text
            onAccepted: search.clicked()
        }
        Button {
            id: search
            anchors.bottom: field.bottom
            height: field.fieldHeight
            kind: Button.Outlined
            icon.name: "search"
            text: qsTr("Buscar")
            busy: candidate.searching.busy
            onClicked: candidate.search()
        }
    }
    LoadFailureNotice {
        title: qsTr("No se pudo buscar")
        reading: candidate.searching
        onRetryRequested: candidate.search()
    }
    Notice {
        visible: candidate.searching.loaded && candidate.found.id !== ""
        kind: Notice.Success
        title: qsTr("Usuario encontrado")
        text: [
            candidate.found.name,
            candidate.found.email,
            qsTr("Rol por defecto: %1").arg(candidate.found.roleText)
        ].filter(line => line).join("\n")

        Column {
            spacing: 12

            ErrorLine {
                id: problem
                width: implicitWidth
                text: page.team.problemWith(candidate.found.email, "instructor")
            }
            PermissionGatedAction {
                action: PermissionGate.StaffAddInstructor

                PlanLimitedAction {
                    id: seat
                    limit: "max_instructors"

                    Button {
                        icon.name: "send"
                        text: qsTr("Enviar solicitud de vinculación")
                        enabled: problem.text === ""
                        onClicked: seat.run(() => Dialogs.ask(page, {
                            title: qsTr("Invitar a %1").arg(candidate.found.name || candidate.found.email),
                            hint: qsTr("Mensaje opcional para el usuario"),
                            acceptText: qsTr("Enviar solicitud"),
                            progress: Qt.binding(() => candidate.inviting)
                        }, message => candidate.invite(message)))
                    }
                }
            }
        }
    }
    Notice {
        visible: candidate.searching.loaded && candidate.found.id === ""
        kind: Notice.Warning
        title: qsTr("No está entre los vínculos de tu institución.")
        text: qsTr("Si ya tiene cuenta en Tavello, le llega una invitación y se suma al equipo cuando la acepte. Si no, se crea la cuenta: queda pendiente hasta que ingrese el código que le llega por mail.")

        PermissionGatedAction {
            action: PermissionGate.StaffAddInstructor

            Button {
                icon.name: "user-plus"
                text: qsTr("Invitar o crear cuenta")
                onClicked: Dialogs.showAppDialog(page, newInstructor, {email: candidate.email.trim()})
            }
        }
    }
}
