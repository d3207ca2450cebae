import QtQuick
import Tavello

/// The one course to go on with.
Clickable {
    id: card

    property learningItem row

    implicitHeight: Math.max(148, texts.height + 40)
    text: row.productName
    onClicked: HomeShell.open("course_detail", {courseId: row.productId, courseTitle: row.productName})

    background: CoverImageOrGradient {
        radius: 16
        source: card.row.thumbnailUrl || card.row.iconUrl
        seed: card.row.productId
        iconSize: 0

        Rectangle {
            anchors.fill: parent
            radius: 16
            gradient: Gradient {
                orientation: Gradient.Horizontal
                GradientStop { position: 0; color: "#D9000000" }
                GradientStop { position: 1; color: "#40000000" }
            }
        }
        FocusRing { control: card }
    }
    contentItem: Item {
        Column {
            id: texts
            x: 28
            anchors.verticalCenter: parent.verticalCenter
            width: button.x - x - 24
            spacing: 8

            Label { text: card.row.progressPercent === 0 ? qsTr("Para empezar") : qsTr("Seguí donde quedaste"); size: 12.5; weight: Font.DemiBold; color: "#D9FFFFFF"; Accessible.ignored: true }
            Label {
                width: parent.width
                text: card.row.productName
                size: 22
                weight: Font.Bold
                color: "white"
                wrapMode: Text.Wrap
                maximumLineCount: 2
                elide: Text.ElideRight
                Accessible.ignored: true
            }
            Row {
                spacing: 12

                ProgressBar {
                    anchors.verticalCenter: parent.verticalCenter
                    width: Math.min(320, texts.width - 150)
                    value: card.row.progressPercent / 100
                    accent: "white"
                    background: Rectangle {
                        radius: height / 2
                        color: "#4DFFFFFF"
                    }
                }
                Label { text: qsTr("%1 % de los pasos").arg(card.row.progressPercent); size: 13; weight: Font.DemiBold; color: "white"; Accessible.ignored: true }
            }
        }
        Button {
            id: button
            anchors.right: parent.right
            anchors.rightMargin: 28
            anchors.verticalCenter: parent.verticalCenter
            icon.name: "play"
            text: card.row.progressPercent > 0 ? qsTr("Continuar") : qsTr("Empezar")
            Accessible.name: text + ": " + card.row.productName
            onClicked: HomeShell.open("course_detail", {courseId: card.row.productId, courseTitle: card.row.productName, autoOpen: true})
        }
    }
}
