<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>AccreditationSeal</name>
    <message>
        <source>Centro autorizado</source>
        <translation>Centro autorizado</translation>
    </message>
    <message>
        <source>Verificar en %1</source>
        <translation>Verificar em %1</translation>
    </message>
    <message>
        <source>Acreditación verificada por Tavello.</source>
        <translation>Credenciamento verificado pelo Tavello.</translation>
    </message>
</context>
<context>
    <name>InstructorCard</name>
    <message>
        <source>Ver perfil</source>
        <translation>Ver perfil</translation>
    </message>
</context>
<context>
    <name>InstructorProfile</name>
    <message numerus="yes">
        <source>%n videos</source>
        <translation>
            <numerusform>%n vídeo</numerusform>
            <numerusform>%n vídeos</numerusform>
        </translation>
    </message>
</context>
<context>
    <name>InstructorSheet</name>
    <message>
        <source>Reconocimientos</source>
        <translation>Reconhecimentos</translation>
    </message>
    <message>
        <source>Experiencia</source>
        <translation>Experiência</translation>
    </message>
    <message>
        <source>Cursos y programas</source>
        <translation>Cursos e programas</translation>
    </message>
    <message>
        <source>Cursos</source>
        <translation>Cursos</translation>
    </message>
    <message>
        <source>Instructor</source>
        <translation>Instrutor</translation>
    </message>
</context>
<context>
    <name>VerifiedAccreditations</name>
    <message>
        <source>la web</source>
        <translation>seu site</translation>
    </message>
</context>
</TS>
