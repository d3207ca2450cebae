import QtQuick
import Tavello

/// A text at a size that follows the person's text size. Not the templates' Label, which screen readers take for running text
/// even where it is a heading.
ReadText {
    property real size: 14
    property int weight: Font.Normal

    textFormat: Text.PlainText // much of it comes from elsewhere
    color: Theme.textColor
    linkColor: Theme.accentTextColor
    font.family: Theme.fontFamily
    font.pixelSize: Theme.textSize(size)
    font.weight: weight
    Accessible.role: Accessible.StaticText
    Accessible.name: text
    lineHeight: wrapMode === Text.NoWrap ? 1 : 1.2
}
