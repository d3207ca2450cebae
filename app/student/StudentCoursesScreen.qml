pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Student

/// The courses that the signed-in student takes.
ScrollView {
    id: screen

    padding: 32
    spacing: 24
    maximumWidth: 1080

    Component.onCompleted: StudentLearning.reload()

    PageHeader {
        title: qsTr("Cursos")
        subtitle: qsTr("Seguí donde dejaste.")
    }
    SuspendedInstitutionNotices {}
    LearningFailure {}
    LoadingStateSwitcher {
        width: parent?.width ?? 0
        stateKey: !StudentLearning.loaded ? (StudentLearning.failure === "" ? "loading" : "error") : StudentLearning.courseCount === 0 ? "empty" : "content"
        loading: SkeletonListRows {
            count: 4
            leadingSize: 90
            trailing: true
            rowHeight: 122
        }
        content: Column {
            spacing: 12

            Repeater {
                model: StudentLearning.courses

                LearningRow {}
            }
        }
        empty: EmptyLearning {
            heading: qsTr("Todavía no tenés cursos")
            text: qsTr("Cuando te inscribas en uno, lo vas a encontrar acá.")
        }
    }
}
