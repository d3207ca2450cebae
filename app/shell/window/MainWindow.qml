import QtQuick
import QtQuick.Templates as T
import Tavello

/// The program's window.
FramelessWindow {
    id: window

    /// What would be lost may be.
    property bool mayLose: false
    property T.Dialog question: null

    function askToLose(names: var) {
        if (question)
            return;
        question = Dialogs.ask(page, {
            title: qsTr("Hay cambios sin guardar"),
            text: qsTr("Lo último que cambiaste en %1 no está guardado. Si salís ahora, se pierde.").arg(Array.from(names).map(name => "«" + name + "»").join(", ")),
            acceptText: qsTr("Salir igual"),
            danger: true
        }, () => {
            mayLose = true;
            close();
        });
    }

    title: "Tavello"
    backgroundColor: Theme.backgroundColor
    // A dialog stands in the same focus scope as the page. When it closes, the keyboard comes back to the scope alone.
    function returnToPage() {
        if (activeFocusItem === contentItem) {
            page.forceActiveFocus(Qt.PopupFocusReason);
            KeyboardUse.returnToPage(window);
        }
    }
    // At once, the input method wouldn't learn of it: dead keys would write nothing.
    onActiveFocusItemChanged: Qt.callLater(returnToPage)

    PaletteCrossFadeBackground {
        anchors.fill: parent
    }
    AppRootView {
        id: page

        anchors.fill: parent
        anchors.topMargin: titleBar.height
    }
    WindowTitleBar {
        id: titleBar

        // Above the dialogs' overlay, which covers the whole window.
        z: 1500000
        width: parent.width
        window: window
    }
}
