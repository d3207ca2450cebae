import QtQuick
import Tavello.Player

/// Plays a video of the instructor's library.
VideoPageView {
    required property string videoId

    implicitWidth: 420
    implicitHeight: width * 9 / 16
    page: VideoPageState {}
    Component.onCompleted: page.loadPreview(videoId)
}
