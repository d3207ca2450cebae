pragma ComponentBehavior: Bound

import QtQuick
import Tavello

/// What a text can look like and hold. On one row when there is room for it, else on several.
FocusScope {
    id: toolbar

    /// The text that it writes in.
    property RichTextArea editor
    readonly property RichText content: editor?.content ?? null
    readonly property var formats: content?.formats ?? ({})
    property bool images: false
    property bool videos: false

    signal imageRequested

    /// The keyboard finds one of the tools by Tab and the others by arrows.
    property Item current: heading
    readonly property real rowWidth: {
        let width = -tools.spacing;
        for (let i = 0; i < tools.children.length; ++i)
            width += tools.children[i].width + tools.spacing;
        return width;
    }

    function go(way: int) {
        const usable = Array.from(tools.children).reduce((all, group) => all.concat(Array.from(group.children)), []).filter(tool => tool.visible && tool.enabled);
        const next = usable[usable.indexOf(current) + way];
        if (!next)
            return;
        current = next;
        next.forceActiveFocus(Qt.TabFocusReason);
    }

    component Tool: IconButton {
        property bool on: false

        size: 32
        icon.width: 17
        focusPolicy: toolbar.current === this ? Qt.TabFocus : Qt.NoFocus
        filled: on
        color: on ? Theme.accentTextColor : Theme.mutedTextColor
        Accessible.checkable: on
        Accessible.checked: on
    }
    component Format: Tool {
        property string name
        on: toolbar.formats[name] === true
        onClicked: toolbar.content.toggle(name)
    }
    component Kind: Tool {
        property string name
        property var value
        on: toolbar.formats[name] === value
        onClicked: toolbar.content.formatLines(name, on ? null : value)
    }
    /// Shows one of its `options`, each `{text, value}`, and lists them.
    component Choice: Clickable {
        id: choice

        required property var options
        required property string toolTip
        property var value

        signal activated(value: var)

        size: 13
        implicitWidth: Math.ceil(Math.max(...options.map(option => letters.advanceWidth(option.text)))) + 40
        implicitHeight: 32
        focusPolicy: toolbar.current === this ? Qt.TabFocus : Qt.NoFocus
        text: (options.find(option => option.value === value) ?? options.find(option => option.value === null)).text
        Accessible.name: toolTip
        Accessible.description: text
        onClicked: menu.open()

        contentItem: Item {
            Label {
                x: 10
                anchors.verticalCenter: parent.verticalCenter
                text: choice.text
                font: letters.font
            }
            SvgIcon {
                anchors.right: parent.right
                anchors.rightMargin: 6
                anchors.verticalCenter: parent.verticalCenter
                size: 14
                name: "chevron-down"
                color: Theme.mutedTextColor
            }
        }
        ToolTip {
            text: choice.toolTip
            pressed: choice.pressed
            focused: choice.visualFocus
        }
        Menu {
            id: menu
            onClosed: toolbar.editor.forceActiveFocus()

            Instantiator {
                model: choice.options
                delegate: MenuItem {
                    required property var modelData

                    checkable: true
                    checked: choice.text === modelData.text
                    text: modelData.text
                    onTriggered: choice.activated(modelData.value)
                }
                onObjectAdded: (index, item) => menu.insertItem(index, item)
                onObjectRemoved: (index, item) => menu.removeItem(item)
            }
        }
    }

    implicitWidth: rowWidth
    implicitHeight: tools.height
    enabled: editor !== null && !editor.readOnly
    Accessible.role: Accessible.ToolBar
    Accessible.name: qsTr("Formato")
    Keys.onLeftPressed: go(-1)
    Keys.onRightPressed: go(1)

    FontMetrics {
        id: letters
        font.family: Theme.fontFamily
        font.pixelSize: Theme.textSize(13)
        font.weight: Font.Medium
    }
    Flow {
        id: tools
        width: Math.min(toolbar.rowWidth, toolbar.width)
        spacing: 10

        Row {
            Tool {
                enabled: toolbar.editor?.canUndo ?? false
                icon.name: "undo-2"
                text: qsTr("Deshacer")
                onClicked: toolbar.content.undo()
            }
            Tool {
                enabled: toolbar.editor?.canRedo ?? false
                icon.name: "redo-2"
                text: qsTr("Rehacer")
                onClicked: toolbar.content.redo()
            }
        }
        Row {
            Choice {
                id: heading
                toolTip: qsTr("Tipo de párrafo")
                options: [{text: qsTr("Texto"), value: null}, {text: qsTr("Título 1"), value: 1}, {text: qsTr("Título 2"), value: 2}, {text: qsTr("Título 3"), value: 3}]
                value: toolbar.formats.header
                onActivated: value => toolbar.content.formatLines("header", value)
            }
            Choice {
                toolTip: qsTr("Tamaño de letra")
                options: [{text: qsTr("Chica"), value: "small"}, {text: qsTr("Normal"), value: null}, {text: qsTr("Grande"), value: "large"}, {text: qsTr("Muy grande"), value: "huge"}]
                value: toolbar.formats.size
                onActivated: value => toolbar.content.formatText("size", value)
            }
        }
        Row {
            Format { name: "bold"; icon.name: "bold"; text: qsTr("Negrita") }
            Format { name: "italic"; icon.name: "italic"; text: qsTr("Cursiva") }
            Format { name: "underline"; icon.name: "underline"; text: qsTr("Subrayado") }
            Tool {
                icon.name: "remove-formatting"
                text: qsTr("Quitar formato")
                onClicked: toolbar.content.clearFormats()
            }
        }
        Row {
            Kind { name: "list"; value: "bullet"; icon.name: "list"; text: qsTr("Lista") }
            Kind { name: "list"; value: "ordered"; icon.name: "list-ordered"; text: qsTr("Lista numerada") }
            Kind { name: "blockquote"; value: true; icon.name: "text-quote"; text: qsTr("Cita") }
        }
        Row {
            Tool {
                on: toolbar.formats.link !== undefined
                icon.name: "link"
                text: qsTr("Insertar enlace")
                onClicked: toolbar.editor.editLink()
            }
            Tool {
                visible: toolbar.images
                icon.name: "image-plus"
                text: qsTr("Insertar imagen (PNG, JPG o WEBP, hasta 8 MB)")
                onClicked: toolbar.imageRequested()
            }
            Tool {
                visible: toolbar.videos
                icon.name: "film"
                text: qsTr("Insertar video de mis videos")
                onClicked: toolbar.editor.pickLibraryVideo()
            }
            Tool {
                visible: toolbar.videos
                icon.name: "video"
                text: qsTr("Insertar video externo (Vimeo, Wistia, Drive)")
                onClicked: toolbar.editor.pickExternalVideo()
            }
        }
    }
}
