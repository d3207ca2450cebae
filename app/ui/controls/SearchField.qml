import QtQuick
import Tavello

/// Filters what stands below it. Escape empties it.
TextField {
    iconName: "search"
    clearable: true
    placeholderText: qsTr("Buscar")
    Accessible.searchEdit: true
    Keys.onEscapePressed: event => {
        event.accepted = length > 0;
        if (length > 0) {
            clear();
            textEdited();
        }
    }
}
