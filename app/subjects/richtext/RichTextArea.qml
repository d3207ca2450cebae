pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Templates as T
import Tavello

/// A formatted text to write in, as tall as what it holds. To show one: `RichTextArea { readOnly: true; delta: row.bodyDelta }`.
T.TextArea {
    id: editor

    /// The delta document; reading it gives what stands there now.
    property alias delta: content.delta
    /// The same as the text in which it is stored.
    property alias json: content.json
    /// What is shown while there is no delta, and the text without its formats.
    property alias plainText: content.plainText
    /// Of the label that stands above it, for screen readers.
    property string label
    property string spokenNote
    property real size: 15
    property alias lineHeight: content.lineHeight
    /// Marks wrong words and offers others.
    property bool checksSpelling: false
    /// Where the pictures of a message lie that isn't sent yet, by their slot.
    property var localImages: ({})
    readonly property RichText content: RichText {
        id: content
        readOnly: editor.readOnly
        linkColor: Theme.accentTextColor
        quoteColor: Theme.mutedTextColor
        selectionStart: editor.selectionStart
        selectionEnd: editor.selectionEnd
        onSelected: (from, to) => editor.select(from, to)
        onEdited: editor.edited()
        onRoomChanged: editor.placeCaret()
    }

    /// The person changed something.
    signal edited

    /// Shows what somebody else has made of the text. Whoever writes in it keeps their place, and nothing scrolls.
    function takeOver(json: string, plainText: string) {
        still = true;
        content.takeOver(json, plainText);
        still = false;
    }
    property bool still: false

    /// The text area only does so when the caret moves to another letter.
    function placeCaret() {
        if (!activeFocus || selectedText)
            return;
        still = true;
        select(cursorPosition, cursorPosition);
        still = false;
    }

    // These ask for something and put it in place of the selection.
    function editLink() {
        Dialogs.showAppDialog(editor, linkDialog, {});
    }
    function pickExternalVideo(current: externalVideoLink) {
        Dialogs.showAppDialog(editor, externalVideoDialog, current ? {edited: current} : {});
    }
    function pickLibraryVideo(current: pickedLibraryVideo) {
        Dialogs.showAppDialog(editor, libraryVideoDialog, current ? {chosenId: current.videoId} : {});
    }

    /// Offers what can be done with the text at a position.
    function openMenu(position: int, at: point) {
        menuOpen = true;
        menuPlace = at;
        marks.lookUp(position);
    }
    property point menuPlace
    property bool menuOpen: false

    /// A list takes the keyboard for a moment when another of its rows gets it.
    function deselectWhenLeft() {
        if (!activeFocus && !menuOpen)
            deselect();
    }

    implicitWidth: 320
    implicitHeight: contentHeight + topPadding + bottomPadding
    wrapMode: TextEdit.Wrap
    textFormat: TextEdit.PlainText // what is pasted brings no formats of its own
    font.family: Theme.fontFamily
    font.pixelSize: Theme.textSize(size)
    color: Theme.textColor
    placeholderTextColor: Theme.mutedTextColor
    selectionColor: Theme.accentColor
    selectedTextColor: Theme.textOnAccentColor
    selectByMouse: true
    persistentSelection: true
    activeFocusOnTab: !readOnly
    cursorDelegate: Caret {
        still: editor.still
    }
    Accessible.name: label || placeholderText
    Component.onCompleted: content.start(textDocument)
    onFontChanged: content.lookChanged()
    onActiveFocusChanged: {
        if (readOnly)
            Qt.callLater(deselectWhenLeft);
    }
    onLinkActivated: link => {
        if (readOnly)
            OutsideLinks.open(link);
    }

    Keys.priority: Keys.BeforeItem
    Keys.onTabPressed: nextItemInFocusChain().forceActiveFocus(Qt.TabFocusReason)
    Keys.onBacktabPressed: nextItemInFocusChain(false).forceActiveFocus(Qt.BacktabFocusReason)
    Keys.onPressed: event => {
        event.accepted = true;
        if (event.matches(StandardKey.Copy))
            content.copy();
        else if (event.key === Qt.Key_Menu || event.key === Qt.Key_F10 && event.modifiers & Qt.ShiftModifier)
            openMenu(cursorPosition, Qt.point(cursorRectangle.x, cursorRectangle.y + cursorRectangle.height));
        else if (readOnly)
            event.accepted = false;
        else if (event.matches(StandardKey.Undo))
            content.undo();
        else if (event.matches(StandardKey.Redo))
            content.redo();
        else if (event.matches(StandardKey.Cut))
            content.cut();
        else if (event.matches(StandardKey.Paste))
            content.paste();
        else if (event.matches(StandardKey.Bold))
            content.toggle("bold");
        else if (event.matches(StandardKey.Italic))
            content.toggle("italic");
        else if (event.matches(StandardKey.Underline))
            content.toggle("underline");
        else if (event.key === Qt.Key_Return || event.key === Qt.Key_Enter)
            content.startLine();
        else
            event.accepted = event.key === Qt.Key_Backspace ? content.endLineKind()
                : (event.modifiers & ~Qt.ShiftModifier) !== Qt.ControlModifier && content.type(event.text);
    }

    HoverHandler {
        cursorShape: editor.hoveredLink && editor.readOnly ? Qt.PointingHandCursor : Qt.IBeamCursor
    }
    Label {
        x: editor.leftPadding
        y: editor.topPadding
        width: editor.width - editor.leftPadding - editor.rightPadding
        visible: editor.length === 0 && editor.preeditText === "" && lines.count === 0
        text: editor.placeholderText
        font: editor.font
        color: editor.placeholderTextColor
        wrapMode: Text.Wrap
        lineHeight: 1
        Accessible.ignored: true
    }
    TapHandler {
        acceptedButtons: Qt.RightButton
        onTapped: eventPoint => {
            const at = eventPoint.position;
            editor.openMenu(editor.positionAt(at.x, at.y), at);
        }
    }
    SpellingMarks {
        id: marks
        x: editor.leftPadding
        y: editor.topPadding
        target: editor.textDocument
        active: editor.checksSpelling && !editor.readOnly
        color: Theme.errorTextColor
        onLookedUp: {
            const opened = menu.createObject(editor) as RichTextMenu;
            opened.closed.connect(() => editor.menuOpen = false);
            if (!word) {
                opened.popup(editor, editor.menuPlace);
                return;
            }
            // Beside the wrong word, which stays in sight however many others there are.
            const start = editor.positionToRectangle(wordAt);
            const end = editor.positionToRectangle(wordAt + word.length).x + 8;
            const fits = editor.mapToItem(null, end, 0).x + opened.implicitWidth + 8 <= editor.Window.width;
            opened.popup(editor, Qt.point(fits ? end : start.x - opened.implicitWidth - 8, start.y));
        }
    }
    Component {
        id: linkDialog

        LinkDialog {
            document: editor.content
        }
    }
    Component {
        id: externalVideoDialog

        ExternalVideoDialog {
            onAccepted: editor.content.insertExternalVideo(link)
        }
    }
    Component {
        id: libraryVideoDialog

        LibraryVideoDialog {
            onAccepted: editor.content.insertLibraryVideo(video)
        }
    }
    Component {
        id: menu

        RichTextMenu {
            area: editor
            content: editor.content
            spelling: marks
        }
    }
    Repeater {
        id: lines
        model: content.lineMarks

        Label {
            required property lineMark row

            x: editor.leftPadding + row.start.x - (row.text ? width + 7 : 0)
            y: editor.topPadding + row.start.y - (row.text ? baselineOffset : 0)
            text: row.text
            font: editor.font
            color: editor.color
            lineHeight: 1

            Rectangle {
                width: 3
                height: parent.row.height
                color: Theme.accentColor
            }
        }
    }
    Repeater {
        model: content.videos

        VideoEmbed {
            area: editor
            content: editor.content
            onChangeRequested: {
                editor.select(row.position, row.position + 1);
                if (row.type === "tvlo_video")
                    editor.pickLibraryVideo(row.libraryVideo);
                else
                    editor.pickExternalVideo(row.externalVideo);
            }
        }
    }
    Repeater {
        model: content.images

        ImageEmbed {
            area: editor
            content: editor.content
            localFile: editor.localImages[row.slot] ?? ""
        }
    }
}
