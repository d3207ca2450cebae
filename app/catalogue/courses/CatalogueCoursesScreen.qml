pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Catalogue

/// The courses that an institution sells: under which plan, to whom, and since when.
ListPage {
    id: page

    /// The ids of the cards that are open. Whoever comes back finds them so.
    property var open: JSON.parse(HomeShell.remembered("org_courses open") || "[]")
    readonly property bool hasInstitution: InstitutionContextStore.current.id !== ""

    function importCourses(external: bool) {
        const dialog = Dialogs.showAppDialog(page, Qt.createComponent("ImportCoursesDialog.qml"), {external: external});
        dialog["imported"].connect(courseId => catalogue.courses.reveal({id: courseId}));
    }
    function remove(course: catalogueCourse) {
        Dialogs.ask(page, {
            title: qsTr("Quitar del catálogo"),
            text: qsTr("¿Sacar \"%1\" del catálogo? Se desactivará la publicación, el plan asignado y el enlace de invitación. El curso vuelve al pool de aprobados; podés reincorporarlo después.").arg(course.name),
            acceptText: qsTr("Quitar"),
            danger: true,
            progress: Qt.binding(() => catalogue.removing)
        }, () => catalogue.remove(course));
    }

    title: qsTr("Cursos")
    subtitle: qsTr("Cursos del catálogo de venta. Asigná plan de precios y publicá en el Store privado o público.")
    reading: catalogue.reading
    failureTitle: qsTr("No se pudieron cargar los cursos")
    empty: !hasInstitution || catalogue.courses.empty
    emptyView: EmptyState {
        iconName: page.hasInstitution ? "book-open" : "building-2"
        title: {
            if (!page.hasInstitution)
                return qsTr("Elegí una institución para gestionar el catálogo de cursos.");
            const searched = catalogue.courses.search.trim();
            return searched === "" ? qsTr("El catálogo está vacío") : qsTr("Ningún curso coincide con \"%1\"").arg(searched);
        }
        text: page.hasInstitution ? qsTr("Creá un curso desde cero o importá uno desde \"Contenido propio\".") : ""
        actionText: page.hasInstitution ? qsTr("Ir a Contenido propio") : ""
        onActionRequested: HomeShell.open("org_own_content")
    }
    skeleton: SkeletonListRows { count: 8; rowHeight: 84; leadingSize: 48 }
    actions: PermissionGatedAction {
        action: PermissionGate.CatalogImport
        visible: page.hasInstitution

        Button {
            id: add
            text: qsTr("Ingresar contenido")
            icon.name: "plus"
            onClicked: ways.open()

            Menu {
                id: ways
                x: parent.width - width

                MenuItem {
                    icon.name: "building-2"
                    text: qsTr("Propio")
                    onTriggered: page.importCourses(false)
                }
                MenuItem {
                    icon.name: "users"
                    text: qsTr("Externo")
                    onTriggered: page.importCourses(true)
                }
            }
        }
    }
    above: [
        LoadFailureNotice {
            title: qsTr("No se pudieron cargar los planes de precios")
            reading: PricingPlansStore.reading
            onRetryRequested: PricingPlansStore.retry()
        },
        FilterBar {
            visible: page.hasInstitution
            list: catalogue.courses

            SearchField {
                list: catalogue.courses
                placeholderText: qsTr("Buscar curso por nombre…")
            }
        }
    ]
    onRetryRequested: catalogue.reload()
    onOpenChanged: HomeShell.remember("org_courses open", JSON.stringify(open))

    CatalogueCoursesScreenState {
        id: catalogue
    }
    ProductPublication {
        id: selling
        page: page
        onOutdated: catalogue.reload()
    }
    Component {
        id: certificate
        ProductCertificateDialog {}
    }
    ListView {
        id: list
        anchors.fill: parent
        anchors.rightMargin: -page.gutter
        focus: true
        spacing: 8
        model: catalogue.courses
        reuseItems: true
        delegate: CatalogueCourseRow {
            // Screen readers would still find what waits to be used again.
            ListView.onPooled: visible = false
            ListView.onReused: visible = true
            width: list.width - page.gutter
            publication: selling
            instructorName: catalogue.instructorNames[row.instructorId] ?? ""
            open: page.open.includes(row.id)
            onClicked: page.open = open ? page.open.filter(id => id !== row.id) : [...page.open, row.id]
            onStudied: HomeShell.open("course_builder", {courseId: row.id, courseName: row.name, institutionName: InstitutionContextStore.current.name})
            onCertificateRequested: Dialogs.showAppDialog(page, certificate, {kind: "course", productId: row.id, name: row.name})
            onRemoved: course => page.remove(course)
        }
    }
    ListMemory {
        list: catalogue.courses
        view: list
    }
}
