<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>BirthDate</name>
    <message>
        <source>Completá tu fecha de nacimiento.</source>
        <translation>Complete sua data de nascimento.</translation>
    </message>
    <message>
        <source>Esa fecha no existe.</source>
        <translation>Essa data não existe.</translation>
    </message>
    <message>
        <source>Tenés que ser mayor de %1 años.</source>
        <translation>Você precisa ter pelo menos %1 anos.</translation>
    </message>
</context>
</TS>
