pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Instructor

/// The courses of a folder, or those in none, in the order that their author gives them.
ReorderList {
    id: folder

    required property string folderId
    required property CourseActions actions
    readonly property InstructorCoursesScreenState courses: actions.courses

    /// The row that the Tab key comes to.
    property int place: 0

    function go(index: int) {
        const there = itemAt(index);
        there["line"].surface.forceActiveFocus(Qt.TabFocusReason);
        show(there.y, there.y + there.height);
    }

    /// The row with the keyboard is gone: the next one takes it.
    function goOn() {
        if (count > 0)
            go(Math.min(place, count - 1));
    }

    width: parent?.width ?? 0
    movable: courses.foldersReading.loaded && count > 1
    model: courses.coursesOf(folderId)
    onMoved: (from, to) => courses.reorder(folderId, from, to)

    FolderCourse {}

    component FolderCourse: ReorderItem {
        id: item

        required property listedCourse row
        readonly property alias line: line

        text: row.course.name

        CourseRow {
            id: line
            movable: item.list?.movable ?? false
            row: item.row
            actions: folder.actions
            last: item.index === folder.count - 1
            surface.focusPolicy: Qt.ClickFocus
            surface.activeFocusOnTab: surface.activeFocus || item.index === Math.min(folder.place, folder.count - 1)
            surface.onActiveFocusChanged: {
                if (surface.activeFocus)
                    folder.place = item.index;
                else if (item.index < 0)
                    Qt.callLater(folder.goOn);
            }
            Keys.onUpPressed: event => event.accepted = item.index > 0 && (folder.go(item.index - 1), true)
            Keys.onDownPressed: event => event.accepted = item.index < folder.count - 1 && (folder.go(item.index + 1), true)
        }
    }
}
