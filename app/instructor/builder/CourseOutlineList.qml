pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Instructor

/// All chapters and steps of a course. A row is dragged to another place, or moved by Alt and the arrow keys.
FocusScope {
    id: outline

    required property CourseBuilderScreenState builder
    property bool editable: false

    /// The row that is on its way. What is changed elsewhere meanwhile may give it another place, or take it away.
    property BuilderItem carried: null
    readonly property int held: carried?.index ?? -1
    /// The row that it would go before.
    property int goal: -1
    property point hand
    property real pointer: 0

    function lift(item: BuilderItem, at: point) {
        list.currentIndex = item.index; // the list keeps this one, however far it scrolls
        heldText.text = item.text;
        carried = item;
        drag(at);
    }
    function drag(at: point) {
        if (held < 0)
            return;
        hand = at;
        follow();
    }
    function follow() {
        pointer = list.mapFromItem(null, hand).y;
        const y = Math.max(0, Math.min(pointer, list.height - 1)) + list.contentY;
        const row = list.indexAt(8, y);
        const item = list.itemAtIndex(row);
        goal = !item ? list.count : y > item.y + item.height / 2 ? row + 1 : row;
    }
    function putDown() {
        if (held >= 0 && goal !== held && goal !== held + 1)
            builder.move(held, goal);
        carried = null;
    }
    /// Before the row that stands there now.
    function moveCurrent(to: int) {
        const row = list.currentIndex;
        if (!editable || row < 0 || to < 0 || to > list.count)
            return;
        movedId = rowAt(row).id;
        builder.move(row, to);
    }
    /// What the keys moved last says where it stands now.
    property string movedId
    function remove(row: outlineRow) {
        if (!editable)
            return;
        if (!row.isChapter || row.stepCount === 0) {
            builder.remove(row.id);
            return;
        }
        const id = row.id;
        builder.beginQuestion();
        Dialogs.ask(outline, {
            title: qsTr("Eliminar capítulo"),
            text: Qt.binding(() => qsTr("Se eliminan también sus %n pasos, con lo que los alumnos hicieron en ellos.", "", builder.stepCounts[id] ?? 0)),
            acceptText: qsTr("Eliminar"),
            danger: true,
            progress: Qt.binding(() => builder.removing)
        }, () => builder.removeAsked(id));
    }

    function rowAt(row: int): var {
        return list.model.data(list.model.index(row, 0), Qt.UserRole);
    }
    /// Of which type, at the button or empty page that asks for it.
    function addStep(place: Item) {
        types.parent = place;
        types.open();
    }
    function chapterBefore(row: int): int {
        do {
            --row;
        } while (row > 0 && !rowAt(row).isChapter);
        return row;
    }
    /// Behind the chapter that follows this one.
    function nextChapterEnd(row: int): int {
        let chapters = 0;
        for (let i = row + 1; i < list.count; ++i) {
            if (rowAt(i).isChapter && ++chapters === 2)
                return i;
        }
        return list.count;
    }

    /// The keyboard goes to what is opened, and stays where it is when only the rows change.
    readonly property string open: builder.selected
    onOpenChanged: {
        if (builder.selectedRow >= 0 && held < 0)
            list.currentIndex = builder.selectedRow;
    }

    Column {
        id: beside
        width: parent.width

        TabStop {}
        Beside {
            selects: "material"
            text: qsTr("Archivos y enlaces del curso")
            icon.name: "paperclip"
        }
        Beside {
            selects: "store"
            text: qsTr("Vista previa en el Store")
            icon.name: "store"
        }
    }
    component Beside: ItemDelegate {
        required property string selects

        width: parent?.width ?? 0
        implicitHeight: 36
        size: 13
        icon.width: 16
        highlighted: outline.builder.selected === selects
        onClicked: outline.builder.selected = selects
    }
    ListView {
        id: list
        y: beside.height + 8
        width: parent.width
        height: (tools.visible ? tools.y - 8 : parent.height) - y
        focus: true
        model: outline.builder.outline
        highlightMoveDuration: 0
        Accessible.name: qsTr("Capítulos y pasos")
        Accessible.description: outline.editable ? qsTr("Se mueven con Alt y las flechas") : ""

        Keys.priority: Keys.BeforeItem
        Keys.onPressed: event => {
            const row = outline.rowAt(currentIndex);
            event.accepted = true;
            if (event.modifiers & Qt.AltModifier && event.key === Qt.Key_Up)
                outline.moveCurrent(row?.isChapter ? outline.chapterBefore(currentIndex) : currentIndex - 1);
            else if (event.modifiers & Qt.AltModifier && event.key === Qt.Key_Down)
                outline.moveCurrent(row?.isChapter ? outline.nextChapterEnd(currentIndex) : currentIndex + 2);
            else if (event.key === Qt.Key_Delete && row) {
                if (!event.isAutoRepeat) // held down, it would take the whole course
                    outline.remove(row);
            } else if (event.key === Qt.Key_Escape && outline.held >= 0)
                outline.carried = null;
            else if ((event.key === Qt.Key_Left || event.key === Qt.Key_Right) && row?.isChapter && row.folded === (event.key === Qt.Key_Right))
                outline.builder.fold(row.id);
            else
                event.accepted = false;
        }

        delegate: BuilderItem {}
    }
    component BuilderItem: OutlineItem {
        id: item

        required property int index

        leftPadding: row.isChapter ? 36 : 44
        text: row.title || (row.isChapter ? qsTr("Capítulo %1").arg(row.number) : qsTr("Paso %1").arg(row.number))
        highlighted: outline.builder.selected === row.id
        Accessible.name: outline.movedId === row.id ? qsTr("%1, lugar %2 de %3").arg(text).arg(index + 1).arg(list.count) : text
        opacity: outline.held === index ? 0.4 : 1
        Accessible.description: row.isChapter ? qsTr("%n pasos", "", row.stepCount) : row.incomplete ? look.text + ". " + qsTr("Incompleto") : look.text
        onClicked: outline.builder.selected = row.id

        IconButton {
            parent: item
            x: 2
            anchors.verticalCenter: parent.verticalCenter
            visible: item.row.isChapter
            size: 32
            focusPolicy: Qt.NoFocus
            icon.name: item.row.folded ? "chevron-right" : "chevron-down"
            text: item.row.folded ? qsTr("Mostrar los pasos") : qsTr("Ocultar los pasos")
            onClicked: outline.builder.fold(item.row.id)
        }
        DragHandler {
            parent: item
            target: null
            xAxis.enabled: false
            enabled: outline.editable
            onActiveChanged: active ? outline.lift(item, centroid.scenePosition) : outline.putDown()
            onCentroidChanged: {
                if (active)
                    outline.drag(centroid.scenePosition);
            }
        }
        SvgIcon {
            anchors.verticalCenter: parent.verticalCenter
            visible: item.row.incomplete
            size: 14
            name: "circle-dashed"
            color: Theme.warningTextColor
        }
        Label {
            anchors.verticalCenter: parent.verticalCenter
            visible: item.row.isChapter && item.row.folded
            text: item.row.stepCount
            size: 12
            color: Theme.mutedTextColor
            Accessible.ignored: true
        }
    }

    Rectangle {
        readonly property Item before: outline.held < 0 ? null : list.itemAtIndex(Math.min(outline.goal, list.count - 1))

        x: 8
        y: !before ? 0 : list.y + before.y - list.contentY + (outline.goal === list.count ? before.height : 0) - 1
        width: list.width - 16
        height: 2
        visible: before !== null && outline.goal !== outline.held && outline.goal !== outline.held + 1
        radius: 1
        color: Theme.accentTextColor
    }
    PopupSurface {
        x: 24
        y: list.y + Math.max(0, Math.min(outline.pointer - height / 2, list.height - height))
        width: list.width - 48
        height: 36
        visible: outline.held >= 0
        opacity: 0.92

        Label {
            id: heldText
            x: 12
            width: parent.width - 24
            height: parent.height
            verticalAlignment: Text.AlignVCenter
            size: 13
            weight: Font.Medium
            elide: Text.ElideRight
        }
    }
    // The list scrolls under a pointer that rests near an edge.
    FrameAnimation {
        running: outline.held >= 0
        onTriggered: {
            const by = (Math.min(0, outline.pointer - 48) + Math.max(0, outline.pointer - list.height + 48)) / 4;
            if (by !== 0)
                list.contentY = Math.max(list.originY, Math.min(list.contentY + by, list.originY + Math.max(0, list.contentHeight - list.height)));
            outline.follow();
        }
    }

    Row {
        id: tools
        anchors.bottom: parent.bottom
        anchors.bottomMargin: 16
        visible: outline.editable
        spacing: 8

        Button {
            id: add
            kind: Button.Tonal
            size: 12
            text: qsTr("Agregar paso")
            icon.name: "plus"
            onClicked: outline.addStep(add)

            Menu {
                id: types
                x: parent === add ? 0 : (parent.width - width) / 2
                y: parent === add ? -height - 4 : parent.height - 52

                Instantiator {
                    model: StepTypes.offered
                    delegate: MenuItem {
                        required property string modelData

                        text: StepTypes.look(modelData).text
                        icon.name: StepTypes.look(modelData).icon
                        onTriggered: outline.builder.addStep(modelData)
                    }
                    onObjectAdded: (index, item) => types.insertItem(index, item)
                    onObjectRemoved: (index, item) => types.removeItem(item)
                }
            }
        }
        Button {
            kind: Button.Text
            size: 12
            text: qsTr("Agregar capítulo")
            icon.name: "plus"
            onClicked: outline.builder.addChapter()
        }
    }
}
