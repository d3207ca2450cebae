pragma Singleton

import QtQuick

/// All notices that something could not be read.
QtObject {
    property var notices: []

    /// The connection is back.
    function retry() {
        notices.filter(notice => notice.failed).forEach(notice => notice.retryRequested());
    }
}
