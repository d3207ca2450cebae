import QtQuick
import Tavello

/// A link, on its own or in a LinkedText.
Label {
    id: link

    signal clicked

    weight: Font.DemiBold
    font.underline: true
    color: Theme.accentTextColor
    wrapMode: Text.Wrap
    activeFocusOnTab: true
    Accessible.role: Accessible.Link

    FocusRing {
        control: link
        gap: 0
        radius: Theme.radiusSmall
    }
    ClickHandler {
        onPressed: link.clicked()
    }
    // Not a TapHandler: one that keeps the click from the text around it never hears of its end within a dialog.
    MouseArea {
        anchors.fill: parent
        cursorShape: Qt.PointingHandCursor
        onClicked: {
            link.forceActiveFocus(Qt.MouseFocusReason);
            link.clicked();
        }
    }
}
