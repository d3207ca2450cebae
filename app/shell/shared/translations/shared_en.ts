<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>StudentPickerDialog</name>
    <message>
        <source>Elegí el alumno</source>
        <translation>Choose the student</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>Cancel</translation>
    </message>
    <message>
        <source>Buscar por nombre o mail</source>
        <translation>Search by name or email</translation>
    </message>
    <message>
        <source>No se pudo leer la lista de alumnos.</source>
        <translation>The list of students couldn&apos;t be read.</translation>
    </message>
    <message>
        <source>Ningún alumno coincide.</source>
        <translation>No student matches.</translation>
    </message>
</context>
</TS>
