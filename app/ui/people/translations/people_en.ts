<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>AccreditationSeal</name>
    <message>
        <source>Centro autorizado</source>
        <translation>Authorised centre</translation>
    </message>
    <message>
        <source>Verificar en %1</source>
        <translation>Verify at %1</translation>
    </message>
    <message>
        <source>Acreditación verificada por Tavello.</source>
        <translation>Accreditation verified by Tavello.</translation>
    </message>
</context>
<context>
    <name>InstructorCard</name>
    <message>
        <source>Ver perfil</source>
        <translation>View profile</translation>
    </message>
</context>
<context>
    <name>InstructorProfile</name>
    <message numerus="yes">
        <source>%n videos</source>
        <translation>
            <numerusform>%n video</numerusform>
            <numerusform>%n videos</numerusform>
        </translation>
    </message>
</context>
<context>
    <name>InstructorSheet</name>
    <message>
        <source>Reconocimientos</source>
        <translation>Recognitions</translation>
    </message>
    <message>
        <source>Experiencia</source>
        <translation>Experience</translation>
    </message>
    <message>
        <source>Cursos y programas</source>
        <translation>Courses and programs</translation>
    </message>
    <message>
        <source>Cursos</source>
        <translation>Courses</translation>
    </message>
    <message>
        <source>Instructor</source>
        <translation>Instructor</translation>
    </message>
</context>
<context>
    <name>VerifiedAccreditations</name>
    <message>
        <source>la web</source>
        <translation>the website</translation>
    </message>
</context>
</TS>
