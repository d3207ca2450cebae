<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>Resources</name>
    <message>
        <source>Un curso usa esta carpeta. Sacala del curso antes de borrarla.</source>
        <translation>Um curso usa esta pasta. Tire-a do curso antes de excluí-la.</translation>
    </message>
    <message>
        <source>La carpeta no existe o no es tuya.</source>
        <translation>A pasta não existe ou não é sua.</translation>
    </message>
    <message>
        <source>Este archivo viene de OneDrive: se cambia en OneDrive.</source>
        <translation>Este arquivo vem do OneDrive: altere-o lá.</translation>
    </message>
    <message>
        <source>Iniciá sesión para usar tus Recursos.</source>
        <translation>Entre para usar seus Recursos.</translation>
    </message>
    <message>
        <source>Poné un nombre.</source>
        <translation>Digite um nome.</translation>
    </message>
    <message>
        <source>Curso</source>
        <translation>Curso</translation>
    </message>
    <message>
        <source>Sin curso</source>
        <translation>Sem curso</translation>
    </message>
    <message>
        <source>crear la carpeta</source>
        <translation>criar a pasta</translation>
    </message>
    <message>
        <source>renombrar la carpeta</source>
        <translation>renomear a pasta</translation>
    </message>
    <message>
        <source>mover la carpeta</source>
        <translation>mover a pasta</translation>
    </message>
    <message>
        <source>eliminar la carpeta</source>
        <translation>excluir a pasta</translation>
    </message>
    <message>
        <source>renombrar el archivo</source>
        <translation>renomear o arquivo</translation>
    </message>
    <message>
        <source>mover el archivo</source>
        <translation>mover o arquivo</translation>
    </message>
</context>
</TS>
