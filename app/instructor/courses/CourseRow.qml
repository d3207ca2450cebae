pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Instructor

/// A course in its instructor's list. A click opens it, or its menu where there is nothing to open.
Clickable {
    id: item

    required property listedCourse row
    required property CourseActions actions
    /// Says where the course belongs, outside the tabs that do so.
    property bool placed: false
    property bool last: false

    readonly property var offered: actions.of(row)

    /// Below its button, or where the pointer is.
    function showMenu(atPointer: bool) {
        const menu = list.createObject(more, {entries: offered.filter(action => action)}) as Menu;
        menu.closed.connect(menu.destroy);
        if (atPointer)
            menu.popup();
        else
            menu.open();
    }

    width: parent?.width ?? 0
    implicitHeight: Math.max(56, texts.height + 16)
    text: row.course.name
    Accessible.description: facts.text + ". " + [state.text, edit.text, offer.text].filter(text => text).join(". ")
    Component.onCompleted: {
        if (actions.courses.opened === row.id)
            forceActiveFocus(Qt.OtherFocusReason);
    }
    onClicked: offered[0] ? offered[0].run() : showMenu(false)
    Keys.onPressed: event => {
        event.accepted = event.key === Qt.Key_Menu || event.key === Qt.Key_F10 && event.modifiers & Qt.ShiftModifier;
        if (event.accepted)
            showMenu(false);
    }

    background: ClickSurface {
        radius: Theme.radiusSmall
        ringGap: -2

        Divider {
            anchors.bottom: parent.bottom
            visible: !item.last
        }
    }

    RoundedThumbnail {
        x: 12
        anchors.verticalCenter: parent.verticalCenter
        size: 40
        source: item.row.course.iconUrl
    }
    Column {
        id: texts
        x: 64
        anchors.verticalCenter: parent.verticalCenter
        width: badges.x - x - 16
        spacing: 2

        Label {
            width: parent.width
            text: item.row.course.name
            weight: Font.Medium
            elide: Text.ElideRight
            Accessible.ignored: true
        }
        Label {
            id: facts
            width: parent.width
            text: [
                item.placed ? item.row.course.institutionName || (item.row.own ? qsTr("Propio") : "") : "",
                qsTr("%n módulos", "", item.row.moduleCount),
                item.row.studentCount < 0 ? qsTr("— alumnos") : qsTr("%n alumnos", "", item.row.studentCount),
                item.row.course.contentModel === "evolving" ? qsTr("Evolutivo") : qsTr("Fijo")
            ].filter(text => text).join(" · ")
            size: 12
            color: Theme.mutedTextColor
            elide: Text.ElideRight
            Accessible.ignored: true
        }
    }
    Row {
        id: badges
        anchors.right: end.left
        anchors.rightMargin: 12
        anchors.verticalCenter: parent.verticalCenter
        spacing: 6

        Badge {
            id: edit
            visible: text !== ""
            text: ({draft: qsTr("Cambios sin enviar"), pending_review: qsTr("Cambios en revisión"), changes_requested: qsTr("Cambios pedidos")})[item.row.edit] ?? ""
            tone: item.row.edit === "draft" ? Theme.mutedTextColor : Theme.warningColor
        }
        Badge {
            id: offer
            visible: text !== ""
            iconName: "clock"
            text: item.row.offerId === "" ? "" : qsTr("Enviado · esperando respuesta")
            tone: Theme.warningColor
        }
        Badge {
            id: state
            text: item.row.course.isPublished ? qsTr("Publicado") : item.row.own ? qsTr("Borrador") : qsTr("Pendiente publicación")
            tone: item.row.course.isPublished ? Theme.successColor : item.row.own ? Theme.mutedTextColor : Theme.warningColor
        }
    }
    Row {
        id: end
        anchors.right: parent.right
        anchors.rightMargin: 8
        anchors.verticalCenter: parent.verticalCenter
        spacing: 4

        Button {
            visible: item.row.offerId !== ""
            kind: Button.Text
            size: 13
            focusPolicy: Qt.NoFocus
            text: item.offered[1].text
            onClicked: item.offered[1].run()
        }
        IconButton {
            visible: item.row.offerId === ""
            size: 32
            focusPolicy: Qt.NoFocus
            icon.name: item.offered[1].icon
            text: item.offered[1].text
            onClicked: item.offered[1].run()
        }
        IconButton {
            id: more
            size: 32
            focusPolicy: Qt.NoFocus
            icon.name: "more-vertical"
            text: qsTr("Acciones")
            onClicked: item.showMenu(false)
        }
    }
    TapHandler {
        acceptedButtons: Qt.RightButton
        onTapped: item.showMenu(true)
    }
    Component {
        id: list

        Menu {
            id: menu

            property var entries

            x: parent ? parent.width - width : 0

            Instantiator {
                model: menu.entries
                delegate: MenuItem {
                    required property var modelData

                    text: modelData.text
                    icon.name: modelData.icon
                    danger: modelData.danger ?? false
                    // By then the row has the keyboard again, and leaves it to the next one if it goes.
                    onTriggered: menu.closed.connect(modelData.run)
                }
                onObjectAdded: (index, entry) => menu.insertItem(index, entry)
                onObjectRemoved: (index, entry) => menu.removeItem(entry)
            }
        }
    }
}
