import QtQuick
import Tavello.Player

/// Plays the video with which a course presents itself.
VideoPageView {
    required property string courseId

    page: VideoPageState {}
    Component.onCompleted: page.loadTrailer(courseId)
}
