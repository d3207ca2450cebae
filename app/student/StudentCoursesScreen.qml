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
    empty: student.courses.empty
    skeleton: SkeletonProductRows { size: 80 }
    emptyView: student.courses.narrowed ? nothingFound : nothingYet
    above: [
        SuspendedInstitutionNotices {},
        FilterBar {
            visible: student.courses.total > 0
            list: student.courses

            SearchField {
                list: student.courses
                placeholderText: qsTr("Buscar un curso")
            }
            FilterDropdown {
                visible: student.institutions.length > 0
                Accessible.name: qsTr("Institución")
                items: [{text: qsTr("Todas las instituciones"), value: ""}].concat(student.institutions.map(name => ({text: name, value: name})))
                value: student.courses.filters.institutionName ?? ""
                onChosen: value => student.courses.filter("institutionName", value)
            }
        }
    ]
    onRetryRequested: StudentLearning.reload()

    StudentCoursesScreenState {
        id: student
    }
    Component {
        id: nothingYet

        EmptyLearning {
            title: qsTr("Todavía no tenés cursos")
            text: qsTr("Cuando te inscribas en uno, lo vas a encontrar acá.")
        }
    }
    Component {
        id: nothingFound

        EmptyState {
            iconName: "search"
            title: qsTr("Ningún curso coincide")
            text: qsTr("Probá con otra palabra o con otra institución.")
            actionText: qsTr("Ver todos")
            onActionRequested: student.courses.showAll()
        }
    }
    ListMemory {
        list: student.courses
        view: list
    }
    ListView {
        id: list
        anchors.fill: parent
        anchors.rightMargin: -page.gutter
        spacing: 8
        model: student.courses
        delegate: LearningRow {
            width: ListView.view.width - page.gutter
        }
    }
}
