pragma ComponentBehavior: Bound

import QtQuick
import Tavello

/// A course or program of a bundle.
Dialog {
    id: dialog

    property productItem item

    maximumWidth: 720
    title: item.title

    CoverImageOrGradient {
        width: parent.width
        height: 170
        radius: Theme.radiusLarge
        source: dialog.item.posterUrl || dialog.item.imageUrl
        seed: dialog.item.id
        icon: dialog.item.iconName
    }
    Label { text: dialog.item.caption; size: 12.5; weight: Font.DemiBold; color: Theme.mutedTextColor }
    Label { width: parent.width; visible: text !== ""; text: dialog.item.text; lineHeight: 1.4; wrapMode: Text.Wrap }
    Label {
        visible: dialog.item.kind === "program"
        text: dialog.item.courses.length > 0 ? qsTr("Cursos de este programa") : qsTr("Este programa todavía no tiene cursos.")
        size: 15
        weight: Font.Bold
    }
    Repeater {
        model: dialog.item.courses

        Row {
            id: course

            required property includedCourse modelData
            required property int index

            width: parent.width
            spacing: 12

            CountBadge { count: course.index + 1 }
            Column {
                width: parent.width - 44
                spacing: 2

                Label { width: parent.width; text: course.modelData.name; weight: Font.DemiBold; wrapMode: Text.Wrap }
                Label { width: parent.width; visible: text !== ""; text: course.modelData.description; size: 13; color: Theme.mutedTextColor; wrapMode: Text.Wrap; maximumLineCount: 3; elide: Text.ElideRight }
                Label { width: parent.width; visible: course.modelData.prerequisite !== ""; text: qsTr("Necesita: %1").arg(course.modelData.prerequisite); size: 12; font.italic: true; color: Theme.mutedTextColor; wrapMode: Text.Wrap }
            }
        }
    }
    Repeater {
        model: dialog.item.instructorIds
        InstructorCard {
            required property string modelData
            userId: modelData
        }
    }
}
