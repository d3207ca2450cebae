<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="es_ES" sourcelanguage="es">
<context>
    <name>UsersTable</name>
    <message numerus="yes">
        <source>+%n roles</source>
        <translation>
            <numerusform>+%n rol</numerusform>
            <numerusform>+%n roles</numerusform>
        </translation>
    </message>
</context>
</TS>
