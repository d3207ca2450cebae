pragma ComponentBehavior: Bound

import QtQuick
import Tavello

/// Names the courses that use a video.
Column {
    id: list

    required property var courses
    property int others: 0
    /// Whether the courses have been read.
    property bool known: true

    width: parent?.width ?? 0
    spacing: 8

    component Line: Label {
        width: parent.width
        visible: text !== ""
        size: 13
        wrapMode: Text.Wrap
    }

    Line {
        text: list.known && list.courses.length === 0 && list.others === 0 ? qsTr("Este video no está asignado a ningún curso.") : ""
        color: Theme.mutedTextColor
    }
    Repeater {
        model: list.courses

        Line {
            required property var modelData

            text: [modelData.name, modelData.institution].filter(part => part).join(" · ")
        }
    }
    Line {
        text: list.others > 0 ? qsTr("%n cursos de otras instituciones. Ya no tenés acceso a sus datos, pero el video sigue en uso ahí.", "", list.others) : ""
    }
    Line {
        text: list.known ? "" : qsTr("Todavía no se pudieron leer todos los cursos que lo usan.")
        color: Theme.mutedTextColor
    }
}
