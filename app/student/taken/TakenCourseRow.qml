import Tavello
import Tavello.Student

/// A course of a program, career or bundle, and the way into it.
ProductRow {
    id: course

    required property takenCourse row
    /// Whether the whole product is open to the student.
    property bool available: true

    size: 32
    framed: false
    opens: available && row.access.state === "open"
    locked: !opens
    productId: row.courseId
    text: (row.position > 0 ? row.position + ". " : "") + row.name
    pictureUrl: row.imageUrl
    badges: [
        Badge { visible: course.row.done; kind: "learning"; code: "done" },
        Badge { visible: course.available && !course.row.access.begun; kind: "access"; code: course.row.access.state }
    ]
    facts: [row.access.state !== "open" ? row.access.text : row.needs ? qsTr("Conviene hacer antes %1").arg(row.needs) : ""]
    onClicked: HomeShell.open("course_detail", {courseId: row.courseId, courseTitle: row.name})
}
