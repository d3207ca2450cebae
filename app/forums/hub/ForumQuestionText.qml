import QtQuick
import Tavello

/// What a question asks, without line breaks.
Label {
    required property forumQuestionSummary question

    text: question.isHidden ? qsTr("Este mensaje está oculto.") : question.body.replace(/\s+/g, " ").trim()
    font.italic: question.isHidden
    size: 13.5
    weight: Font.Medium
    wrapMode: Text.Wrap
    maximumLineCount: 4
    elide: Text.ElideRight
}
