import QtQuick
import QtQuick.Templates as T
import Tavello

/// A line to write in, with its label above and what is wrong with it below.
T.TextField {
    id: control

    property string label
    property string errorText
    /// Why the last try refused what stood here then: `refusal: state.saving.problemOf("hours")`. It goes once that is changed.
    property string refusal
    property string refused
    /// What the field itself finds wrong. An errorText goes before it.
    property string ownError
    property string helpText
    /// A dialog isn't accepted without it.
    property bool mandatory: false
    /// It was left empty all the same.
    property bool missed: false
    readonly property bool empty: text.trim() === ""
    readonly property string problem: errorText || ownError || (text === refused ? refusal : "") || (missed && empty ? qsTr("Completá este campo.") : "")
    /// An icon in front of the text.
    property string iconName
    /// Offers to empty the field.
    property bool clearable: false
    /// Hides the text and offers to show it.
    property bool password: false
    property bool revealed: false
    /// Nobody minds when what is typed here goes with its dialog.
    property bool disposable: password
    property real size: 14
    property real fieldHeight: Theme.controlHeight

    /// What screen readers add to its name.
    property string spokenNote: problem || helpText
    readonly property FieldFrame frame: background as FieldFrame
    readonly property bool hasButton: password || clearable

    implicitWidth: 240
    implicitHeight: topInset + Math.max(fieldHeight, contentHeight + 16) + bottomInset
    topInset: frame?.above ?? 0
    bottomInset: frame?.below ?? 0
    topPadding: topInset
    bottomPadding: bottomInset
    leftPadding: iconName === "" ? 14 : 42
    rightPadding: hasButton ? 42 : 14
    verticalAlignment: TextInput.AlignVCenter
    echoMode: password && !revealed ? TextInput.Password : TextInput.Normal
    inputMethodHints: password ? Qt.ImhHiddenText | Qt.ImhNoPredictiveText | Qt.ImhNoAutoUppercase : Qt.ImhNone
    font.family: Theme.fontFamily
    font.pixelSize: Theme.textSize(size)
    color: Theme.textColor
    placeholderTextColor: Theme.mutedTextColor
    selectionColor: Theme.accentColor
    selectedTextColor: Theme.textOnAccentColor
    selectByMouse: true
    opacity: enabled ? 1 : 0.5
    Accessible.name: label || placeholderText
    Accessible.description: spokenNote
    // With this set Qt keeps the field's name from screen readers. They know a password field by its echo mode.
    Accessible.onPasswordEditChanged: if (Accessible.passwordEdit) Accessible.passwordEdit = false

    onRefusalChanged: {
        refused = text;
        // From the button that was pressed. A dialog does so by itself.
        if (refusal && Dialogs.shown.length === 0 && Window.activeFocusItem instanceof Clickable)
            Qt.callLater(forceActiveFocus); // once it says what is wrong
    }
    // As in every other program, so that one can type over what stands there.
    onActiveFocusChanged: {
        if (activeFocus && (focusReason === Qt.TabFocusReason || focusReason === Qt.BacktabFocusReason))
            selectAll();
    }
    // Or a picture in the clipboard would empty the selection.
    Keys.onPressed: event => {
        if (event.matches(StandardKey.Paste) && !canPaste)
            event.accepted = true;
    }

    background: FieldFrame {
        control: control
        label: control.label
        errorText: control.problem
        helpText: control.helpText
        hovered: control.hovered
    }

    Label {
        x: control.leftPadding
        y: control.topPadding
        width: control.width - control.leftPadding - control.rightPadding
        height: control.height - control.topPadding - control.bottomPadding
        horizontalAlignment: control.horizontalAlignment
        verticalAlignment: Text.AlignVCenter
        visible: control.length === 0 && control.preeditText === ""
        text: control.placeholderText
        font: control.font
        color: control.placeholderTextColor
        elide: Text.ElideRight
        Accessible.ignored: true
    }
    Item {
        y: control.topInset
        width: control.width
        height: control.height - control.topInset - control.bottomInset

        SvgIcon {
            x: 14
            anchors.verticalCenter: parent.verticalCenter
            visible: control.iconName !== ""
            size: 18
            name: control.iconName
            color: control.activeFocus ? Theme.accentTextColor : Theme.mutedTextColor
        }
        IconButton {
            anchors.right: parent.right
            anchors.rightMargin: 5
            anchors.verticalCenter: parent.verticalCenter
            visible: control.password || (control.clearable && control.length > 0 && !control.readOnly)
            size: 32
            focusPolicy: control.password ? Qt.TabFocus : Qt.NoFocus
            icon.name: !control.password ? "x" : control.revealed ? "eye-off" : "eye"
            text: !control.password ? qsTr("Borrar") : control.revealed ? qsTr("Ocultar la contraseña") : qsTr("Mostrar la contraseña")
            onClicked: {
                if (control.password) {
                    control.revealed = !control.revealed;
                } else {
                    control.clear();
                    control.textEdited();
                }
            }
        }
    }
}
