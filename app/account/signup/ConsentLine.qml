import QtQuick
import Tavello
import Tavello.Account

/// A sentence to agree to, with a link to the legal document that it is about.
FocusScope {
    id: line

    /// With the link's place as %1.
    required property string text
    required property string linkText
    /// The document's key, such as "platform_terms".
    required property string document
    property bool checked: false

    signal toggled(checked: bool)

    readonly property string sentence: text.replace("%1", linkText)

    function read() {
        Dialogs.showAppDialog(line, viewer, {type: document});
    }

    width: parent?.width ?? 0
    implicitHeight: Math.max(box.height, label.height)

    CheckBox {
        id: box
        focus: true
        leftPadding: 0
        checked: line.checked
        Accessible.name: line.sentence
        onToggled: line.toggled(checked)
    }
    Label {
        id: label
        x: 30
        width: parent.width - x
        topPadding: 5
        text: line.text.replace("%1", `<a href="read"><b>${line.linkText}</b></a>`)
        size: 13
        textFormat: Text.StyledText
        wrapMode: Text.Wrap
        opacity: line.enabled ? 1 : 0.45
        activeFocusOnTab: true
        Accessible.role: Accessible.Link
        Accessible.name: line.linkText
        Accessible.onPressAction: line.read()
        Keys.onReturnPressed: line.read()
        Keys.onEnterPressed: line.read()
        Keys.onSpacePressed: line.read()
        onLinkActivated: {
            // Or the page would scroll back to where the keyboard was when the document is closed.
            box.forceActiveFocus(Qt.MouseFocusReason);
            line.read();
        }

        Rectangle {
            anchors.fill: parent
            anchors.leftMargin: -4
            visible: label.activeFocus
            radius: Theme.radiusSmall
            color: "transparent"
            border.width: 2
            border.color: Theme.accentTextColor
        }
        HoverHandler {
            cursorShape: Qt.PointingHandCursor
        }
        TapHandler {
            onTapped: point => {
                if (label.linkAt(point.position.x, point.position.y) === "")
                    line.toggled(!line.checked);
            }
        }
    }
    Component {
        id: viewer
        LegalDocumentDialog {}
    }
}
