pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Forums

/// Asks a new question in the forum of a course. Its `outbox` tells when it is sent.
Column {
    id: asking

    required property courseForum forum
    readonly property ForumOutbox outbox: ForumOutboxes.at("course:" + forum.courseId)
    readonly property forumCategory category: forum.categories.find(category => category.id === outbox?.categoryId) ?? general
    property forumCategory general
    /// Leaves the room to what stands above it as long as nobody writes.
    property bool folds: false
    readonly property bool folded: folds && (outbox?.draft.isEmpty ?? true)
    readonly property bool writing: composer.activeFocus

    signal newCategoryRequested

    function takeFocus() {
        composer.takeFocus();
    }

    width: parent?.width ?? 0
    visible: forum.id !== ""
    spacing: 8

    Rectangle {
        width: parent.width
        height: closed.height + 28
        visible: !asking.forum.canPost
        radius: Theme.radius
        color: "transparent"
        border.width: 1
        border.color: Theme.edgeColor

        Label {
            id: closed
            x: 16
            anchors.verticalCenter: parent.verticalCenter
            width: parent.width - 32
            horizontalAlignment: Text.AlignHCenter
            text: asking.forum.canToggle ? qsTr("El foro está desactivado: activalo para que se pueda escribir.") : qsTr("El foro de este curso está desactivado.")
            size: 13
            color: Theme.mutedTextColor
            wrapMode: Text.Wrap
        }
    }
    Row {
        width: parent.width
        visible: asking.forum.canPost && !asking.folded
        spacing: 8

        SvgIcon {
            id: sign
            anchors.verticalCenter: parent.verticalCenter
            size: 17
            name: asking.forum.isTeacher ? "message-square" : "help-circle"
            color: Theme.accentTextColor
        }
        Label {
            id: heading
            text: asking.forum.isTeacher ? qsTr("Nueva publicación") : qsTr("Nueva consulta")
            weight: Font.Bold
        }
        Label {
            anchors.baseline: heading.baseline
            width: parent.width - sign.width - heading.width - 16
            text: asking.forum.isTeacher ? qsTr("Para responder, usá el botón de cada consulta.") : qsTr("Para seguir una consulta tuya, respondé en ella.")
            size: 12
            color: Theme.mutedTextColor
            elide: Text.ElideRight
        }
    }
    ForumComposer {
        id: composer
        width: parent.width
        visible: asking.forum.canPost
        folded: asking.folded
        kind: "ask"
        draft: asking.outbox?.draft ?? null
        libraryVideos: asking.forum.isTeacher
        placeholderText: asking.forum.isTeacher ? qsTr("Escribí un aviso o una consulta para el curso…") : qsTr("¿Qué querés preguntar?")
        sendText: asking.forum.isTeacher ? qsTr("Publicar") : qsTr("Preguntar")
        onSendRequested: asking.outbox.ask(asking.forum.courseId)

        Button {
            id: chooser
            visible: asking.forum.isTeacher || asking.forum.categories.length > 0
            width: Math.min(implicitWidth, 180)
            height: 34
            kind: Button.Outlined
            size: 12.5
            focusPolicy: Qt.TabFocus
            icon.name: "tag"
            text: asking.category.name || qsTr("General")
            Accessible.description: qsTr("Categoría")
            onClicked: (categories.createObject(chooser, {categories: asking.forum.categories}) as ForumCategoryMenu).open()

            ToolTip {
                text: qsTr("Categoría")
                pressed: chooser.pressed
            }
        }
    }
    Component {
        id: categories

        ForumCategoryMenu {
            y: -height - 4
            categoryId: asking.category.id
            creates: asking.forum.isTeacher
            onChosen: id => asking.outbox.categoryId = id
            onNewCategoryRequested: asking.newCategoryRequested()
            onClosed: destroy()
        }
    }
}
