import QtQuick

/// Lies around the formatted texts of a screen that share one toolbar:
/// `RichTextToolbar { editor: texts.active?.editor ?? null; onImageRequested: texts.active.pickImage() }`.
FocusScope {
    /// The fields below it, in the order of their coming.
    property var fields: []
    /// The one that was written in last.
    property Item active: null
    readonly property bool unsaved: fields.some(field => field.unsaved)

    /// Hands over what is still being typed.
    function save() {
        fields.forEach(field => field.save());
    }
    function add(field: Item) {
        fields = [...fields, field];
        active = active ?? field;
    }
    function remove(field: Item) {
        fields = fields.filter(other => other !== field);
        if (active === field)
            active = fields[0] ?? null;
    }
}
