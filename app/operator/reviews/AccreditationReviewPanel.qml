pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Operator

/// The card in which the operator decides on what an institution declares: `AccreditationReviewPanel { institutionId: id }`.
Card {
    id: panel

    required property string institutionId
    readonly property alias unsaved: reviews.unsaved

    width: parent?.width ?? 0
    spacing: 16
    onVisibleChanged: {
        if (visible && reviews.reading.loaded)
            reviews.load(); // the institution may have declared more since
    }

    AccreditationReviewState {
        id: reviews
        institutionId: panel.institutionId
        Component.onCompleted: load()
    }
    Column {
        width: parent.width
        spacing: 4

        Row {
            spacing: 12

            Label {
                anchors.verticalCenter: parent.verticalCenter
                text: qsTr("Acreditaciones")
                size: 16
                weight: Font.Bold
                Accessible.role: Accessible.Heading
            }
            Badge {
                visible: reviews.pending > 0
                text: qsTr("%n pendientes", "", reviews.pending)
                tone: Theme.warningColor
            }
        }
        Label {
            width: parent.width
            text: qsTr("Revisá cada acreditación (la web del fabricante y, si hace falta, pedile a la institución el certificado o la documentación que corresponda) y marcá cada renglón. Solo los verificados y completos muestran el sello de Centro autorizado en el Store. Si la institución edita un renglón, vuelve a pendiente.")
            size: 13
            color: Theme.mutedTextColor
            wrapMode: Text.Wrap
        }
    }
    LoadFailureNotice {
        title: qsTr("No se pudieron cargar las acreditaciones")
        reading: reviews.reading
        onRetryRequested: reviews.load()
    }
    SkeletonListRows {
        visible: reviews.reading.busy && !reviews.reading.loaded
        count: 2
        rowHeight: 150
    }
    Label {
        visible: reviews.reading.loaded && reviews.empty
        text: qsTr("La institución no cargó acreditaciones.")
        color: Theme.mutedTextColor
    }
    Repeater {
        model: reviews.rows

        AccreditationReviewRow {
            review: reviews
        }
    }
}
