pragma Singleton

import QtQuick
import QtQuick.Templates as T

QtObject {
    /// Where the keyboard was before each open dialog, the newest first.
    property var places: []

    /// Makes a dialog when it is needed, opens it over the owner's window and deletes it once it has closed.
    /// The keyboard then goes back to where it was, unless another dialog has opened.
    /// It closes also when its owner goes: what is connected to `closed` finds the owner's ids null then.
    function showAppDialog(owner: Item, component: Component, properties: var): T.Dialog {
        const before = [owner.Window.activeFocusItem, ...places];
        places = before;
        const dialog = component.createObject(owner, properties ?? {}) as T.Dialog;
        dialog.closed.connect(() => {
            places = places.filter(place => place !== before[0]);
            const focused = before.find(place => place?.visible); // the dialog that opened this one may be gone
            let now = focused?.Window?.activeFocusItem;
            while (now?.visible && now !== dialog.parent)
                now = now.parent;
            if (now !== dialog.parent)
                focused?.forceActiveFocus();
            if (dialog.visible === false) // undefined when it goes with its owner
                dialog.destroy();
        });
        dialog.open();
        return dialog;
    }

    /// Asks before it acts:
    ///
    ///     Dialogs.ask(page, {title: qsTr("Eliminar carpeta"), acceptText: qsTr("Eliminar"), danger: true}, () => state.remove())
    ///
    /// With a `hint` it has a field for a few words, which the function is given: `least` says how many letters it takes.
    /// With `progress: Qt.binding(() => state.removing)`, an Action, it waits until that is done and says what went wrong.
    function ask(owner: Item, properties: var, run: var): T.Dialog {
        return showAppDialog(owner, Qt.createComponent("Question.qml"), Object.assign({run: run}, properties));
    }
}
