pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Student

/// The courses that the signed-in student takes.
ListPage {
    title: qsTr("Cursos")
    subtitle: qsTr("Seguí donde dejaste.")
    maximumWidth: 1080
    reading: StudentLearning.reading
    failureTitle: qsTr("No pudimos cargar lo que estás cursando")
    empty: StudentLearning.courseCount === 0
    skeleton: LearningSkeleton {}
    emptyView: EmptyLearning {
        title: qsTr("Todavía no tenés cursos")
        text: qsTr("Cuando te inscribas en uno, lo vas a encontrar acá.")
    }
    above: SuspendedInstitutionNotices {}
    onRetryRequested: StudentLearning.reload()
    Component.onCompleted: StudentLearning.reload()

    ListView {
        anchors.fill: parent
        spacing: 12
        model: StudentLearning.courses
        delegate: LearningRow {
            width: ListView.view.width
        }
    }
}
