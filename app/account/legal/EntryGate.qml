import QtQuick
import Tavello

/// Holds back what is written into it until the person has answered something.
FocusScope {
    id: gate

    /// Neither, while it isn't known yet.
    required property bool asking
    required property bool open
    required property Component question
    default property alias content: place.data

    // Within this gate only: the one around it may still be asking.
    onOpenChanged: place.focus = true

    FocusScope {
        id: place
        anchors.fill: parent
        visible: gate.open
        focus: true
    }
    LoadingCover {
        anchors.fill: parent
        visible: !gate.asking && !gate.open
    }
    Loader {
        anchors.fill: parent
        active: gate.asking
        sourceComponent: gate.question
        onLoaded: {
            if (item instanceof FocusScope)
                item.focus = true;
            focus = true;
        }
    }
}
