<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="es_ES" sourcelanguage="es">
<context>
    <name>ForumThreadView</name>
    <message numerus="yes">
        <source>Se muestran las últimas %n respuestas.</source>
        <translation>
            <numerusform>Se muestra la última respuesta.</numerusform>
            <numerusform>Se muestran las últimas %n respuestas.</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n mensajes más</source>
        <translation>
            <numerusform>%n mensaje más</numerusform>
            <numerusform>%n mensajes más</numerusform>
        </translation>
    </message>
</context>
</TS>
