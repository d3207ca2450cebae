<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>BirthDate</name>
    <message>
        <source>Completá tu fecha de nacimiento.</source>
        <translation>Choose your full date of birth.</translation>
    </message>
    <message>
        <source>Esa fecha no existe.</source>
        <translation>That date does not exist.</translation>
    </message>
    <message>
        <source>Tenés que ser mayor de %1 años.</source>
        <translation>You must be at least %1 years old.</translation>
    </message>
</context>
</TS>
