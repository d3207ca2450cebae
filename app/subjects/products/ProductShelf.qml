import QtQuick
import QtQuick as Q
import Tavello

/// A title over cards that scroll sideways: `ProductShelf { title: qsTr("Cursos"); model: state.courses; ProductCard { … } }`.
FocusScope {
    id: shelf

    property string title
    property alias model: cards.model
    readonly property alias count: cards.count
    default property alias delegate: cards.delegate
    property string allText: qsTr("Ver todo")

    signal allRequested

    /// The room around the cards in which the shadow and the mark of the keyboard lie.
    readonly property real edge: 8
    readonly property real cardWidth: cards.currentItem?.width ?? 0
    readonly property real cardHeight: cards.contentItem.childrenRect.height
    property real tallest: 0
    /// The middle of a poster, or of a lower card.
    readonly property real arrowPlace: Math.min(cardWidth * 0.75, tallest / 2)

    function scroll(delta: real, smoothly: bool): bool {
        return wheel.scroll("contentX", delta, -edge, cards.contentWidth + edge - cards.width, smoothly);
    }
    function turn(pages: int) {
        const step = cardWidth + cards.spacing;
        const whole = Math.max(1, Math.floor((width - 2 * fade.distance + cards.spacing) / step));
        const peek = fade.before > 0 ? 0 : fade.distance - edge; // of the card before, so that it is what fades
        scroll(peek - pages * whole * step, true);
    }

    implicitWidth: parent?.width ?? 0
    implicitHeight: fade.y + fade.height - edge
    onCardHeightChanged: tallest = Math.max(tallest, cardHeight) // cards out of sight count on, or the page would jump

    Label {
        anchors.verticalCenter: all.verticalCenter
        width: all.x - 12
        visible: text !== ""
        text: shelf.title
        size: 18
        weight: Font.Bold
        elide: Text.ElideRight
        Accessible.role: Accessible.Heading
    }
    Button {
        id: all
        anchors.right: parent.right
        anchors.rightMargin: -rightPadding
        visible: text !== ""
        kind: Button.Text
        horizontalPadding: shelf.edge
        size: 13
        text: shelf.allText
        Accessible.description: shelf.title
        onClicked: shelf.allRequested()
    }
    ScrollEdgeFade {
        id: fade
        x: -shelf.edge
        y: (shelf.title || shelf.allText ? all.height + 12 : 0) - shelf.edge
        width: shelf.width + 2 * shelf.edge
        height: shelf.tallest + 2 * shelf.edge
        view: cards
        orientation: Qt.Horizontal
        distance: 40

        Q.ListView {
            id: cards
            anchors.fill: parent
            orientation: ListView.Horizontal
            spacing: 16
            leftMargin: shelf.edge
            rightMargin: shelf.edge
            contentY: -shelf.edge
            interactive: false
            keyNavigationEnabled: true
            clip: true
            activeFocusOnTab: count > 0
            highlightMoveDuration: Theme.slow
            Accessible.role: Accessible.List
            Accessible.name: shelf.title
            Keys.onPressed: event => {
                event.accepted = event.key === Qt.Key_Home || event.key === Qt.Key_End;
                if (event.accepted)
                    currentIndex = event.key === Qt.Key_Home ? 0 : count - 1;
            }

            SmoothWheel {
                id: wheel
                flickable: cards

                /// Up and down is the page's.
                function turn(x: real, y: real, exact: bool): bool {
                    return Math.abs(x) > Math.abs(y) && shelf.scroll(x, !exact);
                }
            }
        }
    }
    CarouselArrowButton {
        x: 8
        y: fade.y + shelf.edge + shelf.arrowPlace - height / 2
        visible: fade.before > 0
        icon.name: "chevron-left"
        text: qsTr("Anterior")
        onClicked: shelf.turn(-1)
    }
    CarouselArrowButton {
        anchors.right: parent.right
        anchors.rightMargin: 8
        y: fade.y + shelf.edge + shelf.arrowPlace - height / 2
        visible: fade.beyond > 0
        icon.name: "chevron-right"
        text: qsTr("Siguiente")
        onClicked: shelf.turn(1)
    }
}
