pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Instructor

/// The instructor's start page.
Page {
    id: screen

    readonly property string firstName: (CurrentProfileStore.profile?.firstName ?? "").trim()
    /// The stages of what is changed in a published course.
    readonly property var changes: ({changes_in_review: "pending_review", changes_unsent: "draft"})

    title: firstName ? qsTr("Hola, %1").arg(firstName) : qsTr("Inicio")
    bodySpacing: 12
    above: [
        SuspendedInstitutionNotices {},
        StatTiles {
            StatTile {
                iconName: "book-open"
                label: qsTr("Cursos publicados")
                value: home.coursesReading.loaded ? home.published : ""
                loading: !home.coursesReading.loaded && !home.coursesReading.failure
                leads: true
                onClicked: HomeShell.beginSection("instructor_courses")
            }
            StatTile {
                iconName: "clock"
                label: qsTr("En revisión")
                value: home.coursesReading.loaded ? home.inReview : ""
                loading: !home.coursesReading.loaded && !home.coursesReading.failure
            }
            StatTile {
                iconName: "video"
                label: qsTr("Videos en biblioteca")
                value: VideoLibraryStore.reading.loaded ? home.videoCount : ""
                loading: !VideoLibraryStore.reading.loaded && !VideoLibraryStore.reading.failure
                leads: true
                onClicked: HomeShell.beginSection("instructor_videos")
            }
            StatTile {
                iconName: "users"
                label: qsTr("Alumnos activos")
                value: home.studentsReading.loaded ? home.activeStudents : ""
                caption: home.studentsReading.failure ? qsTr("No se pudieron leer") : ""
                loading: !home.studentsReading.loaded && !home.studentsReading.failure
                leads: true
                onClicked: HomeShell.beginSection("instructor_students")
            }
            StatTile {
                iconName: "message-circle"
                label: qsTr("Consultas sin respuesta")
                value: home.questionsReading.loaded ? home.questionCount : ""
                caption: home.questionsReading.failure ? qsTr("No se pudieron leer") : ""
                loading: !home.questionsReading.loaded && !home.questionsReading.failure
                leads: true
                onClicked: HomeShell.beginSection("instructor_forums")
            }
        }
    ]

    InstructorDashboardState {
        id: home
    }
    DashboardSectionHeader {
        title: qsTr("Actividad")
        target: qsTr("Mis cursos")
        onClicked: HomeShell.beginSection("instructor_courses")
    }
    Block {
        reading: home.coursesReading
        known: reading.loaded && CourseDraftsStore.ready // or a course's state would change a moment later
        failureTitle: qsTr("No se pudieron cargar tus cursos.")
        visible: !starting.visible
        model: home.activity
        row: DashboardListRow {
            required property courseActivity row

            text: row.name
            subtitle: row.timeText
            kind: row.stage === "offered" ? "offer" : screen.changes[row.stage] ? "draft" : "course"
            code: row.stage === "offered" ? "pending" : screen.changes[row.stage] ?? (row.stage === "approved" ? "draft" : row.stage)
            onClicked: HomeShell.open("course_builder", {courseId: row.id, courseName: row.name, institutionName: row.institutionName})
        }
    }
    EmptyState {
        id: starting
        visible: home.coursesReading.loaded && home.courseCount === 0
        iconName: "book-open"
        title: qsTr("Todavía no creaste cursos")
        text: qsTr("Un curso empieza como borrador tuyo: nadie más lo ve hasta que lo ofrezcas a una institución.")
        actionText: qsTr("Crear un curso")
        actionIcon: "plus"
        onActionRequested: Dialogs.showAppDialog(screen, newCourse, {})

        Component {
            id: newCourse

            NewCourseDialog {
                courses: InstructorCoursesScreenState {
                    onCreated: (courseId, name) => HomeShell.open("course_builder", {courseId: courseId, courseName: name})
                }
            }
        }
    }
    Item {
        width: 1
        height: 8
    }
    DashboardSectionHeader {
        title: qsTr("Consultas")
        target: qsTr("Foros")
        onClicked: HomeShell.beginSection("instructor_forums")
    }
    Block {
        reading: home.questionsReading
        failureTitle: qsTr("No se pudieron cargar las consultas.")
        emptyText: home.questionCount === 0 ? qsTr("No hay consultas sin responder.") : ""
        model: home.questions
        row: DashboardListRow {
            required property openQuestion row

            text: row.title
            subtitle: [row.courseName, row.authorName, PastTime.ago(row.time)].filter(text => text).join(" · ")
            onClicked: home.open(row)
        }
    }

    component Block: Column {
        id: block

        property reading reading
        property bool known: reading.loaded
        property alias failureTitle: notice.title
        property alias emptyText: card.emptyText
        property alias model: card.model
        property alias row: card.row

        width: parent?.width ?? 0
        spacing: 12

        LoadFailureNotice {
            id: notice
            reading: block.reading
            onRetryRequested: home.reload()
        }
        SkeletonListRows {
            visible: !block.known && block.reading.failure === ""
            count: 3
            rowHeight: 44
        }
        DashboardListCard {
            id: card
            visible: block.known
        }
    }
}
