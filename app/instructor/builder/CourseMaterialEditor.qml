pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Instructor

/// What students get with the course as a whole: files, those of its steps, and links to other sites.
Column {
    id: editor

    required property CourseBuilderScreenState builder

    readonly property bool editable: builder.document.editable

    signal askToRemove(row: courseFileRow)
    onAskToRemove: row => {
        const text = row.isFolder ? qsTr("La carpeta \"%2\" deja de estar en el paso \"%1\" y en la pestaña Archivos. La carpeta y sus archivos siguen en Recursos.")
            : qsTr("\"%2\" deja de estar en el paso \"%1\" y en la pestaña Archivos. El archivo sigue en Recursos.");
        Dialogs.ask(editor, {
            title: qsTr("Quitar del paso"),
            text: text.arg(row.step).arg(row.name),
            acceptText: qsTr("Quitar"),
            danger: true
        }, () => editor.builder.takeOut(row.isFolder ? qsTr("Carpeta quitada") : qsTr("Archivo quitado"), () => stepFiles.remove(row)));
    }

    width: parent?.width ?? 0
    topPadding: 16
    bottomPadding: 32
    spacing: 32

    CourseFilesState {
        id: stepFiles
        document: editor.builder.document
    }
    CourseLinksState {
        id: links
        document: editor.builder.document
    }
    StepFiles {
        builder: editor.builder
        settings: ({files: editor.builder.material.course_files ?? []})
        editable: editor.editable
        title: qsTr("Archivos del curso")
        onEdited: changes => editor.builder.setMaterial("course_files", changes.files)
    }
    Column {
        width: parent.width
        visible: stepFiles.total > 0
        spacing: 12

        Label {
            text: qsTr("Archivos de los pasos")
            size: 13
            weight: Font.Medium
        }
        SearchField {
            height: 36
            placeholderText: qsTr("Buscar por archivo o paso")
            onSettled: text => stepFiles.query = text
        }
        Label {
            visible: stepFiles.count === 0
            text: qsTr("Ningún archivo coincide.")
            color: Theme.mutedTextColor
        }
        DataTable {
            width: parent.width
            visible: stepFiles.count > 0
            model: stepFiles.rows
            opens: () => false
            button: editor.editable ? removal : null

            TextColumn {
                title: qsTr("Nombre")
                strong: true
                text: row => row.name || qsTr("archivo")
                icon: row => row.isFolder ? "folder" : "file"
            }
            TextColumn {
                title: qsTr("Paso")
                text: row => row.step
            }
        }
        Component {
            id: removal

            RowButton {
                icon.name: "x"
                text: qsTr("Quitar %1").arg(row.name)
                onClicked: editor.askToRemove(row)
            }
        }
    }
    Column {
        width: parent.width
        spacing: 12

        Label {
            text: qsTr("Enlaces")
            size: 13
            weight: Font.Medium
        }
        SearchField {
            height: 36
            visible: links.total > 1 || links.query !== "" || activeFocus
            placeholderText: qsTr("Buscar enlaces")
            onSettled: text => links.query = text
        }
        Label {
            visible: links.count === 0 && links.query !== ""
            text: qsTr("Ningún enlace coincide.")
            color: Theme.mutedTextColor
        }
        Label {
            visible: links.total === 0 && !editor.editable
            text: qsTr("Sin enlaces")
            color: Theme.mutedTextColor
        }
        ReorderList {
            width: parent.width
            spacing: 12
            model: links.rows
            movable: editor.editable && links.query === "" && links.total > 1
            onMoved: (from, to) => editor.builder.arrange(() => links.move(from, to))

            ReorderItem {
                id: item

                required property courseLinkRow row

                text: row.title || qsTr("Enlace %1").arg(index + 1)
                implicitHeight: card.height

                Card {
                    id: card
                    width: parent.width
                    padding: 16
                    spacing: 12

                    Row {
                        width: parent.width
                        spacing: 4

                        ReorderHandle {
                            id: handle
                            anchors.bottom: parent.bottom
                            anchors.bottomMargin: 4
                        }
                        StepField {
                            width: parent.width - (handle.visible ? handle.width + 4 : 0)
                            editable: editor.editable
                            label: qsTr("Título")
                            helpText: text.trim() === "" ? qsTr("Sin título, los alumnos no lo ven.") : ""
                            value: item.row.title
                            onTextEdited: links.edit(item.row.id, {title: text})
                            onActiveFocusChanged: if (!activeFocus) links.edit(item.row.id, {title: text.trim()})
                            Component.onCompleted: {
                                if (adding.activeFocus)
                                    forceActiveFocus();
                            }
                        }
                    }
                    StepField {
                        width: parent.width
                        editable: editor.editable
                        label: qsTr("Dirección")
                        value: item.row.url
                        placeholderText: "https://"
                        ownError: text === "" || /^https?:\/\/[^\s/]+/i.test(text.trim()) ? "" : qsTr("Tiene que empezar con https://")
                        onTextEdited: links.edit(item.row.id, {url: text.trim()})
                    }
                    StepField {
                        width: parent.width
                        editable: editor.editable
                        label: qsTr("Descripción")
                        value: item.row.description
                        onTextEdited: links.edit(item.row.id, {description: text})
                        onActiveFocusChanged: if (!activeFocus) links.edit(item.row.id, {description: text.trim()})
                    }
                    Button {
                        visible: editor.editable
                        kind: Button.Text
                        size: 13
                        text: qsTr("Quitar enlace")
                        Accessible.name: text + ": " + item.row.title
                        icon.name: "trash-2"
                        onClicked: {
                            const id = item.row.id;
                            editor.builder.takeOut(qsTr("Enlace quitado"), () => links.remove(id));
                            adding.forceActiveFocus(Qt.TabFocusReason);
                        }
                    }
                }
            }
        }
        Button {
            id: adding
            visible: editor.editable && links.query === ""
            kind: Button.Outlined
            size: 13
            text: qsTr("Agregar enlace")
            icon.name: "link"
            onClicked: links.add()
        }
    }
}
