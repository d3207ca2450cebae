import QtQuick

/// Keeps a field as the course has it, which others may be writing too. Whoever writes in it keeps their place.
QtObject {
    required property Item field
    property string value

    onValueChanged: {
        const before = field.text;
        const place = field.cursorPosition;
        if (before === value)
            return;
        let same = 0;
        while (same < place && before[same] === value[same])
            ++same;
        field.text = value;
        field.cursorPosition = same === place ? place : Math.max(same, value.length - before.length + place);
    }
}
