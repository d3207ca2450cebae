import QtQuick
import Tavello

/// Something that the student learns in, with how much of its work is done. It opens to that work.
ProductRow {
    id: card

    required property learningProduct row
    /// How much there is to do, in words.
    required property string count

    readonly property bool complete: row.total > 0 && row.done >= row.total

    productId: row.id.split(":").pop()
    kind: row.kind
    showKind: true
    text: row.name || "—"
    pictureUrl: StudentLearning.reading.loaded ? StudentLearning.pictureOf(productId) : ""
    facts: [count, qsTr("%n aprobados", "", row.done)]
    details: ProgressBar {
        width: 320
        value: card.row.total > 0 ? card.row.done / card.row.total : 0
        accent: card.complete ? Theme.successTextColor : Theme.accentTextColor
        Accessible.ignored: true
    }
}
