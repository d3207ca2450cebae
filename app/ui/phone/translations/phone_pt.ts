<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>PhoneNumberField</name>
    <message>
        <source>Código de país</source>
        <translation>Código do país</translation>
    </message>
    <message>
        <source>Teléfono</source>
        <translation>Telefone</translation>
    </message>
    <message>
        <source>El número no es válido para ese código de país.</source>
        <translation>O número não é válido para esse código de país.</translation>
    </message>
</context>
</TS>
