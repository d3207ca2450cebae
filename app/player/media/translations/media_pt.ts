<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>VideoPageState</name>
    <message>
        <source>El video de presentación no está disponible.</source>
        <translation>O vídeo de apresentação não está disponível.</translation>
    </message>
    <message>
        <source>Vista previa no disponible.</source>
        <translation>Prévia não disponível.</translation>
    </message>
    <message>
        <source>Reproducir o pausar</source>
        <translation>Reproduzir ou pausar</translation>
    </message>
    <message>
        <source>Silenciar</source>
        <translation>Silenciar</translation>
    </message>
    <message>
        <source>Volumen</source>
        <translation>Volume</translation>
    </message>
    <message>
        <source>Volver a ver</source>
        <translation>Assistir de novo</translation>
    </message>
    <message>
        <source>Está sin sonido. Hacé clic para activarlo.</source>
        <translation>Está sem som. Clique para ativá-lo.</translation>
    </message>
    <message>
        <source>No se pudo cargar el video. Revisá tu conexión.</source>
        <translation>Não foi possível carregar o vídeo. Verifique sua conexão.</translation>
    </message>
</context>
</TS>
