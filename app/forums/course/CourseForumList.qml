pragma ComponentBehavior: Bound

import QtQuick
import QtQuick as Q
import Tavello
import Tavello.Forums

/// The questions of a course's forum, the newest at the bottom. What somebody reads or writes stays where it is while rows
/// come, go and get their pictures.
ListView {
    id: list

    required property CourseForumState page
    /// The question to begin with, in place of the newest.
    property string topicId

    /// The newest question stays in sight until the person scrolls away from it.
    property bool atEnd: true
    /// The same for the question to begin with.
    property bool atTopic: false
    property bool sought: false
    /// Otherwise this row stays: the one with the keyboard, or else the uppermost.
    property Item held
    /// By its upper edge when that is in sight, so that a picture in it grows downwards.
    property bool heldByTop: false
    property real heldEdge
    property bool writing: false
    /// How much lies under the lower edge.
    property real below: 0

    property bool placing: false
    property real knownHeight: 0
    property string replyingTo
    readonly property bool outdated: page.outdated

    signal editRequested(post: forumPost)
    signal deletionRequested(topicId: string, body: string)
    signal newCategoryRequested(topicId: string)

    function hold() {
        let row = Window.activeFocusItem;
        while (row && row.parent !== contentItem)
            row = row.parent;
        writing = row !== null && row.y < contentY + height && row.y + row.height > contentY;
        held = writing ? row : itemAt(20, contentY + 1);
        heldByTop = held !== null && !writing && held.y >= contentY - 1;
        heldEdge = edgeOfHeld();
        below = originY + contentHeight - contentY - height;
    }
    function edgeOfHeld() {
        return held ? held.y + (heldByTop ? 0 : held.height) : 0;
    }
    function place() {
        placing = true; // laying out moves the view as well
        forceLayout();
        const topic = atTopic ? page.rowOf(topicId) : -1;
        const toEnd = atEnd && !writing;
        const goal = toEnd ? originY + contentHeight - height : held ? contentY + edgeOfHeld() - heldEdge : contentY;
        if (topic >= 0) {
            positionViewAtIndex(topic, Q.ListView.End);
        } else if (Math.abs(contentY - goal) > 0.5) { // or it would end the way to where a key leads
            if (toEnd)
                positionViewAtBeginning();
            contentY = toEnd ? originY + contentHeight - height : goal;
        }
        placing = false;
        hold();
        // Nobody writes any more: now the end can come back into sight.
        if (atEnd && !toEnd && !writing && topic < 0 && below > 1)
            place();
    }
    function showEnd() {
        atTopic = false;
        atEnd = true;
    }
    /// The buttons of a reply that is being written stay in sight, unless the person has scrolled away from it.
    function showReply(row: Item) {
        const hidden = row.y + row.height - contentY - height;
        if (hidden > 0 && hidden < row.height)
            contentY += hidden;
    }
    function seekTopic() {
        if (sought || !topicId || page.rowOf(topicId) < 0)
            return;
        sought = true;
        atTopic = true;
        place();
    }

    verticalLayoutDirection: Q.ListView.BottomToTop
    cacheBuffer: 1000
    model: page.rows
    opacity: outdated ? 0 : 1
    onOutdatedChanged: {
        if (outdated)
            showEnd();
    }
    onTopicIdChanged: {
        sought = false;
        seekTopic();
    }
    onHeightChanged: {
        if (atEnd || atTopic) {
            placing = true;
            contentY = originY + contentHeight - height - below;
            placing = false;
            place();
        }
        knownHeight = height;
    }
    // Rows that come get their height a moment later, without having grown.
    onContentHeightChanged: {
        if (!placing && (atEnd || atTopic))
            Qt.callLater(place);
    }
    onContentYChanged: {
        if (placing || knownHeight !== height)
            return;
        atTopic = false;
        atEnd = contentY + height >= originY + contentHeight - 4;
        hold();
    }

    Behavior on opacity {
        NumberAnimation { duration: Theme.calm; easing.type: Easing.OutCubic }
    }
    Connections {
        target: list.page
        function onRowsAboutToChange() {
            list.hold();
        }
        function onRowsChanged() {
            list.place();
            list.seekTopic();
        }
        function onAsked() {
            list.showEnd();
            list.place();
        }
    }
    FileDownloads {
        id: files
    }
    delegate: CourseForumPart {
        width: list.width - 16
        page: list.page
        downloads: files
        highlighted: list.topicId !== "" && row.topicId === list.topicId
        awaited: highlighted && list.Window.activeFocusItem === (list.currentItem ?? list)
        takesFocus: list.replyingTo !== "" && row.topicId === list.replyingTo
        onGrown: {
            list.place();
            if (takesFocus)
                list.showReply(this);
        }
        onReplyRequested: {
            list.atTopic = false;
            list.replyingTo = row.topicId;
            list.page.startReply(row.topicId);
        }
        onEditRequested: list.editRequested(row.message.post)
        onDeletionRequested: list.deletionRequested(row.topicId, row.message.post.body)
        onNewCategoryRequested: list.newCategoryRequested(row.topicId)
    }
}
