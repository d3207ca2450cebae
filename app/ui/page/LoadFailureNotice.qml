import Tavello

/// Says in a page that a part of it could not be read: `LoadFailureNotice { reading: state.reading; onRetryRequested: state.reload() }`.
Notice {
    id: failure

    property reading reading
    property bool busy: reading.busy

    signal retryRequested

    visible: text !== ""
    kind: Notice.Error
    text: reading.failure

    Button {
        kind: Button.Tonal
        size: 12
        text: qsTr("Reintentar")
        busy: failure.busy
        onClicked: failure.retryRequested()
    }
}
