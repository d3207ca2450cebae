<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="es_ES" sourcelanguage="es">
<context>
    <name>CertificateProgressCard</name>
    <message numerus="yes">
        <source>%1 de %n cursos</source>
        <translation>
            <numerusform>%1 de %n curso</numerusform>
            <numerusform>%1 de %n cursos</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%1 de %n pasos</source>
        <translation>
            <numerusform>%1 de %n paso</numerusform>
            <numerusform>%1 de %n pasos</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%1 de %n trabajos prácticos</source>
        <translation>
            <numerusform>%1 de %n trabajo práctico</numerusform>
            <numerusform>%1 de %n trabajos prácticos</numerusform>
        </translation>
    </message>
</context>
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
