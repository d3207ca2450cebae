import QtQuick
import Tavello

/// How many hand-ins wait for the instructor.
BadgeColumn {
    title: qsTr("Para corregir")
    width: 150
    tone: () => Theme.warningColor
    text: row => row.waiting > 0 ? qsTr("%n pendientes", "", row.waiting) : ""
}
