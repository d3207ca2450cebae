pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Review

/// What a draft changes beside the chapters and steps: the course's card, and its files and links.
Row {
    id: list

    required property DraftReviewScreenState review
    readonly property var card: review.cardChanges
    readonly property var material: review.materialChanges
    readonly property bool any: card.length > 0 || material.length > 0
    readonly property real columnWidth: card.length > 0 && material.length > 0 ? (width - spacing) / 2 : width

    readonly property var fields: ({name: qsTr("Nombre"), description: qsTr("Descripción"), modality: qsTr("Modalidad")})
    readonly property var modalities: ({sincronico: qsTr("Sincrónico"), hibrido: qsTr("Híbrido"), asincronico: qsTr("Asincrónico")})

    function said(field: string, value: string): string {
        return field === "modality" ? modalities[value] ?? value : value || (field === "description" ? qsTr("(sin descripción)") : "—");
    }

    visible: any
    spacing: 16

    component Version: Row {
        id: version

        property string tag
        property color tone
        property string text
        property color color: Theme.textColor

        width: parent?.width ?? 0
        spacing: 10

        Badge {
            id: mark
            text: version.tag
            tone: version.tone
        }
        Label {
            width: parent.width - mark.width - parent.spacing
            text: version.text
            size: 13
            color: version.color
            wrapMode: Text.Wrap
        }
    }

    Card {
        width: list.columnWidth
        visible: list.card.length > 0
        padding: 16
        title: qsTr("Cambios de ficha (%n campos)", "", list.card.length)
        subtitle: qsTr("Esto es lo que ven los alumnos en el curso. Se aplica al aprobar.")

        Repeater {
            model: list.card

            Column {
                id: change

                required property cardChange modelData

                width: parent?.width ?? 0
                spacing: 6

                Label {
                    text: list.fields[change.modelData.field]
                    size: 11
                    weight: Font.Bold
                    font.capitalization: Font.AllUppercase
                    font.letterSpacing: 0.6
                    color: Theme.mutedTextColor
                }
                Version {
                    tag: qsTr("Antes")
                    tone: Theme.errorColor
                    text: list.said(change.modelData.field, change.modelData.before)
                    color: Theme.mutedTextColor
                }
                Version {
                    tag: qsTr("Ahora")
                    tone: Theme.successColor
                    text: list.said(change.modelData.field, change.modelData.after)
                }
            }
        }
    }
    Card {
        width: list.columnWidth
        visible: list.material.length > 0
        padding: 16
        title: qsTr("Archivos y enlaces del curso")

        Repeater {
            model: list.material

            Row {
                id: entry

                required property materialChange modelData

                width: parent?.width ?? 0
                spacing: 10
                Accessible.role: Accessible.StaticText
                Accessible.name: entry.modelData.added ? qsTr("Se agrega: %1").arg(name.text) : qsTr("Se quita: %1").arg(name.text)

                SvgIcon {
                    y: (name.height - height) / 2
                    size: 14
                    name: entry.modelData.added ? "plus" : "minus"
                    color: entry.modelData.added ? Theme.successTextColor : Theme.errorTextColor
                }
                Column {
                    width: parent.width - x

                    Label {
                        id: name
                        width: parent.width
                        text: entry.modelData.isLink ? qsTr("Enlace: %1").arg(entry.modelData.name)
                            : qsTr("Archivo: %1").arg(entry.modelData.name || qsTr("archivo"))
                        size: 13
                        weight: Font.DemiBold
                        elide: Text.ElideRight
                        Accessible.ignored: true
                    }
                    Label {
                        width: parent.width
                        visible: text !== ""
                        text: entry.modelData.url
                        size: 12
                        color: Theme.mutedTextColor
                        elide: Text.ElideMiddle
                    }
                }
            }
        }
    }
}
