import QtQuick
import Tavello

/// An area that loads: fades between its states, and shows each one long enough to be seen.
/// Loading again keeps the content on screen. Keys besides the usual ones show `content`, or what `views` names for them.
CrossFadeSwitcher {
    id: switcher

    required property string stateKey
    property Component loading
    property Component content
    property Component error
    property Component empty
    property var views: ({})

    identity: timer.shownKey
    view: viewFor(timer.shownKey)
    fadeOutDuration: 240
    fadeOutCurve: Theme.easeInOut
    fadeInDelay: 240
    fadeInDuration: 360
    fadeInCurve: Theme.easeInOut

    function viewFor(key: string): Component {
        if (views[key])
            return views[key];
        return key === "loading" ? loading : key.includes("error") ? error : key === "empty" ? empty : content;
    }

    StateSwitchTimer {
        id: timer
        key: switcher.stateKey
    }
}
