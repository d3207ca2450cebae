import Tavello

/// What can be done with one row of a table.
Menu {
    required property var row
}
