pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Catalogue

/// The institution's programs, careers or bundles: what they are made of, under which plan they are sold, and to whom.
ListPage {
    id: page

    required property string kind
    /// The cards that are open, by id. Whoever comes back finds them so.
    property var open: ({})

    readonly property bool hasInstitution: InstitutionContextStore.current.id !== ""
    readonly property var words: ({
        program: {
            title: qsTr("Programas"),
            about: qsTr("Los programas agrupan cursos. Abrí uno para ver y ordenar sus cursos."),
            create: qsTr("Nuevo programa"),
            first: qsTr("Crear programa"),
            choose: qsTr("Seleccioná una institución para gestionar programas."),
            none: qsTr("Todavía no creaste programas"),
            why: qsTr("Los programas agrupan cursos."),
            failure: qsTr("No se pudieron cargar los programas")
        },
        career: {
            title: qsTr("Carreras"),
            about: qsTr("Gestioná las carreras y los programas que las componen. Abrí una para ver y ordenar sus programas."),
            create: qsTr("Nueva carrera"),
            first: qsTr("Crear carrera"),
            choose: qsTr("Seleccioná una institución para gestionar carreras."),
            none: qsTr("Todavía no creaste carreras"),
            why: qsTr("Las carreras agrupan programas."),
            failure: qsTr("No se pudieron cargar las carreras")
        },
        bundle: {
            title: qsTr("Bundles"),
            about: qsTr("Programas de formación y cursos sueltos en un solo producto, con un plan de precios (precio y duración del acceso)."),
            create: qsTr("Nuevo bundle"),
            first: qsTr("Crear bundle"),
            choose: qsTr("Seleccioná una institución para gestionar bundles."),
            none: qsTr("Todavía no hay bundles"),
            why: qsTr("Un bundle junta programas y cursos y se vende con un plan de precios."),
            failure: qsTr("No se pudieron cargar los bundles")
        }
    })[kind]

    function edit(product: var) {
        Dialogs.showAppDialog(page, editor, product ? {product: product} : {});
    }
    function configure(id: string) {
        HomeShell.open("presentation", {kind: kind, productId: id});
    }

    title: words.title
    subtitle: words.about
    reading: catalogue.reading
    failureTitle: words.failure
    empty: catalogue.products.empty
    skeleton: SkeletonListRows { count: 8; rowHeight: 72 }
    emptyView: EmptyState {
        iconName: catalogue.products.narrowed ? "search" : ProductKinds.icon(page.kind)
        title: !page.hasInstitution ? page.words.choose : catalogue.products.narrowed ? qsTr("Nada coincide con la búsqueda") : page.words.none
        text: catalogue.products.narrowed || !page.hasInstitution ? "" : page.words.why
        actionText: !page.hasInstitution ? "" : catalogue.products.narrowed ? qsTr("Limpiar") : page.words.first
        onActionRequested: catalogue.products.narrowed ? catalogue.products.showAll() : page.edit(null)
    }
    actions: Button {
        visible: page.hasInstitution
        icon.name: "plus"
        text: page.words.create
        onClicked: page.edit(null)
    }
    above: [
        LoadFailureNotice {
            title: qsTr("No se pudieron cargar los planes de precios")
            reading: PricingPlansStore.reading
            onRetryRequested: PricingPlansStore.retry()
        },
        FilterBar {
            list: catalogue.products

            SearchField {
                list: catalogue.products
                placeholderText: qsTr("Buscar por nombre…")
            }
        }
    ]
    onRetryRequested: catalogue.load()
    Component.onCompleted: {
        open = JSON.parse(HomeShell.remembered(openKey) || "{}");
        catalogue.load();
    }

    readonly property string openKey: HomeShell.institutionId + " " + kind

    ProductsScreenState {
        id: catalogue
        kind: page.kind
        onRetirementAsked: product => Dialogs.ask(page, {
            title: ({program: qsTr("Eliminar programa"), career: qsTr("Eliminar carrera")})[product.kind] ?? qsTr("Eliminar bundle"),
            text: Qt.binding(() => catalogue.question),
            acceptText: qsTr("Eliminar"),
            danger: true,
            progress: Qt.binding(() => catalogue.retiring)
        }, () => catalogue.retire(product))
    }
    ProductPublication {
        id: sales
        page: page
        onWritten: (product, row) => catalogue.take(row)
        onOutdated: catalogue.load()
    }
    Component {
        id: certificate
        ProductCertificateDialog {}
    }
    Component {
        id: editor

        ProductEditorDialog {
            kind: page.kind
            onSaved: (row, product) => {
                catalogue.take(row);
                if (isNew)
                    catalogue.products.reveal({id: product.id});
                if (isNew && page.kind !== "career")
                    page.configure(product.id);
            }
        }
    }
    ListMemory {
        list: catalogue.products
        view: list
    }
    ListView {
        id: list

        anchors { fill: parent; rightMargin: -page.gutter }
        spacing: 8
        bottomMargin: 24
        cacheBuffer: 5000 // an open card would read what it is made of anew each time that it comes into sight
        model: catalogue.products
        delegate: ComposedProductCard {
            width: list.width - page.gutter
            publication: sales
            open: page.open[row.id] ?? false
            onOpenRequested: open => {
                const all = Object.assign({}, page.open);
                all[row.id] = open;
                page.open = all;
                HomeShell.remember(page.openKey, JSON.stringify(all));
            }
            onEditRequested: page.edit(row)
            onConfigureRequested: page.configure(row.id)
            onCertificateRequested: Dialogs.showAppDialog(page, certificate, {kind: row.kind, productId: row.id, name: row.name})
            onRetireRequested: catalogue.askToRetire(row)
        }
    }
}
