pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Student

/// The courses that the signed-in student takes.
ListPage {
    id: page

    title: qsTr("Cursos")
    subtitle: qsTr("Seguí donde quedaste.")
    reading: StudentLearning.reading
    failureTitle: qsTr("No se pudo cargar lo que estás cursando")
    empty: StudentLearning.courseCount === 0
    skeleton: SkeletonProductRows { size: 80 }
    emptyView: EmptyLearning {
        title: qsTr("Todavía no tenés cursos")
        text: qsTr("Cuando te inscribas en uno, lo vas a encontrar acá.")
    }
    above: SuspendedInstitutionNotices {}
    onRetryRequested: StudentLearning.reload()
    Component.onCompleted: StudentLearning.reload()

    ListView {
        anchors.fill: parent
        anchors.rightMargin: -page.gutter
        spacing: 8
        model: StudentLearning.courses
        delegate: LearningRow {
            width: ListView.view.width - page.gutter
        }
    }
}
