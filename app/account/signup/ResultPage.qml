import QtQuick
import Tavello
import Tavello.Account

/// Something has been achieved: what that means, and the one way on.
AccountPage {
    id: page

    required property string iconName
    required property string title
    required property string text
    property string hint
    required property string actionText

    signal finished

    maximumWidth: 480

    Card {
        width: parent.width
        padding: 36

        Column {
            width: parent.width
            spacing: 14

            Rectangle {
                anchors.horizontalCenter: parent.horizontalCenter
                width: 88
                height: width
                radius: width / 2
                color: Theme.withAlpha(Theme.successColor, 0.12)

                NumberAnimation on scale {
                    from: 0.6
                    to: 1
                    duration: Theme.fadeIn
                    easing.type: Easing.OutBack
                }
                SvgIcon {
                    anchors.centerIn: parent
                    size: 44
                    name: page.iconName
                    color: Theme.successTextColor
                }
            }
            PageTitle {
                topPadding: 8
                size: 24
                text: page.title
            }
            Label {
                width: parent.width
                text: page.text
                horizontalAlignment: Text.AlignHCenter
                wrapMode: Text.Wrap
                lineHeight: 1.45
            }
            Label {
                width: parent.width
                visible: text !== ""
                text: page.hint
                size: 13
                color: Theme.mutedTextColor
                horizontalAlignment: Text.AlignHCenter
                wrapMode: Text.Wrap
                lineHeight: 1.45
            }
            Item {
                width: 1
                height: 6
            }
            Button {
                width: parent.width
                implicitHeight: 48
                size: 15
                focus: true
                text: page.actionText
                onClicked: {
                    enabled = false;
                    page.finished();
                }
            }
        }
    }
}
