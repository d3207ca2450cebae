pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Review

/// A course that an instructor offers, with the terms.
ProductRow {
    id: item

    required property courseAgreement row
    readonly property bool busy: CourseDecisions.busy.includes(row.id)
    /// Nobody answers before it is known what is offered, nor accepts before its risk is.
    readonly property bool known: course.name !== "" && folders.number >= 0
    readonly property string risk: folders.number < 1 ? ""
        : qsTr("Usa %n carpetas sincronizadas: lo que el instructor cambie o borre en ellas les llega a los alumnos. Si aceptás, la institución asume ese riesgo.", "", folders.number)
    readonly property string offeredAs: row.agreementType === "loan" ? "personal_draft_loaned" : "personal_draft_ceded"

    signal declineRequested

    onBusyChanged: {
        if (!busy)
            folders.retry(); // it may have been refused for them
    }

    productId: row.courseId
    text: course.name || qsTr("Cargando…")
    opens: false
    badges: Badge {
        kind: "origin"
        code: item.offeredAs
    }
    facts: [
        qsTr("Instructor: %1").arg(instructor.name || qsTr("Cargando…")),
        isNaN(row.expiresAt) ? qsTr("Sin vencimiento") : qsTr("Vence el %1").arg(Qt.formatDate(row.expiresAt, "dd/MM/yyyy")),
        row.maxStudents > 0 ? qsTr("Cupo máximo: %n alumnos", "", row.maxStudents) : ""
    ]
    details: [
        Label {
            width: parent?.width ?? 0
            visible: text !== ""
            text: item.row.notes.trim()
            size: 13
            wrapMode: Text.Wrap
        },
        Notice {
            width: parent?.width ?? 0
            visible: text !== ""
            kind: Notice.Warning
            text: item.risk
        },
        Notice {
            width: parent?.width ?? 0
            visible: !item.known && (course.failed || folders.failed)
            kind: Notice.Error
            text: course.failed ? qsTr("No se pudo leer el curso que te proponen.") : qsTr("No se pudo comprobar si usa carpetas sincronizadas.")

            Button {
                kind: Button.Tonal
                size: 12
                text: qsTr("Reintentar")
                onClicked: {
                    if (course.failed)
                        course.retry();
                    if (folders.failed)
                        folders.retry();
                }
            }
        }
    ]

    NameOf {
        id: course
        courseId: item.row.courseId
    }
    NameOf {
        id: instructor
        userId: item.row.instructorId
    }
    CourseCount {
        id: folders
        counted: CourseCount.SyncedFolders
        courseId: item.row.courseId
    }
    BusyIndicator {
        anchors.verticalCenter: parent?.verticalCenter
        visible: item.busy
        size: 18
    }
    Button {
        enabled: course.name !== ""
        waiting: item.busy
        kind: Button.Outlined
        size: 12
        text: qsTr("Rechazar")
        Accessible.name: [text, item.text, States.text("origin", item.offeredAs)].join(", ")
        onClicked: item.declineRequested()
    }
    Button {
        enabled: item.known
        waiting: item.busy
        kind: Button.Accept
        size: 12
        text: qsTr("Aceptar")
        Accessible.name: [text, item.text, States.text("origin", item.offeredAs)].join(", ")
        onClicked: CourseDecisions.accept(item.row.id, folders.number)
    }
}
