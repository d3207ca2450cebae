import QtQuick
import Tavello
import Tavello.Account

/// What became of the invitation that brought somebody here.
Item {
    id: panel

    required property int status
    required property string institutionName

    width: parent?.width ?? 0
    height: status === SignUpScreenState.NotInvited ? 0 : Math.max(searching.height, answer.height) + 20
    visible: height > 0

    Row {
        id: searching
        spacing: 10
        opacity: panel.status === SignUpScreenState.Searching ? 1 : 0
        visible: opacity > 0

        Behavior on opacity {
            NumberAnimation { duration: Theme.calm }
        }
        BusyIndicator {
            anchors.verticalCenter: parent.verticalCenter
            size: 18
        }
        Label {
            anchors.verticalCenter: parent.verticalCenter
            text: qsTr("Verificando invitación...")
            size: 13
            color: Theme.mutedTextColor
        }
    }
    Notice {
        id: answer
        width: parent.width
        opacity: panel.status > SignUpScreenState.Searching ? 1 : 0
        visible: opacity > 0
        kind: panel.status === SignUpScreenState.Invited ? Notice.Success : Notice.Warning
        text: panel.status === SignUpScreenState.Invited ? qsTr("Invitación de %1").arg(panel.institutionName) : qsTr("La invitación no es válida o venció. Podés registrarte igual.")

        Behavior on opacity {
            NumberAnimation { duration: Theme.calm }
        }
    }
}
