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
    above: [
        SuspendedInstitutionNotices {},
        FilterBar {
            id: bar
            visible: StudentLearning.courseCount > 0
            filtered: courses.query !== "" || courses.institutionId !== ""
            onCleared: {
                search.clear();
                courses.query = "";
                courses.institutionId = "";
            }

            SearchField {
                id: search
                placeholderText: qsTr("Buscar un curso")
                onSettled: text => courses.query = text
            }
            FilterDropdown {
                visible: courses.institutions.length > 2
                items: courses.institutions
                value: courses.institutionId
                onChosen: value => courses.institutionId = value
            }
        }
    ]
    onRetryRequested: StudentLearning.reload()

    StudentCoursesState {
        id: courses
    }
    EmptyState {
        visible: courses.count === 0
        iconName: "search"
        title: qsTr("Ningún curso coincide")
        text: qsTr("Probá con otra palabra o con otra institución.")
        actionText: qsTr("Ver todos")
        onActionRequested: bar.cleared()
    }
    ListView {
        anchors.fill: parent
        anchors.rightMargin: -page.gutter
        spacing: 8
        model: courses.courses
        delegate: LearningRow {
            width: ListView.view.width - page.gutter
        }
    }
}
