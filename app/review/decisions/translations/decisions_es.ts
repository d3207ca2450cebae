<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="es_ES" sourcelanguage="es">
<context>
    <name>CourseDecisions</name>
    <message numerus="yes">
        <source>%n alumnos tienen acceso vigente al curso, sea por inscripción directa, por un programa o por una carrera que lo incluye. Devolverlo ahora los dejaría sin acceso. Esperá a que terminen o resolvé esos accesos antes de terminar el préstamo.</source>
        <translation>
            <numerusform>%n alumno tiene acceso vigente al curso, sea por inscripción directa, por un programa o por una carrera que lo incluye. Devolverlo ahora lo dejaría sin acceso. Esperá a que termine o resolvé ese acceso antes de terminar el préstamo.</numerusform>
            <numerusform>%n alumnos tienen acceso vigente al curso, sea por inscripción directa, por un programa o por una carrera que lo incluye. Devolverlo ahora los dejaría sin acceso. Esperá a que terminen o resolvé esos accesos antes de terminar el préstamo.</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>No se puede eliminar: %n alumnos tienen acceso vigente, sea por inscripción directa, por un programa o por una carrera que lo incluye. Resolvé esos accesos primero.</source>
        <translation>
            <numerusform>No se puede eliminar: %n alumno tiene acceso vigente, sea por inscripción directa, por un programa o por una carrera que lo incluye. Resolvé ese acceso primero.</numerusform>
            <numerusform>No se puede eliminar: %n alumnos tienen acceso vigente, sea por inscripción directa, por un programa o por una carrera que lo incluye. Resolvé esos accesos primero.</numerusform>
        </translation>
    </message>
</context>
<context>
    <name>DeleteCourseQuestion</name>
    <message numerus="yes">
        <source>Ahora %n alumnos tienen acceso.</source>
        <translation>
            <numerusform>Ahora %n alumno tiene acceso.</numerusform>
            <numerusform>Ahora %n alumnos tienen acceso.</numerusform>
        </translation>
    </message>
</context>
</TS>
