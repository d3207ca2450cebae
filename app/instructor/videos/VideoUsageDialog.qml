import QtQuick
import Tavello

/// The courses that use a video.
Dialog {
    id: dialog

    required property string name
    /// Each {name, institution}.
    required property var courses
    /// Of institutions whose data the person no longer sees.
    property int others: 0
    property bool known: true

    title: qsTr("Cursos que usan \"%1\"").arg(name)

    VideoCourses {
        courses: dialog.courses
        others: dialog.others
        known: dialog.known
    }
}
