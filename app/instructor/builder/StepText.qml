import QtQuick
import Tavello
import Tavello.Instructor

/// A formatted text among a step's settings, under its label.
Column {
    id: text

    required property StepEditor step
    property string key: "description"
    property alias label: heading.text
    property string placeholderText
    property alias minimumHeight: field.minimumHeight
    property alias images: field.images
    property alias videos: field.videos

    width: parent?.width ?? 0
    spacing: 6

    Label {
        id: heading
        visible: text !== ""
        size: 13
        weight: Font.Medium
    }
    RichTextField {
        id: field
        width: parent.width
        settings: text.step.settings
        deltaKey: text.key + "_delta"
        textKey: text.key
        courseId: text.step.builder.courseId
        readOnly: !text.step.editable
        label: heading.text
        placeholderText: readOnly ? "—" : text.placeholderText
        onEdited: settings => text.step.set({[deltaKey]: settings[deltaKey], [textKey]: settings[textKey]})
    }
}
