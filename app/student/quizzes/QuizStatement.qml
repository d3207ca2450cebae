import QtQuick
import Tavello

/// A question with formats or pictures.
RichTextArea {
    readOnly: true
    lineHeight: 1.3
    font.weight: Font.DemiBold
}
