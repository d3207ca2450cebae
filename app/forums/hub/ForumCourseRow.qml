import QtQuick
import Tavello
import Tavello.Forums

/// A course in the list of forums, below the heading of its group where that begins.
FocusScope {
    id: entry

    required property int index
    required property forumCourseEntry row
    property bool selected: false
    /// Shows how many questions wait for an answer.
    property bool answers: false
    /// Its forum opens in place of the list.
    property bool opensPage: false

    readonly property forumCourse course: row.course
    readonly property bool waits: answers && course.isActive && course.unansweredCount > 0

    signal clicked

    implicitHeight: button.y + button.height

    Row {
        id: heading
        x: 12
        y: entry.index > 0 ? 16 : 4
        visible: entry.row.beginsGroup
        spacing: 6

        SvgIcon {
            anchors.verticalCenter: parent.verticalCenter
            size: 13
            name: entry.row.program ? "layers" : "book-open"
            color: Theme.mutedTextColor
        }
        Label {
            width: Math.min(implicitWidth, entry.width - 2 * heading.x - x)
            text: entry.row.program || qsTr("Cursos")
            size: 12
            weight: Font.DemiBold
            color: Theme.mutedTextColor
            elide: Text.ElideRight
            Accessible.role: Accessible.Heading
        }
    }
    ItemDelegate {
        id: button
        y: heading.visible ? heading.y + heading.height + 6 : 0
        width: parent.width
        focus: true
        highlighted: entry.selected
        text: entry.course.name
        subtitle: !entry.course.isActive ? qsTr("Foro desactivado")
            : entry.waits ? qsTr("%n sin respuesta", "", entry.course.unansweredCount)
            : entry.course.questionCount > 0 ? qsTr("%n consultas", "", entry.course.questionCount) : qsTr("Sin consultas")
        onClicked: entry.clicked()

        contentItem: Column {
            rightPadding: end.width > 0 ? end.width + 12 : 0
            spacing: 2

            Label {
                width: parent.width - parent.rightPadding
                text: button.text
                font: button.font
                color: !entry.course.isActive ? Theme.mutedTextColor : button.color
                wrapMode: Text.Wrap
                maximumLineCount: 2
                elide: Text.ElideRight
                Accessible.ignored: true
            }
            Label {
                width: parent.width - parent.rightPadding
                text: button.subtitle
                size: 12
                color: Theme.mutedTextColor
                elide: Text.ElideRight
                Accessible.ignored: true
            }
        }

        Row {
            id: end
            anchors.verticalCenter: parent?.verticalCenter
            spacing: 8

            CountBadge {
                anchors.verticalCenter: parent.verticalCenter
                visible: entry.waits
                count: entry.course.unansweredCount
                color: Theme.warningColor
            }
            SvgIcon {
                anchors.verticalCenter: parent.verticalCenter
                visible: entry.opensPage
                size: 16
                name: "chevron-right"
                color: Theme.mutedTextColor
            }
        }
    }
}
