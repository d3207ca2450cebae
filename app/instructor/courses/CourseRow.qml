pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Instructor

/// A course in its instructor's list. A click opens it, or its menu where there is nothing to open.
ProductRow {
    id: item

    required property listedCourse row
    required property CourseActions actions
    /// Says where the course belongs, outside the tabs that do so.
    property bool placed: false

    readonly property var offered: actions.of(row)
    /// The person comes back from it.
    readonly property bool returnedTo: actions.courses.opened === row.id

    framed: false
    productId: row.id
    text: row.course.name
    pictureUrl: row.course.iconUrl
    badges: [
        Badge { visible: item.row.offerId === ""; kind: "course"; code: item.row.course.isPublished ? "published" : item.row.own ? "draft" : "unpublished" },
        Badge { visible: text !== ""; kind: "draft"; code: item.row.edit },
        Badge { visible: item.row.offerId !== ""; kind: "offer"; code: "pending" }
    ]
    facts: [
        placed ? row.course.institutionName || (row.own ? qsTr("Propio") : "") : "",
        row.moduleCount < 0 ? "" : qsTr("%n capítulos", "", row.moduleCount),
        row.studentCount < 0 ? qsTr("— alumnos") : qsTr("%n alumnos", "", row.studentCount),
        row.course.contentModel === "evolving" ? qsTr("Evolutivo") : qsTr("Fijo")
    ]
    onReturnedToChanged: {
        if (returnedTo)
            surface.forceActiveFocus(Qt.OtherFocusReason);
    }
    onClicked: offered[0] ? offered[0].run() : showMenu(false)
    menu: Menu {
        id: menu

        Instantiator {
            model: item.offered.filter(action => action)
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

    Button {
        visible: item.row.offerId !== ""
        kind: Button.Text
        size: 13
        focusPolicy: Qt.NoFocus
        text: item.offered[1].text
        Accessible.name: [text, item.text].join(", ")
        onClicked: item.offered[1].run()
    }
    IconButton {
        visible: item.row.offerId === ""
        size: 32
        focusPolicy: Qt.NoFocus
        icon.name: item.offered[1].icon
        text: item.offered[1].text
        Accessible.name: [text, item.text].join(", ")
        onClicked: item.offered[1].run()
    }
}
