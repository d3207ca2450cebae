import QtQuick
import Tavello

/// For who has an account already.
Flow {
    id: line

    property string email
    readonly property real lineWidth: question.width + button.width

    width: Math.min(lineWidth, parent?.width ?? 0)
    x: ((parent?.width ?? 0) - width) / 2

    Label {
        id: question
        height: button.height
        verticalAlignment: Text.AlignVCenter
        text: qsTr("¿Ya tenés una cuenta?")
        color: Theme.mutedTextColor
    }
    Button {
        id: button
        kind: Button.Text
        horizontalPadding: 6
        text: qsTr("Iniciá sesión")
        onClicked: Navigator.replaceAll("SignInScreen.qml", {email: line.email})
    }
}
