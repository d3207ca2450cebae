pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Account

/// One recognition of an instructor: its pictures, what it is, and its place.
Rectangle {
    id: tile

    required property editedBadge row
    required property int index
    required property InstructorProfileEditorState editor
    property bool busy: false

    width: 176
    height: 176
    radius: Theme.radius
    color: "transparent"
    border.width: 1
    border.color: Theme.outlineColor

    component Picture: Clickable {
        id: picture

        required property string url
        property bool dark: false

        width: 72
        height: 62
        waiting: tile.busy
        onClicked: tile.editor.changePicture(tile.row.id, dark)
        contentItem: Item {
            SizedNetworkImage {
                anchors.centerIn: parent
                size: 54
                source: picture.url
                fit: NetworkImage.Contain

                SvgIcon {
                    anchors.centerIn: parent
                    size: 18
                    name: picture.url ? "image" : "plus"
                    color: picture.dark ? "#A8A3A0" : "#6B6663"
                }
            }
        }
        background: ClickSurface {
            radius: Theme.radiusSmall
            color: picture.dark ? "#1A1A1A" : "#F2F2F2"
            veilColor: picture.dark ? "white" : "black"
        }
        ToolTip {
            text: picture.text
            focused: picture.visualFocus
        }
    }

    Row {
        x: 12
        y: 12
        spacing: 8

        Picture {
            url: tile.row.url
            text: qsTr("Imagen para el tema claro")
        }
        Picture {
            url: tile.row.darkUrl
            dark: true
            text: qsTr("Imagen para el tema oscuro")

            IconButton {
                anchors.right: parent.right
                visible: tile.row.darkUrl !== "" && !tile.busy
                size: 22
                color: "#FFFFFF"
                icon.name: "x"
                text: qsTr("Quitar versión oscura")
                onClicked: tile.editor.removeDarkPicture(tile.row.id)
            }
        }
    }
    TextField {
        x: 12
        y: 84
        width: parent.width - 24
        fieldHeight: 34
        size: 12
        placeholderText: qsTr("Descripción")
        maximumLength: 80
        readOnly: tile.editor.saving.busy
        text: tile.row.description
        onTextEdited: tile.editor.describeBadge(tile.row.id, text)
    }
    Row {
        x: 8
        y: 132

        IconButton {
            size: 32
            enabled: tile.index > 0
            waiting: tile.busy
            opacity: 1
            color: tile.index === 0 ? Theme.accentTextColor : Theme.mutedTextColor
            icon.name: "star"
            text: tile.index === 0 ? qsTr("Destacado: es el que se ve en la ficha del curso") : qsTr("Destacar: mostrar este en la ficha del curso")
            onClicked: tile.editor.moveBadge(tile.row.id, 0)
        }
        IconButton {
            size: 32
            enabled: tile.index > 0
            waiting: tile.busy
            steps: true
            icon.name: "chevron-left"
            text: qsTr("Mover a la izquierda")
            onClicked: tile.editor.moveBadge(tile.row.id, tile.index - 1)
        }
        IconButton {
            size: 32
            enabled: tile.index < tile.editor.badgeCount - 1
            waiting: tile.busy
            steps: true
            icon.name: "chevron-right"
            text: qsTr("Mover a la derecha")
            onClicked: tile.editor.moveBadge(tile.row.id, tile.index + 1)
        }
        Item {
            width: 32
            height: 1
        }
        IconButton {
            size: 32
            waiting: tile.busy
            icon.name: "trash-2"
            text: qsTr("Quitar badge")
            onClicked: tile.editor.removeBadge(tile.row.id)
        }
    }
}
