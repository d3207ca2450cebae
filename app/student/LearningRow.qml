import QtQuick
import Tavello
import Tavello.Student

/// Something that the student takes, how far they are in it, and the way in.
Rectangle {
    id: card

    required property learningItem row
    property bool showKind: false

    readonly property bool course: row.kind === "course"
    readonly property bool finished: course && row.progressPercent === 100 && row.access !== "ended" && !row.owesAssignments
    readonly property string kind: ProductKinds.label(row.kind)

    implicitWidth: parent?.width ?? 0
    implicitHeight: Math.max(cover.height, texts.height) + 32
    radius: Theme.radiusLarge
    color: Theme.surfaceColor
    border.color: Theme.borderColor

    CoverImageOrGradient {
        id: cover
        x: 16
        anchors.verticalCenter: parent.verticalCenter
        width: 160
        height: 90
        radius: Theme.radius
        source: card.row.thumbnailUrl || card.row.iconUrl
        seed: card.row.productId
        icon: ProductKinds.icon(card.row.kind)
        iconSize: 32
    }
    Column {
        id: texts
        x: cover.x + cover.width + 20
        anchors.verticalCenter: parent.verticalCenter
        width: button.x - x - 24
        spacing: 6

        Item {
            width: parent.width
            height: name.height

            Label {
                id: name
                width: Math.min(implicitWidth, parent.width - (badge.visible ? badge.width + 10 : 0))
                text: card.row.productName || card.kind
                size: 16
                weight: Font.Bold
                elide: Text.ElideRight
                Accessible.role: Accessible.Heading
            }
            Badge {
                id: badge
                x: name.width + 10
                anchors.verticalCenter: parent.verticalCenter
                visible: card.showKind
                text: card.kind
            }
        }
        Label {
            width: parent.width
            visible: text !== ""
            text: ContentLabels.summary(card.row.contents)
            size: 13
            color: Theme.mutedTextColor
            elide: Text.ElideRight
        }
        Flow {
            width: parent.width
            spacing: 6

            MetaItem {
                iconName: "building-2"
                text: card.row.institutionName
            }
            AccessFact {
                row: card.row
            }
        }
        Row {
            visible: card.course
            spacing: 12

            ProgressBar {
                anchors.verticalCenter: parent.verticalCenter
                width: Math.min(texts.width - 60, 420)
                value: card.row.progressPercent / 100
                accent: card.finished ? Theme.successTextColor : Theme.accentTextColor
            }
            Label {
                text: qsTr("%1 %").arg(card.row.progressPercent)
                size: 13
                weight: Font.DemiBold
                color: card.finished ? Theme.successTextColor : Theme.textColor
                Accessible.ignored: true
            }
        }
        MetaItem {
            iconName: "clipboard-list"
            text: card.row.owesAssignments ? qsTr("Quedan trabajos prácticos por aprobar") : ""
            color: Theme.warningTextColor
        }
    }
    Button {
        id: button
        anchors.right: parent.right
        anchors.rightMargin: 20
        anchors.verticalCenter: parent.verticalCenter
        width: Math.max(144, implicitWidth)
        kind: card.course && !card.finished ? Button.Tonal : Button.Outlined
        enabled: !card.course || card.row.access === "open"
        icon.name: !card.course ? "chevron-right" : ({reserved: "calendar", ended: "lock"})[card.row.access] ?? "play"
        text: {
            if (!card.course)
                return qsTr("Ver");
            if (card.row.access !== "open")
                return card.row.access === "reserved" ? qsTr("Reservado") : qsTr("Vencido");
            return card.finished ? qsTr("Repasar") : card.row.progressPercent === 0 ? qsTr("Empezar") : qsTr("Continuar");
        }
        Accessible.name: text + ": " + card.row.productName
        onClicked: {
            if (card.course)
                HomeShell.open("course_detail", {courseId: card.row.productId, courseTitle: card.row.productName});
            else
                HomeShell.open(StudentLearning.sectionOf(card.row.kind), {productId: card.row.productId});
        }
    }
}
