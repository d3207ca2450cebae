import QtQuick
import Tavello

/// One way to share something: an outlined button in its own colour.
Button {
    id: control

    kind: Button.Outlined
    size: 13
    icon.width: 16
    contentColor: Theme.readable(accent)
    background: ClickSurface {
        radius: 8
        border.color: Theme.withAlpha(control.contentColor, 0.5)
    }
}
