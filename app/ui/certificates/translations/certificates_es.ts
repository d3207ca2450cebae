<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="es_ES" sourcelanguage="es">
<context>
    <name>ProductCertificateSettings</name>
    <message numerus="yes">
        <source>Este curso tiene %n TP obligatorios.</source>
        <translation>
            <numerusform>Este curso tiene %n TP obligatorio.</numerusform>
            <numerusform>Este curso tiene %n TP obligatorios.</numerusform>
        </translation>
    </message>
</context>
</TS>
