import QtQuick
import Tavello
import Tavello.People

/// Something that a student takes or took, and for how long.
ProductRow {
    id: product

    required property assignedProduct row

    /// To remove, suspend or resume it.
    signal changeRequested(product: assignedProduct, action: string)

    readonly property bool changeable: !row.ended && row.kind !== "career"
    readonly property bool suspended: row.status === "suspended"

    opens: false
    productId: row.productId
    kind: row.kind
    showKind: true
    text: row.productName.trim() || qsTr("Inscripción %1").arg(ProductKinds.label(row.kind))
    pictureUrl: row.thumbnailUrl || row.iconUrl
    badges: Badge {
        kind: "enrolment"
        code: product.row.status
        tone: product.row.ended && product.row.status === "approved" ? Theme.errorColor : Theme.stateColors[look.tone]
    }
    facts: [
        qsTr("Inscripto: %1").arg(row.enrolledDay),
        row.cutShort ? "" : row.endDay === "" ? qsTr("Sin vencimiento") : row.ended ? qsTr("Fin: %1").arg(row.endDay) : qsTr("Vence: %1").arg(row.endDay)
    ]

    IconButton {
        visible: product.changeable
        icon.name: product.suspended ? "play" : "pause"
        text: product.suspended ? qsTr("Reactivar acceso") : qsTr("Suspender acceso")
        Accessible.name: [text, product.text].join(", ")
        onClicked: product.changeRequested(product.row, product.suspended ? "resume" : "suspend")
    }
    IconButton {
        visible: product.changeable
        icon.name: "trash-2"
        color: Theme.errorTextColor
        text: qsTr("Quitar acceso")
        Accessible.name: [text, product.text].join(", ")
        onClicked: product.changeRequested(product.row, "remove")
    }
}
