pragma ComponentBehavior: Bound

import QtQuick
import Tavello

/// What a text in a forum can look like, which is less than elsewhere.
Row {
    id: tools

    required property RichTextArea editor
    property bool libraryVideos: false

    component Tool: IconButton {
        property bool on: false

        size: 32
        icon.width: 17
        focusPolicy: Qt.TabFocus // the text keeps the keyboard
        filled: on
        color: on ? Theme.accentTextColor : Theme.mutedTextColor
        Accessible.checkable: true
        Accessible.checked: on
    }
    component Format: Tool {
        property string name

        on: tools.editor.content.formats[name] === true
        onClicked: tools.editor.content.toggle(name)
    }
    component Kind: Tool {
        property string name
        property var value: true

        on: tools.editor.content.formats[name] === value
        onClicked: tools.editor.content.formatLines(name, on ? null : value)
    }

    Accessible.role: Accessible.ToolBar
    Accessible.name: qsTr("Formato")

    Format { name: "bold"; icon.name: "bold"; text: qsTr("Negrita") }
    Format { name: "italic"; icon.name: "italic"; text: qsTr("Cursiva") }
    Format { name: "underline"; icon.name: "underline"; text: qsTr("Subrayado") }
    Kind { name: "list"; value: "bullet"; icon.name: "list"; text: qsTr("Lista") }
    Kind { name: "list"; value: "ordered"; icon.name: "list-ordered"; text: qsTr("Lista numerada") }
    Kind { name: "blockquote"; icon.name: "text-quote"; text: qsTr("Cita") }
    Tool {
        on: tools.editor.content.formats.link !== undefined
        icon.name: "link"
        text: qsTr("Enlace")
        onClicked: tools.editor.editLink()
    }
    Tool {
        visible: tools.libraryVideos
        icon.name: "film"
        text: qsTr("Video de mis videos")
        onClicked: tools.editor.pickLibraryVideo()
    }
}
