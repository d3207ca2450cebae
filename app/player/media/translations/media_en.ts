<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>VideoPageState</name>
    <message>
        <source>El video de presentación no está disponible.</source>
        <translation>The trailer isn&apos;t available.</translation>
    </message>
    <message>
        <source>Vista previa no disponible.</source>
        <translation>Preview not available.</translation>
    </message>
    <message>
        <source>Reproducir o pausar</source>
        <translation>Play or pause</translation>
    </message>
    <message>
        <source>Silenciar</source>
        <translation>Mute</translation>
    </message>
    <message>
        <source>Volumen</source>
        <translation>Volume</translation>
    </message>
    <message>
        <source>Volver a ver</source>
        <translation>Watch again</translation>
    </message>
    <message>
        <source>Está sin sonido. Hacé clic para activarlo.</source>
        <translation>The sound is off. Click to turn it on.</translation>
    </message>
    <message>
        <source>No se pudo cargar el video. Revisá tu conexión.</source>
        <translation>The video couldn&apos;t be loaded. Check your connection.</translation>
    </message>
</context>
</TS>
