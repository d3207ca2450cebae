<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>VoiceNotePlayer</name>
    <message>
        <source>Nota de voz</source>
        <translation>Voice note</translation>
    </message>
    <message>
        <source>Pausar</source>
        <translation>Pause</translation>
    </message>
    <message>
        <source>Reproducir</source>
        <translation>Play</translation>
    </message>
    <message>
        <source>Posición</source>
        <translation>Position</translation>
    </message>
    <message>
        <source>Mostrar en la carpeta</source>
        <translation>Show in folder</translation>
    </message>
    <message>
        <source>Descargar</source>
        <translation>Download</translation>
    </message>
</context>
<context>
    <name>VoiceNoteState</name>
    <message>
        <source>No encontramos parlantes ni auriculares.</source>
        <translation>We found no speakers or headphones.</translation>
    </message>
    <message>
        <source>No se pudo reproducir el audio.</source>
        <translation>The audio couldn&apos;t be played.</translation>
    </message>
</context>
<context>
    <name>VoiceRecorderDialog</name>
    <message>
        <source>Nota de voz</source>
        <translation>Voice note</translation>
    </message>
    <message>
        <source>No encontramos un micrófono. Conectá uno y probá de nuevo.</source>
        <translation>We found no microphone. Connect one and try again.</translation>
    </message>
    <message>
        <source>No se pudo grabar en esta computadora.</source>
        <translation>Recording failed on this computer.</translation>
    </message>
    <message>
        <source>El micrófono se desconectó. Podés usar lo que se grabó hasta ahí.</source>
        <translation>The microphone was disconnected. You can use what was recorded until then.</translation>
    </message>
    <message>
        <source>En pausa</source>
        <translation>Paused</translation>
    </message>
    <message>
        <source>Hasta 5 minutos</source>
        <translation>Up to 5 minutes</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>Cancel</translation>
    </message>
    <message>
        <source>Seguir</source>
        <translation>Resume</translation>
    </message>
    <message>
        <source>Pausar</source>
        <translation>Pause</translation>
    </message>
    <message>
        <source>Listo</source>
        <translation>Done</translation>
    </message>
</context>
<context>
    <name>VoiceRecordingState</name>
    <message>
        <source>No se pudo guardar la grabación.</source>
        <translation>The recording couldn&apos;t be saved.</translation>
    </message>
</context>
</TS>
