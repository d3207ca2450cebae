import QtQuick
import QtQuick.Templates as T
import Tavello

/// Several lines to write in. It grows with its text up to maximumLines, then scrolls.
FocusScope {
    id: control

    property string label
    property string errorText
    /// As a TextField's.
    property string refusal
    property string refused
    property string helpText
    /// A dialog isn't accepted without it.
    property bool mandatory: false
    /// It was left empty all the same.
    property bool missed: false
    readonly property bool empty: text.trim() === ""
    readonly property string problem: errorText || (text === refused ? refusal : "") || (missed && empty ? qsTr("Completá este campo.") : "")
    property real size: 14
    property int minimumLines: 3
    property int maximumLines: 12
    property int maximumLength: 0
    property alias text: area.text
    property alias placeholderText: area.placeholderText
    property alias readOnly: area.readOnly
    property alias length: area.length
    property alias cursorPosition: area.cursorPosition
    property alias font: area.font

    signal textEdited

    readonly property real lineHeight: Math.ceil(metrics.height)

    function clear() {
        area.clear();
    }

    onRefusalChanged: refused = text
    implicitWidth: 320
    implicitHeight: frame.above + frame.below + Math.min(Math.max(area.contentHeight, minimumLines * lineHeight), maximumLines * lineHeight) + 20
    opacity: enabled ? 1 : 0.5

    FontMetrics {
        id: metrics
        font: area.font
    }
    FieldFrame {
        id: frame
        y: above
        width: control.width
        height: control.height - above - below
        control: control
        label: control.label
        errorText: control.problem
        helpText: control.helpText
        hovered: area.hovered
    }
    Flickable {
        id: view
        anchors.fill: frame
        anchors.margins: 2
        clip: true
        interactive: false
        contentWidth: width
        contentHeight: area.height
        T.ScrollBar.vertical: ScrollBar {}

        SmoothWheel {
            flickable: view
        }

        T.TextArea {
            id: area

            readonly property string spokenNote: control.problem || control.helpText

            width: view.width
            height: Math.max(implicitHeight, view.height)
            implicitHeight: contentHeight + topPadding + bottomPadding
            focus: true
            padding: 8
            leftPadding: 12
            rightPadding: 12
            wrapMode: TextEdit.Wrap
            textFormat: TextEdit.PlainText
            font.family: Theme.fontFamily
            font.pixelSize: Theme.textSize(control.size)
            color: Theme.textColor
            placeholderTextColor: Theme.mutedTextColor
            selectionColor: Theme.accentColor
            selectedTextColor: Theme.textOnAccentColor
            selectByMouse: true
            Keys.priority: Keys.BeforeItem
            Keys.onTabPressed: nextItemInFocusChain().forceActiveFocus(Qt.TabFocusReason)
            Keys.onBacktabPressed: nextItemInFocusChain(false).forceActiveFocus(Qt.BacktabFocusReason)
            // A letter too many leaves nothing to undo.
            Keys.onPressed: event => {
                event.accepted = control.maximumLength > 0 && length >= control.maximumLength && !selectedText
                    && event.text >= " " && event.key !== Qt.Key_Delete && (event.modifiers & ~Qt.ShiftModifier) !== Qt.ControlModifier;
            }
            Accessible.name: control.label || placeholderText
            Accessible.description: spokenNote
            onTextChanged: {
                const excess = control.maximumLength > 0 ? length - control.maximumLength : -1;
                if (excess > 0) {
                    const end = cursorPosition >= excess ? cursorPosition : length; // what doesn't fit was just written
                    WrittenText.takeOut(textDocument, end - excess, end);
                } else if (excess === 0) {
                    WrittenText.layOut(textDocument);
                }
                if (activeFocus)
                    control.textEdited();
            }
            onCursorRectangleChanged: {
                const line = cursorRectangle;
                if (line.y < view.contentY + topPadding)
                    view.contentY = Math.max(0, line.y - topPadding);
                else if (line.y + line.height > view.contentY + view.height - bottomPadding)
                    view.contentY = Math.min(height - view.height, line.y + line.height + bottomPadding - view.height);
            }

            Label {
                x: area.leftPadding
                y: area.topPadding
                width: area.width - area.leftPadding - area.rightPadding
                visible: area.length === 0 && area.preeditText === ""
                text: area.placeholderText
                font: area.font
                color: area.placeholderTextColor
                wrapMode: Text.Wrap
                lineHeight: 1
                Accessible.ignored: true
            }
        }
    }
}
