import QtQuick
import Tavello

/// Something that the student takes, how far they are in it, and the way in.
ProductRow {
    id: card

    required property learningItem row

    readonly property bool course: row.kind === "course"
    readonly property bool finished: course && row.progressPercent === 100 && row.access.state !== "ended" && !row.owesAssignments

    size: 80
    productId: row.productId
    kind: row.kind
    text: row.productName
    pictureUrl: row.thumbnailUrl || row.iconUrl
    badges: [
        Badge { visible: card.row.access.state !== "open"; kind: "access"; code: card.row.access.state },
        Badge { visible: card.finished; kind: "learning"; code: "done" },
        Badge { visible: card.row.owesAssignments; kind: "learning"; code: "owes_assignments" }
    ]
    facts: [row.access.text, row.institutionName, ContentLabels.summary(row.contents)]
    opens: !course || row.access.state === "open"
    pointed: !course
    onClicked: {
        if (course)
            HomeShell.open("course_detail", {courseId: row.productId, courseTitle: row.productName});
        else
            HomeShell.open(StudentLearning.sectionOf(row.kind), {productId: row.productId});
    }
    details: Row {
        visible: card.course
        topPadding: 4
        spacing: 12

        ProgressBar {
            anchors.verticalCenter: parent.verticalCenter
            width: 320
            value: card.row.progressPercent / 100
            accent: card.finished ? Theme.successTextColor : Theme.accentTextColor
        }
        Label {
            text: qsTr("%1 % de los pasos").arg(card.row.progressPercent)
            size: 13
            weight: Font.DemiBold
            Accessible.ignored: true
        }
    }

    Button {
        visible: card.course && card.opens
        kind: Button.Outlined
        icon.name: "play"
        text: card.finished ? qsTr("Repasar") : card.row.progressPercent === 0 ? qsTr("Empezar") : qsTr("Continuar")
        Accessible.name: text + ": " + card.row.productName
        onClicked: HomeShell.open("course_detail", {courseId: card.row.productId, courseTitle: card.row.productName, autoOpen: true})
    }
}
