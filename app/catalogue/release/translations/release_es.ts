<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="es_ES" sourcelanguage="es">
<context>
    <name>ReleaseSettingsState</name>
    <message numerus="yes">
        <source>Guardado. Se corrió el acceso de %n alumnos y se les avisó.</source>
        <translation>
            <numerusform>Guardado. Se corrió el acceso de %n alumno y se le avisó.</numerusform>
            <numerusform>Guardado. Se corrió el acceso de %n alumnos y se les avisó.</numerusform>
        </translation>
    </message>
</context>
</TS>
