pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Catalogue

/// What a program, career or bundle is made of, in its order.
Column {
    id: panel

    required property catalogueProduct product
    readonly property bool isProgram: product.kind === "program"
    property string datesText
    /// Nothing about its sale is on its way.
    property bool editable: true
    /// Which courses require which is being changed.
    property bool requiring: false
    /// A program with courses of its own and lent ones can show either alone.
    readonly property bool mixed: contents.count > 0 && contents.lentCount > 0 && contents.lentCount < contents.count
    property string chosenOrigin
    readonly property string origin: mixed ? chosenOrigin : ""

    signal removeImage(part: productPart)
    onRemoveImage: part => Dialogs.ask(panel, {
        title: qsTr("Quitar imagen"),
        text: qsTr("¿Quitar la imagen de \"%1\" en el programa? Para volver a usarla vas a tener que elegirla de nuevo.").arg(part.name),
        acceptText: qsTr("Quitar"),
        danger: true
    }, () => contents.removeImage(part))

    padding: 16
    topPadding: 0
    spacing: 12
    Component.onCompleted: contents.load()

    ProductPartsState {
        id: contents
        product: panel.product
        onRemovalAsked: part => {
            const before = contents.count;
            const question = Dialogs.ask(panel, {
                title: ({program: qsTr("Quitar curso"), career: qsTr("Quitar programa")})[panel.product.kind] ?? qsTr("Quitar del bundle"),
                text: Qt.binding(() => contents.question),
                acceptText: qsTr("Quitar"),
                danger: true,
                progress: Qt.binding(() => contents.removing)
            }, () => contents.remove(part));
            question.closed.connect(() => {
                if (contents?.count < before) // the button with the keyboard went with its row
                    add.forceActiveFocus();
            });
        }
    }
    Component {
        id: picker

        PartPickerDialog {
            kind: panel.product.kind
            present: contents.productIds()
            onPicked: choices => contents.add(choices)
        }
    }
    Divider { width: panel.width - 32 }
    Flow {
        width: panel.width - 32
        spacing: 16

        Label {
            height: 32
            verticalAlignment: Text.AlignVCenter
            text: [panel.product.kind === "bundle" ? qsTr("%n cursos en total, sin repetir", "", contents.courseCount)
                : panel.isProgram ? qsTr("%n cursos", "", contents.count) : qsTr("%n programas", "", contents.count), contents.studentsText, panel.datesText].filter(text => text).join(" · ")
            visible: contents.reading.loaded
            color: Theme.mutedTextColor
            size: 13
        }
        Button {
            id: add
            height: 32
            kind: Button.Text
            size: 13
            icon.name: "plus"
            text: ({program: qsTr("Agregar curso"), career: qsTr("Agregar programa")})[panel.product.kind] ?? qsTr("Agregar programas o cursos")
            busy: contents.adding.busy
            enabled: contents.reading.loaded && !contents.sealed
            onClicked: Dialogs.showAppDialog(panel, picker, {})
        }
        RowSwitch {
            height: 32
            visible: panel.isProgram && contents.count > 1
            text: qsTr("Editar correlatividades")
            hint: checked ? qsTr("Salir del modo edición de correlatividades") : qsTr("Asignar un curso requerido a cada uno")
            checked: panel.requiring
            onToggled: on => panel.requiring = on
        }
    }
    Label {
        width: panel.width - 32
        visible: contents.sealed
        text: contents.reading.loaded && contents.count === 0 ? qsTr("Bundle fijo y publicado: así no se le agrega contenido. Retiralo de publicación con \"Privado\", agregalo y volvé a publicarlo.")
            : qsTr("Bundle fijo y publicado: no se agregan ni se quitan contenidos. El orden sí se puede cambiar.")
        wrapMode: Text.Wrap
        size: 13
        color: Theme.mutedTextColor
    }
    Label {
        width: panel.width - 32
        visible: text !== ""
        text: contents.careersText
        wrapMode: Text.Wrap
        size: 13
        color: Theme.mutedTextColor
    }
    Flow {
        width: panel.width - 32
        visible: panel.mixed
        spacing: 8

        TabStop {}
        Repeater {
            model: [["", qsTr("Todos")], ["own", qsTr("Propios + Cesión")], ["lent", qsTr("Préstamo")]]

            FilterTabChip {
                required property var modelData

                text: modelData[1]
                selected: panel.origin === modelData[0]
                onClicked: panel.chosenOrigin = modelData[0]
            }
        }
        Label {
            height: 36
            verticalAlignment: Text.AlignVCenter
            visible: panel.origin !== ""
            text: qsTr("Quitá el filtro para reordenar.")
            size: 13
            color: Theme.mutedTextColor
        }
    }
    LoadFailureNotice {
        width: panel.width - 32
        title: qsTr("No se pudo leer el contenido")
        reading: contents.reading
        onRetryRequested: contents.load()
    }
    Label {
        visible: contents.reading.loaded && contents.count === 0
        text: ({
            program: qsTr("Este programa todavía no tiene cursos. Agregá del catálogo."),
            career: qsTr("No hay programas asociados a esta carrera.")
        })[panel.product.kind] ?? qsTr("Sin contenido todavía.")
        color: Theme.mutedTextColor
    }
    SkeletonListRows {
        width: panel.width - 32
        visible: contents.reading.busy && !contents.reading.loaded
        count: 3
        rowHeight: 48
    }
    ReorderList {
        width: panel.width - 32
        model: contents.parts
        movable: panel.origin === ""
        onMoved: (from, to) => contents.move(from, to)

        ProductPartRow {
            productKind: panel.product.kind
            busy: contents.busy.includes(row.id)
            sealed: contents.sealed
            // Both move with every change of the parts.
            requirement: contents.count > 0 && row.prerequisiteId !== "" ? contents.nameOf(row.prerequisiteId) : ""
            prerequisites: panel.requiring && contents.count > 0 ? contents.prerequisitesFor(row) : []
            requiring: panel.requiring
            visible: panel.origin === "" || row.lent === (panel.origin === "lent")
            onRemoveRequested: contents.askToRemove(row)
            onPrerequisiteChosen: id => contents.require(row, id)
            onImageRequested: contents.chooseImage(row)
            onImageRemovalRequested: panel.removeImage(row)
        }
    }
    Repeater {
        model: panel.product.storeVisible && panel.product.kind !== "career" ? 1 : 0

        ReleaseSettings {
            width: panel.width - 32
            kind: panel.product.kind
            productId: panel.product.id
            planId: panel.product.pricingPlanId
            editable: panel.editable
        }
    }
}
