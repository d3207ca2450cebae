<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>StudentPickerDialog</name>
    <message>
        <source>Elegí el alumno</source>
        <translation>Escolha o aluno</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>Cancelar</translation>
    </message>
    <message>
        <source>Buscar por nombre o mail</source>
        <translation>Buscar por nome ou e-mail</translation>
    </message>
    <message>
        <source>No se pudo leer la lista de alumnos.</source>
        <translation>Não foi possível ler a lista de alunos.</translation>
    </message>
    <message>
        <source>Ningún alumno coincide.</source>
        <translation>Nenhum aluno corresponde.</translation>
    </message>
</context>
</TS>
