import QtQuick
import QtQuick.Templates as T
import Tavello
import Tavello.Account

/// The sheet on which a legal document is read.
T.Control {
    id: page

    required property legalDocument document
    readonly property bool atEnd: view.contentY >= view.contentHeight - view.height - 24

    focusPolicy: Qt.StrongFocus
    padding: 1
    Accessible.role: Accessible.Document
    Accessible.name: document.title
    Keys.forwardTo: [view]

    background: Rectangle {
        radius: Theme.radius
        color: Theme.surfaceColor
        border.width: 1
        border.color: Theme.withAlpha(Theme.textColor, 0.15)

        FocusRing {
            control: page
            gap: 0
        }
    }

    TapHandler {
        onTapped: page.forceActiveFocus(Qt.MouseFocusReason)
    }

    contentItem: ScrollView {
        id: view
        padding: 32
        // About 75 letters a line, whatever the text size.
        maximumWidth: Theme.textSize(600)

        LegalTextView {
            text: page.document.content
        }
    }
}
