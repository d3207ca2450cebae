pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Instructor

/// Chooses the folder that a course goes to.
Dialog {
    id: dialog

    required property InstructorCoursesScreenState courses
    required property string courseId
    required property string courseName
    readonly property string now: courses.folderOf(courseId)

    function choose(folderId: string) {
        const list = courses;
        const course = courseId;
        // First the course's row gets the keyboard back, which it leaves to the next one when it goes.
        closed.connect(() => list.moveToFolder(course, folderId));
        close();
    }

    title: qsTr("Mover \"%1\" a…").arg(courseName)
    rejectText: qsTr("Cancelar")
    onOpened: Array.from(options.children).find(item => item["highlighted"])?.forceActiveFocus(Qt.TabFocusReason)

    Column {
        id: options
        width: parent.width

        TabStop {}
        Folder {
            text: qsTr("Sin carpeta")
            icon.name: "list"
        }
        Repeater {
            model: dialog.courses.folders

            Folder {
                required property courseGroup row

                visible: row.kind === "folder"
                folderId: row.id
                text: row.name
            }
        }
    }

    component Folder: ItemDelegate {
        property string folderId

        width: parent?.width ?? 0
        icon.name: "folder"
        highlighted: folderId === dialog.now
        onClicked: dialog.choose(folderId)

        SvgIcon {
            visible: parent?.parent?.highlighted ?? false
            size: 16
            name: "check"
            color: Theme.accentTextColor
        }
    }
}
