import QtQuick
import Tavello
import Tavello.Account

/// Three steps to become an instructor. `finished` comes when the person goes on from the welcome at their end.
FocusScope {
    id: wizard

    property alias requestId: registration.requestId
    property alias onboarding: registration.onboarding
    property bool registered: false

    signal finished

    focus: true

    InstructorRegistrationWizardState {
        id: registration
        onRegistered: wizard.registered = true
    }
    LeaveQuestion {
        unsaved: !wizard.registered && registration.bio + registration.experience !== ""
    }

    AccountPage {
        anchors.fill: parent
        visible: !wizard.registered
        focus: !wizard.registered
        maximumWidth: 720

        Item {
            width: parent.width
            height: Math.max(heading.height, cancel.height)

            Label {
                id: heading
                anchors.verticalCenter: parent.verticalCenter
                width: parent.width - cancel.width - 16
                text: qsTr("Registro de instructor")
                size: 24
                weight: Font.Bold
                font.letterSpacing: -0.4
                elide: Text.ElideRight
                Accessible.role: Accessible.Heading
            }
            Button {
                id: cancel
                anchors.right: parent.right
                anchors.verticalCenter: parent.verticalCenter
                kind: Button.Text
                accent: Theme.mutedTextColor
                icon.name: "x"
                text: qsTr("Cancelar")
                waiting: registration.action.busy
                onClicked: Dialogs.ask(wizard, {
                    title: qsTr("¿Seguro que querés cancelar?"),
                    text: qsTr("Perderás los datos ingresados."),
                    acceptText: qsTr("Sí, cancelar"),
                    rejectText: qsTr("No, seguir"),
                    danger: true
                }, () => registration.cancel())
            }
        }
        StepIndicator {
            topPadding: 16
            bottomPadding: 20
            step: registration.step
            count: 3
        }
        Card {
            width: parent.width
            padding: 28

            InstructorAboutStep {
                form: registration
            }
            InstructorExpertiseStep {
                form: registration
            }
            InstructorSummaryStep {
                form: registration
            }
        }
        Item {
            width: parent.width
            height: forward.height + 20

            Button {
                anchors.bottom: parent.bottom
                visible: registration.step > 0
                kind: Button.Outlined
                implicitHeight: 44
                icon.name: "arrow-left"
                text: qsTr("Atrás")
                waiting: registration.action.busy
                onClicked: registration.goBack()
            }
            Button {
                id: forward
                anchors.right: parent.right
                anchors.bottom: parent.bottom
                implicitHeight: 44
                icon.name: registration.step === InstructorRegistrationWizardState.Summary ? "check" : ""
                text: registration.step === InstructorRegistrationWizardState.Summary ? qsTr("Confirmar y registrarme") : qsTr("Siguiente")
                enabled: registration.stepComplete
                busy: registration.action.busy
                onClicked: registration.goOn()
            }
        }
    }
    Loader {
        id: welcome
        anchors.fill: parent
        active: wizard.registered
        focus: wizard.registered
        source: "InstructorWelcomePage.qml"
    }
    Connections {
        target: welcome.item
        ignoreUnknownSignals: true

        function onFinished() {
            wizard.finished();
        }
    }
}
