pragma ComponentBehavior: Bound

import QtQuick
import Tavello

/// An instructor's public profile, as students read it.
Dialog {
    id: sheet

    required property InstructorProfile instructor
    readonly property instructorPublicProfile profile: instructor.profile

    /// It has opened something else.
    property bool leadsAway: false

    /// The store shows what this instructor teaches.
    function showInStore() {
        leadsAway = true;
        close();
        StoreCatalogue.showInstructor(profile.userId, profile.name);
        ShellNavigation.requestSection("store");
    }

    maximumWidth: 720
    title: qsTr("Instructor")
    // What the products cost, the store knows.
    onOpened: {
        if (profile.products.length > 0) {
            OwnAccess.reload();
            if (!StoreCatalogue.reading.loaded)
                StoreCatalogue.reload();
        }
    }

    Row {
        width: parent.width
        spacing: 24

        UserAvatar {
            id: avatar
            diameter: 120
            source: sheet.profile.avatarUrl
            name: sheet.profile.name
        }
        Column {
            width: parent.width - avatar.width - 24
            spacing: 6

            Row {
                width: parent.width
                spacing: 8

                Label {
                    width: Math.min(implicitWidth, parent.width - 32)
                    text: sheet.profile.name
                    size: 26
                    weight: Font.ExtraBold
                    wrapMode: Text.Wrap
                }
                VerifiedTitleSeal {
                    anchors.verticalCenter: parent.verticalCenter
                    visible: sheet.profile.windowTitleVerified
                    size: 22
                }
            }
            Label { text: sheet.instructor.summary; size: 13.5; weight: Font.DemiBold; color: Theme.mutedTextColor }
            Label { width: parent.width; visible: text !== ""; text: sheet.profile.windowTitle; wrapMode: Text.Wrap }
            Label {
                width: parent.width
                visible: text !== ""
                text: [sheet.profile.degreeTitle, sheet.profile.instructorTitle, sheet.profile.instructorLicense].filter(text => text && text !== sheet.profile.windowTitle).join(" · ")
                size: 13
                color: Theme.mutedTextColor
                wrapMode: Text.Wrap
            }
            SocialLinks {
                x: -8
                width: parent.width + 8
                links: sheet.instructor.links
            }
        }
    }
    Caption { visible: sheet.profile.badges.length > 0; text: qsTr("Reconocimientos") }
    Flow {
        width: parent.width
        visible: sheet.profile.badges.length > 0
        spacing: 16

        Repeater {
            model: sheet.profile.badges
            ProfileBadgeTile {
                required property profileBadge modelData
                wide: true
                badge: modelData
            }
        }
    }
    Caption { visible: sheet.profile.experience !== ""; text: qsTr("Experiencia") }
    Label {
        width: parent.width
        visible: text !== ""
        text: sheet.profile.experience
        lineHeight: 1.5
        wrapMode: Text.Wrap
    }
    Caption {
        visible: sheet.profile.products.length > 0
        text: sheet.profile.products.some(product => product.isProgram) ? qsTr("Cursos y programas") : qsTr("Cursos")
    }
    Column {
        width: parent.width
        visible: sheet.profile.products.length > 0

        // Within something, or the keyboard would begin here and scroll the rest out of sight.
        ProductGrid {
            minimumCardWidth: 150
            model: sheet.profile.products
            delegate: ProductCard {
                id: card

                required property publicProfileProduct modelData
                readonly property bool owned: offered.access.begun
                readonly property storeProduct sold: StoreCatalogue.reading.loaded ? StoreCatalogue.find(modelData.id) : StoreCatalogue.find("")

                productId: modelData.id
                posterUrl: modelData.posterUrl
                text: modelData.name
                Accessible.description: [price.text, access.text].filter(Boolean).join(", ")
                onClicked: sheet.showInStore()

                OfferedProduct {
                    id: offered
                    product: card.sold
                }
                Label {
                    id: price
                    width: parent.width
                    text: card.owned ? qsTr("Ya lo tenés") : offered.opensOn ? qsTr("Disponible el %1").arg(offered.opensOn) : offered.offer.price || offered.offer.badge
                    size: 12.5
                    weight: Font.Medium
                    wrapMode: Text.Wrap
                    maximumLineCount: 2
                    elide: Text.ElideRight
                    Accessible.ignored: true
                }
                Label {
                    id: access
                    width: parent.width
                    visible: text !== ""
                    text: offered.offer.period ? card.sold.accessText : ""
                    size: 11.5
                    color: Theme.mutedTextColor
                    elide: Text.ElideRight
                    Accessible.ignored: true
                }
            }
        }
    }

    component Caption: Label {
        topPadding: 12
        size: 15
        weight: Font.Bold
        Accessible.role: Accessible.Heading
    }
}
