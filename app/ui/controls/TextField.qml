import QtQuick
import QtQuick.Templates as T
import Tavello

/// A line of text to write, with its label above and what is wrong with it below.
T.TextField {
    id: control

    property string label
    property string errorText
    property real size: 14
    property real radius: Theme.radius

    readonly property bool wrong: errorText !== ""

    implicitWidth: Math.max(240, implicitBackgroundWidth + leftInset + rightInset)
    implicitHeight: topInset + Math.max(44, contentHeight + 20) + bottomInset
    topInset: label === "" ? 0 : caption.height + 6
    bottomInset: wrong ? problem.height + 6 : 0
    topPadding: topInset
    bottomPadding: bottomInset
    leftPadding: 14
    rightPadding: 14
    verticalAlignment: TextInput.AlignVCenter
    font.family: Theme.fontFamily
    font.pixelSize: Theme.textSize(size)
    color: Theme.textColor
    placeholderTextColor: Theme.mutedTextColor
    selectionColor: Theme.accentColor
    selectedTextColor: Theme.onAccentColor
    selectByMouse: true
    opacity: enabled ? 1 : 0.5
    Accessible.name: label || placeholderText
    Accessible.description: errorText

    background: Rectangle {
        radius: control.radius
        color: Theme.fieldFillColor
        border.width: control.activeFocus || control.wrong ? 2 : 1
        border.color: control.wrong ? Theme.errorTextColor : control.activeFocus ? Theme.accentTextColor : control.hovered ? Theme.mutedTextColor : Theme.outlineColor
    }

    Label {
        id: caption
        visible: control.label !== ""
        width: parent.width
        text: control.label
        size: 13
        weight: Font.Medium
        elide: Text.ElideRight
        Accessible.ignored: true
    }
    Label {
        x: control.leftPadding
        y: control.topPadding
        width: control.width - control.leftPadding - control.rightPadding
        height: control.height - control.topPadding - control.bottomPadding
        verticalAlignment: Text.AlignVCenter
        visible: control.length === 0 && control.preeditText === ""
        text: control.placeholderText
        font: control.font
        color: control.placeholderTextColor
        elide: Text.ElideRight
        Accessible.ignored: true
    }
    Label {
        id: problem
        visible: control.wrong
        anchors.bottom: parent.bottom
        width: parent.width
        text: control.errorText
        size: 12
        color: Theme.errorTextColor
        wrapMode: Text.Wrap
        Accessible.ignored: true
    }
}
