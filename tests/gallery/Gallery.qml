import QtQuick
import Tavello

/// Lists the pages on the left and shows one.
Window {
    id: gallery

    required property var pages
    required property string page
    readonly property real pageHeight: loader.y * 2 + loader.height

    width: 1280
    height: 860
    visible: true
    title: "Tavello: " + page
    color: Theme.backgroundColor

    Flickable {
        id: list
        width: 200
        height: parent.height
        contentHeight: names.height

        Column {
            id: names
            x: 16
            y: 24
            width: parent.width - 32
            spacing: 4

            Repeater {
                model: gallery.pages

                Button {
                    required property string modelData

                    width: parent.width
                    text: modelData
                    kind: gallery.page === modelData ? Button.Tonal : Button.Text
                    onClicked: gallery.page = modelData
                }
            }
        }
    }

    Flickable {
        anchors.left: list.right
        anchors.right: parent.right
        height: parent.height
        contentHeight: gallery.pageHeight

        Loader {
            id: loader
            x: 24
            y: 24
            width: parent.width - 48
            source: "pages/" + gallery.page + ".qml"
        }
    }
}
