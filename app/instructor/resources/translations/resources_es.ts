<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="es_ES" sourcelanguage="es">
<context>
    <name>OneDriveFolderDialog</name>
    <message numerus="yes">
        <source>Esta carpeta no tiene subcarpetas. Tiene %n archivos.</source>
        <translation>
            <numerusform>Esta carpeta no tiene subcarpetas. Tiene %n archivo.</numerusform>
            <numerusform>Esta carpeta no tiene subcarpetas. Tiene %n archivos.</numerusform>
        </translation>
    </message>
</context>
<context>
    <name>OneDrivePanel</name>
    <message numerus="yes">
        <source>%n sin sincronizar</source>
        <translation>
            <numerusform>%n sin sincronizar</numerusform>
            <numerusform>%n sin sincronizar</numerusform>
        </translation>
    </message>
</context>
<context>
    <name>ResourceUploadNotice</name>
    <message numerus="yes">
        <source>%n archivos no se subieron</source>
        <translation>
            <numerusform>%n archivo no se subió</numerusform>
            <numerusform>%n archivos no se subieron</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>y %n más</source>
        <translation>
            <numerusform>y %n más</numerusform>
            <numerusform>y %n más</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n archivos por subir</source>
        <translation>
            <numerusform>%n archivo por subir</numerusform>
            <numerusform>%n archivos por subir</numerusform>
        </translation>
    </message>
</context>
<context>
    <name>ResourcesScreen</name>
    <message numerus="yes">
        <source>%n archivos</source>
        <translation>
            <numerusform>%n archivo</numerusform>
            <numerusform>%n archivos</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n carpetas</source>
        <translation>
            <numerusform>%n carpeta</numerusform>
            <numerusform>%n carpetas</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>En %n cursos</source>
        <translation>
            <numerusform>En %n curso</numerusform>
            <numerusform>En %n cursos</numerusform>
        </translation>
    </message>
</context>
</TS>
