pragma Singleton

import QtQuick

/// What a course holds, in words. Only Theme imports Tavello: of two singletons that do, Qt says that they need each other.
QtObject {
    /// One {icon, text} for each kind that there is.
    function of(counts: contentCounts): var {
        return [
            {icon: "play-circle", count: counts.lessons, text: qsTr("%n lecciones", "", counts.lessons)},
            {icon: "clipboard-list", count: counts.assignments, text: qsTr("%n trabajos prácticos", "", counts.assignments)},
            {icon: "radio", count: counts.liveClasses, text: qsTr("%n clases en vivo", "", counts.liveClasses)},
            {icon: "check-square", count: counts.evaluations, text: qsTr("%n cuestionarios", "", counts.evaluations)},
            {icon: "download", count: counts.materials, text: qsTr("%n materiales", "", counts.materials)}
        ].filter(label => label.count > 0);
    }
    function summary(counts: contentCounts): string {
        return of(counts).map(label => label.text).join(" · ");
    }
    function level(presentation: coursePresentation): string {
        return {inicial: qsTr("Nivel inicial"), intermedio: qsTr("Nivel intermedio"), avanzado: qsTr("Nivel avanzado")}[presentation.level] ?? "";
    }
    function length(presentation: coursePresentation): string {
        const hours = presentation.durationHours;
        return hours > 0 ? qsTr("%1 h").arg(hours.toLocaleString(Qt.locale(), "f", hours % 1 ? 1 : 0)).replace(" ", "\u00a0") : "";
    }
    /// The course's field, level and length, as its author gives them.
    function about(presentation: coursePresentation): string {
        return [presentation.category, level(presentation), length(presentation)].filter(Boolean).join(" · ");
    }
}
