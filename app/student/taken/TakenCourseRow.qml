import QtQuick
import Tavello
import Tavello.Student

/// A course of a program, career or bundle, and the way into it.
ItemDelegate {
    id: course

    required property takenCourse row
    /// Of the whole product.
    property bool open: true

    width: parent?.width ?? 0
    enabled: open && !row.locked
    text: (row.position > 0 ? row.position + ". " : "") + row.name
    subtitle: row.locked ? qsTr("Se abre cuando apruebes %1").arg(row.needs || qsTr("el curso anterior")) : row.done ? qsTr("Completado") : row.needs ? qsTr("Conviene hacer antes %1").arg(row.needs) : ""
    icon.name: row.locked ? "lock" : row.done ? "check-circle-2" : "book-open"
    onClicked: HomeShell.open("course_detail", {courseId: row.courseId, courseTitle: row.name})

    SvgIcon {
        anchors.verticalCenter: parent?.verticalCenter
        visible: course.enabled
        size: 16
        name: "chevron-right"
        color: Theme.mutedTextColor
    }
}
