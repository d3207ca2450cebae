import QtQuick
import Tavello
import Tavello.Account

/// The frame of the screens that lead a new person in. What is written into it stands in one column in the middle.
FocusScope {
    id: page

    default property alias content: column.data
    property real maximumWidth: 400
    /// Shows the arrow at the top.
    property bool hasBack: false
    property bool backEnabled: true

    signal back

    focus: true
    Keys.onEscapePressed: {
        if (hasBack && backEnabled)
            back();
    }

    SunPath {
        readonly property date now: new Date()

        anchors.fill: parent
        // It rises on the sign-in screen; here it stands where it got to.
        hour: now.getHours() + now.getMinutes() / 60
        shown: progress
    }
    ScrollEdgeFade {
        anchors.fill: parent
        anchors.topMargin: bar.y + bar.height + 8
        view: view
        distance: 24
        trailing: false

        ScrollView {
            id: view

            anchors.fill: parent
            maximumWidth: page.maximumWidth
            padding: height < 640 ? 8 : 24

            Item {
                width: parent.width
                height: Math.max(view.height - 2 * view.padding, column.height)

                Column {
                    id: column

                    y: Math.max(0, (parent.height - height) / 2 - 20)
                    width: parent.width
                }
            }
        }
    }
    AccountBar {
        id: bar
        hasBack: page.hasBack
        backEnabled: page.backEnabled
        onBack: page.back()
    }
}
