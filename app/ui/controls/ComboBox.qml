pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Templates as T
import Tavello

/// Chooses one of several values, with its label above and what is wrong below.
T.ComboBox {
    id: control

    property string label
    property string errorText
    property string helpText
    /// A dialog isn't accepted without it.
    property bool mandatory: false
    /// It was left empty all the same.
    property bool missed: false
    readonly property bool empty: currentIndex < 0
    readonly property string problem: errorText || (missed && empty ? qsTr("Elegí una opción.") : "")
    /// Shown while nothing is chosen.
    property string placeholderText
    /// As of a Clickable.
    property bool waiting: false
    property real size: 14
    property real fieldHeight: Theme.controlHeight

    readonly property FieldFrame frame: background as FieldFrame

    implicitWidth: Math.max(160, implicitContentWidth + leftPadding + rightPadding)
    implicitHeight: topInset + Math.max(fieldHeight, implicitContentHeight + 16) + bottomInset
    implicitContentWidthPolicy: T.ComboBox.WidestText
    topInset: frame?.above ?? 0
    bottomInset: frame?.below ?? 0
    topPadding: topInset
    bottomPadding: bottomInset
    leftPadding: 14
    rightPadding: 40
    font.family: Theme.fontFamily
    font.pixelSize: Theme.textSize(size)
    opacity: enabled && !waiting ? 1 : 0.5
    Accessible.name: label || placeholderText
    Accessible.description: {
        if (popup.visible && highlightedIndex !== currentIndex)
            return textAt(highlightedIndex); // the help is about the chosen one
        return [currentIndex < 0 ? "" : displayText, problem || helpText].filter(text => text).join(". ");
    }

    background: FieldFrame {
        control: control
        label: control.label
        errorText: control.problem
        helpText: control.helpText
        active: KeyboardUse.active && control.activeFocus || control.popup.visible
        hovered: control.hovered
    }

    contentItem: Label {
        verticalAlignment: Text.AlignVCenter
        text: control.currentIndex < 0 ? control.placeholderText : control.displayText
        font: control.font
        color: control.currentIndex < 0 ? Theme.mutedTextColor : Theme.textColor
        elide: Text.ElideRight
        Accessible.ignored: true
    }

    indicator: SvgIcon {
        x: control.width - width - 14
        y: control.topPadding + (control.availableHeight - height) / 2
        size: 16
        name: "chevron-down"
        color: Theme.mutedTextColor
        rotation: control.popup.visible ? 180 : 0

        Behavior on rotation {
            NumberAnimation { duration: Theme.calm; easing.type: Easing.OutCubic }
        }
    }

    delegate: ItemDelegate {
        id: option

        required property int index

        width: ListView.view?.width ?? 0
        text: control.textAt(index)
        size: control.size
        highlighted: control.currentIndex === index
        underKeys: control.highlightedIndex === index
        focusPolicy: Qt.NoFocus
        hoverEnabled: pointer.moved

        SvgIcon {
            visible: option.highlighted
            size: 16
            name: "check"
            color: Theme.accentTextColor
        }
    }

    popup: DropDown {
        y: control.height - control.bottomInset + 4
        width: control.width
        implicitHeight: Math.min(contentItem.implicitHeight + topPadding + bottomPadding, 320)
        // Qt puts the present entry on top, where those before it are easily missed.
        onVisibleChanged: {
            pointer.moved = false;
            if (visible)
                Qt.callLater(() => entries.positionViewAtIndex(control.highlightedIndex, ListView.Center));
        }

        contentItem: ListView {
            id: entries
            implicitHeight: contentHeight
            model: control.delegateModel
            currentIndex: control.highlightedIndex
            highlightMoveDuration: 0

            RestingPointer {
                id: pointer
            }
        }
    }

    Spoken {
        due: control.activeFocus
        delay: 50
        text: control.popup.visible && control.highlightedIndex >= 0 ? control.textAt(control.highlightedIndex) : control.displayText
    }
    HoverHandler {
        cursorShape: Qt.PointingHandCursor
    }

    // The template looks at one letter at a time: "1990" would lead to 1999.
    property string typed
    /// Letters have led the closed list to what it shows. It is chosen once they end: some choices are saved at once.
    property bool undecided: false

    function decide() {
        if (undecided)
            activated(currentIndex);
    }
    /// The entry that begins so, or else has a word that does. A single letter goes on from one to the next.
    function findTyped(letters: string): int {
        const plain = text => text.normalize("NFD").replace(/[\u0300-\u036f]/g, "").toLowerCase();
        const texts = Array.from({length: count}, (_, i) => plain(textAt(i)));
        const start = letters.length > 1 ? 0 : (popup.visible ? highlightedIndex : currentIndex) + 1;
        const find = fits => {
            const next = texts.findIndex((text, i) => i >= start && fits(text));
            return next >= 0 ? next : texts.findIndex(fits);
        };
        const begins = find(text => text.startsWith(plain(letters)));
        return begins >= 0 ? begins : find(text => text.includes(" " + plain(letters)));
    }

    onActivated: undecided = false
    onActiveFocusChanged: decide()
    Keys.onPressed: event => {
        if (event.key >= Qt.Key_Shift)
            return; // belongs to the next letter, as an accent does
        // After a word a space belongs to the search; otherwise it chooses, or opens the list.
        const inSearch = event.key === Qt.Key_Space && typed !== "" && (popup.visible || typing.running && findTyped(typed + " ") >= 0);
        if (!inSearch && (event.text <= " " || event.key >= Qt.Key_Escape) || event.modifiers & (Qt.ControlModifier | Qt.AltModifier)) {
            typed = "";
            decide();
            event.accepted = event.key === Qt.Key_Down && event.modifiers & Qt.AltModifier;
            if (event.accepted)
                popup.open(); // the template would choose the next entry
            return;
        }
        event.accepted = true;
        const letter = event.text.toLowerCase();
        typed = (typing.running || inSearch ? typed : "") + letter;
        typing.restart();
        let found = findTyped(typed);
        if (found < 0 && typed === letter + letter) {
            typed = letter;
            found = findTyped(typed);
        }
        if (found < 0)
            return;
        if (!popup.visible) {
            undecided = true;
            shown.value = found;
            shown.start();
        }
        while (popup.visible && highlightedIndex < found)
            incrementCurrentIndex();
        while (popup.visible && highlightedIndex > found)
            decrementCurrentIndex();
    }

    // The template chooses when the key is released.
    Keys.onReleased: event => {
        const inSearch = event.key === Qt.Key_Space && typed !== "";
        // Nothing is chosen yet: the template would say that nothing was.
        const unchosen = highlightedIndex < 0 && [Qt.Key_Space, Qt.Key_Return, Qt.Key_Enter].includes(event.key);
        event.accepted = inSearch || popup.visible && unchosen;
        if (event.accepted && !inSearch)
            popup.close();
    }

    Timer {
        id: typing
        interval: 1000
        onTriggered: control.decide()
    }
    // Assigned, it would lose the binding that says what is chosen.
    PropertyAction {
        id: shown
        target: control
        property: "currentIndex"
    }

    // Given a new model, such as the same texts in another language, the template goes to its first value.
    // Overriding currentIndex for a moment makes its own binding say again what is chosen.
    onModelChanged: {
        chosenAgain.when = true;
        chosenAgain.when = false;
    }

    Binding {
        id: chosenAgain
        target: control
        property: "currentIndex"
        value: -1
        when: false
    }
}
