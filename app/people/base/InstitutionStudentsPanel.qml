pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.People

/// The students of an institution within a page about it, to look at.
Column {
    id: panel

    required property string institutionId
    readonly property ShownList students: roster.students

    width: parent?.width ?? 0
    spacing: 16

    InstitutionStudentsState {
        id: roster
        institutionId: panel.institutionId
        Component.onCompleted: load()
    }
    FilterBar {
        list: panel.students

        SearchField {
            list: panel.students
            fieldHeight: 36
            placeholderText: qsTr("Nombre, email o curso…")
        }
        FilterDropdown {
            Accessible.name: qsTr("Estado")
            items: [{text: qsTr("Todos"), value: ""}, {text: qsTr("Cursando"), value: "current"}, {text: qsTr("Ex alumnos"), value: "former"}]
            value: panel.students.filters.learning
            onChosen: value => panel.students.filter("learning", value)
        }
        IconButton {
            enabled: !roster.reading.busy
            size: 36
            icon.name: "refresh-cw"
            text: qsTr("Actualizar")
            onClicked: roster.load()
        }
    }
    LoadFailureNotice {
        title: qsTr("No se pudo cargar el padrón")
        reading: roster.reading
        onRetryRequested: roster.load()
    }
    LoadingArea {
        width: parent.width
        reading: roster.reading
        contentHeight: table.height
        empty: panel.students.empty
        skeleton: SkeletonListRows { count: 6; rowHeight: 56; leadingSize: 32 }
        emptyView: EmptyState {
            iconName: panel.students.narrowed ? "search" : "users"
            title: panel.students.narrowed ? qsTr("Sin resultados con estos filtros") : qsTr("Esta institución todavía no tiene alumnos")
        }

        PeopleTable {
            id: table
            model: panel.students
            opens: () => false
        }
    }
}
