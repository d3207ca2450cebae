<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>VoiceNotePlayer</name>
    <message>
        <source>Nota de voz</source>
        <translation>Nota de voz</translation>
    </message>
    <message>
        <source>Pausar</source>
        <translation>Pausar</translation>
    </message>
    <message>
        <source>Reproducir</source>
        <translation>Reproduzir</translation>
    </message>
    <message>
        <source>Posición</source>
        <translation>Posição</translation>
    </message>
    <message>
        <source>Mostrar en la carpeta</source>
        <translation>Mostrar na pasta</translation>
    </message>
    <message>
        <source>Descargar</source>
        <translation>Baixar</translation>
    </message>
</context>
<context>
    <name>VoiceNoteState</name>
    <message>
        <source>No encontramos parlantes ni auriculares.</source>
        <translation>Não encontramos alto-falantes nem fones de ouvido.</translation>
    </message>
    <message>
        <source>No se pudo reproducir el audio.</source>
        <translation>Não foi possível reproduzir o áudio.</translation>
    </message>
</context>
<context>
    <name>VoiceRecorderDialog</name>
    <message>
        <source>Nota de voz</source>
        <translation>Nota de voz</translation>
    </message>
    <message>
        <source>No encontramos un micrófono. Conectá uno y probá de nuevo.</source>
        <translation>Não encontramos um microfone. Conecte um e tente de novo.</translation>
    </message>
    <message>
        <source>No se pudo grabar en esta computadora.</source>
        <translation>Não foi possível gravar neste computador.</translation>
    </message>
    <message>
        <source>El micrófono se desconectó. Podés usar lo que se grabó hasta ahí.</source>
        <translation>O microfone foi desconectado. Você pode usar o que foi gravado até ali.</translation>
    </message>
    <message>
        <source>En pausa</source>
        <translation>Em pausa</translation>
    </message>
    <message>
        <source>Hasta 5 minutos</source>
        <translation>Até 5 minutos</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>Cancelar</translation>
    </message>
    <message>
        <source>Seguir</source>
        <translation>Continuar</translation>
    </message>
    <message>
        <source>Pausar</source>
        <translation>Pausar</translation>
    </message>
    <message>
        <source>Listo</source>
        <translation>Pronto</translation>
    </message>
</context>
<context>
    <name>VoiceRecordingState</name>
    <message>
        <source>No se pudo guardar la grabación.</source>
        <translation>Não foi possível salvar a gravação.</translation>
    </message>
</context>
</TS>
