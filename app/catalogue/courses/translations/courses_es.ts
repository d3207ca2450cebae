<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="es_ES" sourcelanguage="es">
<context>
    <name>CatalogueCoursesScreen</name>
    <message numerus="yes">
        <source>%n cursos aprobados ya se pueden importar.</source>
        <translation>
            <numerusform>%n curso aprobado ya se puede importar.</numerusform>
            <numerusform>%n cursos aprobados ya se pueden importar.</numerusform>
        </translation>
    </message>
</context>
<context>
    <name>CatalogueCoursesScreenState</name>
    <message numerus="yes">
        <source>%n alumnos inscriptos mantienen el acceso.</source>
        <translation>
            <numerusform>%n alumno inscripto mantiene el acceso.</numerusform>
            <numerusform>%n alumnos inscriptos mantienen el acceso.</numerusform>
        </translation>
    </message>
</context>
<context>
    <name>CourseImportState</name>
    <message numerus="yes">
        <source>%n cursos importados al catálogo.</source>
        <translation>
            <numerusform>%n curso importado al catálogo.</numerusform>
            <numerusform>%n cursos importados al catálogo.</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n ya no están aprobados.</source>
        <translation>
            <numerusform>%n ya no está aprobado.</numerusform>
            <numerusform>%n ya no están aprobados.</numerusform>
        </translation>
    </message>
</context>
<context>
    <name>ImportCoursesDialog</name>
    <message numerus="yes">
        <source>%n seleccionados</source>
        <translation>
            <numerusform>%n seleccionado</numerusform>
            <numerusform>%n seleccionados</numerusform>
        </translation>
    </message>
</context>
</TS>
