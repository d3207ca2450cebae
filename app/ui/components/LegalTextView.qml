pragma ComponentBehavior: Bound

import QtQuick
import Tavello

/// A legal document in its light markup.
Column {
    id: view

    required property string text

    width: parent?.width ?? 0
    spacing: 10

    component Body: Label {
        textFormat: Text.StyledText
        wrapMode: Text.Wrap
        lineHeight: 1.5
        Accessible.name: LegalText.plain(text)
    }

    Repeater {
        model: LegalText.blocks(view.text)

        Rectangle {
            id: block

            required property legalBlock modelData
            required property int index
            readonly property bool quote: modelData.kind === LegalText.Quote
            readonly property bool heading: modelData.kind === LegalText.Heading || modelData.kind === LegalText.Title

            width: view.width
            height: words.height + (quote ? 20 : 0)
            color: quote ? Theme.subtleOverlayColor : "transparent"

            Rectangle {
                visible: block.quote
                width: 3
                height: parent.height
                color: Theme.scaleColorOpacity(Theme.textColor, 0.5)
            }
            Column {
                id: words
                x: block.quote ? 17 : 0
                y: block.quote ? 10 : 0
                width: parent.width - 2 * x
                spacing: 6

                Body {
                    width: parent.width
                    visible: text !== ""
                    // A heading belongs to what follows.
                    topPadding: block.heading && block.index > 0 ? 18 : 0
                    lineHeight: block.heading ? 1.25 : 1.5
                    text: block.modelData.text
                    size: block.modelData.kind === LegalText.Title ? 15.5 : block.heading ? 14.5 : 14
                    weight: block.modelData.kind === LegalText.Title ? Font.ExtraBold : block.heading ? Font.Bold : Font.Normal
                    Accessible.role: block.heading ? Accessible.Heading : Accessible.StaticText
                }
                Repeater {
                    model: block.modelData.items

                    Row {
                        id: entry

                        required property int index
                        required property string modelData

                        spacing: 8

                        Body {
                            id: mark
                            width: Theme.textSize(22)
                            text: LegalText.itemMark(entry.index)
                        }
                        Body {
                            width: words.width - mark.width - entry.spacing
                            text: entry.modelData
                        }
                    }
                }
            }
        }
    }
}
