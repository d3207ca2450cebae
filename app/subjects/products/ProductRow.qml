pragma ComponentBehavior: Bound

import QtQuick
import Tavello

/// A course, program, career or bundle in a list, whoever looks at it. A click opens it, everything else stands at its end.
///
///     ProductRow {
///         width: parent.width
///         productId: row.id
///         kind: "program"
///         text: row.name
///         pictureUrl: row.iconUrl
///         badges: Badge { text: qsTr("Publicado"); tone: Theme.successColor }
///         facts: [qsTr("%n cursos", "", row.courseCount), row.institutionName]
///         price: row.price
///         menu: Menu { MenuItem { text: qsTr("Quitar del catálogo"); onTriggered: state.remove(row.id) } }
///         onClicked: state.open(row.id)
///
///         RowSwitch { text: qsTr("En Store"); checked: row.inStore; onToggled: on => state.show(row.id, on) }
///     }
///
/// With something `below` it is a card that a click opens and closes: `onClicked: open = !open`.
Rectangle {
    id: row

    property string productId
    property string kind: "course"
    property string text
    property string pictureUrl
    /// The height of its picture: 32 within another product, 48 in a list for work, 80 where a student has a few.
    property real size: 48
    /// Says what it is, in lists of several kinds.
    property bool showKind: false
    /// States, in front of the facts.
    property alias badges: badges.data
    property var facts: []
    /// More about it, on at most four lines.
    property string note
    /// Lines below all that, such as its progress.
    property alias details: details.data
    property string price
    /// Its switches and one button.
    default property alias trailing: trailing.data
    property Component menu

    /// Whether a click does something.
    property bool opens: true
    /// Not open to the person yet.
    property bool locked: false
    /// Takes `width: parent.width`.
    property Component below
    /// An arrow says that it opens, where nothing else stands at its end.
    property bool pointed: opens && (below !== null || menu === null && trailing.children.length === 0)
    property bool open: false
    /// On its own surface. Otherwise it stands in a frame with others, and all but the last have a line below them.
    property bool framed: true
    property bool last: false
    /// Whether it starts with the handle of the ReorderItem that it stands in.
    property bool movable: false

    signal clicked

    /// What is clicked, and takes the keyboard.
    property alias surface: surface

    readonly property real margin: size > 60 ? 16 : framed ? 12 : 8
    readonly property color textColor: locked ? Theme.mutedTextColor : Theme.textColor
    /// In a narrow list the end stands below the texts.
    readonly property bool stacked: end.width > 0 && width - texts.x - end.width - tail.width < Theme.textSize(240)

    /// Below its button, or where the pointer is.
    function showMenu(atPointer: bool) {
        const shown = menu?.createObject(more) as Menu;
        shown?.closed.connect(shown.destroy);
        if (atPointer)
            shown?.popup();
        else
            shown?.openAtEnd();
    }

    implicitWidth: parent?.width ?? 0
    implicitHeight: head.height + content.height
    radius: framed ? Theme.radius : Theme.radiusSmall
    color: framed ? Theme.surfaceColor : "transparent"
    border.width: framed ? 1 : 0
    border.color: Theme.borderColor
    Keys.onPressed: event => {
        event.accepted = menu !== null && (event.key === Qt.Key_Menu || event.key === Qt.Key_F10 && event.modifiers & Qt.ShiftModifier);
        if (event.accepted)
            showMenu(false);
    }

    Clickable {
        id: surface
        anchors.fill: head
        visible: row.opens
        text: row.text
        Accessible.description: [...Array.from(badges.children).filter(badge => badge.visible).map(badge => badge.text), facts.text, row.price].filter(text => text).join(", ")
        Accessible.checkable: row.below !== null
        Accessible.checked: row.open
        onClicked: row.clicked()

        background: ClickSurface {
            radius: row.radius
            ringGap: -2
        }
    }
    Item {
        id: head
        width: parent.width
        height: Math.max(row.size, texts.height + (row.stacked ? end.height + 8 : 0)) + 2 * row.margin

        Repeater {
            model: row.movable ? 1 : 0

            ReorderHandle {
                x: 4
                anchors.verticalCenter: picture.verticalCenter
            }
        }
        CoverImageOrGradient {
            id: picture
            x: row.movable ? 36 : row.margin
            y: row.stacked ? row.margin : Math.round((head.height - height) / 2)
            width: Math.round(row.size * 1.5)
            height: row.size
            radius: row.size > 60 ? Theme.radius : Theme.radiusSmall
            opacity: row.locked ? 0.5 : 1
            source: row.pictureUrl
            seed: row.productId
            icon: ProductKinds.icon(row.kind)
            iconSize: row.size * 0.42
        }
        Column {
            id: texts
            x: picture.x + picture.width + (row.size > 60 ? 20 : 14)
            y: row.stacked ? row.margin : Math.round((head.height - height) / 2)
            width: (row.stacked || end.width === 0 ? tail.x - (tail.width > 0 ? 12 : 0) : end.x - 16) - x
            spacing: row.size > 60 ? 6 : 4

            Label {
                width: parent.width
                text: row.text || ProductKinds.label(row.kind)
                size: row.size > 60 ? 16 : 14
                weight: row.size < 40 ? Font.Medium : Font.DemiBold
                color: row.textColor
                wrapMode: Text.Wrap
                maximumLineCount: 2
                elide: Text.ElideRight
                Accessible.ignored: row.opens
            }
            Flow {
                width: parent.width
                spacing: 8

                Row {
                    id: badges
                    spacing: 6
                }
                Label {
                    id: facts

                    readonly property real room: parent.width - (badges.width > 0 ? badges.width + parent.spacing : 0)

                    width: Math.min(implicitWidth, room < 200 ? parent.width : room)
                    height: Math.max(implicitHeight, badges.height)
                    verticalAlignment: Text.AlignVCenter
                    visible: text !== ""
                    text: [row.showKind ? ProductKinds.label(row.kind) : "", ...row.facts].filter(fact => fact).join(" · ")
                    size: 12.5
                    color: Theme.mutedTextColor
                    elide: Text.ElideRight
                    Accessible.ignored: row.opens

                    ToolTip {
                        text: facts.truncated ? facts.text : ""
                    }
                }
            }
            Label {
                width: parent.width
                visible: text !== ""
                text: row.note.trim()
                size: 12.5
                color: Theme.mutedTextColor
                wrapMode: Text.Wrap
                maximumLineCount: 4
                elide: Text.ElideRight
            }
            Column {
                id: details
                width: parent.width
                spacing: 4
            }
        }
        Row {
            id: end
            x: row.stacked ? texts.x : tail.x - width - (tail.width > 0 ? 12 : 0)
            y: row.stacked ? texts.y + texts.height + 8 : Math.round((head.height - height) / 2)
            spacing: 12

            Label {
                anchors.verticalCenter: parent.verticalCenter
                visible: row.price !== ""
                text: Theme.evenDigits(row.price)
                weight: Font.DemiBold
                Accessible.name: row.price
            }
            Row {
                id: trailing
                anchors.verticalCenter: parent.verticalCenter
                spacing: 8
            }
        }
        Row {
            id: tail
            x: head.width - width - (row.menu && !row.pointed ? 8 : row.margin)
            y: Math.round(row.stacked ? picture.y + (picture.height - height) / 2 : (head.height - height) / 2)
            spacing: 4

            IconButton {
                id: more
                visible: row.menu !== null
                size: 32
                focusPolicy: Qt.NoFocus
                icon.name: "more-vertical"
                text: qsTr("Acciones")
                Accessible.name: [text, row.text].join(", ")
                onClicked: row.showMenu(false)
            }
            SvgIcon {
                anchors.verticalCenter: parent.verticalCenter
                visible: row.pointed
                size: 18
                name: row.below ? "chevron-down" : "chevron-right"
                color: Theme.mutedTextColor
                rotation: row.below && row.open ? 180 : 0

                Behavior on rotation {
                    NumberAnimation { duration: Theme.calm; easing.type: Easing.OutCubic }
                }
            }
        }
    }
    Column {
        id: content
        y: head.height
        width: parent.width

        Repeater {
            model: row.open && row.below ? 1 : 0
            delegate: row.below
        }
    }
    Divider {
        anchors.bottom: parent.bottom
        visible: !row.framed && !row.last
    }
    TapHandler {
        enabled: row.menu !== null
        acceptedButtons: Qt.RightButton
        onTapped: row.showMenu(true)
    }
}
