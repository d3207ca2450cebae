import QtQuick
import Tavello

Flow {
    spacing: 8

    Repeater {
        model: ["alarm-clock", "alert-circle", "alert-triangle", "award", "ban", "bell", "book-open", "building-2", "calendar", "check", "clock", "copy", "download", "eye", "file-text", "graduation-cap", "home", "layers", "lock", "mail", "message-square", "moon", "play", "search", "settings", "store", "sun", "trash-2", "users", "video", "x"]

        Column {
            id: cell

            required property string modelData

            width: 96
            spacing: 6

            Row {
                anchors.horizontalCenter: parent.horizontalCenter
                spacing: 6

                SvgIcon { name: cell.modelData; size: 16 }
                SvgIcon { name: cell.modelData; size: 24; color: Theme.accentTextColor }
            }
            Label { anchors.horizontalCenter: parent.horizontalCenter; text: cell.modelData; size: 10; color: Theme.mutedTextColor }
        }
    }
}
