pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Institution

/// The card in which an institution declares whose authorised centre it is: `AccreditationEditor { institutionId: id }`.
Card {
    property alias institutionId: editor.institutionId
    readonly property alias unsaved: editor.unsaved
    readonly property bool saving: editor.saving.busy

    width: parent?.width ?? 0
    spacing: 16
    title: qsTr("Acreditaciones")
    subtitle: qsTr("Si la institución es centro autorizado o partner de alguna empresa, cargalo acá: tipo, empresa, ID, su logo (PNG, versión clara y oscura) y la web del fabricante donde figura el centro. Con todo completo, la institución muestra en el Store el sello de Centro autorizado. Si no subís el logo oscuro, se usa el claro en los dos temas.")

    AccreditationEditorState {
        id: editor
    }
    FormFields {
        id: fields
        within: list
    }
    LoadFailureNotice {
        title: qsTr("No se pudieron cargar las acreditaciones")
        reading: editor.reading
        onRetryRequested: editor.load()
    }
    SkeletonListRows {
        visible: !editor.reading.loaded && editor.reading.busy
        count: 2
        rowHeight: 180
    }
    Notice {
        visible: editor.changedElsewhere
        kind: Notice.Warning
        text: qsTr("Alguien más cambió las acreditaciones mientras las editabas. Ya están acá junto a lo tuyo: revisalas y volvé a guardar.")
    }
    ReorderList {
        id: list
        width: parent.width
        spacing: 16
        model: editor.rows
        enabled: !editor.saving.busy
        movable: editor.count > 1
        onMoved: (from, to) => editor.move(from, to)

        AccreditationFields {
            form: editor
        }
    }
    Flow {
        width: parent.width
        visible: editor.reading.loaded
        spacing: 8

        Button {
            kind: Button.Outlined
            visible: !editor.full
            waiting: editor.saving.busy
            icon.name: "plus"
            text: qsTr("Agregar acreditación")
            onClicked: {
                editor.add();
                list.forceLayout(); // or the page would scroll to where the new one isn't
                fields.first(list.itemAt(list.count - 1)).forceActiveFocus(Qt.TabFocusReason);
            }
        }
        Button {
            visible: editor.unsaved || editor.count > 0
            enabled: editor.unsaved
            waiting: busy || editor.uploading.busy
            busy: editor.saving.busy
            text: qsTr("Guardar acreditaciones")
            onClicked: {
                if (fields.complete() && !fields.goToFirstWrong())
                    editor.save();
            }
        }
        Button {
            kind: Button.Text
            visible: editor.unsaved
            waiting: editor.saving.busy || editor.uploading.busy
            text: qsTr("Descartar los cambios")
            onClicked: editor.discard()
        }
    }
    ErrorLine {
        text: editor.saving.failure
    }
}
