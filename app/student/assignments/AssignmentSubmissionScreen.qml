pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Student

/// One assignment: what is to be done, and beside it the student's hand-in.
Page {
    id: screen

    required property assignment assignment

    readonly property AssignmentSubmissionState work: HandIns.open(assignment)
    readonly property assignment shown: work.assignment
    readonly property bool wide: body.width >= Theme.textSize(820)
    onWideChanged: keepInSight()

    title: shown.title
    subtitle: [shown.courseName, shown.isToHandIn ? work.assignment.timeLeftText : ""].filter(text => text).join(" · ")
    backText: qsTr("Trabajos prácticos")
    maximumWidth: 1280
    above: SuspendedInstitutionNotices {}
    actions: Button {
        kind: Button.Outlined
        visible: screen.shown.stepId !== "" && screen.shown.courseLock === ""
        text: qsTr("Ver en el curso")
        icon.name: "book-open"
        onClicked: HomeShell.open("course_detail", {courseId: screen.shown.courseId, courseTitle: screen.shown.courseName, stepId: screen.shown.stepId})
    }
    onBackRequested: HomeShell.back()
    onContentYChanged: keepInSight()
    Component.onDestruction: HandIns.close(work)

    /// The hand-in stays beside a long text.
    function keepInSight() {
        const room = wide && handIn.height + 48 <= height ? body.height - handIn.height : 0;
        handIn.y = Math.max(0, Math.min(room, contentY + 24 - body.mapToItem(contentItem, 0, 0).y));
    }

    Item {
        id: body
        width: parent.width
        implicitHeight: screen.wide ? Math.max(task.height, handIn.height) : task.y + task.height

        Column {
            id: handIn
            onHeightChanged: screen.keepInSight()
            x: screen.wide ? parent.width - width : 0
            width: screen.wide ? Theme.textSize(400) : parent.width
            spacing: 16

            HandInCard {
                handIn: screen.work
                onHandedIn: Qt.callLater(screen.backLink.forceActiveFocus, Qt.TabFocusReason)
            }
        }
        Column {
            id: task
            y: screen.wide ? 0 : handIn.height + 16
            width: screen.wide ? handIn.x - 24 : parent.width
            spacing: 16

            Card {
                width: parent.width
                title: qsTr("Consigna")

                RichTextArea {
                    id: statement
                    visible: !nothing.visible
                    width: parent.width
                    readOnly: true
                    size: 14
                    lineHeight: 1.45
                    json: screen.shown.instructions
                    plainText: screen.shown.instructions
                }
                Label {
                    id: nothing
                    width: parent.width
                    visible: statement.text.trim() === "" || statement.text === "[]"
                    text: qsTr("Este trabajo no tiene una consigna escrita.")
                    color: Theme.mutedTextColor
                    wrapMode: Text.Wrap
                }
            }
            Card {
                width: parent.width
                visible: screen.work.material.length > 0 || screen.work.materialReading.failure !== ""
                title: qsTr("Materiales")

                LoadFailureNotice {
                    title: qsTr("No se pudieron cargar los materiales")
                    reading: screen.work.materialReading
                    onRetryRequested: screen.work.loadMaterial()
                }
                Repeater {
                    model: screen.work.material

                    SubmissionFile {
                        required property storedFile modelData

                        width: parent?.width ?? 0
                        file: modelData
                        onOpenRequested: screen.work.openFile(file.id)
                    }
                }
            }
            SubmissionHistory {
                width: parent.width
                attempts: screen.work.earlier
                onOpenRequested: file => screen.work.openFile(file.id)
            }
        }
    }
}
