import QtQuick
import QtQuick.Templates as T
import Tavello

/// Lists the pages on the left and shows one.
T.ApplicationWindow {
    id: gallery

    required property var pages
    required property string page
    readonly property real pageHeight: loader.height + 64

    width: 1280
    height: 860
    visible: true
    title: "Tavello: " + page
    color: Theme.backgroundColor

    Rectangle {
        anchors.fill: parent
        visible: Theme.sky
        gradient: Gradient {
            GradientStop { position: 0; color: Theme.dayPalette.top }
            GradientStop { position: 1; color: Theme.dayPalette.bottom }
        }
    }
    ScrollView {
        id: list
        width: 220
        height: parent.height
        padding: 16
        spacing: 2

        Repeater {
            model: gallery.pages

            ItemDelegate {
                required property string modelData

                width: parent?.width ?? 0
                text: modelData
                highlighted: gallery.page === modelData
                onClicked: gallery.page = modelData
            }
        }
        Item { width: 1; height: 16 }
        SegmentedControl {
            width: parent.width
            options: ["Claro", "Oscuro", "Auto"]
            currentIndex: Appearance.automatic ? 2 : Appearance.light ? 0 : 1
            onActivated: index => index === 2 ? Appearance.switchToDayPhasePalette() : Appearance.setThemeMode(index === 0 ? Appearance.Light : Appearance.Dark)
        }
        SegmentedControl {
            width: parent.width
            options: ["A", "AA", "AAA"]
            currentIndex: FontScaleStore.step
            onActivated: index => FontScaleStore.step = index
        }
        Flow {
            width: parent.width
            spacing: 4

            Repeater {
                model: ["#C4727F", "#E8B85E", "#6B8F71", "#5B7B9A", "#E07A5F", "#8B6FA0", "#2424E8"]

                Rectangle {
                    required property string modelData

                    width: 22
                    height: 22
                    radius: 11
                    color: modelData

                    TapHandler {
                        onTapped: Appearance.chooseAccentColor(parent.color)
                    }
                }
            }
        }
    }
    ScrollView {
        anchors.left: list.right
        anchors.right: parent.right
        height: parent.height
        padding: 32

        Loader {
            id: loader
            width: parent.width
            source: "pages/" + gallery.page + ".qml"
        }
    }
}
