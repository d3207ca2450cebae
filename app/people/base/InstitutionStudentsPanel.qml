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
        filtered: false // "Todos" and the field's own cross do that

        SearchField {
            list: panel.students
            placeholderText: qsTr("Buscar por nombre, mail o curso")
        }
        Row {
            spacing: 8

            TabStop {}
            Repeater {
                model: [["", qsTr("Todos")], ["current", qsTr("Cursando")], ["former", qsTr("Ex alumnos")]]

                FilterTabChip {
                    required property var modelData

                    text: roster.reading.loaded ? "%1 (%2)".arg(modelData[1]).arg(roster.count(modelData[0])) : modelData[1]
                    selected: (panel.students.filters.learning ?? "") === modelData[0]
                    onClicked: panel.students.filter("learning", modelData[0])
                }
            }
        }
        IconButton {
            waiting: roster.reading.busy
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
        skeleton: SkeletonTable { leadingSize: 32 }
        emptyView: EmptyState {
            iconName: panel.students.narrowed ? "search" : "users"
            title: panel.students.narrowed ? qsTr("Ningún alumno coincide con la búsqueda.") : qsTr("La institución todavía no tiene alumnos con cursos.")
        }

        DataTable {
            id: table
            model: panel.students
            opens: () => false

            PersonColumn {
                title: qsTr("Nombre")
                width: 280
                sortKey: "name"
                text: row => row.name
                note: row => row.name === row.email ? "" : row.email
            }
            BadgeColumn {
                title: qsTr("Estado")
                width: 130
                kind: "learner"
                code: row => row.learning
            }
            TextColumn {
                title: qsTr("Contenido")
                text: row => row.content || row.pastContent
                note: row => row.content && row.pastContent ? qsTr("Antes: %1").arg(row.pastContent) : ""
            }
            DateColumn {
                title: qsTr("Vence")
                sortKey: "nextExpiry"
                text: row => row.expiryDay
            }
            DateColumn {
                title: qsTr("Desde")
                sortKey: "firstSeen"
                text: row => row.sinceDay
            }
        }
    }
}
