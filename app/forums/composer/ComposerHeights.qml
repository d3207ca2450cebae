pragma Singleton

import QtQuick

/// How tall the person made each kind of composer, as long as the program runs.
QtObject {
    property var heights: ({})
}
