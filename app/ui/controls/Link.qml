import QtQuick
import Tavello

/// A link, on its own or in a LinkedText.
Clickable {
    id: link

    font.underline: true
    font.weight: Font.DemiBold
    Accessible.role: Accessible.Link

    contentItem: Label {
        text: link.text
        font: link.font
        color: Theme.accentTextColor
        wrapMode: Text.Wrap
        Accessible.ignored: true
    }
    background: ClickSurface {
        radius: Theme.radiusSmall
        ringGap: 0
    }
}
