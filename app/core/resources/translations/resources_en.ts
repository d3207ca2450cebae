<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>Resources</name>
    <message>
        <source>Un curso usa esta carpeta. Sacala del curso antes de borrarla.</source>
        <translation>A course uses this folder. Remove it from the course before you delete it.</translation>
    </message>
    <message>
        <source>La carpeta no existe o no es tuya.</source>
        <translation>The folder doesn&apos;t exist or isn&apos;t yours.</translation>
    </message>
    <message>
        <source>Este archivo viene de OneDrive: se cambia en OneDrive.</source>
        <translation>This file comes from OneDrive: change it there.</translation>
    </message>
    <message>
        <source>Iniciá sesión para usar tus Recursos.</source>
        <translation>Sign in to use your Resources.</translation>
    </message>
    <message>
        <source>Poné un nombre.</source>
        <translation>Enter a name.</translation>
    </message>
    <message>
        <source>Curso</source>
        <translation>Course</translation>
    </message>
    <message>
        <source>Sin curso</source>
        <translation>No course</translation>
    </message>
    <message>
        <source>crear la carpeta</source>
        <translation>create the folder</translation>
    </message>
    <message>
        <source>renombrar la carpeta</source>
        <translation>rename the folder</translation>
    </message>
    <message>
        <source>mover la carpeta</source>
        <translation>move the folder</translation>
    </message>
    <message>
        <source>eliminar la carpeta</source>
        <translation>delete the folder</translation>
    </message>
    <message>
        <source>renombrar el archivo</source>
        <translation>rename the file</translation>
    </message>
    <message>
        <source>mover el archivo</source>
        <translation>move the file</translation>
    </message>
</context>
</TS>
