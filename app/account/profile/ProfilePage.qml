pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Account

/// The signed-in person's own account: who they are, what they act as, and how the program looks to them.
FocusScope {
    id: page

    readonly property currentProfile current: CurrentProfileStore.profile
    readonly property string name: current.fullName || account.profile.fullName
    readonly property string email: current.email || account.profile.email
    readonly property string phone: current.phone || account.profile.phone

    ProfilePageState {
        id: account
    }
    PersonalDataDialogState {
        id: personalData
        onReady: Dialogs.showAppDialog(page, personalDataDialog, {})
        onSaved: {
            SnackBars.showNow(qsTr("Perfil actualizado."), SnackBars.Success);
            account.reload();
        }
    }
    Component {
        id: personalDataDialog

        PersonalDataDialog {
            form: personalData
        }
    }

    ProfilePageSkeleton {
        anchors.fill: parent
        visible: opacity > 0
        opacity: account.reading.loaded || account.reading.failure !== "" ? 0 : 1

        Behavior on opacity {
            NumberAnimation { duration: Theme.slow }
        }
    }
    LoadFailurePage {
        anchors.fill: parent
        visible: !account.reading.loaded && account.reading.failure !== ""
        title: qsTr("No se pudo cargar tu perfil")
        text: account.reading.failure
        busy: account.reading.busy
        onRetryRequested: account.reload()
    }

    ScrollView {
        id: view
        anchors.fill: parent
        focus: true
        visible: opacity > 0
        enabled: account.reading.loaded
        opacity: account.reading.loaded ? 1 : 0
        padding: Theme.spaceLarge
        maximumWidth: 1120
        alignment: Qt.AlignLeft
        Accessible.role: Accessible.Pane
        Accessible.name: qsTr("Mi perfil")

        Behavior on opacity {
            NumberAnimation { duration: Theme.fadeIn; easing.type: Easing.OutCubic }
        }

        Item {
            width: parent.width
            height: Math.max(profileCard.height, cards.height)

            ProfileCard {
                id: profileCard
                // Stays in view as long as there is room for all of it.
                y: height <= view.height - 2 * view.padding ? Math.min(view.contentY, parent.height - height) : 0
                width: 280
                page: account
                name: page.name
                email: page.email
                phone: page.phone
                editing: personalData.action.busy
                onEditRequested: personalData.open()
            }
            Column {
                id: cards
                x: profileCard.width + Theme.spaceLarge
                width: parent.width - x
                spacing: 20

                LoadFailureNotice {
                    kind: Notice.Warning
                    title: qsTr("Puede que estos datos no estén al día")
                    reading: account.reading
                    onRetryRequested: account.reload()
                }
                Card {
                    width: parent.width
                    title: qsTr("Información personal")

                    Grid {
                        id: facts

                        readonly property real cell: (width - (columns - 1) * spacing) / columns

                        width: parent.width
                        columns: width >= 640 * Theme.textScale ? 3 : 1
                        spacing: 12

                        ReadOnlyField {
                            width: facts.cell
                            label: qsTr("Nombre completo")
                            value: page.name
                        }
                        ReadOnlyField {
                            width: facts.cell
                            label: qsTr("Email")
                            value: page.email
                        }
                        ReadOnlyField {
                            width: facts.cell
                            label: qsTr("Teléfono")
                            value: page.phone
                        }
                    }
                }
                Card {
                    width: parent.width
                    visible: account.profile.registeredInstructor
                    title: qsTr("Perfil de instructor")

                    Loader {
                        id: publicProfile
                        width: parent.width
                        active: account.profile.registeredInstructor
                        source: "InstructorPublicProfileEditor.qml"

                        Binding {
                            target: publicProfile.item
                            property: "photo"
                            value: account.profile.avatarUrl
                        }
                    }
                }
                Card {
                    width: parent.width
                    visible: !account.profile.platformOperator
                    title: qsTr("Avisos del foro")

                    ForumNoticeEmailPanel {
                        addressOffered: account.profile.registeredInstructor
                    }
                }
                Card {
                    width: parent.width
                    title: qsTr("Verificación en dos pasos")

                    TwoStepVerificationSection {}
                }
                Card {
                    width: parent.width
                    title: qsTr("Idioma")

                    ComboBox {
                        readonly property var languages: ["es", "en", "pt"]

                        width: parent.width
                        model: ["Español", "English", "Português"]
                        currentIndex: languages.indexOf(AppLocaleController.language)
                        Accessible.name: qsTr("Idioma")
                        onActivated: index => AppLocaleController.setAppLanguage(languages[index])
                    }
                }
                RolesCard {
                    id: roles
                    width: parent.width
                    visible: !account.profile.platformOperator
                    stored: account.roles
                    onOutdated: account.reload()
                }
                Label {
                    visible: account.profile.platformOperator
                    text: qsTr("Cuenta operadora de la plataforma")
                    size: 12
                    color: Theme.mutedTextColor
                }
                AppearanceCard {
                    width: parent.width
                    sky: Appearance.automatic ? Appearance.dayPalette : account.skyNow()
                }
                TextSizeCard {
                    width: parent.width
                }
                Card {
                    width: parent.width
                    title: qsTr("Notificaciones")

                    SwitchRow {
                        title: qsTr("Notificaciones por email")
                        description: qsTr("Recibir actualizaciones por correo")
                        checked: true
                        onToggled: on => checked = on
                    }
                    SwitchRow {
                        title: qsTr("Recordatorios de clases")
                        description: qsTr("Notificaciones antes de clases en vivo")
                        checked: true
                        onToggled: on => checked = on
                    }
                    Label {
                        width: parent.width
                        text: qsTr("Estas opciones todavía no cambian lo que recibís: van a funcionar más adelante.")
                        size: 12
                        color: Theme.mutedTextColor
                        wrapMode: Text.Wrap
                    }
                }
                Column {
                    width: parent.width
                    visible: account.invitesToTeach
                    topPadding: 8
                    bottomPadding: 24
                    spacing: 12

                    Divider {}
                    Label {
                        width: parent.width
                        topPadding: 4
                        horizontalAlignment: Text.AlignHCenter
                        text: qsTr("Si sos docente o instructor y querés crear contenido de tu autoría")
                        size: 13
                        color: Theme.mutedTextColor
                        wrapMode: Text.Wrap
                    }
                    Button {
                        width: parent.width
                        kind: Button.Outlined
                        icon.name: "pencil"
                        text: qsTr("Convertirte en instructor")
                        onClicked: roles.becomeInstructor()
                    }
                }
                Button {
                    width: parent.width
                    kind: Button.Danger
                    icon.name: "log-out"
                    text: qsTr("Cerrar sesión")
                    busy: LoginSession.signingOut
                    onClicked: HomeShell.leave(() => LoginSession.signOut())
                }
            }
        }
    }
}
