import QtQuick
import Tavello
import Tavello.Review

/// Asks before a course is deleted for good, and says whether somebody studies it.
Question {
    id: question

    required property string courseId
    required property string courseName

    title: qsTr("¿Eliminar \"%1\" definitivamente?").arg(courseName)
    text: [
        qsTr("Esta acción NO se puede deshacer. Se borra el curso y todo su contenido (capítulos, pasos, videos). Si tiene alumnos activos, no se podrá eliminar."),
        students.number > 0 ? qsTr("Ahora %n alumnos tienen acceso.", "", students.number)
            : students.number === 0 ? qsTr("Ahora ningún alumno tiene acceso.")
            : students.failed ? qsTr("No se pudo comprobar si hay alumnos con acceso.") : qsTr("Contando los alumnos con acceso…"),
        CourseDecisions.lostOrders
    ].filter(text => text).join("\n\n")
    iconName: "alert-triangle"
    iconColor: Theme.errorTextColor
    acceptText: qsTr("Eliminar definitivamente")
    danger: true
    progress: CourseDecisions.asked
    run: () => CourseDecisions.remove(courseId)
    Component.onCompleted: CourseDecisions.consider(courseId)

    CourseCount {
        id: students
        courseId: question.courseId
    }
}
