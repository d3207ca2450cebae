<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>ErrorTexts</name>
    <message>
        <source>Esta propuesta ya no se puede aceptar: el curso tiene que ser un borrador personal del instructor que la envió.</source>
        <translation>Esta proposta já não pode ser aceita: o curso precisa ser um rascunho pessoal do instrutor que a enviou.</translation>
    </message>
    <message>
        <source>Hay videos que se usan en un curso. Sacalos del curso antes de borrarlos.</source>
        <translation>Há vídeos usados em um curso. Tire-os do curso antes de excluí-los.</translation>
    </message>
    <message>
        <source>El video se usa en un curso. Sacalo del curso antes de borrarlo.</source>
        <translation>O vídeo é usado em um curso. Tire-o do curso antes de excluí-lo.</translation>
    </message>
    <message>
        <source>El video no es de nadie del equipo de este curso.</source>
        <translation>O vídeo não é de ninguém da equipe deste curso.</translation>
    </message>
    <message>
        <source>Tenés la verificación en dos pasos activa: ingresá el código para continuar (cerrá sesión y volvé a entrar).</source>
        <translation>A verificação em duas etapas está ativa: digite o código para continuar (saia e entre de novo).</translation>
    </message>
    <message>
        <source>Tu sesión se cerró. Volvé a iniciar sesión.</source>
        <translation>Sua sessão foi encerrada. Entre de novo.</translation>
    </message>
    <message>
        <source>No tenés permisos para hacer esto.</source>
        <translation>Você não tem permissão para fazer isto.</translation>
    </message>
    <message>
        <source>No lo encontramos: puede que ya no exista.</source>
        <translation>Não encontramos: talvez já não exista.</translation>
    </message>
    <message>
        <source>Demasiados intentos. Esperá unos minutos antes de reintentar.</source>
        <translation>Muitas tentativas. Espere alguns minutos antes de tentar de novo.</translation>
    </message>
    <message>
        <source>El código no es correcto. Usá el que muestra ahora tu app (cambia cada 30 segundos) y revisá que la hora de tu celular esté en automático.</source>
        <translation>O código não está certo. Use o que seu app mostra agora (muda a cada 30 segundos) e confira se a hora do celular está no automático.</translation>
    </message>
    <message>
        <source>El código venció. Ingresá el código nuevo que muestra tu app.</source>
        <translation>O código venceu. Digite o novo código que seu app mostra.</translation>
    </message>
    <message>
        <source>La verificación en dos pasos no está habilitada en el servidor. Avisá a soporte.</source>
        <translation>A verificação em duas etapas não está habilitada no servidor. Avise o suporte.</translation>
    </message>
    <message>
        <source>No encontramos tu app de autenticación registrada. Cerrá sesión y volvé a entrar.</source>
        <translation>Não encontramos seu app de autenticação. Saia e entre de novo.</translation>
    </message>
    <message>
        <source>Ya hay una app de autenticación registrada en tu cuenta. Recargá la pantalla e intentá de nuevo.</source>
        <translation>Sua conta já tem um app de autenticação. Recarregue a tela e tente de novo.</translation>
    </message>
    <message>
        <source>Primero tenés que confirmar con el código de tu app de autenticación.</source>
        <translation>Primeiro confirme com o código do seu app de autenticação.</translation>
    </message>
    <message>
        <source>No hay conexión con el servidor. Revisá tu internet y probá de nuevo.</source>
        <translation>Não há conexão com o servidor. Verifique sua internet e tente de novo.</translation>
    </message>
    <message>
        <source>No se pudo completar la operación. Probá de nuevo.</source>
        <translation>Não foi possível concluir a operação. Tente de novo.</translation>
    </message>
    <message>
        <source>No se pudo conectar con el servidor. Revisá tu conexión y probá de nuevo.</source>
        <translation>Não foi possível conectar ao servidor. Verifique sua conexão e tente de novo.</translation>
    </message>
    <message>
        <source>No se pudo leer el archivo.</source>
        <translation>Não foi possível ler o arquivo.</translation>
    </message>
    <message>
        <source>La transferencia se canceló.</source>
        <translation>A transferência foi cancelada.</translation>
    </message>
    <message>
        <source>No tenés permiso sobre esta institución.</source>
        <translation>Você não tem permissão sobre esta instituição.</translation>
    </message>
    <message>
        <source>Sesión inválida. Reingresá.</source>
        <translation>Sessão inválida. Entre de novo.</translation>
    </message>
    <message>
        <source>Esta subida ya no se puede retomar. Volvé a empezar.</source>
        <translation>Este envio já não pode ser retomado. Comece de novo.</translation>
    </message>
    <message>
        <source>El archivo no existe o fue borrado.</source>
        <translation>O arquivo não existe ou foi excluído.</translation>
    </message>
    <message>
        <source>El archivo se usa en un curso. Sacalo del curso antes de borrarlo.</source>
        <translation>O arquivo é usado em um curso. Tire-o do curso antes de excluí-lo.</translation>
    </message>
    <message>
        <source>La carpeta no existe o no es tuya.</source>
        <translation>A pasta não existe ou não é sua.</translation>
    </message>
    <message>
        <source>Solo los instructores tienen biblioteca de Recursos.</source>
        <translation>Só os instrutores têm biblioteca de Recursos.</translation>
    </message>
    <message>
        <source>El almacenamiento no está configurado. Avisá a soporte.</source>
        <translation>O armazenamento não está configurado. Avise o suporte.</translation>
    </message>
    <message>
        <source>No se pudo verificar tu sesión. Probá de nuevo en un momento.</source>
        <translation>Não foi possível verificar sua sessão. Tente de novo em instantes.</translation>
    </message>
    <message>
        <source>El archivo no corresponde a la tarea de este curso.</source>
        <translation>O arquivo não corresponde ao trabalho prático deste curso.</translation>
    </message>
    <message>
        <source>No se pudo completar la operación.</source>
        <translation>Não foi possível concluir a operação.</translation>
    </message>
    <message>
        <source>Iniciá sesión para subir archivos.</source>
        <translation>Entre para enviar arquivos.</translation>
    </message>
    <message>
        <source>No se pudo subir el archivo.</source>
        <translation>Não foi possível enviar o arquivo.</translation>
    </message>
    <message>
        <source>No se pudo generar el enlace de descarga.</source>
        <translation>Não foi possível gerar o link de download.</translation>
    </message>
    <message>
        <source>No se pudo %1: no tenés permisos o el registro ya no existe.</source>
        <translation>Não foi possível %1: você não tem permissão ou o registro já não existe.</translation>
    </message>
    <message>
        <source>El servidor tiene un problema. Probá de nuevo en unos minutos.</source>
        <translation>O servidor está com um problema. Tente de novo em alguns minutos.</translation>
    </message>
    <message>
        <source>El almacenamiento no tiene más lugar.</source>
        <translation>O armazenamento não tem mais espaço.</translation>
    </message>
    <message>
        <source>El archivo es demasiado grande.</source>
        <translation>O arquivo é grande demais.</translation>
    </message>
    <message>
        <source>Tu cuenta está suspendida: no podés entrar hasta que Tavello la reactive.</source>
        <translation>A sua conta está suspensa: você não pode entrar até que o Tavello a reative.</translation>
    </message>
</context>
</TS>
