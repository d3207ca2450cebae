import QtQuick
import Tavello

/// Turns something about a row on or off: `RowSwitch { text: qsTr("En Store"); checked: row.inStore; hint: … }`. `checked` stays
/// what its owner says: `toggled` only asks for the change.
Item {
    id: row

    property string text
    /// What the row is about, for those who only hear it.
    property string subject
    property bool checked: false
    property bool possible: true
    /// The change is on its way.
    property bool saving: false
    /// What it does, or why it can't be changed.
    property string hint

    signal toggled(bool on)

    implicitWidth: control.implicitWidth
    implicitHeight: control.implicitHeight

    // While it can't be switched, such as after the first of two clicks, the row below it would open.
    MouseArea {
        anchors.fill: parent
    }
    Switch {
        id: control
        anchors.fill: parent
        size: 12.5
        spacing: 8
        small: true
        enabled: row.possible
        waiting: row.saving
        opacity: row.possible ? 1 : 0.45
        text: row.text
        checked: row.checked
        Accessible.name: [row.text, row.subject].filter(text => text).join(", ")
        Accessible.description: row.hint
        onToggled: {
            row.toggled(checked);
            checked = Qt.binding(() => row.checked);
        }
    }
    ToolTip {
        text: row.hint
        focused: control.visualFocus
    }
}
