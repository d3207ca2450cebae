import QtQuick as Q
import QtQuick.Templates as T
import Tavello

/// What two sides wrote to each other, opened at its end. There is nothing in it to press: the keys scroll it.
Q.Item {
    property alias model: view.model
    property alias delegate: view.delegate
    readonly property alias contentHeight: view.contentHeight

    Q.ListView {
        id: view
        anchors.fill: parent
        clip: true
        interactive: false
        boundsBehavior: Q.Flickable.StopAtBounds
        spacing: 12
        cacheBuffer: 10000 // how far away its beginning is would be guessed
        currentIndex: -1 // a message with the keyboard says nothing to screen readers
        activeFocusOnTab: true
        T.ScrollBar.vertical: ScrollBar {}
        Q.Accessible.role: Q.Accessible.List
        Q.Accessible.name: qsTr("Conversación")
        Q.Keys.onPressed: event => event.accepted = wheel.scrollByKey(event.key)
        onCountChanged: Qt.callLater(positionViewAtEnd)

        SmoothWheel {
            id: wheel
            flickable: view
        }
        ReadingOrder { parent: view.contentItem }
    }
    FocusRing { control: view; radius: Theme.radius }
}
