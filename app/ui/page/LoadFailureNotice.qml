import QtQuick
import QtQuick.Templates as T
import Tavello

/// Says in a page that a part of it could not be read: `LoadFailureNotice { reading: state.reading; onRetryRequested: state.reload() }`.
/// Where several parts fail for the same reason, the topmost notice speaks for all, and its button reads them all again.
Notice {
    id: failure

    property reading reading
    property bool busy: reading.busy
    /// False while what it is about isn't shown.
    property bool wanted: true

    signal retryRequested

    readonly property bool failed: wanted && reading.failure !== "" && (parent?.visible ?? false)
    /// The page or dialog that it stands in.
    property Item place
    readonly property var alike: {
        if (!failed)
            return [];
        const notices = LoadFailures.notices.filter(other => other.failed && other.place === place && other.reading.failure === reading.failure);
        return notices.sort((one, other) => one.mapToItem(null, 0, 0).y - other.mapToItem(null, 0, 0).y);
    }

    visible: text !== ""
    kind: Notice.Error
    text: alike[0] === failure ? reading.failure : ""
    Component.onCompleted: {
        let item = failure;
        while (item.parent && item.parent !== T.Overlay.overlay)
            item = item.parent;
        place = item;
        LoadFailures.notices = [...LoadFailures.notices, failure];
    }
    Component.onDestruction: LoadFailures.notices = LoadFailures.notices.filter(notice => notice !== failure)

    Button {
        kind: Button.Tonal
        size: 12
        text: qsTr("Reintentar")
        busy: failure.busy
        onClicked: failure.alike.length > 0 ? failure.alike.forEach(notice => notice.retryRequested()) : failure.retryRequested()
    }
}
