pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Forums

/// Chooses which questions of a course's forum are shown. What doesn't fit scrolls sideways.
Flickable {
    id: bar

    required property CourseForumState page

    component Filter: FilterTabChip {
        required property string key

        implicitHeight: 32
        horizontalPadding: 12
        selected: bar.page.filter === key
        onClicked: bar.page.filter = key
        onActiveFocusChanged: {
            if (activeFocus)
                bar.contentX = Math.max(0, Math.min(x, Math.max(bar.contentX, x + width - bar.width)));
        }
    }

    implicitHeight: 32
    contentWidth: filters.width
    interactive: false
    clip: contentWidth > width

    SmoothWheel {
        flickable: bar
    }
    Row {
        id: filters
        spacing: 8

        TabStop {}
        Filter {
            key: "mine"
            text: qsTr("Mis consultas")
        }
        Filter {
            key: ""
            text: qsTr("Todas")
        }
        Filter {
            visible: bar.page.forum.isTeacher
            key: "unanswered"
            text: "%1 (%2)".arg(qsTr("Sin respuesta")).arg(bar.page.forum.unansweredCount)
        }
        Repeater {
            model: bar.page.categories

            Filter {
                required property forumCategory row

                key: row.id
                text: "%1 (%2)".arg(row.name).arg(row.questionCount)
            }
        }
    }
}
