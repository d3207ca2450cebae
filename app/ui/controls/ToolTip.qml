pragma ComponentBehavior: Bound

import QtQuick
import Tavello

/// Explains the item that it stands in, when the pointer rests there: `ToolTip { text: qsTr("Copiar") }`.
HoverHandler {
    id: tip

    required property string text
    /// Whether the keyboard is on the item, which shows the text as well.
    property bool focused: false
    /// Set while the item is pressed: then the text stays away until the pointer or the keyboard comes back.
    property bool pressed: false
    property bool dismissed: false
    readonly property bool wanted: text !== "" && (hovered || focused && KeyboardUse.active) && !dismissed && !pressed
    property ToolTipBubble bubble: null
    readonly property Timer delay: Timer {
        interval: 500
        running: tip.wanted
        onTriggered: {
            tip.bubble = tip.component.createObject(tip.parent, {text: tip.text}) as ToolTipBubble;
            tip.bubble.open();
        }
    }
    readonly property Component component: Component {
        ToolTipBubble {
            onClosed: destroy()
        }
    }

    onTextChanged: {
        if (text !== "" && bubble)
            bubble.text = text;
    }
    onPressedChanged: dismissed = true
    onHoveredChanged: dismissed = false
    onFocusedChanged: dismissed = false
    onWantedChanged: {
        if (!wanted && bubble)
            bubble.close();
    }
}
