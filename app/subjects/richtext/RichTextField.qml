// qmllint disable unqualified
import QtQuick
import Tavello

/// A formatted text among the settings of a step or question. They hold it twice, as the JSON text of the delta document
/// and without formats:
/// `RichTextField { settings: step.config; deltaKey: "content_delta"; textKey: "content"; onEdited: settings => state.save(settings) }`.
/// When they are changed elsewhere, it takes that over.
FocusScope {
    id: field

    property var settings: ({})
    required property string deltaKey
    required property string textKey
    property alias label: area.label
    property alias placeholderText: area.placeholderText
    property alias readOnly: area.readOnly
    property real minimumHeight: 220
    /// Offers pictures out of the instructor's resources.
    property bool images: false
    /// The course that the text is of: its folder opens first.
    property string courseId
    /// Offers videos too.
    property bool videos: false
    readonly property RichTextArea editor: area
    /// Something was typed that edited() hasn't told of yet.
    property bool unsaved: false
    property RichTextGroup group: {
        let place = parent;
        while (place && !(place instanceof RichTextGroup))
            place = place.parent;
        return place;
    }

    /// What the settings said last, or were given.
    property var known: ["", ""]

    /// The person changed the text. These are the settings with it.
    signal edited(settings: var)

    function save() {
        if (!unsaved)
            return;
        soon.stop();
        unsaved = false;
        known = [area.json, area.plainText];
        edited(Object.assign({}, settings, {[deltaKey]: known[0], [textKey]: known[1]}));
    }
    function follow() {
        const now = [settings[deltaKey] ?? "", settings[textKey] ?? ""];
        if (unsaved || now[0] === known[0] && now[1] === known[1])
            return;
        known = now;
        area.takeOver(now[0], now[1]);
    }
    function pickImage() {
        const picker = Dialogs.showAppDialog(field, imagePicker, {courseId: courseId}) as ResourceFileDialog;
        picker.accepted.connect(() => field.insertImage(picker.chosen()[0]));
    }
    function insertImage(file: storedFile) {
        if (file.size > 8 * 1024 * 1024) {
            SnackBars.show(qsTr("La imagen pesa más de 8 MB. Reducila y probá de nuevo."), SnackBars.Error);
        } else {
            // Where the selection was begun, or the picture would take its place.
            area.cursorPosition = area.cursorPosition === area.selectionStart ? area.selectionEnd : area.selectionStart;
            area.content.insertStoredImage(file.id, file.name);
        }
    }

    implicitWidth: 640
    implicitHeight: frame.height
    onSettingsChanged: follow()
    Component.onCompleted: {
        follow();
        group = group; // it still has to be found when the parents between them are gone
        group?.add(field);
    }
    Component.onDestruction: {
        save();
        group?.remove(field);
    }
    onActiveFocusChanged: {
        if (activeFocus && group)
            group.active = field;
    }

    Component {
        id: imagePicker
        ResourceFileDialog {
            imagesOnly: true
            multiple: false
        }
    }
    Connections {
        target: field.Window.window
        function onClosing() {
            field.save();
        }
    }
    // Also while somebody writes on without a pause.
    Timer {
        id: soon
        interval: 500
        onTriggered: field.save()
    }
    FieldFrame {
        id: frame
        width: parent.width
        height: area.y + area.height
        visible: !field.readOnly // what can't be written is no box
        control: field
        hovered: area.hovered
    }
    Loader {
        id: tools
        x: 8
        y: 6
        width: parent.width - 16
        active: !field.group && !field.readOnly
        sourceComponent: RichTextToolbar {
            editor: area
            images: field.images
            videos: field.videos
            onImageRequested: field.pickImage()
        }
    }
    Divider {
        y: tools.height + 12
        width: parent.width
        visible: tools.active
    }
    RichTextArea {
        id: area
        y: tools.active ? tools.height + 13 : 0
        width: parent.width
        height: readOnly ? implicitHeight : Math.max(implicitHeight, field.minimumHeight)
        padding: readOnly ? 0 : 16
        topPadding: readOnly ? 0 : 20
        bottomPadding: topPadding
        lineHeight: 1.7
        focus: true
        checksSpelling: true
        onEdited: {
            field.unsaved = true;
            soon.start();
        }
    }
}
