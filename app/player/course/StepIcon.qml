import QtQuick
import Tavello

/// The icon of a step's type, or of its state.
SvgIcon {
    property string type

    readonly property var kind: ({
        video: {icon: "play-circle", label: qsTr("Video")},
        article: {icon: "file-text", label: qsTr("Artículo")},
        live_class: {icon: "radio", label: qsTr("Clase en vivo")},
        assignment: {icon: "clipboard-list", label: qsTr("Trabajo práctico")},
        quiz: {icon: "check-square", label: qsTr("Cuestionario")},
        download: {icon: "download", label: qsTr("Descarga")},
        done: {icon: "check-circle-2", label: qsTr("Completado")},
        locked: {icon: "lock", label: ""}
    })[type] ?? {icon: "circle", label: ""}

    name: kind.icon
}
