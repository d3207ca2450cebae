pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Operator

/// What an institution says about itself, which the operator can correct, and what it declares, which they review.
Column {
    id: tab

    required property string institutionId
    property institutionDetail detail
    readonly property bool unsaved: form.unsaved || reviews.unsaved
    readonly property bool saving: form.saving.busy

    signal reloadRequested

    width: parent?.width ?? 0
    spacing: 24

    InstitutionProfileState {
        id: form
        detail: tab.detail
        onSaved: tab.reloadRequested()
    }
    Card {
        width: parent.width

        InstitutionTextsForm { texts: form }
    }
    AccreditationReviewPanel {
        id: reviews
        institutionId: tab.institutionId
    }
}
