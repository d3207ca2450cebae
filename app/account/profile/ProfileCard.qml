pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Account

/// Who the person is, at a glance: photo, name, plan, and how to change them.
Card {
    id: card

    required property ProfilePageState page
    property string name
    property string email
    property string phone
    /// What can be changed is being read.
    property bool editing: false

    signal editRequested

    readonly property ownProfile profile: page.profile
    readonly property bool hasPhoto: profile.avatarUrl !== ""

    spacing: 0

    Column {
        width: parent.width
        topPadding: 8
        spacing: 6

        ProfilePhoto {
            anchors.horizontalCenter: parent.horizontalCenter
            source: card.profile.avatarUrl
            name: card.name
            initials: card.page.initials(card.name, card.email)
            busy: card.page.changingPhoto.busy
            onClicked: card.page.choosePhoto()
        }
        Row {
            anchors.horizontalCenter: parent.horizontalCenter

            Button {
                kind: Button.Text
                size: 12.5
                text: card.hasPhoto ? qsTr("Cambiar foto") : qsTr("Subir foto")
                waiting: card.page.changingPhoto.busy
                onClicked: card.page.choosePhoto()
            }
            Button {
                visible: card.hasPhoto
                kind: Button.Text
                size: 12.5
                accent: Theme.mutedTextColor
                text: qsTr("Quitar")
                Accessible.name: qsTr("Quitar foto")
                waiting: card.page.changingPhoto.busy
                onClicked: card.page.removePhoto()
            }
        }
    }
    Column {
        width: parent.width
        topPadding: 10
        spacing: 4

        Label {
            width: parent.width
            horizontalAlignment: Text.AlignHCenter
            text: card.name || qsTr("Sin completar")
            size: 18
            weight: Font.Bold
            color: card.name ? Theme.textColor : Theme.mutedTextColor
            wrapMode: Text.Wrap
            Accessible.role: Accessible.Heading
        }
        Label {
            width: parent.width
            horizontalAlignment: Text.AlignHCenter
            text: card.email
            size: 13
            color: Theme.mutedTextColor
            wrapMode: Text.WrapAnywhere
        }
    }
    Item {
        width: parent.width
        height: badge.height + 12
        visible: card.profile.administeredName !== ""

        PlanBadge {
            id: badge
            y: 12
            anchors.horizontalCenter: parent.horizontalCenter
            planCode: card.profile.planCode
            institution: card.profile.administeredName
        }
    }
    Column {
        width: parent.width
        topPadding: 20
        bottomPadding: 20
        spacing: 14

        Divider {}
        Fact {
            iconName: "mail"
            label: qsTr("Email")
            value: card.email
        }
        Fact {
            iconName: "phone"
            label: qsTr("Teléfono")
            value: card.phone
        }
        Fact {
            iconName: "calendar"
            label: qsTr("Miembro desde")
            value: card.page.memberSince
        }
    }
    Button {
        width: parent.width
        kind: Button.Outlined
        icon.name: "pencil"
        text: qsTr("Editar perfil")
        busy: card.editing
        onClicked: card.editRequested()
    }
}
