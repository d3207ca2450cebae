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
    TapHandler {
        gesturePolicy: TapHandler.ReleaseWithinBounds // not one for the text around it as well
        onTapped: {
            link.forceActiveFocus(Qt.MouseFocusReason);
            link.clicked();
        }
    }
}
