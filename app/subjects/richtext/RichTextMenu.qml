import QtQuick
import QtQuick.Templates as T
import Tavello

/// What can be done with the text where the pointer or the caret is.
Menu {
    id: menu

    required property T.TextArea area
    required property RichText content
    required property SpellingMarks spelling
    readonly property bool selected: area.selectionStart < area.selectionEnd
    readonly property bool wrong: spelling.word !== ""

    onClosed: destroy()

    Instantiator {
        model: menu.spelling.suggestions
        delegate: MenuItem {
            required property string modelData

            text: modelData
            font.weight: Font.DemiBold
            onTriggered: menu.area.cursorPosition = menu.spelling.correct(modelData)
        }
        onObjectAdded: (index, item) => menu.insertItem(index, item)
    }
    MenuItem {
        visible: menu.wrong
        icon.name: "book-plus"
        text: qsTr("Agregar al diccionario")
        onTriggered: menu.spelling.addToDictionary()
    }
    MenuItem {
        visible: menu.wrong
        icon.name: "eye-off"
        text: qsTr("Omitir")
        onTriggered: menu.spelling.ignore()
    }
    MenuSeparator {
        visible: menu.wrong
    }
    MenuItem {
        visible: !menu.area.readOnly
        enabled: menu.selected
        icon.name: "scissors"
        text: qsTr("Cortar")
        onTriggered: menu.content.cut()
    }
    MenuItem {
        enabled: menu.selected
        icon.name: "copy"
        text: qsTr("Copiar")
        onTriggered: menu.content.copy()
    }
    MenuItem {
        visible: !menu.area.readOnly
        enabled: menu.area.canPaste
        icon.name: "clipboard-paste"
        text: qsTr("Pegar")
        onTriggered: menu.content.paste()
    }
    MenuItem {
        icon.name: "text-select"
        text: qsTr("Seleccionar todo")
        onTriggered: menu.area.selectAll()
    }
}
