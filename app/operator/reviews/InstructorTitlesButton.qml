import QtQuick
import Tavello
import Tavello.Operator

/// Says how many instructors' titles wait for the operator, and leads to them.
Button {
    id: button

    readonly property int pending: TitleReviews.pending

    visible: pending + TitleReviews.reviewed > 0
    kind: Button.Outlined
    icon.name: "badge-check"
    text: pending > 0 ? qsTr("Revisar títulos de instructor (%1)").arg(pending) : qsTr("Títulos de instructor")
    onClicked: {
        TitleReviews.reviewedShown = pending === 0;
        Dialogs.showAppDialog(button, titles, {});
    }
    Component.onCompleted: TitleReviews.reload()

    Component {
        id: titles

        InstructorTitlesDialog {}
    }
}
