import QtQuick
import Tavello

/// Says that there is nothing to study yet, and where to find something.
Card {
    id: card

    required property string heading
    required property string text

    padding: 40
    spacing: 10

    SvgIcon {
        anchors.horizontalCenter: parent?.horizontalCenter
        size: 44
        name: "book-open"
        color: Theme.mutedTextColor
    }
    Label {
        width: parent?.width ?? 0
        text: card.heading
        size: 16
        weight: Font.Bold
        horizontalAlignment: Text.AlignHCenter
        wrapMode: Text.Wrap
    }
    Label {
        width: parent?.width ?? 0
        text: card.text
        size: 13
        color: Theme.mutedTextColor
        horizontalAlignment: Text.AlignHCenter
        wrapMode: Text.Wrap
    }
    Item {
        width: 1
        height: 4
    }
    Button {
        anchors.horizontalCenter: parent?.horizontalCenter
        text: qsTr("Ver la tienda")
        icon.name: "store"
        onClicked: HomeShell.goToSection("store")
    }
}
