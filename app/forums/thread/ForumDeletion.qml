pragma Singleton

import QtQuick
import Tavello

/// Asks before a question is deleted: `ForumDeletion.ask(page, question.body, () => state.remove(id))`. It says which one, as
/// lists move while others write.
QtObject {
    /// `more` adds to what the dialog shows, as Dialogs.ask() takes it.
    function ask(owner: Item, body: string, run: var, more: var) {
        const question = Array.from(body.trim().replace(/\s+/g, " "));
        Dialogs.ask(owner, Object.assign({
            danger: true,
            title: qsTr("¿Eliminar esta consulta?"),
            text: "“%2”\n\n%1".arg(qsTr("Los alumnos dejan de verla y no se puede recuperar. Quienes moderan el foro todavía la pueden leer."))
                .arg(question.slice(0, 150).join("") + (question.length > 150 ? "…" : "")), // which may hold a "%2" itself
            acceptText: qsTr("Eliminar consulta")
        }, more), run);
    }
}
