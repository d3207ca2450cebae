pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Account

/// Chooses between light, dark and the colours of the day, and the accent colour. Every choice shows at once.
Card {
    id: card

    /// The colours of this hour.
    required property dayPalette sky

    readonly property var phaseNames: [qsTr("antes del amanecer"), qsTr("amanecer"), qsTr("día"), qsTr("atardecer"), qsTr("puesta del sol"), qsTr("noche")]

    title: qsTr("Personalización")

    component ThemeTile: ChoiceTile {
        id: tile

        width: (card.width - 2 * card.padding - 24) / 3
        contentItem: Item {
            DayPaletteBackground {
                anchors.fill: parent
                anchors.margins: 2
                visible: tile.skyward
                radius: Theme.radius - 2
                palette: card.sky
            }
            Column {
                anchors.centerIn: parent
                width: parent.width - 8
                spacing: 6

                SvgIcon {
                    anchors.horizontalCenter: parent.horizontalCenter
                    size: 18
                    name: tile.icon.name
                    color: tile.color
                }
                Label {
                    width: parent.width
                    horizontalAlignment: Text.AlignHCenter
                    text: tile.text
                    size: 11
                    weight: tile.checked ? Font.Bold : Font.Normal
                    color: tile.color
                    elide: Text.ElideRight
                    Accessible.ignored: true
                }
            }
        }

        property bool skyward: false
    }

    Label {
        text: qsTr("Tema")
        size: 12
        weight: Font.Medium
        color: Theme.mutedTextColor
    }
    Row {
        spacing: 12

        TabStop {}
        ThemeTile {
            icon.name: "sun"
            text: qsTr("Claro")
            checked: !Appearance.automatic && Appearance.light
            onClicked: Appearance.setThemeMode(Appearance.Light)
        }
        ThemeTile {
            icon.name: "moon"
            text: qsTr("Oscuro")
            checked: !Appearance.automatic && !Appearance.light
            onClicked: Appearance.setThemeMode(Appearance.Dark)
        }
        ThemeTile {
            skyward: true
            icon.name: "clock"
            text: qsTr("Automático")
            checked: Appearance.automatic
            color: card.sky.light ? "#1A1A1A" : "#FFFFFF"
            onClicked: Appearance.switchToDayPhasePalette()
        }
    }
    Label {
        width: parent.width
        text: {
            const explanation = qsTr("Automático: el fondo y el color de énfasis cambian solos según la hora del día.");
            return Appearance.automatic ? explanation + " " + qsTr("Ahora: %1.").arg(card.phaseNames[card.sky.phase]) : explanation;
        }
        size: 11
        color: Theme.mutedTextColor
        wrapMode: Text.Wrap
    }
    Column {
        width: parent.width
        topPadding: 8
        spacing: 4

        Label {
            text: qsTr("Color de acento")
            size: 12
            weight: Font.Medium
            color: Theme.mutedTextColor
        }
        Label {
            width: parent.width
            text: Appearance.automatic ? qsTr("En modo Automático el color de énfasis lo pone la hora del día. El que elijas acá vuelve al pasar a Claro u Oscuro.") : qsTr("Se aplica como color primario en toda la app. Dejá el predeterminado (rosa en claro, amarillo en oscuro) o elegí uno de los siguientes.")
            size: 11
            color: Theme.mutedTextColor
            wrapMode: Text.Wrap
        }
    }
    Flow {
        id: colors
        width: parent.width
        enabled: !Appearance.automatic
        spacing: 8

        TabStop {}
        Repeater {
            model: [
                {name: qsTr("Rosa viejo"), tone: "#C4727F"},
                {name: qsTr("Amarillo cálido"), tone: "#E8B85E"},
                {name: qsTr("Verde oliva"), tone: "#6B8F71"},
                {name: qsTr("Azul acero"), tone: "#5B7B9A"},
                {name: qsTr("Coral"), tone: "#E07A5F"},
                {name: qsTr("Violeta suave"), tone: "#8B6FA0"},
                {name: qsTr("Azul eléctrico"), tone: "#2424E8"}
            ]

            AccentColorChoice {
                required property var modelData

                width: Math.max(72, Math.min(92, Math.floor((colors.width - 6 * colors.spacing) / 7)))
                text: modelData.name
                tone: modelData.tone
            }
        }
    }
    Button {
        x: -12
        kind: Button.Text
        size: 13
        icon.name: "rotate-ccw"
        text: qsTr("Usar el color del tema")
        enabled: Appearance.chosenAccentColor.valid && !Appearance.automatic
        onClicked: Appearance.forgetAccentColor()
    }
}
