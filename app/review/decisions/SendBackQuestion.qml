import QtQuick
import Tavello
import Tavello.Review

/// Asks what an instructor has to change in a course before it is approved.
Question {
    id: question

    required property string courseId
    property bool published: CourseDecisions.isPublished(courseId)

    maximumWidth: 560
    title: qsTr("Rechazar curso")
    text: [
        qsTr("El curso vuelve al instructor con tu feedback y queda bloqueado hasta que lo reenvíe corregido."),
        published ? qsTr("Está publicado: se retira de la venta con el rechazo, y se vuelve a publicar desde el catálogo una vez aprobado. Los alumnos inscriptos mantienen el acceso y ven las correcciones a medida que se hacen.") : ""
    ].filter(text => text).join("\n\n")
    hintLabel: qsTr("Feedback (mínimo 10 caracteres)")
    hint: qsTr("Explicá qué hay que cambiar...")
    least: 10
    acceptText: qsTr("Rechazar")
    danger: true
    progress: CourseDecisions.asked
    run: words => CourseDecisions.sendBack(courseId, words)

    Connections {
        target: CoursesStore
        function onChanged() {
            question.published = CourseDecisions.isPublished(question.courseId);
        }
    }
}
