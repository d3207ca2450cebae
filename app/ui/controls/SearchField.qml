import QtQuick
import Tavello

/// Filters what stands below it, once the typing has settled: `SearchField { onSettled: text => state.search(text) }`.
/// Escape empties it.
TextField {
    id: field

    /// Nothing of it is lost with a dialog.
    readonly property bool filters: true

    signal settled(text: string)

    function settle() {
        typing.stop();
        settled(text.trim());
    }

    implicitWidth: 280
    iconName: "search"
    clearable: true
    placeholderText: qsTr("Buscar")
    Accessible.searchEdit: true
    onTextEdited: text === "" ? settle() : typing.restart()
    onAccepted: settle()
    Keys.onEscapePressed: event => {
        event.accepted = length > 0;
        if (length > 0) {
            clear();
            textEdited();
        }
    }

    Timer {
        id: typing
        interval: 300
        onTriggered: field.settle()
    }
}
