pragma ComponentBehavior: Bound

import QtQuick as Q
import QtQuick.Templates as T
import Tavello

/// Shows the pages of a PDF file, one below the other.
Q.ListView {
    id: view

    required property openPdf pages
    property real zoom: 1

    readonly property real pageWidth: (width - 32) * zoom

    /// The place in the middle stays there. It is known only within its page: how high all of them are is guessed.
    function zoomBy(by: real) {
        const next = Math.max(1, Math.min(6, zoom * by));
        const middle = Qt.point(contentX + width / 2, contentY + height / 2);
        const below = Math.max(indexAt(middle.x, middle.y), indexAt(middle.x, middle.y + spacing));
        const index = below < 0 ? count - 1 : below;
        const before = itemAtIndex(index);
        if (!before)
            return;
        const part = (middle.y - before.y) / before.height;
        const across = middle.x * next / zoom;
        zoom = next;
        forceLayout();
        positionViewAtIndex(index, Q.ListView.Beginning); // it may have grown out of sight
        const page = itemAtIndex(index);
        contentX = Math.max(0, Math.min(contentWidth - width, across - width / 2));
        contentY = Math.max(originY - topMargin, Math.min(originY + contentHeight + bottomMargin - height, page.y + part * page.height - height / 2));
    }

    onPagesChanged: zoom = 1
    clip: true
    interactive: false
    boundsBehavior: Q.Flickable.StopAtBounds
    flickableDirection: Q.Flickable.HorizontalAndVerticalFlick
    contentWidth: Math.max(width, pageWidth + 32)
    topMargin: 16
    bottomMargin: 16
    spacing: 12
    model: pages.count
    T.ScrollBar.vertical: ScrollBar {}
    T.ScrollBar.horizontal: ScrollBar {}
    Q.Accessible.role: Q.Accessible.Document
    Q.Keys.onPressed: event => {
        event.accepted = true;
        if (event.key === Qt.Key_Plus || event.key === Qt.Key_Equal)
            zoomBy(1.4);
        else if (event.key === Qt.Key_Minus)
            zoomBy(1 / 1.4);
        else
            event.accepted = wheel.scrollByKey(event.key);
    }

    delegate: Q.Item {
        id: place

        required property int index

        width: view.contentWidth
        height: page.height

        Q.Rectangle {
            id: page
            x: Math.round((place.width - width) / 2)
            width: Math.round(view.pageWidth)
            height: Math.round(width * view.pages.ratio(place.index))
            color: "white"

            PdfPage {
                id: sheet
                anchors.fill: parent
                pages: view.pages
                number: place.index
            }
            Label {
                anchors.centerIn: parent
                visible: sheet.failed
                text: qsTr("No se pudo mostrar esta página.")
                color: "#616161"
            }
        }
    }

    SmoothWheel {
        id: wheel
        flickable: view
    }
    Q.DragHandler {
        property Q.point last

        target: null
        onActiveChanged: last = Qt.point(0, 0)
        onTranslationChanged: {
            const x = view.contentX - translation.x + last.x;
            const y = view.contentY - translation.y + last.y;
            last = Qt.point(translation.x, translation.y);
            view.contentX = Math.max(0, Math.min(view.contentWidth - view.width, x));
            view.contentY = Math.max(view.originY - view.topMargin, Math.min(view.originY + view.contentHeight + view.bottomMargin - view.height, y));
        }
    }
}
