import QtQuick
import QtQuick.Templates as T
import Tavello

/// A text at a size that follows the person's text size.
T.Label {
    property real size: 14
    property int weight: Font.Normal

    textFormat: Text.PlainText // much of it comes from elsewhere
    color: Theme.textColor
    linkColor: Theme.accentTextColor
    font.family: Theme.fontFamily
    font.pixelSize: Theme.textSize(size)
    font.weight: weight
    lineHeight: wrapMode === Text.NoWrap ? 1 : 1.2
}
