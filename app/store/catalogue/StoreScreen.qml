pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Store

/// The store: what there is to learn, and what it costs.
ListPage {
    id: page

    readonly property var kinds: [["", qsTr("Todo")], ["career", qsTr("Carreras")], ["bundle", qsTr("Bundles")], ["program", qsTr("Programas")], ["course", qsTr("Cursos")]]
    readonly property string nothing: ({
        career: qsTr("Todavía no hay carreras publicadas."),
        bundle: qsTr("Todavía no hay bundles publicados."),
        program: qsTr("Todavía no hay programas publicados."),
        course: qsTr("Todavía no hay cursos publicados.")
    })[store.kind] ?? ""

    title: StoreCatalogue.instructorName ? qsTr("Cursos y programas de %1").arg(StoreCatalogue.instructorName)
        : store.query.trim() ? qsTr("Resultados para “%1”").arg(store.query.trim())
        : store.kind ? kinds.find(([kind]) => kind === store.kind)[1] : qsTr("Store")
    reading: store.reading
    failureTitle: qsTr("No se pudo cargar todo el Store")
    empty: store.isFrontPage ? store.empty : wall.count === 0
    skeleton: store.isFrontPage ? frontSkeleton : wallSkeleton
    emptyView: EmptyState {
        iconName: store.query.trim() ? "search-x" : "store"
        title: store.query.trim() ? qsTr("No encontramos nada con esas palabras") : StoreCatalogue.instructorName ? qsTr("Este instructor no tiene productos en el Store") : page.nothing || qsTr("El Store todavía está vacío")
        text: store.query.trim() ? qsTr("Probá con menos palabras, o con el tema en lugar del nombre.") : store.isFrontPage ? qsTr("Cuando una institución publique un curso lo vas a ver acá.") : ""
        actionText: store.query.trim() ? qsTr("Borrar la búsqueda") : bar.filtered ? qsTr("Ver todo") : ""
        onActionRequested: {
            if (!store.query.trim())
                return bar.cleared();
            search.clear();
            store.query = "";
            search.forceActiveFocus();
        }
    }
    actions: [
        IconButton {
            size: 40
            icon.name: "filter"
            color: store.kind ? Theme.accentTextColor : Theme.mutedTextColor
            filled: true
            text: qsTr("Elegir qué ver")
            onClicked: menu.open()

            Rectangle {
                x: 27
                y: 8
                width: 6
                height: 6
                radius: 3
                visible: store.kind !== ""
                color: Theme.accentColor
            }
            Menu {
                id: menu

                Repeater {
                    model: page.kinds
                    MenuItem {
                        required property var modelData

                        checkable: true
                        checked: store.kind === modelData[0]
                        text: modelData[1]
                        onTriggered: store.kind = modelData[0]
                    }
                }
            }
        },
        SearchField {
            id: search
            placeholderText: qsTr("Buscar por tema o instructor")
            Component.onCompleted: text = store.query
            onTextEdited: {
                if (store.takeLink(text))
                    clear();
                store.query = text;
            }
        }
    ]
    above: FilterBar {
        id: bar
        visible: StoreCatalogue.instructorName !== "" || store.kind !== ""
        filtered: visible
        onCleared: {
            if (StoreCatalogue.instructorName)
                StoreCatalogue.showInstructor("", "");
            else
                store.kind = "";
        }
    }
    onRetryRequested: StoreCatalogue.reload()
    Component.onDestruction: store.place = shownView.contentY

    readonly property Flickable shownView: store.isFrontPage ? front : wall
    readonly property string asked: [store.kind, store.query, StoreCatalogue.instructorName].join(" ")

    onAskedChanged: wall.positionViewAtBeginning()

    /// To where the store was left, once there is as much to scroll again.
    function comeBack() {
        const end = shownView.contentHeight + shownView.bottomMargin - shownView.height;
        if (store.place <= 0 || end < store.place - 100) // less than a row may have gone
            return;
        shownView.contentY = Math.min(store.place, end);
        store.place = 0;
    }

    StoreScreenState {
        id: store
    }
    StoreFrontPage {
        id: front
        anchors.fill: parent
        anchors.topMargin: -padding
        anchors.leftMargin: -padding
        anchors.rightMargin: -page.gutter
        padding: wall.edge
        maximumWidth: parent.width
        onContentHeightChanged: Qt.callLater(page.comeBack)
        visible: store.isFrontPage
        store: store
    }
    ProductWall {
        id: wall
        anchors.fill: parent
        anchors.leftMargin: -edge
        anchors.rightMargin: -edge
        visible: !store.isFrontPage
        onContentHeightChanged: Qt.callLater(page.comeBack)
        model: store.found
        delegate: StoreProductCard {
            required property int index
            property bool aside: false

            width: wall.cardWidth
            // What has left the list or waits to be used again isn't drawn, yet screen readers would go on reading it.
            visible: index >= 0 && !aside
            GridView.onPooled: aside = true
            GridView.onReused: aside = false
        }
    }
    Component {
        id: frontSkeleton
        Column {
            spacing: 32
            SkeletonBlock { width: parent.width; height: 280 }
            Repeater {
                model: 2

                Column {
                    width: parent.width
                    topPadding: 24
                    spacing: 14

                    SkeletonBlock { width: 140; height: 18 }
                    SkeletonTileStrip {}
                }
            }
        }
    }
    Component {
        id: wallSkeleton
        SkeletonTileGrid {}
    }
}
