<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>PhoneNumberField</name>
    <message>
        <source>Código de país</source>
        <translation>Country code</translation>
    </message>
    <message>
        <source>Teléfono</source>
        <translation>Phone</translation>
    </message>
    <message>
        <source>El número no es válido para ese código de país.</source>
        <translation>The number isn&apos;t valid for that country code.</translation>
    </message>
</context>
</TS>
