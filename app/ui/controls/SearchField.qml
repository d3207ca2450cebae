import QtQuick
import Tavello

/// Filters what stands below it, once the typing has settled: `SearchField { onSettled: text => state.search(text) }`.
/// Escape empties it. With a `list` it searches that at each letter. In a picker Enter takes the only match:
/// `SearchField { list: state.people; take: row => dialog.choose(row) }`.
TextField {
    id: field

    property ShownList list: null
    readonly property string searched: list?.search ?? ""
    /// What is found, as a model. Null while that isn't known.
    property var found: list
    property var take: null

    signal settled(text: string)

    function settle() {
        typing.stop();
        settled(text.trim());
    }
    function takeOnlyMatch(event: var) {
        if (take && typing.running)
            settle();
        event.accepted = take && text.trim() !== "" && found?.rowCount() === 1;
        if (event.accepted) {
            selectAll(); // what is typed next begins anew
            take(found.data(found.index(0, 0), Qt.UserRole));
        }
    }

    implicitWidth: Theme.textSize(340)
    fieldHeight: 36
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
    Keys.onReturnPressed: event => takeOnlyMatch(event)
    Keys.onEnterPressed: event => takeOnlyMatch(event)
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
