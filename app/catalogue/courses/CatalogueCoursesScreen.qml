pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Catalogue

/// The courses that an institution sells: under which plan, to whom, and since when.
ListPage {
    id: page

    /// Begins with the import of approved courses: own or external.
    property string importFrom
    /// The ids of the cards that are open. Whoever comes back finds them so.
    property var open: JSON.parse(HomeShell.remembered("org_courses open") || "[]")
    readonly property bool hasInstitution: InstitutionContextStore.current.id !== ""
    readonly property string searched: catalogue.courses.search.trim()
    /// How many courses wait to enter the catalogue, as far as the plan lets them.
    readonly property int approved: importing.decision.granted ? own.courses.total + lent.courses.total : 0

    function importCourses(external: bool) {
        const dialog = Dialogs.showAppDialog(page, Qt.createComponent("ImportCoursesDialog.qml"), {external: external});
        dialog["imported"].connect(courseId => catalogue.courses.reveal({id: courseId}));
    }
    function remove(course: catalogueCourse) {
        catalogue.askToRemove(course);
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
            return page.searched === "" ? qsTr("El catálogo está vacío") : qsTr("Ningún curso coincide con \"%1\"").arg(page.searched);
        }
        text: !page.hasInstitution || page.searched !== "" ? "" : page.approved > 0 ? qsTr("%n cursos aprobados ya se pueden importar.", "", page.approved)
            : qsTr("Los cursos entran al catálogo una vez aprobados. Creá uno en \"Contenido propio\".")
        actionText: !page.hasInstitution ? "" : page.searched !== "" ? qsTr("Limpiar") : page.approved > 0 ? qsTr("Importar cursos") : qsTr("Ir a Contenido propio")
        onActionRequested: {
            if (page.searched !== "")
                catalogue.courses.showAll();
            else if (page.approved > 0)
                page.importCourses(own.courses.total === 0);
            else
                HomeShell.open("org_own_content");
        }
    }
    skeleton: SkeletonListRows { count: 8; rowHeight: 84; leadingSize: 48 }
    actions: PermissionGatedAction {
        action: PermissionGate.CatalogImport
        visible: page.hasInstitution

        Button {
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

    Component.onCompleted: {
        HomeShell.settle("importFrom");
        if (importFrom !== "" && importing.decision.granted)
            Qt.callLater(importCourses, importFrom === "external");
    }

    CatalogueCoursesScreenState {
        id: catalogue
        onRemovalAsked: course => Dialogs.ask(page, {
            title: qsTr("Quitar del catálogo"),
            text: Qt.binding(() => catalogue.question),
            acceptText: qsTr("Quitar"),
            danger: true,
            progress: Qt.binding(() => catalogue.removing)
        }, () => catalogue.remove(course))
    }
    CourseImportState {
        id: own
        external: false
    }
    CourseImportState {
        id: lent
        external: true
    }
    PermissionGate {
        id: importing
        action: PermissionGate.CatalogImport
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
