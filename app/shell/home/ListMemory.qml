import QtQuick
import Tavello

/// Brings a section's list back as the person left it: search, filters, order, place, and the row that they opened.
///
///     ListMemory { list: state.people; view: table }
Item {
    id: memory

    property ShownList list: null
    /// The DataTable, ListView, GridView or Page that shows it.
    required property Item view
    /// What else the person chose, such as the open folder. They get it back with `broughtBack`.
    property string choice

    signal broughtBack(choice: string)

    readonly property DataTable table: view as DataTable
    readonly property Flickable flickable: table ? table.scrolled : view as Flickable
    readonly property real place: flickable?.contentY ?? 0
    readonly property real contentHeight: flickable?.contentHeight ?? 0
    readonly property string openedId: table?.openedId ?? ""
    property string section
    property string opener
    /// What was left, until there are as many rows again.
    property var before: null

    function keep() {
        // The same section may have been opened anew over this one.
        if (section !== HomeShell.section || !enabled || before)
            return;
        HomeShell.remember(section, JSON.stringify({
            opener: opener,
            choice: choice,
            search: list?.search,
            filters: list?.filters,
            sortedBy: list?.sortedBy,
            descending: list?.descending,
            place: place,
            openedId: openedId
        }));
    }
    /// The person goes on: there is nothing to come back to any more.
    function follow() {
        before = null;
        soon.restart();
    }
    function comeBack() {
        const last = before;
        if (!last || list?.count === 0 || last.place > 0 && contentHeight < last.place + (flickable?.height ?? 0))
            return;
        before = null;
        if (last.place > 0)
            flickable.contentY = last.place;
        const row = list?.rowOf(last.openedId) ?? -1;
        if (row >= 0)
            table?.choose(row);
    }

    visible: false
    // Before the row's page opens.
    onOpenedIdChanged: keep()
    onChoiceChanged: {
        before = null;
        keep();
    }
    onPlaceChanged: follow()
    onContentHeightChanged: Qt.callLater(comeBack)
    Component.onCompleted: {
        section = HomeShell.section;
        opener = JSON.stringify([HomeShell.institutionId, HomeShell.screenProperties]);
        const last = JSON.parse(HomeShell.remembered(section) || "{}");
        if (last.opener === opener) {
            broughtBack(last.choice);
            before = last;
            if (list) {
                list.search = last.search;
                list.filters = Object.assign(last.filters, list.filters); // whoever opened it may want some
                list.sortBy(last.sortedBy, last.descending);
            }
            if (table)
                table.openedId = last.openedId;
            Qt.callLater(comeBack);
        }
        changes.enabled = true;
    }

    Connections {
        id: changes
        target: memory.list
        enabled: false

        function onTurned() {
            memory.follow();
        }
    }
    Timer {
        id: soon
        interval: 100
        onTriggered: memory.keep()
    }
}
