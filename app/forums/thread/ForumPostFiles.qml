pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Forums

/// The files that go with a post: pictures, videos and voice notes are shown, others can be downloaded.
Column {
    id: list

    property var files: []
    required property FileDownloads downloads

    spacing: 8

    Repeater {
        model: list.files

        Item {
            id: place

            required property storedFile modelData
            readonly property Item view: children[0] ?? null

            width: list.width
            height: view?.height ?? 0
            Component.onCompleted: {
                const component = ({picture: picture, video: video, sound: sound})[modelData.kind] ?? file;
                component.createObject(place, {file: modelData});
            }
        }
    }
    Component {
        id: picture
        ForumPicture {
            width: Math.min(parent.width, 420)
        }
    }
    Component {
        id: video
        ForumVideo {
            width: Math.min(parent.width, 480)
        }
    }
    Component {
        id: sound
        VoiceNotePlayer {
            width: Math.min(parent.width, 360)
            downloads: list.downloads
        }
    }
    Component {
        id: file
        ForumFile {
            width: parent.width
            downloads: list.downloads
        }
    }
}
