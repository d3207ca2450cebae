<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>InstructorStudentsScreen</name>
    <message>
        <source>Mis alumnos</source>
        <translation>My students</translation>
    </message>
    <message>
        <source>Inscripciones a tus cursos, directas o a través de un programa o carrera.</source>
        <translation>Enrolments in your courses, direct or through a programme or degree.</translation>
    </message>
    <message>
        <source>No se pudieron cargar los alumnos.</source>
        <translation>The students couldn&apos;t be loaded.</translation>
    </message>
    <message>
        <source>Sin alumnos inscriptos</source>
        <translation>No students yet</translation>
    </message>
    <message>
        <source>Este curso todavía no tiene alumnos inscriptos.</source>
        <translation>Nobody has enrolled in this course yet.</translation>
    </message>
    <message>
        <source>Ningún alumno coincide con la búsqueda.</source>
        <translation>No student matches the search.</translation>
    </message>
    <message>
        <source>Los alumnos aparecerán acá cuando se inscriban en tus cursos publicados.</source>
        <translation>Students will appear here when they enrol in your published courses.</translation>
    </message>
    <message>
        <source>Tus cursos deben estar publicados por una institución (vinculada o propia) para que los alumnos puedan inscribirse.</source>
        <translation>Your courses have to be published by an institution (one you work with, or your own) so that students can enrol.</translation>
    </message>
    <message>
        <source>No se pudieron cargar los trabajos, los cuestionarios y los resultados</source>
        <translation>The assignments, quizzes and results couldn&apos;t be loaded</translation>
    </message>
    <message>
        <source>Buscar alumno por nombre o email</source>
        <translation>Search by name or email</translation>
    </message>
    <message>
        <source>Curso o programa</source>
        <translation>Course or programme</translation>
    </message>
    <message>
        <source>Todos los cursos y programas</source>
        <translation>All courses and programmes</translation>
    </message>
    <message>
        <source>Curso: %1</source>
        <translation>Course: %1</translation>
    </message>
    <message>
        <source>Alumno</source>
        <translation>Student</translation>
    </message>
    <message>
        <source>Inscripción</source>
        <translation>Enrolment</translation>
    </message>
    <message>
        <source>Fin</source>
        <translation>End</translation>
    </message>
    <message>
        <source>Sin venc.</source>
        <translation>No end</translation>
    </message>
    <message>
        <source>Avance</source>
        <translation>Progress</translation>
    </message>
    <message>
        <source>%1 %</source>
        <translation>%1%</translation>
    </message>
    <message>
        <source>Foro</source>
        <translation>Forum</translation>
    </message>
    <message>
        <source>TP</source>
        <translation>Assignments</translation>
    </message>
    <message>
        <source>Cuestionarios</source>
        <translation>Quizzes</translation>
    </message>
    <message>
        <source>Calif. final</source>
        <translation>Final result</translation>
    </message>
    <message>
        <source>Ver todos los alumnos</source>
        <translation>Show all students</translation>
    </message>
    <message>
        <source>Inicio</source>
        <comment>of the access</comment>
        <translation>Start</translation>
    </message>
</context>
<context>
    <name>StudentEvaluationsDialog</name>
    <message>
        <source>Cuestionarios · %1</source>
        <translation>Quizzes · %1</translation>
    </message>
    <message>
        <source>No se pudieron cargar los cuestionarios.</source>
        <translation>The quizzes couldn&apos;t be loaded.</translation>
    </message>
    <message>
        <source>Este curso no tiene cuestionarios.</source>
        <translation>This course has no quizzes.</translation>
    </message>
    <message>
        <source>Cuestionario</source>
        <translation>Quiz</translation>
    </message>
    <message>
        <source>Intentos</source>
        <translation>Attempts</translation>
    </message>
    <message>
        <source>Mejor</source>
        <translation>Best</translation>
    </message>
    <message>
        <source>%1 %</source>
        <translation>%1%</translation>
    </message>
    <message>
        <source>Estado</source>
        <translation>Status</translation>
    </message>
    <message>
        <source>Sin rendir</source>
        <translation>Not taken</translation>
    </message>
    <message>
        <source>Aprobada</source>
        <translation>Passed</translation>
    </message>
    <message>
        <source>No aprobada</source>
        <translation>Not passed</translation>
    </message>
    <message>
        <source>Ver intentos</source>
        <translation>View attempts</translation>
    </message>
</context>
</TS>
