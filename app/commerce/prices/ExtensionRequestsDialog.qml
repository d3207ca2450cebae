pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Commerce

/// The students who ask for more time, and what the institution answered.
Dialog {
    title: qsTr("Solicitudes de extensión")
    maximumWidth: 560

    ExtensionRequestsState {
        id: inbox
    }
    LoadFailureNotice {
        title: qsTr("No se pudieron cargar las solicitudes.")
        reading: inbox.reading
        onRetryRequested: inbox.reload()
    }
    SkeletonListRows {
        width: parent.width
        visible: inbox.reading.busy && !inbox.reading.loaded
        count: 3
        rowHeight: 72
    }
    Label {
        width: parent.width
        visible: inbox.reading.loaded && inbox.empty
        text: qsTr("No hay solicitudes de extensión.")
        color: Theme.mutedTextColor
    }
    Repeater {
        model: inbox.requests

        ExtensionRequestRow {
            requests: inbox
        }
    }
}
