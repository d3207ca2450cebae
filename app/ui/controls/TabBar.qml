import QtQuick as Q
import QtQuick.Templates as T
import Tavello

/// Parts of one page, of which one shows.
T.TabBar {
    id: control

    implicitWidth: contentWidth
    implicitHeight: contentHeight + 1
    spacing: 4
    Q.Accessible.name: {
        let around = parent;
        while (around && !around.title)
            around = around.parent;
        return around?.title ?? "";
    }

    contentItem: Q.ListView {
        implicitWidth: contentWidth
        model: control.contentModel
        currentIndex: control.currentIndex
        spacing: control.spacing
        orientation: Q.ListView.Horizontal
        boundsBehavior: Q.Flickable.StopAtBounds
        interactive: false
        highlightMoveDuration: Theme.calm
        highlightRangeMode: Q.ListView.ApplyRange
        preferredHighlightBegin: 40
        preferredHighlightEnd: width - 40
    }

    background: Q.Item {
        Divider {
            anchors.bottom: parent.bottom
        }
    }

    TabStop {}
}
