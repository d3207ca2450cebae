import QtQuick

/// In a list that opens on top of the page: until the pointer moves, what lies under it isn't what the person looks at.
HoverHandler {
    property bool moved: false
    property point start

    onHoveredChanged: start = point.scenePosition
    onPointChanged: {
        if (hovered && (point.scenePosition.x !== start.x || point.scenePosition.y !== start.y))
            moved = true;
    }
}
