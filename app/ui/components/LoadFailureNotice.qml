import Tavello

/// Says in a page that a part of it could not be read: `LoadFailureNotice { text: state.failure; onRetryRequested: state.reload() }`.
Notice {
    id: failure

    /// It is being read again.
    property bool busy: false

    signal retryRequested

    visible: text !== ""
    kind: Notice.Error

    Button {
        kind: Button.Tonal
        size: 12
        text: qsTr("Reintentar")
        busy: failure.busy
        onClicked: failure.retryRequested()
    }
}
