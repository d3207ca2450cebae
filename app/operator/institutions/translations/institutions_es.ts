<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="es_ES" sourcelanguage="es">
<context>
    <name>CloseInstitutionDialog</name>
    <message numerus="yes">
        <source>Pierden el acceso su equipo, con %n admins, y sus alumnos.</source>
        <translation>
            <numerusform>Pierden el acceso su equipo, con un admin, y sus alumnos.</numerusform>
            <numerusform>Pierden el acceso su equipo, con %n admins, y sus alumnos.</numerusform>
        </translation>
    </message>
</context>
</TS>
