pragma Singleton

import QtQuick

/// All notices that something could not be read.
QtObject {
    property var notices: []
}
