<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>StatisticsScreen</name>
    <message>
        <source>Sin datos para el período seleccionado.</source>
        <translation>No data for the chosen period.</translation>
    </message>
    <message>
        <source>Hoy</source>
        <translation>Today</translation>
    </message>
    <message>
        <source>Esta semana</source>
        <translation>This week</translation>
    </message>
    <message>
        <source>Este mes</source>
        <translation>This month</translation>
    </message>
    <message>
        <source>Este año</source>
        <translation>This year</translation>
    </message>
    <message>
        <source>Estadísticas</source>
        <translation>Statistics</translation>
    </message>
    <message>
        <source>Métricas de cursos, alumnos, instructores y contenido</source>
        <translation>Figures for courses, students, instructors and content</translation>
    </message>
    <message>
        <source>No se pudieron cargar los cursos</source>
        <translation>The courses couldn&apos;t be loaded</translation>
    </message>
    <message>
        <source>Curso / Programa</source>
        <translation>Course / Programme</translation>
    </message>
    <message>
        <source>Todos</source>
        <translation>All</translation>
    </message>
    <message>
        <source>Programa: %1</source>
        <translation>Programme: %1</translation>
    </message>
    <message>
        <source>Instructor</source>
        <translation>Instructor</translation>
    </message>
    <message>
        <source>Aplicar filtros</source>
        <translation>Apply filters</translation>
    </message>
    <message>
        <source>Seleccionado: %1 · Aplicado: %2</source>
        <translation>Chosen: %1 · Applied: %2</translation>
    </message>
    <message>
        <source>Elegir rango</source>
        <translation>Choose a range</translation>
    </message>
    <message>
        <source>Rango personalizado</source>
        <translation>Custom range</translation>
    </message>
    <message>
        <source>Resumen general</source>
        <translation>Overview</translation>
    </message>
    <message>
        <source>No se pudieron contar los alumnos</source>
        <translation>The students couldn&apos;t be counted</translation>
    </message>
    <message>
        <source>Cursos activos</source>
        <translation>Active courses</translation>
    </message>
    <message>
        <source>Alumnos activos</source>
        <translation>Active students</translation>
    </message>
    <message>
        <source>Sin plan / vencidos</source>
        <translation>No plan or expired</translation>
    </message>
    <message>
        <source>Estadísticas de cursos</source>
        <translation>Course statistics</translation>
    </message>
    <message>
        <source>No se pudieron contar las compras</source>
        <translation>The purchases couldn&apos;t be counted</translation>
    </message>
    <message>
        <source>Visitas a la biblioteca</source>
        <translation>Library visits</translation>
    </message>
    <message>
        <source>Todavía no se registran</source>
        <translation>Not recorded yet</translation>
    </message>
    <message>
        <source>Visitas al Store</source>
        <translation>Store visits</translation>
    </message>
    <message>
        <source>Alumnos por curso</source>
        <translation>Students by course</translation>
    </message>
    <message>
        <source>Curso</source>
        <translation>Course</translation>
    </message>
    <message>
        <source>Inscriptos</source>
        <translation>Enrolled</translation>
    </message>
    <message>
        <source>Activos</source>
        <translation>Active</translation>
    </message>
    <message>
        <source>Finalizados</source>
        <translation>Finished</translation>
    </message>
    <message>
        <source>Permanencia y frecuencia</source>
        <translation>Time and frequency</translation>
    </message>
    <message>
        <source>Cuánto tiempo y cada cuánto estudian todavía no se registra.</source>
        <translation>How long and how often they study isn&apos;t recorded yet.</translation>
    </message>
    <message>
        <source>Calificaciones</source>
        <translation>Grades</translation>
    </message>
    <message>
        <source>No se pudieron leer las entregas</source>
        <translation>The submissions couldn&apos;t be read</translation>
    </message>
    <message>
        <source>Aprobados</source>
        <translation>Passed</translation>
    </message>
    <message>
        <source>Desaprobados</source>
        <translation>Failed</translation>
    </message>
    <message>
        <source>Total entregados</source>
        <translation>Total handed in</translation>
    </message>
    <message>
        <source>Promedio por curso</source>
        <translation>Average by course</translation>
    </message>
    <message>
        <source>Promedio</source>
        <translation>Average</translation>
    </message>
    <message>
        <source>Calificaciones por temas</source>
        <translation>Grades by topic</translation>
    </message>
    <message>
        <source>Las notas todavía no se registran por tema.</source>
        <translation>Grades aren&apos;t recorded by topic yet.</translation>
    </message>
    <message>
        <source>Instructores</source>
        <translation>Instructors</translation>
    </message>
    <message>
        <source>No se pudieron leer los nombres de los instructores</source>
        <translation>The instructors&apos; names couldn&apos;t be read</translation>
    </message>
    <message>
        <source>Cursos</source>
        <translation>Courses</translation>
    </message>
    <message>
        <source>Alumnos</source>
        <translation>Students</translation>
    </message>
    <message>
        <source>Calificación prom.</source>
        <translation>Avg. grade</translation>
    </message>
    <message>
        <source>Contenido</source>
        <translation>Content</translation>
    </message>
    <message>
        <source>Temas más vistos</source>
        <translation>Most viewed topics</translation>
    </message>
    <message>
        <source>Las visitas todavía no se registran. Acá van a aparecer los temas que los alumnos abren en el reproductor de cursos.</source>
        <translation>Views aren&apos;t recorded yet. The topics that students open in the course player will appear here.</translation>
    </message>
    <message>
        <source>Temas con mayor engagement</source>
        <translation>Topics with most engagement</translation>
    </message>
    <message>
        <source>El tiempo en pantalla, lo que se vuelve a ver y las preguntas por tema todavía no se registran.</source>
        <translation>Time on screen, what is watched again and questions by topic aren&apos;t recorded yet.</translation>
    </message>
    <message>
        <source>Foro</source>
        <translation>Forum</translation>
    </message>
    <message>
        <source>No se pudieron leer las consultas</source>
        <translation>The questions couldn&apos;t be read</translation>
    </message>
    <message>
        <source>Consultas totales</source>
        <translation>Total questions</translation>
    </message>
    <message>
        <source>Resueltas</source>
        <translation>Resolved</translation>
    </message>
    <message>
        <source>Sin resolver</source>
        <translation>Not resolved</translation>
    </message>
    <message>
        <source>Resueltas por instructor</source>
        <translation>Resolved by instructor</translation>
    </message>
    <message numerus="yes">
        <source>%n consultas</source>
        <translation>
            <numerusform>%n question</numerusform>
            <numerusform>%n questions</numerusform>
        </translation>
    </message>
    <message>
        <source>Ventas</source>
        <translation>Sales</translation>
    </message>
</context>
</TS>
