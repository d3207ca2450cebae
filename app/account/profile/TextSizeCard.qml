pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Account

/// Chooses how large all texts are.
Card {
    id: card

    title: qsTr("Tamaño de texto")

    component SizeTile: ChoiceTile {
        id: tile

        required property int step
        required property real letterSize

        width: (card.width - 2 * card.padding - 24) / 3
        checked: FontScaleStore.step === step
        onClicked: FontScaleStore.step = step
        contentItem: Item {
            Column {
                anchors.centerIn: parent

                // The letter shows its own size, whichever is chosen.
                Label {
                    anchors.horizontalCenter: parent.horizontalCenter
                    height: 30
                    verticalAlignment: Text.AlignVCenter
                    text: "A"
                    font.pixelSize: tile.letterSize
                    weight: Font.Bold
                    color: tile.color
                    Accessible.ignored: true
                }
                Label {
                    anchors.horizontalCenter: parent.horizontalCenter
                    text: tile.text
                    size: 11
                    color: tile.checked ? Theme.accentTextColor : Theme.mutedTextColor
                    Accessible.ignored: true
                }
            }
        }
    }

    Row {
        spacing: 12

        TabStop {}
        SizeTile {
            step: FontScaleStore.Small
            letterSize: 13
            text: qsTr("Pequeño")
        }
        SizeTile {
            step: FontScaleStore.Medium
            letterSize: 17
            text: qsTr("Mediano")
        }
        SizeTile {
            step: FontScaleStore.Large
            letterSize: 22
            text: qsTr("Grande")
        }
    }
}
