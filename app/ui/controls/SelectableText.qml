import QtQuick
import Tavello

/// A text to read that can be selected and copied.
ReadTextEdit {
    property real size: 14

    readOnly: true
    selectByMouse: true
    wrapMode: TextEdit.Wrap
    color: Theme.textColor
    selectionColor: Theme.accentColor
    selectedTextColor: Theme.textOnAccentColor
    font.family: Theme.fontFamily
    font.pixelSize: Theme.textSize(size)
    Accessible.role: Accessible.StaticText
    Accessible.name: text && getText(0, length)
}
