import QtQuick
import Tavello

/// The title, texts and buttons of a dialog. Only what lies between title and buttons scrolls.
FocusScope {
    id: dialog

    property string title
    property string iconName
    property color iconColor: Theme.accentTextColor
    property string text
    required property Item body
    required property Item buttons
    property string acceptText
    property string rejectText
    property bool acceptEnabled: true
    property bool danger: false
    property bool careful: danger
    property bool busy: false
    property string failure
    required property FormFields fields

    readonly property real bottomHeight: (trouble.visible ? trouble.height + 16 : 0) + 24 + footer.height
    readonly property bool ownButtons: buttons.children.length > 0

    signal accepted
    signal rejected

    /// Where the keyboard began, once the dialog is in sight.
    property Item begun: null

    /// A dialog opens with the keyboard in its first mandatory field, or in its first one, or else on its main button. A field
    /// further down would scroll away what has to be read before it. Enter in one that may stay as it is accepts the dialog.
    function takeFocus() {
        const inSight = item => item.mapToItem(middle, 0, item.height).y <= middle.height;
        begun = fields.mandatory().find(inSight) ?? (careful ? null : firstField(inSight)) ?? mainButton();
        begun.forceActiveFocus();
    }
    function firstField(inSight: var): Item {
        for (let i = 0; i < body.children.length; ++i) {
            const child = body.children[i];
            const field = child.activeFocusOnTab && child.enabled && child.visible ? child : fields.first(child);
            if (field)
                return inSight(field) ? field : null;
        }
        return null;
    }
    function mainButton(): Item {
        return ownButtons ? buttons.children[buttons.children.length - 1] : accept.visible && accept.enabled && !careful ? accept : reject;
    }
    /// The second press of a hasty Enter would answer a question that nobody has seen yet.
    function acceptByKey(event: var) {
        if (begun && !event.isAutoRepeat)
            accepted();
    }
    /// What was still loading when it opened is there now: unless the person went on meanwhile, it begins anew.
    function beginAnew() {
        const now = Window.activeFocusItem;
        if (begun && !fields.typed && (now === begun || now === dialog))
            takeFocus();
    }

    onAcceptEnabledChanged: Qt.callLater(beginAnew)
    Connections {
        target: dialog.body

        function onHeightChanged() {
            Qt.callLater(dialog.beginAnew);
        }
    }

    implicitHeight: middle.y + middle.contentHeight + bottomHeight
    focus: true
    Component.onCompleted: {
        body.parent = middle.contentColumn;
        buttons.parent = footer;
    }
    Keys.forwardTo: [middle]
    Keys.onReturnPressed: event => acceptByKey(event)
    Keys.onEnterPressed: event => acceptByKey(event)

    SvgIcon {
        id: sign
        y: Math.round((Theme.textSize(18) * 1.2 - height) / 2)
        visible: name !== ""
        size: 22
        name: dialog.iconName
        color: dialog.iconColor
    }
    Label {
        id: heading
        x: sign.visible ? sign.width + 10 : 0
        width: parent.width - x
        visible: text !== ""
        text: dialog.title
        size: 18
        weight: Font.Bold
        font.letterSpacing: -0.2
        wrapMode: Text.Wrap
        Accessible.role: Accessible.Heading
    }
    ScrollView {
        id: middle
        y: heading.visible ? heading.height + 12 : 0
        // The focus ring and frame of a field may stand out at the sides, and the scroll bar stands beside them.
        x: -4
        width: parent.width + 20
        alignment: Qt.AlignLeft
        maximumWidth: parent.width
        height: parent.height - y - dialog.bottomHeight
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
    }
    Notice {
        id: trouble
        anchors.bottom: footer.top
        anchors.bottomMargin: 24
        width: parent.width
        visible: text !== ""
        kind: Notice.Error
        text: dialog.failure
    }
    Flow {
        id: footer
        anchors.bottom: parent.bottom
        width: parent.width
        layoutDirection: Qt.RightToLeft
        spacing: 8

        Button {
            id: accept
            visible: dialog.acceptText !== "" && !dialog.ownButtons
            text: dialog.acceptText
            kind: dialog.danger ? Button.Danger : Button.Filled
            enabled: dialog.acceptEnabled
            busy: dialog.busy
            onClicked: dialog.accepted()
        }
        Button {
            id: reject
            visible: dialog.rejectText !== "" && !dialog.ownButtons
            text: dialog.rejectText
            kind: Button.Text
            waiting: dialog.busy
            onClicked: dialog.rejected()
        }
    }
}
