pragma Singleton

import QtQuick
import QtQuick.Templates as T

QtObject {
    /// Where the keyboard was before each open dialog, the newest first.
    property var places: []
    /// The open dialogs, the newest first. They come and go by themselves.
    property var shown: []

    function isWithin(item: Item, around: Item): bool {
        while (item?.visible && item !== around)
            item = item.parent;
        return item !== null && item === around;
    }

    /// Makes a dialog when it is needed, opens it over the owner's window and deletes it once it has closed.
    /// The keyboard then goes back to where it was, unless another dialog has opened.
    /// It closes also when its owner goes: what is connected to `closed` finds the owner's ids null then.
    function showAppDialog(owner: Item, component: Component, properties: var): T.Dialog {
        const before = [owner.Window.activeFocusItem, ...places];
        places = before;
        const dialog = component.createObject(owner, properties ?? {}) as T.Dialog;
        dialog.closed.connect(() => {
            places = places.filter(place => place !== before[0]);
            // What opened this one may be gone: a row that was decided, or a dialog. Behind an open dialog no key is of use.
            const lower = shown.find(other => other !== dialog && other?.visible);
            const around = lower?.contentItem ?? null;
            const place = before.find(place => place?.visible && (!lower || isWithin(place, around)));
            if (lower && !place) {
                if (lower.opened && !isWithin(around.Window.activeFocusItem, around))
                    around.takeFocus();
            } else if (!isWithin(place?.Window?.activeFocusItem, dialog.parent)) {
                place?.forceActiveFocus();
            }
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
