pragma ComponentBehavior: Bound

import QtQuick
import Tavello

/// The sections of the active role, and below them what belongs to it.
FocusScope {
    id: sidebar

    readonly property real fullWidth: Math.max(260, Theme.textSize(243))
    readonly property real narrowWidth: 68
    /// From 0, only icons, to 1.
    property real openness: HomeShell.sidebarExpanded ? 1 : 0
    readonly property bool labelled: HomeShell.sidebarLabelsVisible

    implicitWidth: Math.round(narrowWidth + (fullWidth - narrowWidth) * openness)

    Behavior on openness {
        NumberAnimation {
            duration: 460
            easing.type: Easing.BezierSpline
            easing.bezierCurve: Theme.easeInOut
        }
    }
    Binding {
        target: HomeShell
        property: "sidebarLabelsVisible"
        value: sidebar.openness >= 0.55
    }

    TabStop {}
    Label {
        x: 24
        height: 64
        verticalAlignment: Text.AlignVCenter
        text: sidebar.labelled ? "Tavello" : "T"
        size: 19
        weight: Font.Bold
        font.letterSpacing: -0.4
    }
    ScrollView {
        id: entries
        y: 64
        width: parent.width
        height: foot.y - y
        padding: 8
        Accessible.role: Accessible.Grouping
        Accessible.name: qsTr("Secciones")

        Repeater {
            model: HomeShell.sidebar

            SidebarEntry {
                readonly property bool near: hovered || activeFocus

                width: parent?.width ?? 0
                onNearChanged: {
                    if (near && row.id === "store")
                        StoreCatalogue.expect();
                }
                collapsed: !sidebar.labelled
                onClicked: HomeShell.tapSidebar(row.id, KeyboardUse.active)
                // A group scrolls into sight while it opens.
                onOpennessChanged: {
                    const hidden = y + height + 2 * entries.padding - entries.contentY - entries.height;
                    if (row.shown && hidden > 0) {
                        entries.stopWheel();
                        entries.contentY += hidden;
                    }
                }
            }
        }
    }
    Divider {
        y: foot.y
        width: parent.width
        visible: entries.contentY + entries.height < entries.contentHeight
    }
    Column {
        id: foot
        x: 8
        width: parent.width - 16
        anchors.bottom: parent.bottom
        bottomPadding: 8
        spacing: 2

        StorageQuotaPanel {
            width: parent.width
            compact: !sidebar.labelled
        }
        Item {
            width: 1
            height: 6
        }
        // Down here it moves no section from under the pointer.
        SidebarButton {
            width: parent.width
            visible: HomeShell.incomplete
            text: qsTr("No se pudo cargar todo. Reintentar")
            icon.name: "refresh-cw"
            collapsed: !sidebar.labelled
            onClicked: HomeShell.complete()
        }
        SidebarButton {
            width: parent.width
            visible: HomeShell.supported
            text: qsTr("Soporte")
            icon.name: "help-circle"
            checked: HomeShell.section === "student_support"
            collapsed: !sidebar.labelled
            onClicked: HomeShell.goToSection("student_support")
        }
        SidebarButton {
            width: parent.width
            visible: HomeShell.failure === ""
            text: HomeShell.sidebarExpanded ? qsTr("Contraer el menú") : qsTr("Expandir el menú")
            icon.name: HomeShell.sidebarExpanded ? "chevron-left" : "chevron-right"
            collapsed: !sidebar.labelled
            quiet: true
            onClicked: HomeShell.sidebarExpanded = !HomeShell.sidebarExpanded
        }
    }
}
