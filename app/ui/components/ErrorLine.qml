import QtQuick
import Tavello

/// What went wrong, below the fields that it is about.
Label {
    width: parent?.width ?? 0
    visible: text !== ""
    size: 13
    color: Theme.errorTextColor
    wrapMode: Text.Wrap

    Spoken {}
}
