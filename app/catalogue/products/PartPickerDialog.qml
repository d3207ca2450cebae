pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Catalogue

/// Chooses courses and programs to add to a product.
Dialog {
    id: dialog

    required property string kind
    required property var present

    signal picked(choices: var)

    readonly property int count: picker.choices.ticked.length

    title: ({program: qsTr("Agregar cursos al programa"), career: qsTr("Agregar programas")})[kind] ?? qsTr("Agregar al bundle")
    maximumWidth: 720
    acceptText: count > 0 ? qsTr("Agregar (%1)").arg(count) : qsTr("Agregar")
    acceptEnabled: count > 0
    onAccepted: picked(picker.chosen())
    Component.onCompleted: picker.load()

    PartPickerState {
        id: picker
        kind: dialog.kind
        present: dialog.present
    }
    FilterBar {
        list: picker.choices

        SearchField {
            list: picker.choices
            take: row => picker.choices.ticked.includes(row.id) ? dialog.tryAccept() : picker.choices.tick(row.id)
            placeholderText: qsTr("Buscar por nombre…")
        }
        FilterDropdown {
            visible: dialog.kind === "program"
            items: [
                {text: qsTr("Todos"), value: ""},
                {text: qsTr("Propios + Cesión"), value: "own"},
                {text: qsTr("Préstamo"), value: "loaned"}
            ]
            value: picker.choices.filters.origin ?? ""
            onChosen: origin => picker.choices.filter("origin", origin)
        }
        FilterDropdown {
            visible: dialog.kind === "bundle"
            items: [
                {text: qsTr("Programas y cursos"), value: ""},
                {text: qsTr("Programas de formación"), value: "program"},
                {text: qsTr("Cursos"), value: "course"}
            ]
            value: picker.choices.filters.kind ?? ""
            onChosen: kind => picker.choices.filter("kind", kind)
        }
    }
    LoadFailureNotice {
        title: dialog.kind === "program" ? qsTr("No se pudieron cargar los cursos.") : qsTr("No se pudo cargar la lista")
        reading: picker.reading
        onRetryRequested: picker.load()
    }
    LoadingArea {
        width: parent.width
        height: Math.max(180, Math.min(400, dialog.maximumHeight - 260))
        reading: picker.reading
        empty: picker.choices.empty
        skeleton: SkeletonListRows { count: 6; rowHeight: 44 }
        emptyView: EmptyState {
            title: picker.choices.narrowed ? qsTr("No hay cursos que coincidan con el filtro.")
                : ({program: qsTr("No hay cursos disponibles."), career: qsTr("No hay programas disponibles.")})[dialog.kind] ?? qsTr("Nada para agregar.")
            text: picker.choices.narrowed ? "" : ({
                program: qsTr("Todos los cursos aprobados de la institución ya están vinculados a este programa, o todavía no hay cursos aprobados."),
                career: qsTr("Creá programas desde la pestaña \"Programas\" antes de asociarlos.")
            })[dialog.kind] ?? ""
            actionText: picker.choices.narrowed ? qsTr("Ver todos") : ""
            onActionRequested: picker.choices.showAll()
        }

        DataTable {
            anchors.fill: parent
            model: picker.choices
            onOpened: row => picker.choices.tick(row.id)

            TextColumn { title: qsTr("Nombre"); text: row => row.name; note: row => row.description; strong: true }
            TextColumn { title: qsTr("Duración"); width: 130; visible: dialog.kind === "career"; text: row => row.lengthText }
            BadgeColumn {
                visible: dialog.kind !== "career"
                title: qsTr("Tipo")
                width: 130
                text: row => row.kind === "program" ? qsTr("Programa") : row.lent ? qsTr("Préstamo")
                    : row.origin === "personal_draft_ceded" ? qsTr("Cesión") : row.inCatalog ? qsTr("En catálogo") : qsTr("Institucional")
                tone: row => row.inCatalog ? Theme.successColor : Theme.mutedTextColor
            }
        }
    }
}
