import QtQuick
import Tavello
import Tavello.Operator

/// Looks for somebody. Once they stand first, Enter opens them.
SearchField {
    id: field

    required property UsersTable table
    readonly property string asked: table.users.question.search

    fieldHeight: 36
    placeholderText: qsTr("Buscar nombre o email…")
    onAskedChanged: {
        if (text.trim() !== asked) {
            text = asked;
            selectAll(); // what is typed next begins anew
        }
    }
    onSettled: text => {
        if (text !== asked)
            table.users.ask({search: text});
    }
    onAccepted: {
        if (text.trim() && !table.users.reading.busy)
            table.openFirst();
    }
    Keys.onDownPressed: table.view.go(0)
    Component.onCompleted: forceActiveFocus()
}
