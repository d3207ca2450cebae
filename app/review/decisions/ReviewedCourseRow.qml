pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Review

/// A course with its review. A click opens it, those that wait have their answers in sight, and the menu holds the rest.
ProductRow {
    id: item

    required property reviewedCourse row
    property bool configurable: false
    property bool assignable: false
    /// The last entry of the menu.
    property string removeText
    property string removeIcon
    /// In front of the buttons.
    property alias beside: beside.data
    property var moreFacts: []

    readonly property course course: row.course
    readonly property bool busy: CourseDecisions.busy.includes(row.id)
    readonly property bool waiting: row.status === "pending_review"
    readonly property string originText: ({
        personal_draft_ceded: qsTr("Cesión"),
        personal_draft_loaned: qsTr("Préstamo")
    })[course.origin] ?? qsTr("Institución")
    readonly property var look: ({
        approved: [qsTr("Aprobado"), Theme.successColor],
        pending_review: [qsTr("En revisión"), "#3B82F6"],
        changes_requested: [qsTr("Cambios pedidos"), Theme.warningColor]
    })[row.status] ?? [qsTr("Borrador"), Theme.mutedTextColor]

    signal reviewRequested
    signal settingsRequested
    signal instructorRequested
    signal removeRequested

    function sendBack() {
        Dialogs.ask(item, {
            maximumWidth: 560,
            title: qsTr("Rechazar curso"),
            text: qsTr("El curso vuelve al instructor con tu feedback y queda bloqueado hasta que lo reenvíe corregido."),
            hintLabel: qsTr("Feedback (mínimo 10 caracteres)"),
            hint: qsTr("Explicá qué hay que cambiar..."),
            least: 10,
            acceptText: qsTr("Rechazar"),
            danger: true,
            progress: Qt.binding(() => CourseDecisions.asked)
        }, words => CourseDecisions.sendBack(row.id, words));
    }

    productId: row.id
    text: course.name
    pictureUrl: course.iconUrl
    badges: [
        Badge {
            text: item.look[0]
            tone: item.look[1]
        },
        Badge {
            visible: item.row.hasPendingDraft
            text: qsTr("Cambios pendientes")
            tone: Theme.warningColor
        },
        Badge {
            visible: item.course.inCatalog
            text: qsTr("En catálogo")
            tone: Theme.successColor
        }
    ]
    facts: [originText, course.contentModel === "evolving" ? qsTr("Evolutivo") : qsTr("Fijo")].concat(moreFacts)
    locked: row.status === "changes_requested"
    details: Label {
        width: parent?.width ?? 0
        visible: item.row.status === "changes_requested" && item.course.approvalFeedback.trim() !== ""
        text: qsTr("Feedback enviado: %1").arg(item.course.approvalFeedback)
        size: 12.5
        font.italic: true
        color: Theme.warningTextColor
        wrapMode: Text.Wrap
    }
    menu: Menu {
        id: menu

        /// By then the row has the keyboard again, and gets it back from what this opens.
        function then(run: var) {
            closed.connect(run);
        }

        MenuItem {
            text: qsTr("Revisar")
            icon.name: "eye"
            onTriggered: menu.then(() => item.reviewRequested())
        }
        MenuItem {
            visible: item.configurable
            enabled: !item.busy
            text: qsTr("Configurar")
            icon.name: "settings"
            onTriggered: menu.then(() => item.settingsRequested())
        }
        MenuItem {
            visible: item.assignable
            enabled: !item.busy
            text: qsTr("Asignar instructor")
            icon.name: "user"
            onTriggered: menu.then(() => item.instructorRequested())
        }
        MenuItem {
            visible: CourseDecisions.canApprove(item.course)
            enabled: !item.busy
            text: qsTr("Aprobar")
            icon.name: "check"
            onTriggered: menu.then(() => CourseDecisions.approve(item.row.id))
        }
        MenuItem {
            visible: CourseDecisions.canSendBack(item.course)
            enabled: !item.busy
            text: qsTr("Rechazar")
            icon.name: "x"
            onTriggered: menu.then(() => item.sendBack())
        }
        MenuSeparator {}
        MenuItem {
            enabled: !item.busy
            danger: true
            text: item.removeText
            icon.name: item.removeIcon
            onTriggered: menu.then(() => item.removeRequested())
        }
    }
    onClicked: reviewRequested()

    Row {
        id: beside
        anchors.verticalCenter: parent?.verticalCenter
        visible: width > 0
    }
    BusyIndicator {
        anchors.verticalCenter: parent?.verticalCenter
        visible: item.busy
        size: 18
    }
    Button {
        visible: item.waiting
        enabled: !item.busy
        kind: Button.Outlined
        size: 12
        text: qsTr("Rechazar")
        onClicked: item.sendBack()
    }
    Button {
        visible: item.waiting
        enabled: !item.busy
        kind: Button.Tonal
        accent: Theme.successColor
        size: 12
        text: qsTr("Aprobar")
        icon.name: "check"
        onClicked: CourseDecisions.approve(item.row.id)
    }
}
