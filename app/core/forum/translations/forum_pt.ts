<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>ForumDraft</name>
    <message>
        <source>%1 es demasiado grande: un video puede tener hasta 150 MB.</source>
        <translation>%1 é grande demais: um vídeo pode ter até 150 MB.</translation>
    </message>
    <message>
        <source>%1 es demasiado grande: un archivo puede tener hasta 25 MB.</source>
        <translation>%1 é grande demais: um arquivo pode ter até 25 MB.</translation>
    </message>
    <message>
        <source>Nota de voz</source>
        <translation>Nota de voz</translation>
    </message>
    <message>
        <source>Video</source>
        <translation>Vídeo</translation>
    </message>
    <message>
        <source>Archivo</source>
        <translation>Arquivo</translation>
    </message>
    <message>
        <source>%1 es demasiado grande: una imagen puede tener hasta 10 MB.</source>
        <translation>%1 é grande demais: uma imagem pode ter até 10 MB.</translation>
    </message>
    <message>
        <source>Podés agregar hasta %1 imágenes y archivos.</source>
        <translation>Você pode adicionar até %1 imagens e arquivos.</translation>
    </message>
</context>
<context>
    <name>ForumPerson</name>
    <message>
        <source>Usuario</source>
        <translation>Usuário</translation>
    </message>
</context>
<context>
    <name>ForumStore</name>
    <message>
        <source>No tenés permisos para hacer esto.</source>
        <translation>Você não tem permissão para fazer isto.</translation>
    </message>
    <message>
        <source>Esta persona no puede moderar el foro.</source>
        <translation>Esta pessoa não pode moderar o fórum.</translation>
    </message>
    <message>
        <source>Este curso no tiene foro.</source>
        <translation>Este curso não tem fórum.</translation>
    </message>
    <message>
        <source>Ya pasó el tiempo para editar este mensaje.</source>
        <translation>O tempo para editar esta mensagem acabou.</translation>
    </message>
    <message>
        <source>Esta consulta ya tiene respuestas: no se puede eliminar.</source>
        <translation>Esta pergunta já tem respostas: não pode ser excluída.</translation>
    </message>
    <message>
        <source>Esta consulta está cerrada.</source>
        <translation>Esta pergunta está encerrada.</translation>
    </message>
    <message>
        <source>No encontramos el mensaje: puede que ya no exista.</source>
        <translation>Não encontramos a mensagem: talvez ela não exista mais.</translation>
    </message>
    <message>
        <source>Lo eliminó quien lo escribió.</source>
        <translation>Quem escreveu a mensagem a excluiu.</translation>
    </message>
    <message>
        <source>no se pudo subir.</source>
        <translation>não foi possível enviar.</translation>
    </message>
    <message>
        <source>Tu mensaje se publicó como texto simple: no se pudieron agregar las imágenes ni los adjuntos.</source>
        <translation>Sua mensagem foi publicada como texto simples: não foi possível adicionar as imagens nem os anexos.</translation>
    </message>
    <message>
        <source>el formato del texto no se pudo guardar (quedó como texto simple)</source>
        <translation>não foi possível salvar a formatação do texto (ficou como texto simples)</translation>
    </message>
    <message>
        <source>Tu mensaje se publicó, pero: %1</source>
        <translation>Sua mensagem foi publicada, mas: %1</translation>
    </message>
    <message>
        <source>Escribí tu consulta.</source>
        <translation>Escreva sua pergunta.</translation>
    </message>
    <message>
        <source>Escribí algo antes de responder.</source>
        <translation>Escreva algo antes de responder.</translation>
    </message>
    <message>
        <source>No hay sesión activa.</source>
        <translation>Não há sessão ativa.</translation>
    </message>
    <message>
        <source>publicar la respuesta</source>
        <translation>publicar a resposta</translation>
    </message>
    <message>
        <source>Escribí algo antes de guardar.</source>
        <translation>Escreva algo antes de salvar.</translation>
    </message>
    <message>
        <source>Tu mensaje tiene %L1 caracteres y entran %L2. Acortalo, o envialo en partes.</source>
        <translation>Sua mensagem tem %L1 caracteres e cabem %L2. Encurte-a ou envie-a em partes.</translation>
    </message>
    <message>
        <source>Mensaje en el foro</source>
        <translation>Mensagem no fórum</translation>
    </message>
</context>
</TS>
