import Tavello

/// The icon of a step's type.
SvgIcon {
    property string type

    name: ({video: "play-circle", article: "file-text", live_class: "radio", assignment: "clipboard-list", quiz: "check-square", download: "download", done: "check-circle-2", locked: "lock"})[type] ?? "circle"
}
