import QtQuick
import Tavello
import Tavello.Player

/// The video of a VideoPageState, with the wait for it and what went wrong.
Rectangle {
    id: view

    required property VideoPageState page

    color: "black"

    Loader {
        id: web

        anchors.fill: parent
    }
    Connections {
        target: view.page
        function onChanged() {
            if (view.page.html)
                web.setSource(Navigator.urlOf("WebPage.qml"), {html: view.page.html, backgroundColor: "black"});
        }
    }
    BusyIndicator {
        anchors.centerIn: parent
        visible: !view.page.html && !view.page.errorText
        width: 22
        height: 22
    }
    Column {
        anchors.centerIn: parent
        width: parent.width - 48
        visible: view.page.errorText !== ""
        spacing: 8

        SvgIcon {
            anchors.horizontalCenter: parent.horizontalCenter
            name: "video-off"
            size: 24
            color: "#B3FFFFFF"
        }
        Label {
            width: parent.width
            horizontalAlignment: Text.AlignHCenter
            text: view.page.errorText
            size: 12
            color: "#B3FFFFFF"
            wrapMode: Text.Wrap
        }
    }
}
