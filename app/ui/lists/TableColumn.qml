import QtQuick

/// A column of a DataTable: its heading and its cells.
QtObject {
    property string title
    /// Grows with the text size, and to what its title needs. The columns without one share the width that is left.
    property real width: 0
    property int alignment: Qt.AlignLeft
    property bool visible: true
    /// What the heading sorts by. Without one it can't be clicked.
    property string sortKey
    /// What the cell says, as `row => row.name`. Nothing becomes "—".
    property var text: () => ""
    /// What stands below it, as `row => row.email`.
    property var note: null
    /// Shows the cell, with a `required property var row`. It gets the column's width and stands in the middle of the row.
    property Component cell

    /// What the title needs.
    property real titleRoom: 0
    /// The width that the table gives it.
    property real room: 0

    function textOf(row: var): string {
        return String(text(row) ?? "") || "—";
    }
    /// All that the cell says, for screen readers: two people of one name differ only in what stands below it.
    function spokenOf(row: var): string {
        const below = note ? note(row) : "";
        return below ? textOf(row) + ", " + below : textOf(row);
    }
}
