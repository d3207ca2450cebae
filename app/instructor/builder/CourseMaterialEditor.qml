pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Instructor

/// What students get with the course as a whole: files, and links to other sites.
Column {
    id: editor

    required property CourseBuilderScreenState builder

    readonly property bool editable: builder.document.editable
    readonly property var links: builder.material.course_links ?? []

    function change(at: int, changes: var) {
        builder.setMaterial("course_links", links.map((link, i) => i === at ? Object.assign({}, link, changes) : link));
    }

    width: parent?.width ?? 0
    topPadding: 16
    bottomPadding: 32
    spacing: 32

    StepFiles {
        courseId: editor.builder.courseId
        courseName: editor.builder.document.course.name
        settings: ({files: editor.builder.material.course_files ?? []})
        editable: editor.editable
        title: qsTr("Archivos del curso")
        onEdited: changes => editor.builder.setMaterial("course_files", changes.files)
    }
    Column {
        width: parent.width
        spacing: 12

        Label {
            text: qsTr("Vínculos")
            size: 13
            weight: Font.Medium
        }
        Repeater {
            model: editor.links.length

            Card {
                id: card

                required property int index
                readonly property var link: editor.links[index] ?? {}

                width: editor.width
                padding: 16
                spacing: 12

                StepField {
                    width: parent.width
                    editable: editor.editable
                    label: qsTr("Título")
                    text: card.link.title ?? ""
                    onTextEdited: editor.change(card.index, {title: text})
                }
                StepField {
                    width: parent.width
                    editable: editor.editable
                    label: qsTr("Dirección")
                    text: card.link.url ?? ""
                    placeholderText: "https://"
                    ownError: text === "" || /^https?:\/\/[^\s/]+/i.test(text.trim()) ? "" : qsTr("Tiene que empezar con https://")
                    onTextEdited: editor.change(card.index, {url: text.trim()})
                }
                StepField {
                    width: parent.width
                    editable: editor.editable
                    label: qsTr("Descripción")
                    text: card.link.description ?? ""
                    onTextEdited: editor.change(card.index, {description: text})
                }
                Button {
                    visible: editor.editable
                    kind: Button.Text
                    size: 13
                    text: qsTr("Quitar vínculo")
                    icon.name: "trash-2"
                    onClicked: editor.builder.setMaterial("course_links", editor.links.filter((_, i) => i !== card.index))
                }
            }
        }
        Button {
            visible: editor.editable
            kind: Button.Outlined
            size: 13
            text: qsTr("Agregar vínculo")
            icon.name: "link"
            onClicked: editor.builder.setMaterial("course_links", [...editor.links, {id: editor.builder.newId(), title: "", description: "", url: ""}])
        }
    }
}
