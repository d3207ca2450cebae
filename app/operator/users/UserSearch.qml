import QtQuick
import Tavello
import Tavello.Operator

/// Looks for somebody. Once they stand first, Enter opens them.
SearchField {
    id: field

    required property UsersTable list
    readonly property string asked: list.people.question.search

    fieldHeight: 36
    placeholderText: qsTr("Buscar nombre o email…")
    onAskedChanged: {
        if (text.trim() !== asked)
            text = asked;
    }
    onSettled: text => {
        if (text !== asked)
            list.people.ask({search: text});
    }
    onAccepted: {
        if (text.trim() && !list.people.reading.busy)
            list.openFirst();
    }
    Keys.onDownPressed: list.table.go(0)
    Component.onCompleted: forceActiveFocus()
}
