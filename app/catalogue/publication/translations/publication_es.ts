<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="es_ES" sourcelanguage="es">
<context>
    <name>Publication</name>
    <message numerus="yes">
        <source>%n alumnos inscriptos mantienen el acceso.</source>
        <translation>
            <numerusform>%n alumno inscripto mantiene el acceso.</numerusform>
            <numerusform>%n alumnos inscriptos mantienen el acceso.</numerusform>
        </translation>
    </message>
</context>
</TS>
