pragma Singleton

import QtQuick

/// What the kinds of steps are called, and how they look.
QtObject {
    /// Those that can be added.
    readonly property var offered: ["video", "article", "assignment", "quiz", "download", "live", "live_class"]

    readonly property var looks: ({
        video: {text: qsTr("Video"), icon: "play-circle", color: "#3B82F6"},
        article: {text: qsTr("Artículo"), icon: "file-text", color: "#10B981"},
        assignment: {text: qsTr("Trabajo práctico"), icon: "clipboard-list", color: "#EF6C00"},
        quiz: {text: qsTr("Cuestionario"), icon: "check-square", color: "#8B5CF6"},
        download: {text: qsTr("Descargable"), icon: "download", color: "#F59E0B"},
        live_class: {text: qsTr("Clase en vivo"), icon: "radio", color: "#06B6D4"},
        live: {text: qsTr("Videoconferencia"), icon: "video", color: "#EC4899"},
        pdf: {text: qsTr("PDF"), icon: "file", color: "#EF4444"},
        survey: {text: qsTr("Encuesta"), icon: "list-checks", color: "#14B8A6"},
        resource: {text: qsTr("Recurso"), icon: "paperclip", color: "#64748B"}
    })

    function look(type: string): var {
        return looks[type] ?? {text: type, icon: "help-circle", color: "#64748B"};
    }
}
