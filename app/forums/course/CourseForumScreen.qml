pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Forums

/// The forum of one course: its questions with their replies, and the composer for a new one.
FocusScope {
    id: screen

    property string courseId
    /// Shown until the forum is there.
    property string courseName
    /// The question to begin with.
    property string topicId
    property bool hasBack: false

    readonly property courseForum forum: discussion.forum
    readonly property bool shown: forum.id !== ""
    /// The person was last at the new question, not at those that are there.
    property bool asks: false

    signal backRequested
    /// The person changed something: lists of courses and questions are read again.
    signal acted

    function askForCategory(use: string) {
        Dialogs.showAppDialog(screen, nameDialog, {use: name => discussion.createCategory(name, use)});
    }

    CourseForumState {
        id: discussion
        courseId: screen.courseId
        onActed: screen.acted()
        onAsked: {
            search.visible = false;
            search.clear();
        }
    }

    Item {
        id: header
        width: parent.width
        height: Math.max(titles.height, buttons.height) + 20

        IconButton {
            x: 8
            anchors.verticalCenter: parent.verticalCenter
            visible: screen.hasBack
            icon.name: "arrow-left"
            text: qsTr("Volver")
            onClicked: screen.backRequested()
        }
        Item {
            id: titles
            x: screen.hasBack ? 52 : 16
            anchors.verticalCenter: parent.verticalCenter
            width: buttons.x - x - 12
            height: search.visible ? search.height : texts.height

            Column {
                id: texts
                width: parent.width
                visible: !search.visible
                spacing: 2

                Label {
                    width: parent.width
                    text: screen.forum.courseName || screen.courseName || qsTr("Foro")
                    size: 17
                    weight: Font.Bold
                    wrapMode: Text.Wrap
                    maximumLineCount: 2
                    elide: Text.ElideRight
                    Accessible.role: Accessible.Heading
                }
                Label {
                    width: parent.width
                    visible: screen.forum.questionCount > 0
                    text: qsTr("%n consultas", "", screen.forum.questionCount)
                        + (screen.forum.isTeacher && screen.forum.unansweredCount > 0 ? " · " + qsTr("%n sin respuesta", "", screen.forum.unansweredCount) : "")
                    size: 12.5
                    color: Theme.mutedTextColor
                    elide: Text.ElideRight
                }
            }
            SearchField {
                id: search
                width: Math.min(parent.width, implicitWidth)
                visible: false
                placeholderText: qsTr("Buscar en este foro")
                onSettled: text => discussion.search = text
            }
        }
        Row {
            id: buttons
            anchors.right: parent.right
            anchors.rightMargin: 12
            anchors.verticalCenter: parent.verticalCenter
            spacing: 4

            Row {
                anchors.verticalCenter: parent.verticalCenter
                visible: screen.shown

                IconButton {
                    icon.name: search.visible ? "x" : "search"
                    text: search.visible ? qsTr("Terminar la búsqueda") : qsTr("Buscar en este foro")
                    onClicked: {
                        search.visible = !search.visible;
                        search.clear();
                        discussion.search = "";
                        if (search.visible)
                            search.forceActiveFocus();
                    }
                }
                IconButton {
                    waiting: discussion.reading.busy
                    icon.name: "refresh-cw"
                    text: qsTr("Actualizar")
                    onClicked: discussion.reload()
                }
                IconButton {
                    visible: screen.forum.isTeacher
                    waiting: discussion.managing.busy
                    icon.name: "tag"
                    text: qsTr("Categorías")
                    onClicked: Dialogs.showAppDialog(screen, categoriesDialog, {})
                }
                IconButton {
                    visible: screen.forum.canManageModerators
                    waiting: discussion.managing.busy
                    icon.name: "user-cog"
                    text: qsTr("Moderadores")
                    onClicked: {
                        const panel = Qt.createComponent(Navigator.urlOf("ForumModeratorsPanel.qml"));
                        Dialogs.showAppDialog(screen, panel, {courseId: screen.courseId, courseName: screen.forum.courseName}).closed.connect(() => {
                            discussion?.reload();
                            screen?.acted();
                        });
                    }
                }
            }
            Button {
                anchors.verticalCenter: parent.verticalCenter
                visible: screen.forum.canToggle && screen.shown
                waiting: discussion.managing.busy
                kind: Button.Outlined
                size: 12.5
                text: screen.forum.isActive ? qsTr("Desactivar foro") : qsTr("Activar foro")
                onClicked: discussion.setActive(!screen.forum.isActive)
            }
        }
    }
    Divider {
        id: line
        y: header.height
    }
    Column {
        id: top
        x: 16
        y: line.y + 1
        width: parent.width - 32
        topPadding: 10
        bottomPadding: 8
        spacing: 8

        ScrollEdgeFade {
            width: parent.width
            height: filters.height
            visible: screen.shown
            view: filters
            orientation: Qt.Horizontal
            distance: 32

            CourseForumFilters {
                id: filters
                width: parent.width
                page: discussion
            }
        }
        LoadFailureNotice {
            title: qsTr("No se pudo cargar el foro")
            reading: discussion.reading
            onRetryRequested: discussion.reload()
        }
        Notice {
            visible: screen.shown && !screen.forum.isActive && screen.forum.canToggle
            iconName: "eye-off"
            text: qsTr("El foro está desactivado: los alumnos no lo ven.")
        }
        Notice {
            visible: screen.forum.lacksFiles && !discussion.reading.failure
            kind: Notice.Warning
            text: qsTr("No se pudieron cargar los archivos de los mensajes.")
        }
    }
    LoadingArea {
        y: top.y + top.height
        width: parent.width
        height: asking.y - y - (asking.visible ? 10 : 0)
        focus: true
        reading: discussion.reading
        onActiveFocusChanged: {
            if (activeFocus)
                screen.asks = false;
        }
        empty: list.count === 0 && !discussion.outdated
        skeleton: SkeletonListRows { count: 3; rowHeight: 150 }
        emptyView: EmptyState {
            readonly property string reason: screen.shown ? "" : screen.forum.reason === "no_access" ? "no_access" : "disabled"

            iconName: reason === "no_access" ? "lock" : reason ? "ban" : discussion.search ? "search-x" : discussion.filter === "unanswered" ? "check-circle-2"
                : discussion.filter === "mine" ? "message-circle" : discussion.filter ? "tag" : "messages-square"
            title: reason === "no_access" ? qsTr("No tenés acceso a este foro") : reason ? qsTr("El foro de este curso está desactivado")
                : discussion.search ? qsTr("No encontramos consultas con “%1”").arg(discussion.search)
                : discussion.filter === "unanswered" ? qsTr("Todas las consultas tienen respuesta")
                : discussion.filter === "mine" ? qsTr("Todavía no preguntaste nada")
                : discussion.filter ? qsTr("Todavía no hay consultas en esta categoría") : qsTr("Todavía no hay consultas")
            text: reason || discussion.search || discussion.filter && discussion.filter !== "mine" || !screen.forum.canPost ? ""
                : screen.forum.isTeacher ? qsTr("Publicá un aviso o esperá la primera consulta.") : qsTr("Preguntá lo que quieras: te responden quienes dictan el curso y tus compañeros.")
            actionText: !reason && (discussion.search || discussion.filter) ? qsTr("Ver todas") : ""
            onActionRequested: {
                search.visible = false;
                search.clear();
                discussion.search = "";
                discussion.filter = "";
            }
        }

        CourseForumList {
            id: list
            x: 16
            width: parent.width - 16
            height: parent.height
            focus: true
            page: discussion
            topicId: screen.topicId
            onEditRequested: post => Dialogs.showAppDialog(screen, editor, {post: post, courseId: screen.courseId, libraryVideos: screen.forum.isTeacher})
            onDeletionRequested: (topicId, body) => ForumDeletion.ask(screen, body, () => discussion.deleteQuestion(topicId))
            onNewCategoryRequested: topicId => screen.askForCategory(topicId)
        }
        ProgressBar {
            width: parent.width
            height: 2
            visible: discussion.reading.busy && discussion.reading.loaded
            indeterminate: true
        }
    }
    ForumQuestionComposer {
        id: asking
        x: 16
        anchors.bottom: parent.bottom
        anchors.bottomMargin: 12
        width: parent.width - 32
        forum: screen.forum
        folds: !screen.asks
        onVisibleChanged: {
            if (visible && screen.asks)
                takeFocus();
        }
        onWritingChanged: {
            if (writing)
                screen.asks = true;
        }
        onNewCategoryRequested: screen.askForCategory("ask")
    }

    Component {
        id: editor

        ForumPostEditor {
            onSaved: {
                discussion.reload();
                screen.acted();
            }
        }
    }
    Component {
        id: nameDialog

        ForumCategoryNameDialog {
            progress: discussion.managing
        }
    }
    Component {
        id: categoriesDialog

        ForumCategoriesDialog {
            page: discussion
            onNewCategoryRequested: screen.askForCategory("")
            onRenameRequested: category => Dialogs.showAppDialog(screen, nameDialog, {name: category.name, use: name => discussion.renameCategory(category.id, name)})
            onDeletionRequested: category => Dialogs.ask(screen, {
                danger: true,
                title: qsTr("¿Eliminar la categoría “%1”?").arg(category.name),
                text: qsTr("Sus consultas quedan en el foro como generales."),
                acceptText: qsTr("Eliminar categoría"),
                progress: Qt.binding(() => discussion.managing)
            }, () => discussion.deleteCategory(category.id))
        }
    }
}
