import QtQuick
import Tavello

/// Filters what stands below it, once the typing has settled: `SearchField { onSettled: text => state.search(text) }`.
/// Escape empties it. With a `list` it searches that at each letter.
TextField {
    id: field

    property ShownList list: null
    readonly property string searched: list?.search ?? ""

    signal settled(text: string)

    function settle() {
        typing.stop();
        settled(text.trim());
    }

    implicitWidth: Theme.textSize(280)
    iconName: "search"
    clearable: true
    disposable: true
    placeholderText: qsTr("Buscar")
    Accessible.searchEdit: true
    onSearchedChanged: {
        if (list && text !== searched) {
            text = searched;
            selectAll(); // the next letter begins another search
        }
    }
    onTextEdited: {
        if (list)
            list.search = text;
        if (text === "")
            settle();
        else
            typing.restart();
    }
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
