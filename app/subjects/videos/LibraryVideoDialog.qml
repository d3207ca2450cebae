pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Templates as T
import Tavello

/// Has an instructor choose one of the videos in their library. When accepted, `video` is the one.
Dialog {
    id: dialog

    /// The id of the one that is chosen, also at first.
    property alias chosenId: library.chosenId
    readonly property pickedLibraryVideo video: library.chosen

    maximumWidth: 720
    title: qsTr("Insertar video de mis videos")
    acceptText: qsTr("Insertar")
    acceptEnabled: video.videoId !== ""
    onOpened: search.forceActiveFocus()

    LibraryVideoDialogState {
        id: library
    }
    FilterBar {
        id: bar

        FilterDropdown {
            id: folder
            width: Math.round((bar.width - bar.spacing) * 0.4)
            items: library.folders
            value: library.folder
            onChosen: value => library.folder = value
        }
        SearchField {
            id: search
            width: bar.width - bar.spacing - folder.width
            placeholderText: qsTr("Buscar por nombre…")
            found: library.videos
            take: row => dialog.chosenId === row.id ? dialog.tryAccept() : dialog.chosenId = row.id
            onSettled: text => library.query = text
            Keys.onDownPressed: grid.forceActiveFocus()
        }
    }
    LoadFailureNotice {
        width: parent.width
        text: VideoLibraryStore.failure
        onRetryRequested: VideoLibraryStore.reload()
    }
    Item {
        width: parent.width
        height: 400

        BusyIndicator {
            anchors.centerIn: parent
            visible: !VideoLibraryStore.ready
        }
        EmptyState {
            anchors.centerIn: parent
            visible: VideoLibraryStore.ready && !VideoLibraryStore.failure && grid.count === 0
            iconName: "film"
            title: library.libraryEmpty ? qsTr("No tenés videos en tu biblioteca. Subí uno desde Mis videos.")
                                        : qsTr("Ningún video coincide con la búsqueda.")
            actionText: library.libraryEmpty ? "" : qsTr("Ver todos")
            onActionRequested: {
                search.clear();
                library.query = "";
                library.folder = library.folders[0].value;
            }
        }
        GridView {
            id: grid

            readonly property int columns: width >= 640 ? 3 : 2

            // The keyboard's ring stands out at the sides.
            anchors.fill: parent
            anchors.margins: -4
            leftMargin: 4
            topMargin: 4
            clip: true
            interactive: false
            keyNavigationEnabled: true
            boundsBehavior: Flickable.StopAtBounds
            activeFocusOnTab: true
            model: library.videos
            cellWidth: Math.floor((width - 8) / columns)
            cellHeight: Math.round((cellWidth - 12) * 9 / 16) + 64
            T.ScrollBar.vertical: ScrollBar {}

            SmoothWheel {
                flickable: grid
            }
            delegate: Clickable {
                id: tile

                required property libraryVideo row
                readonly property pickedLibraryVideo picked: library.picked(row)
                readonly property bool chosen: dialog.chosenId === row.id

                width: grid.cellWidth - 12
                height: grid.cellHeight - 12
                text: row.title
                focusPolicy: Qt.NoFocus
                Accessible.selectable: true
                Accessible.selected: chosen
                onClicked: {
                    if (chosen && KeyboardUse.active)
                        dialog.tryAccept();
                    else
                        dialog.chosenId = row.id;
                }

                background: ClickSurface {
                    color: Theme.subtleOverlayColor
                    border.width: tile.chosen ? 2 : 1
                    border.color: tile.chosen ? Theme.accentTextColor : Theme.edgeColor
                    ringed: tile.GridView.isCurrentItem && grid.activeFocus && KeyboardUse.active
                }
                contentItem: Item {
                    SizedNetworkImage {
                        id: poster
                        x: 2
                        y: 2
                        width: parent.width - 4
                        height: Math.round(width * 9 / 16)
                        source: tile.picked.thumbnailUrl
                        radius: Theme.radius - 2

                        SvgIcon {
                            anchors.centerIn: parent
                            size: 32
                            name: "film"
                            color: Theme.mutedTextColor
                        }
                    }
                    Label {
                        anchors.right: poster.right
                        anchors.bottom: poster.bottom
                        anchors.margins: 6
                        visible: text !== ""
                        padding: 2
                        leftPadding: 6
                        rightPadding: 6
                        text: tile.picked.duration
                        size: 11
                        weight: Font.Medium
                        color: "white"

                        Rectangle {
                            z: -1
                            anchors.fill: parent
                            radius: 4
                            color: "#A6000000"
                        }
                    }
                    Label {
                        x: 10
                        y: poster.height + 8
                        width: parent.width - 20
                        text: tile.text
                        size: 13
                        weight: Font.Medium
                        wrapMode: Text.Wrap
                        maximumLineCount: 2
                        elide: Text.ElideRight
                    }
                }
            }
            Keys.onSpacePressed: (currentItem as Clickable)?.clicked()
        }
    }
}
