pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Forums

/// Adds moderators to a course's forum and removes them: `Dialogs.showAppDialog(view, panel, {courseId, courseName})`.
Dialog {
    id: panel

    required property string courseId
    property string courseName

    maximumWidth: 560
    iconName: "shield-check"
    title: qsTr("Moderadores del foro")
    text: qsTr("Pueden ocultar mensajes, ordenar las consultas y marcarlas como resueltas.")

    ForumModeratorsState {
        id: people
        courseId: panel.courseId
    }
    Label {
        width: parent?.width
        visible: text !== ""
        text: panel.courseName
        weight: Font.DemiBold
        wrapMode: Text.Wrap
        maximumLineCount: 2
        elide: Text.ElideRight
    }
    LoadFailureNotice {
        width: parent?.width
        reading: people.reading
        onRetryRequested: people.reload()
    }
    SkeletonListRows {
        visible: !people.reading.loaded && people.reading.busy
        count: 6
        rowHeight: 52
        leadingSize: 32
    }
    Column {
        width: parent?.width
        visible: people.reading.loaded

        TabStop {}
        Label {
            visible: moderators.count === 0
            text: qsTr("Por ahora lo moderan solo quienes dictan el curso.")
            color: Theme.mutedTextColor
        }
        Repeater {
            id: moderators
            model: people.moderators

            ForumModeratorRow {
                width: parent?.width
                changingId: people.changingId
                action: qsTr("Quitar")
                kind: Button.Text
                onClicked: people.remove(row)
            }
        }
    }
    Column {
        width: parent?.width
        visible: people.reading.loaded
        spacing: 8

        Label {
            text: qsTr("Agregar moderadores")
            size: 16
            weight: Font.Bold
            Accessible.role: Accessible.Heading
        }
        SearchField {
            width: parent.width
            placeholderText: qsTr("Buscar por nombre o mail")
            found: people.reading.busy ? null : people.candidates
            take: row => people.add(row)
            onSettled: text => people.search(text)
            Keys.onDownPressed: candidates.forceActiveFocus()
        }
        Item {
            width: parent.width
            height: 208 // four of them

            ListView {
                id: candidates
                anchors.fill: parent
                model: people.candidates
                delegate: ForumModeratorRow {
                    width: ListView.view.width
                    changingId: people.changingId
                    note: ({
                        staff: qsTr("Personal de la institución"),
                        student: qsTr("Alumno"),
                        participant: qsTr("Participó en el foro")
                    })[row.kind] ?? ""
                    action: qsTr("Agregar")
                    kind: Button.Tonal
                    onClicked: people.add(row)
                }
            }
            Label {
                width: parent.width
                visible: candidates.count === 0
                text: qsTr("No encontramos a nadie más que pueda moderar.")
                color: Theme.mutedTextColor
                wrapMode: Text.Wrap
            }
        }
    }
}
