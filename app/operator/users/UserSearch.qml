import QtQuick
import Tavello
import Tavello.Operator

/// Looks for somebody. Once they stand first, Enter opens them.
SearchField {
    id: field

    required property UsersTable table
    readonly property string asked: table.users.question.search
    /// Enter came before the answer.
    property bool early: false

    /// Enter was pressed, and there is nobody to open.
    signal missed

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
    onTextEdited: early = false
    onAccepted: {
        early = text.trim() !== "" && table.users.reading.busy;
        if (!text.trim() || early)
            return;
        if (table.users.page.total > 0)
            table.openFirst();
        else if (table.users.reading.loaded)
            missed();
    }
    Keys.onDownPressed: table.view.go(0)
    Component.onCompleted: forceActiveFocus()

    Connections {
        target: field.table.users

        function onTurned() {
            if (field.early && field.activeFocus && field.table.users.page.total === 1)
                field.table.openFirst();
            field.early = false;
        }
    }
}
