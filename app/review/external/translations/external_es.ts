<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="es_ES" sourcelanguage="es">
<context>
    <name>CourseOfferRow</name>
    <message numerus="yes">
        <source>Usa %n carpetas sincronizadas: lo que el instructor cambie o borre en ellas les llega a los alumnos. Si aceptás, la institución asume ese riesgo.</source>
        <translation>
            <numerusform>Usa una carpeta sincronizada: lo que el instructor cambie o borre en ella les llega a los alumnos. Si aceptás, la institución asume ese riesgo.</numerusform>
            <numerusform>Usa %n carpetas sincronizadas: lo que el instructor cambie o borre en ellas les llega a los alumnos. Si aceptás, la institución asume ese riesgo.</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>Cupo máximo: %n alumnos</source>
        <translation>
            <numerusform>Cupo máximo: %n alumno</numerusform>
            <numerusform>Cupo máximo: %n alumnos</numerusform>
        </translation>
    </message>
</context>
</TS>
