pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Templates as T
import Tavello
import Tavello.Forums

/// Writes a message for a forum, with its pictures and files:
/// `ForumComposer { draft: outbox.draft; kind: "thread"; onSendRequested: outbox.reply(topicId, courseId) }`.
FocusScope {
    id: composer

    required property ForumDraft draft
    /// Composers of one kind open as tall as the person made the last one.
    required property string kind
    property string placeholderText
    /// What screen readers add to that.
    property alias spokenNote: area.spokenNote
    /// Without it nothing is sent from here.
    property string sendText: qsTr("Enviar")
    /// Why what is written can't be sent any more.
    property string notice
    property bool takesFiles: true
    property bool libraryVideos: false
    property bool writable: true
    /// Only the line to write in is there.
    property bool folded: false
    property real minimumHeight: 46
    property real maximumHeight: 220
    property real maximumResizedHeight: Window.height * 0.35
    /// Pulled at its top edge, for a composer at the bottom of its page.
    property bool growsUpwards: true
    /// In front of the button that sends.
    default property alias actions: extra.data

    readonly property bool wide: width >= 760
    readonly property real chosenHeight: ComposerHeights.heights[kind] ?? 0
    readonly property real largestHeight: Math.max(maximumResizedHeight, minimumHeight + 40)

    signal sendRequested

    function takeFocus() {
        area.cursorPosition = area.length;
        area.forceActiveFocus();
    }
    function send() {
        Qt.inputMethod.commit(); // a letter that waits for its accent
        sendRequested();
    }

    /// The draft as the text area has it.
    property string shown

    function load() {
        const document = draft?.document ?? [];
        const images = {};
        for (const operation of document) {
            const slot = operation.insert?.forum_local_image?.slot;
            if (slot !== undefined)
                images[slot] = draft.imageUrl(slot);
        }
        area.localImages = images;
        shown = JSON.stringify(document);
        area.delta = document;
        area.cursorPosition = area.length;
    }

    implicitWidth: parent?.width ?? 0
    implicitHeight: column.height
    onDraftChanged: load()

    Connections {
        target: composer.draft
        function onChanged() {
            if (JSON.stringify(composer.draft.document) !== composer.shown)
                composer.load();
        }
    }
    ForumAttachments {
        id: attachments
        draft: composer.draft
        onImagePicked: slot => {
            area.localImages = Object.assign({}, area.localImages, {[slot]: composer.draft.imageUrl(slot)});
            area.content.insertLocalImage(slot);
            area.forceActiveFocus();
        }
    }
    Component {
        id: recorder

        VoiceRecorderDialog {
            onRecorded: path => composer.draft.addFiles([path])
        }
    }
    FieldFrame {
        anchors.fill: parent
        control: composer
        active: area.activeFocus
        hovered: hover.hovered
    }
    HoverHandler {
        id: hover
    }

    component Grip: Item {
        width: parent.width
        height: 12

        Rectangle {
            anchors.centerIn: parent
            width: 38
            height: 4
            radius: 2
            color: Theme.withAlpha(Theme.mutedTextColor, drag.pressed || drag.containsMouse ? 0.9 : 0.45)
        }
        MouseArea {
            id: drag

            property real start
            property real startHeight

            anchors.fill: parent
            hoverEnabled: true
            preventStealing: true
            cursorShape: Qt.SizeVerCursor
            onPressed: event => {
                start = mapToItem(null, 0, event.y).y;
                startHeight = view.height;
            }
            onPositionChanged: event => {
                if (!pressed)
                    return;
                const way = (mapToItem(null, 0, event.y).y - start) * (composer.growsUpwards ? -1 : 1);
                const height = Math.max(composer.minimumHeight, Math.min(composer.largestHeight, startHeight + way));
                ComposerHeights.heights = Object.assign({}, ComposerHeights.heights, {[composer.kind]: height});
            }
            onDoubleClicked: ComposerHeights.heights = Object.assign({}, ComposerHeights.heights, {[composer.kind]: 0})
        }
        ToolTip {
            text: qsTr("Arrastrá para cambiar el alto")
            pressed: drag.pressed
        }
    }
    component Attach: Clickable {
        id: attach

        size: 12.5
        implicitHeight: 34
        horizontalPadding: 8
        spacing: 6
        icon.width: 17
        focusPolicy: Qt.TabFocus
        font.weight: Font.DemiBold
        property string label
        Accessible.name: text

        contentItem: Row {
            spacing: attach.spacing

            SvgIcon {
                anchors.verticalCenter: parent.verticalCenter
                size: attach.icon.width
                name: attach.icon.name
                color: Theme.mutedTextColor
            }
            Label {
                anchors.verticalCenter: parent.verticalCenter
                visible: composer.wide
                text: attach.label
                font: attach.font
                Accessible.ignored: true
            }
        }
        ToolTip {
            text: attach.text
            pressed: attach.pressed
            focused: attach.visualFocus
        }
    }

    Column {
        id: column
        width: parent.width

        Grip {
            visible: composer.growsUpwards && !composer.folded
        }
        Flickable {
            id: view
            x: 2
            width: parent.width - 4
            height: composer.folded ? area.implicitHeight : composer.chosenHeight ? Math.min(composer.chosenHeight, composer.largestHeight)
                : Math.max(composer.minimumHeight, Math.min(area.implicitHeight, composer.maximumHeight))
            clip: true
            interactive: false
            contentWidth: width
            contentHeight: area.height
            T.ScrollBar.vertical: ScrollBar {}

            SmoothWheel {
                flickable: view
            }
            RichTextArea {
                id: area
                width: view.width
                height: Math.max(implicitHeight, view.height)
                focus: true
                content.externalVideos: false
                leftPadding: 12
                rightPadding: 12
                topPadding: composer.growsUpwards && !composer.folded ? 2 : 10
                bottomPadding: 10
                size: 13.5
                lineHeight: 1.5
                readOnly: !composer.writable
                placeholderText: composer.placeholderText || qsTr("Escribí tu mensaje…")
                Component.onCompleted: cursorPosition = length // only now does it have the text that it begins with
                onEdited: {
                    const document = delta;
                    composer.shown = JSON.stringify(document);
                    composer.draft.document = document;
                }
                onCursorRectangleChanged: {
                    const line = cursorRectangle;
                    if (line.y < view.contentY + topPadding)
                        view.contentY = Math.max(0, line.y - topPadding);
                    else if (line.y + line.height > view.contentY + view.height - bottomPadding)
                        view.contentY = Math.max(0, Math.min(height - view.height, line.y + line.height + bottomPadding - view.height));
                }
            }
        }
        Flow {
            x: 12
            width: parent.width - 24
            visible: composer.draft?.fileNames.length > 0
            bottomPadding: 8
            spacing: 6

            Repeater {
                model: composer.draft?.fileNames ?? []

                Chip {
                    required property string modelData
                    required property int index
                    readonly property bool recording: modelData.startsWith("tavello-rec-")

                    width: Math.min(implicitWidth, 260)
                    icon.name: recording ? "mic" : "paperclip"
                    text: recording ? qsTr("Nota de voz") : modelData
                    removable: composer.writable
                    onRemoved: composer.draft.removeFile(index)
                }
            }
        }
        ErrorLine {
            x: 12
            width: parent.width - 24
            bottomPadding: 8
            text: composer.notice
        }
        Grip {
            visible: !composer.growsUpwards
        }
        Divider {
            visible: !composer.folded
        }
        Item {
            width: parent.width
            visible: !composer.folded
            height: Math.max(tools.height, ending.height) + 8

            Flow {
                id: tools
                x: 4
                y: 4
                width: ending.x - 12
                enabled: composer.writable

                Attach {
                    visible: composer.takesFiles
                    icon.name: "paperclip"
                    label: qsTr("Archivos")
                    text: qsTr("Adjuntar archivos")
                    onClicked: attachments.pickFiles()
                }
                Attach {
                    icon.name: "image"
                    label: qsTr("Imagen")
                    text: qsTr("Insertar una imagen")
                    onClicked: attachments.pickImage()
                }
                Attach {
                    visible: composer.takesFiles
                    icon.name: "video"
                    label: qsTr("Video")
                    text: qsTr("Adjuntar un video")
                    onClicked: attachments.pickVideo()
                }
                Attach {
                    visible: composer.takesFiles
                    icon.name: "mic"
                    label: qsTr("Voz")
                    text: qsTr("Grabar una nota de voz")
                    onClicked: {
                        if (attachments.hasRoom())
                            Dialogs.showAppDialog(composer, recorder, {});
                    }
                }
                Attach {
                    icon.name: "speech"
                    label: qsTr("Dictar")
                    text: qsTr("Dictar con la voz")
                    onClicked: {
                        area.forceActiveFocus();
                        SnackBars.showNow(qsTr("Este sistema no ofrece dictado por voz."));
                    }
                }
                Item {
                    width: 13
                    height: 34
                    opacity: y === formats.y ? 1 : 0 // nothing follows it at the end of a line

                    Divider {
                        anchors.centerIn: parent
                        vertical: true
                        height: 20
                    }
                }
                ForumTextTools {
                    id: formats
                    editor: area
                    libraryVideos: composer.libraryVideos
                }
            }
            Row {
                id: ending
                anchors.right: parent.right
                anchors.rightMargin: 6
                anchors.bottom: parent.bottom
                anchors.bottomMargin: 4
                spacing: 8

                Row {
                    id: extra
                    anchors.verticalCenter: parent.verticalCenter
                    spacing: 8
                }
                Button {
                    id: sending
                    visible: composer.sendText !== "" && !composer.notice
                    size: 12.5
                    height: 34
                    focusPolicy: Qt.TabFocus
                    enabled: composer.writable
                    icon.name: "send"
                    text: composer.sendText
                    onClicked: {
                        composer.send();
                        area.forceActiveFocus();
                    }

                    ToolTip {
                        text: qsTr("Control + Enter")
                        pressed: sending.pressed
                    }
                }
            }
        }
    }
    Shortcut {
        enabled: area.activeFocus && composer.writable && !composer.notice
        sequences: ["Ctrl+Return", "Ctrl+Enter"]
        onActivated: composer.send()
    }
}
