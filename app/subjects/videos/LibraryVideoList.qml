pragma ComponentBehavior: Bound

import QtQuick
import Tavello

/// A short list of library videos inside a form, with a search field.
Column {
    id: picker

    property alias videos: state.offered
    property alias chosenId: state.chosenId

    signal chosen(video: libraryVideo)

    width: parent?.width ?? 0
    spacing: 6

    LibraryVideoListState {
        id: state
    }
    SearchField {
        width: parent.width
        placeholderText: qsTr("Buscar en mi biblioteca (%1)").arg(state.offeredCount)
        found: state.videos
        take: row => picker.chosen(row.video)
        onSettled: text => state.query = text
    }
    FolderList {
        id: list

        readonly property real rowHeight: Math.round(44 * Theme.textScale)

        width: parent.width
        height: Math.max(1, Math.min(4, count)) * rowHeight + 8
        model: state.videos
        Accessible.name: qsTr("Videos")
        Keys.onReturnPressed: (currentItem as ItemDelegate)?.clicked()
        Keys.onSpacePressed: (currentItem as ItemDelegate)?.clicked()

        delegate: ItemDelegate {
            id: line

            required property listedVideo row

            x: 4
            width: list.width - 8
            height: list.rowHeight
            size: 13
            icon.name: highlighted ? "check" : "film"
            text: row.folder ? row.folder + " › " + row.video.title : row.video.title
            highlighted: row.video.id === picker.chosenId
            focusPolicy: Qt.NoFocus
            onClicked: picker.chosen(row.video)

            Label {
                text: Theme.evenDigits(line.row.duration)
                Accessible.name: line.row.duration
                size: 12
                color: Theme.mutedTextColor
            }
        }
        Label {
            anchors.centerIn: parent
            visible: list.count === 0
            text: qsTr("Ningún video coincide con la búsqueda.")
            size: 13
            color: Theme.mutedTextColor
        }
    }
}
