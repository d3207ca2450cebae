pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Review

/// A course with its review. A click opens it, those that wait have their answers in sight, and the menu holds the rest.
ProductRow {
    id: item

    required property reviewedCourse row
    /// Where it asks: the row may leave the list before the answer.
    required property Item dialogOwner
    property bool configurable: false
    /// The last entry of the menu.
    property string removeText
    property string removeIcon
    property var moreFacts: []
    /// Who can be in charge, as {text, value}. Without them nobody can be chosen.
    property var people: []
    readonly property bool assignable: people.length > 0

    readonly property course course: row.course
    readonly property bool busy: CourseDecisions.busy.includes(row.id)
    readonly property bool waiting: row.status === "pending_review"

    signal reviewRequested
    signal settingsRequested
    signal removeRequested

    // Their buttons go with the answer: the row keeps the keyboard.
    function approve() {
        surface.forceActiveFocus();
        CourseDecisions.approve(row.id);
    }
    function sendBack() {
        surface.forceActiveFocus();
        Dialogs.showAppDialog(dialogOwner, Qt.createComponent("SendBackQuestion.qml"), {courseId: row.id});
    }

    productId: row.id
    text: course.name
    pictureUrl: course.iconUrl
    badges: [
        Badge { kind: "course"; code: item.row.status },
        Badge { visible: item.row.hasPendingDraft; kind: "draft"; code: "pending_review" },
        Badge { visible: item.course.inCatalog; kind: "course"; code: "in_catalog" }
    ]
    facts: (course.origin === "personal_draft_loaned" ? [] : [States.text("origin", course.origin), course.contentModel === "evolving" ? qsTr("Evolutivo") : qsTr("Fijo")]).concat(moreFacts)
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
            onTriggered: menu.then(() => Qt.callLater(picker.choose))
        }
        MenuItem {
            visible: CourseDecisions.canApprove(item.course)
            enabled: !item.busy
            text: qsTr("Aprobar")
            icon.name: "check"
            onTriggered: menu.then(() => item.approve())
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

    BusyIndicator {
        anchors.verticalCenter: parent?.verticalCenter
        visible: item.busy
        size: 18
    }
    Button {
        visible: item.waiting
        waiting: item.busy
        kind: Button.Outlined
        size: 12
        text: qsTr("Rechazar")
        Accessible.name: [text, item.text].join(", ")
        onClicked: item.sendBack()
    }
    Button {
        visible: item.waiting
        waiting: item.busy
        kind: Button.Accept
        size: 12
        text: qsTr("Aprobar")
        Accessible.name: [text, item.text].join(", ")
        onClicked: item.approve()
    }
    ComboBox {
        id: picker

        /// Its row becomes the list's current one first: later that would close what is open.
        function choose() {
            if (item.ListView.view)
                item.ListView.view.currentIndex = place();
            forceActiveFocus(Qt.MouseFocusReason);
            popup.open();
        }
        function place(): int {
            return item.ListView.view?.indexAt(item.x, item.y) ?? -1;
        }

        anchors.verticalCenter: parent?.verticalCenter
        visible: item.assignable
        waiting: item.busy
        width: 210
        size: 12
        fieldHeight: 32
        focusPolicy: Qt.ClickFocus // the keyboard goes from row to row
        Accessible.name: [qsTr("Instructor asignado"), item.text].join(", ")
        model: item.people
        textRole: "text"
        displayText: currentText.replace(/ \(.*@.*\)$/, "")
        popup.width: 340
        popup.x: width - 340
        currentIndex: item.people.findIndex(person => person.value === item.course.assignedInstructorId)
        onPressedChanged: {
            if (pressed && item.ListView.view?.currentIndex !== place())
                Qt.callLater(choose);
        }
        onActivated: index => CourseDecisions.assign(item.row.id, item.people[index].value)
    }
    // With the keyboard still on it, the next arrow would choose somebody else.
    Connections {
        target: picker.popup
        function onClosed() {
            if (picker.activeFocus)
                item.surface.forceActiveFocus();
        }
    }
}
