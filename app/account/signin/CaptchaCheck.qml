import QtQuick
import Tavello
import Tavello.Account

/// Makes sure that a person is asking. Made anew for every attempt.
Column {
    id: check

    signal finished(token: string)

    readonly property color pageColor: Theme.light ? "#FFFFFF" : "#2A2A2A"

    width: parent?.width ?? 0

    CaptchaCheckState {
        id: captcha
        onFinished: token => check.finished(token)
    }

    Rectangle {
        width: Math.min(320, parent.width)
        height: 72
        radius: Theme.radius
        color: check.pageColor

        BusyIndicator {
            anchors.centerIn: parent
            size: 20
            opacity: 1 - ((page.item as Item)?.opacity ?? 0)
            running: opacity > 0
        }
        Loader {
            id: page

            anchors.fill: parent
            anchors.margins: 3
            // The dialog comes up first: the browser engine takes a moment to start.
            asynchronous: true
            Component.onCompleted: setSource("CaptchaPage.qml", {captcha: captcha, backgroundColor: check.pageColor})
        }
    }
    Item {
        width: parent.width
        height: captcha.errorText === "" ? 0 : failure.height + 8
        clip: true

        Behavior on height {
            NumberAnimation { duration: 220; easing.type: Easing.OutCubic }
        }
        Row {
            id: failure
            y: 8
            width: parent.width
            spacing: 4

            Label {
                anchors.verticalCenter: parent.verticalCenter
                width: parent.width - retry.width - parent.spacing
                text: captcha.errorText
                size: 12
                color: Theme.errorTextColor
                wrapMode: Text.Wrap

                Spoken {}
            }
            Button {
                id: retry
                anchors.verticalCenter: parent.verticalCenter
                visible: captcha.errorText !== ""
                kind: Button.Text
                size: 12
                text: qsTr("Reintentar")
                onClicked: captcha.retry()
            }
        }
    }
}
