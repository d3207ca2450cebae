pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Operator

/// What the public store shows. The operator takes out of it what breaks its terms, and puts it back.
ListPage {
    id: page

    readonly property bool ofInstitutions: tabs.currentIndex === 1
    readonly property ShownList shown: ofInstitutions ? store.institutions : store.courses

    signal decide(entry: moderatedEntry)
    onDecide: entry => {
        if (entry.disabled) {
            store.decide(entry, false, "");
            return;
        }
        Dialogs.ask(page, {
            title: entry.isInstitution ? qsTr("Desactivar institución") : qsTr("Desactivar curso"),
            text: (entry.name || qsTr("(sin nombre)")) + " · " + qsTr("%n alumnos", "", entry.students) + "\n\n" + (entry.isInstitution
                ? qsTr("Esto retira TODOS los cursos de la institución del Store. Los alumnos inscriptos en cualquiera de ellos pierden acceso.")
                : qsTr("Esto retira el curso del Store. Los alumnos inscriptos pierden el acceso, según los términos aceptados por la institución.")),
            hintLabel: qsTr("Motivo"),
            hint: qsTr("Ej: Plagio detectado, denuncia DMCA, contenido engañoso, falta de calidad académica…"),
            least: 10,
            acceptText: qsTr("Desactivar"),
            danger: true,
            progress: Qt.binding(() => store.deciding)
        }, reason => store.decide(entry, true, reason));
    }

    title: qsTr("Moderación del Store")
    subtitle: qsTr("Auditá cursos e instituciones publicadas en el Store público. Bloqueá lo que incumpla los términos.")
    reading: store.reading
    failureTitle: qsTr("No se pudo leer lo publicado en el Store")
    empty: shown.empty
    skeleton: SkeletonTable {}
    emptyView: EmptyState {
        iconName: page.shown.narrowed ? "search" : "store"
        title: page.shown.narrowed ? qsTr("Nada coincide con la búsqueda")
            : page.ofInstitutions ? qsTr("No hay instituciones con catálogo activo en el Store.")
            : qsTr("No hay cursos publicados en el Store.")
    }
    above: [
        TabBar {
            id: tabs
            width: parent?.width ?? 0

            TabButton { text: qsTr("Cursos") }
            TabButton { text: qsTr("Instituciones") }
        },
        FilterBar {
            list: page.shown

            SearchField {
                list: page.shown
                placeholderText: page.ofInstitutions ? qsTr("Buscar institución") : qsTr("Buscar curso o institución")
            }
            Chip {
                text: page.ofInstitutions ? qsTr("Desactivadas") : qsTr("Desactivados")
                selected: page.shown.filters.disabled === true
                onClicked: page.shown.filter("disabled", selected ? null : true)
            }
        }
    ]
    onRetryRequested: store.load()

    StoreModerationState {
        id: store
        onNotPutBack: text => SnackBars.show(qsTr("No se pudo reactivar: %1").arg(text), SnackBars.Error)
    }
    ListMemory {
        list: page.shown
        view: page.ofInstitutions ? institutions : courses
        choice: page.ofInstitutions ? "institutions" : ""
        onBroughtBack: choice => tabs.currentIndex = choice ? 1 : 0
    }

    component Decision: Button {
        required property var row

        size: 12
        kind: Button.Outlined
        waiting: store.deciding.busy
        text: row.disabled ? qsTr("Reactivar") : qsTr("Desactivar")
        Accessible.name: text + " " + row.name
        onClicked: page.decide(row)
    }
    component DecisionColumn: TableColumn {
        width: 130
        cell: Component { Decision {} }
    }
    component StateColumn: BadgeColumn {
        title: qsTr("Estado")
        width: 130
        sortKey: "disabled"
        kind: "course"
        code: row => row.code
    }

    DataTable {
        id: courses
        anchors.fill: parent
        visible: !page.ofInstitutions
        model: store.courses
        rowHeight: 56
        opens: row => !row.disabled
        onOpened: row => HomeShell.open("store_detail", {productId: row.id})

        TextColumn {
            title: qsTr("Curso")
            sortKey: "name"
            strong: true
            text: row => row.name || qsTr("(sin nombre)")
            note: row => row.disabled ? qsTr("Motivo: %1").arg(row.reason || "—") : ""
            noteColor: Theme.errorTextColor
        }
        TextColumn { title: qsTr("Institución"); sortKey: "institutionName"; text: row => row.institutionName }
        NumberColumn { title: qsTr("Alumnos"); width: 100; sortKey: "students"; text: row => row.students }
        StateColumn {}
        DecisionColumn {}
    }
    DataTable {
        id: institutions
        anchors.fill: parent
        visible: page.ofInstitutions
        model: store.institutions
        rowHeight: 56
        opens: () => false

        TextColumn {
            title: qsTr("Institución")
            sortKey: "name"
            strong: true
            text: row => row.name || qsTr("(sin nombre)")
            note: row => row.disabled ? qsTr("Motivo: %1").arg(row.reason || "—") : ""
            noteColor: Theme.errorTextColor
        }
        NumberColumn { title: qsTr("Cursos"); width: 100; sortKey: "courses"; text: row => row.courses }
        NumberColumn { title: qsTr("Alumnos"); width: 100; sortKey: "students"; text: row => row.students }
        StateColumn {}
        DecisionColumn {}
    }
}
