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

    width: parent?.width ?? 0
    implicitHeight: Math.max(box.height, words.height)

    CheckBox {
        id: box
        focus: true
        checked: line.checked
        Accessible.name: words.Accessible.name
        onToggled: line.toggled(checked)
    }
    LinkedText {
        id: words
        x: 30
        width: parent.width - x
        topPadding: 5
        text: line.text
        linkText: line.linkText
        size: 13
        Accessible.ignored: true // the box says it
        onLinkClicked: Dialogs.showAppDialog(line, viewer, {type: line.document})

        HoverHandler {
            cursorShape: Qt.PointingHandCursor
        }
        TapHandler {
            onTapped: line.toggled(!line.checked)
        }
    }
    Component {
        id: viewer
        LegalDocumentDialog {}
    }
}
