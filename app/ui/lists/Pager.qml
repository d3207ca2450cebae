import QtQuick
import Tavello

/// Leads through the pages of a long list, below it.
Item {
    id: pager

    /// How many rows stand before this page, on it and in all.
    property int before: 0
    property int count: 0
    property int total: 0
    /// Another page is on its way.
    property bool busy: false
    /// Why another page couldn't be read.
    property string failure

    signal previousRequested
    signal nextRequested

    implicitWidth: parent?.width ?? 0
    implicitHeight: Math.max(40, place.implicitHeight + 16, trouble.visible ? trouble.implicitHeight + 16 : 0)

    ErrorLine {
        id: trouble
        anchors.verticalCenter: parent.verticalCenter
        width: parent.width - ways.width - 16
        horizontalAlignment: Text.AlignRight
        text: pager.failure
    }
    Row {
        id: ways
        anchors.right: parent.right
        height: parent.height
        spacing: 4

        BusyIndicator {
            anchors.verticalCenter: parent.verticalCenter
            size: 16
            running: pager.busy
        }
        Label {
            id: place
            anchors.verticalCenter: parent.verticalCenter
            rightPadding: 8
            text: qsTr("%L1–%L2 de %L3").arg(pager.total === 0 ? 0 : pager.before + 1).arg(pager.before + pager.count).arg(pager.total)
            size: 13
            color: Theme.mutedTextColor
        }
        // At the end of the way the keyboard goes to the other arrow, instead of nowhere.
        IconButton {
            id: previous
            anchors.verticalCenter: parent.verticalCenter
            size: 32
            steps: true
            icon.name: "chevron-left"
            text: qsTr("Página anterior")
            enabled: pager.before > 0
            onClicked: pager.previousRequested()
            onActiveFocusChanged: if (!activeFocus && !enabled) next.forceActiveFocus()
        }
        IconButton {
            id: next
            anchors.verticalCenter: parent.verticalCenter
            size: 32
            steps: true
            icon.name: "chevron-right"
            text: qsTr("Página siguiente")
            enabled: pager.before + pager.count < pager.total
            onClicked: pager.nextRequested()
            onActiveFocusChanged: if (!activeFocus && !enabled) previous.forceActiveFocus()
        }
    }
}
