import QtQuick
import Tavello

/// Leads to an identity provider, in the browser.
Button {
    id: control

    /// The provider's sign, in front of the text.
    required property Item badge
    /// The person is there now.
    property bool visited: false

    width: parent?.width ?? 0
    implicitHeight: 44
    font.weight: Font.Medium

    contentItem: Item {
        Row {
            anchors.centerIn: parent
            spacing: 12

            Item {
                anchors.verticalCenter: parent.verticalCenter
                width: 20
                height: 20

                Item {
                    visible: !control.visited
                    data: [control.badge]
                }
                BusyIndicator {
                    visible: control.visited
                    size: 20
                    color: control.contentColor
                }
            }
            Label {
                anchors.verticalCenter: parent.verticalCenter
                text: control.text
                font: control.font
                color: control.contentColor
                Accessible.ignored: true
            }
        }
    }
}
