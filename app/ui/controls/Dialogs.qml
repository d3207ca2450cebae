pragma Singleton

import QtQuick
import QtQuick.Templates as T

QtObject {
    /// Makes a dialog when it is needed, opens it over the owner's window and deletes it once it has closed.
    /// The keyboard then goes back to where it was.
    function showAppDialog(owner: Item, component: Component, properties: var): T.Dialog {
        const focused = owner.Window.activeFocusItem;
        const dialog = component.createObject(owner, properties ?? {}) as T.Dialog;
        dialog.closed.connect(() => {
            if (focused?.visible)
                focused.forceActiveFocus();
            dialog.destroy();
        });
        dialog.open();
        return dialog;
    }
}
