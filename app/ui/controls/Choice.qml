import QtQuick
import QtQuick.Templates as T
import Tavello

/// One of several choices, of which one is checked: a radio button to screen readers, whatever it looks like.
T.RadioButton {
    property real size: 14

    implicitWidth: implicitContentWidth + leftPadding + rightPadding
    implicitHeight: implicitContentHeight + topPadding + bottomPadding
    font.family: Theme.fontFamily
    font.pixelSize: Theme.textSize(size)
    opacity: enabled ? 1 : 0.45
    Accessible.name: text

    background: ClickSurface {}

    ClickHandler {}
}
