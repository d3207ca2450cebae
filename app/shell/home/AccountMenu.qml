import QtQuick
import Tavello

/// Who is signed in, with the way to the profile, the theme and out.
Clickable {
    id: control

    readonly property currentProfile profile: CurrentProfileStore.profile

    text: profile.fullName || profile.email || LoginSession.email
    implicitWidth: row.width + 16
    implicitHeight: 44
    font.weight: Font.Medium
    Accessible.name: qsTr("Cuenta de %1").arg(text)
    onClicked: menu.open()

    contentItem: Item {
        Row {
            id: row
            x: 6
            anchors.verticalCenter: parent.verticalCenter
            spacing: 10

            UserAvatar {
                anchors.verticalCenter: parent.verticalCenter
                diameter: 32
                name: control.text
                Accessible.ignored: true
            }
            Label {
                anchors.verticalCenter: parent.verticalCenter
                width: Math.min(implicitWidth, 180)
                text: control.text
                font: control.font
                elide: Text.ElideRight
                Accessible.ignored: true
            }
            SvgIcon {
                anchors.verticalCenter: parent.verticalCenter
                size: 15
                name: "chevron-down"
                color: Theme.mutedTextColor
            }
        }
    }

    background: ClickSurface {
        radius: height / 2
        ringGap: 0
    }

    component ThemeItem: MenuItem {
        checkable: true
        autoExclusive: true // or choosing it again would take its mark away
    }

    Menu {
        id: menu

        x: control.width - width

        MenuItem {
            text: qsTr("Mi perfil")
            icon.name: "user-cog"
            enabled: HomeShell.failure === ""
            onTriggered: HomeShell.goToSection("profile")
        }
        MenuSeparator {}
        ThemeItem {
            text: qsTr("Tema claro")
            icon.name: "sun"
            checked: !Appearance.automatic && Appearance.light
            onTriggered: Appearance.setThemeMode(Appearance.Light)
        }
        ThemeItem {
            text: qsTr("Tema oscuro")
            icon.name: "moon"
            checked: !Appearance.automatic && !Appearance.light
            onTriggered: Appearance.setThemeMode(Appearance.Dark)
        }
        ThemeItem {
            text: qsTr("Tema automático")
            icon.name: "clock"
            checked: Appearance.automatic
            onTriggered: Appearance.switchToDayPhasePalette()
        }
        MenuSeparator {}
        MenuItem {
            text: qsTr("Cerrar sesión")
            icon.name: "log-out"
            onTriggered: HomeShell.leave(() => LoginSession.signOut())
        }
    }
}
