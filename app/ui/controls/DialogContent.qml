import QtQuick
import Tavello

/// The title, texts and buttons of a dialog. Only what lies between title and buttons scrolls.
FocusScope {
    id: dialog

    property string title
    property string text
    property list<QtObject> content
    property list<QtObject> actions
    property string acceptText
    property string rejectText
    property bool acceptEnabled: true
    property bool danger: false
    property bool busy: false

    signal accepted
    signal rejected

    /// A dialog opens with the keyboard in its first field, or else on its main button.
    function takeFocus() {
        const first = middle.nextItemInFocusChain(true);
        if (!first || !contains(mapFromItem(first, 0, 0)) || !first.hasOwnProperty("cursorPosition"))
            (accept.visible && accept.enabled && !danger ? accept : reject).forceActiveFocus();
        else
            first.forceActiveFocus();
    }

    implicitHeight: heading.height + middle.contentHeight + buttons.height + (heading.visible ? 12 : 0) + 24
    focus: true
    Keys.onReturnPressed: accepted()
    Keys.onEnterPressed: accepted()

    Label {
        id: heading
        width: parent.width
        visible: text !== ""
        height: visible ? implicitHeight : 0
        text: dialog.title
        size: 18
        weight: Font.Bold
        font.letterSpacing: -0.2
        wrapMode: Text.Wrap
        Accessible.role: Accessible.Heading
    }
    ScrollView {
        id: middle
        y: heading.height + (heading.visible ? 12 : 0)
        // The focus ring and frame of a field may stand out at the sides.
        x: -4
        width: parent.width + 8
        height: parent.height - y - 24 - buttons.height
        padding: 4
        spacing: 16

        Label {
            width: parent.width
            visible: text !== ""
            text: dialog.text
            size: 14
            color: Theme.mutedTextColor
            wrapMode: Text.Wrap
            lineHeight: 1.35
        }
        Column {
            width: parent.width
            visible: children.length > 0
            spacing: 16
            data: dialog.content
        }
    }
    Flow {
        id: buttons
        anchors.bottom: parent.bottom
        width: parent.width
        layoutDirection: Qt.RightToLeft
        spacing: 8

        Row {
            visible: children.length > 0
            spacing: 8
            data: dialog.actions
        }
        Button {
            id: accept
            visible: dialog.acceptText !== "" && dialog.actions.length === 0
            text: dialog.acceptText
            kind: dialog.danger ? Button.Danger : Button.Filled
            enabled: dialog.acceptEnabled
            busy: dialog.busy
            onClicked: dialog.accepted()
        }
        Button {
            id: reject
            visible: dialog.rejectText !== "" && dialog.actions.length === 0
            text: dialog.rejectText
            kind: Button.Text
            enabled: !dialog.busy
            onClicked: dialog.rejected()
        }
    }
}
