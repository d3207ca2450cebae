<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="es_ES" sourcelanguage="es">
<context>
    <name>ResourceFolderDialog</name>
    <message numerus="yes">
        <source>%n archivos</source>
        <translation>
            <numerusform>%n archivo</numerusform>
            <numerusform>%n archivos</numerusform>
        </translation>
    </message>
</context>
<context>
    <name>ResourceUploads</name>
    <message numerus="yes">
        <source>%n archivos subidos.</source>
        <translation>
            <numerusform>%n archivo subido.</numerusform>
            <numerusform>%n archivos subidos.</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n archivos subidos a %1.</source>
        <translation>
            <numerusform>%n archivo subido a %1.</numerusform>
            <numerusform>%n archivos subidos a %1.</numerusform>
        </translation>
    </message>
</context>
</TS>
