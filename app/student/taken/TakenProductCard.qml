pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Student

/// A program, career or bundle that the student takes. It opens to its courses.
LearningRow {
    id: card

    /// Otherwise nothing is read for it.
    property bool shown: true
    property bool openAtFirst: false

    function refresh() {
        if (shown)
            taken.refresh();
    }

    width: parent?.width ?? 0
    visible: shown
    opens: true
    facts: [row.institutionName, ...row.facts, row.enrolledDay ? qsTr("Inscripto el %1").arg(row.enrolledDay) : "", row.access.text]
    open: taken.open
    onClicked: taken.open = !taken.open
    details: [
        Row {
            topPadding: 4
            visible: card.row.kind === "career" && taken.progressPercent >= 0
            spacing: 12

            ProgressBar {
                anchors.verticalCenter: parent.verticalCenter
                width: 320
                value: taken.progressPercent / 100
            }
            Label {
                text: qsTr("%1 %").arg(taken.progressPercent)
                size: 13
                weight: Font.DemiBold
                Accessible.ignored: true
            }
        },
        Label {
            width: parent?.width ?? 0
            visible: go.visible && !taken.next.done
            text: qsTr("Seguís con %1").arg(taken.next.name)
            size: 13
            elide: Text.ElideRight
        },
        LoadFailureNotice {
            title: taken.reading.loaded ? qsTr("No se pudo ver qué cursos ya podés abrir") : qsTr("No se pudieron cargar los cursos")
            reading: taken.reading
            onRetryRequested: taken.reload()
        }
    ]
    below: Column {
        width: parent?.width ?? 0
        padding: 8
        topPadding: 0

        Divider {
            width: parent.width - 16
        }
        SkeletonProductRows {
            width: parent.width - 16
            visible: taken.reading.busy && !taken.reading.loaded
            count: 3
            size: 32
            framed: false
        }
        Nothing {
            visible: taken.reading.loaded && courses.count === 0
        }
        Repeater {
            id: courses
            model: taken.courses

            Column {
                id: entry

                required property takenCourse row
                required property int index
                readonly property string program: row.program

                width: (parent?.width ?? 0) - 16

                Row {
                    topPadding: 16
                    bottomPadding: 4
                    leftPadding: 8
                    visible: entry.program !== "" && entry.row.position === 1
                    spacing: 10

                    Label {
                        height: done.height
                        verticalAlignment: Text.AlignVCenter
                        text: entry.program
                        size: 13
                        weight: Font.Bold
                        color: Theme.mutedTextColor
                        Accessible.role: Accessible.Heading
                    }
                    Badge {
                        id: done
                        visible: entry.row.programDone
                        kind: "learning"
                        code: "done"
                    }
                }
                Nothing {
                    visible: entry.row.courseId === ""
                }
                TakenCourseRow {
                    visible: entry.row.courseId !== ""
                    row: entry.row
                    last: entry.index === courses.count - 1
                    available: card.row.access.state === "open"
                }
            }
        }
    }

    TakenProduct {
        id: taken
        kind: card.row.kind
        productId: card.row.productId
        Component.onCompleted: {
            if (card.shown)
                start(card.openAtFirst);
        }
    }
    Button {
        id: go
        visible: card.row.kind === "program" && card.row.access.state === "open" && taken.next.courseId !== "" && taken.next.access.state === "open"
        kind: Button.Outlined
        icon.name: "play"
        text: taken.next.done ? qsTr("Repasar") : qsTr("Continuar")
        Accessible.name: text + ": " + taken.next.name
        onClicked: HomeShell.open("course_detail", {courseId: taken.next.courseId, courseTitle: taken.next.name, autoOpen: true})
    }

    component Nothing: Label {
        leftPadding: 8
        topPadding: 12
        bottomPadding: 8
        text: qsTr("Todavía no tiene cursos.")
        size: 13
        color: Theme.mutedTextColor
    }
}
