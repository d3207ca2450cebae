pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Student

/// A program, career or bundle that the student takes. It opens to its courses.
Card {
    id: card

    required property learningItem row
    /// Otherwise nothing is read for it.
    property bool shown: true
    property bool openAtFirst: false

    function refresh() {
        if (shown)
            taken.refresh();
    }

    width: parent?.width ?? 0
    visible: shown
    padding: 16
    spacing: 8

    TakenProduct {
        id: taken
        kind: card.row.kind
        productId: card.row.productId
        Component.onCompleted: {
            if (!card.shown)
                return;
            start();
            open = card.openAtFirst;
        }
    }
    Clickable {
        width: parent.width
        height: Math.max(72, texts.height + 16)
        text: card.row.productName || ProductKinds.label(card.row.kind)
        Accessible.description: taken.open ? qsTr("Abierto") : qsTr("Cerrado")
        onClicked: taken.open = !taken.open

        contentItem: Item {
            CoverImageOrGradient {
                id: cover
                anchors.verticalCenter: parent.verticalCenter
                width: 112
                height: 64
                radius: Theme.radius
                source: card.row.thumbnailUrl || card.row.iconUrl
                seed: card.row.productId
                icon: ProductKinds.icon(card.row.kind)
                iconSize: 26
            }
            Column {
                id: texts
                x: 132
                anchors.verticalCenter: parent.verticalCenter
                width: chevron.x - x - 16
                spacing: 6

                Label {
                    width: parent.width
                    text: card.row.productName || ProductKinds.label(card.row.kind)
                    size: 16
                    weight: Font.Bold
                    wrapMode: Text.Wrap
                    Accessible.ignored: true
                }
                Flow {
                    width: parent.width
                    spacing: 6

                    MetaItem { iconName: "building-2"; text: card.row.institutionName }
                    MetaItem { iconName: "graduation-cap"; text: card.row.facts.join(" · ") }
                    MetaItem { iconName: "calendar"; text: card.row.enrolledDay ? qsTr("Inscripto el %1").arg(card.row.enrolledDay) : "" }
                    AccessFact { row: card.row }
                }
            }
            SvgIcon {
                id: chevron
                anchors.right: parent.right
                anchors.rightMargin: 8
                anchors.verticalCenter: parent.verticalCenter
                size: 20
                name: "chevron-down"
                color: Theme.mutedTextColor
                rotation: taken.open ? 180 : 0

                Behavior on rotation {
                    NumberAnimation { duration: 250; easing.type: Easing.InOutQuad }
                }
            }
        }
    }
    Row {
        x: 132
        visible: card.row.kind === "career" && taken.progressPercent >= 0
        spacing: 12

        ProgressBar {
            anchors.verticalCenter: parent.verticalCenter
            width: 320
            value: taken.progressPercent / 100
        }
        Label {
            text: qsTr("%1 %").arg(taken.progressPercent)
            size: 13
            weight: Font.DemiBold
            Accessible.ignored: true
        }
    }
    Item {
        width: parent.width
        height: go.height
        visible: card.row.kind === "program" && card.row.access === "open" && taken.next.courseId !== ""

        Label {
            x: 132
            anchors.verticalCenter: parent.verticalCenter
            width: go.x - x - 16
            text: qsTr("Seguís con %1").arg(taken.next.name)
            size: 13
            color: Theme.mutedTextColor
            elide: Text.ElideRight
        }
        Button {
            id: go
            anchors.right: parent.right
            anchors.rightMargin: 8
            kind: Button.Tonal
            icon.name: "play"
            text: qsTr("Continuar")
            Accessible.name: text + ": " + taken.next.name
            onClicked: HomeShell.open("course_detail", {courseId: taken.next.courseId, courseTitle: taken.next.name})
        }
    }
    LoadFailureNotice {
        title: qsTr("No pudimos cargar los cursos")
        reading: taken.reading
        onRetryRequested: taken.reload()
    }
    Column {
        width: parent.width
        visible: taken.open
        spacing: 2

        Divider { width: parent.width }
        BusyIndicator {
            anchors.horizontalCenter: parent.horizontalCenter
            visible: taken.reading.busy && !taken.reading.loaded
            size: 20
        }
        Label {
            topPadding: 8
            visible: taken.reading.loaded && courses.count === 0
            text: courses.nothing
            size: 13
            color: Theme.mutedTextColor
        }
        Repeater {
            id: courses

            readonly property string nothing: qsTr("Todavía no tiene cursos.")

            model: taken.courses

            Column {
                id: entry

                required property takenCourse row
                required property int index
                readonly property string program: row.program

                width: parent.width

                Row {
                    topPadding: 12
                    bottomPadding: 4
                    leftPadding: 12
                    visible: entry.program !== "" && entry.row.position === 1
                    spacing: 10

                    Label {
                        height: done.height
                        verticalAlignment: Text.AlignVCenter
                        text: entry.program
                        size: 13
                        weight: Font.Bold
                        color: Theme.mutedTextColor
                        Accessible.role: Accessible.Heading
                    }
                    Badge {
                        id: done
                        visible: entry.row.programDone
                        text: qsTr("Completado")
                        iconName: "check"
                        tone: Theme.successColor
                    }
                }
                Label {
                    leftPadding: 12
                    bottomPadding: 8
                    visible: entry.row.courseId === ""
                    text: courses.nothing
                    size: 13
                    color: Theme.mutedTextColor
                }
                TakenCourseRow {
                    visible: entry.row.courseId !== ""
                    row: entry.row
                    open: card.row.access === "open"
                }
            }
        }
    }
}
