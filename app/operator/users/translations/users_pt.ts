<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>OperatorUser</name>
    <message>
        <source>Sin nombre</source>
        <translation>Sem nome</translation>
    </message>
    <message>
        <source>Operador</source>
        <translation>Operador</translation>
    </message>
    <message>
        <source>Administrador</source>
        <translation>Administrador</translation>
    </message>
    <message>
        <source>Coordinador</source>
        <translation>Coordenador</translation>
    </message>
    <message>
        <source>Instructor</source>
        <translation>Instrutor</translation>
    </message>
    <message>
        <source>Alumno</source>
        <translation>Aluno</translation>
    </message>
    <message>
        <source>Invitado</source>
        <translation>Convidado</translation>
    </message>
</context>
</TS>
