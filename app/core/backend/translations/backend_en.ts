<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>ErrorTexts</name>
    <message>
        <source>Esta propuesta ya no se puede aceptar: el curso tiene que ser un borrador personal del instructor que la envió.</source>
        <translation>This offer can no longer be accepted: the course must be a personal draft of the instructor who sent it.</translation>
    </message>
    <message>
        <source>Hay videos que se usan en un curso. Sacalos del curso antes de borrarlos.</source>
        <translation>Some videos are used in a course. Take them out of the course before you delete them.</translation>
    </message>
    <message>
        <source>El video se usa en un curso. Sacalo del curso antes de borrarlo.</source>
        <translation>The video is used in a course. Take it out of the course before you delete it.</translation>
    </message>
    <message>
        <source>El video no es de nadie del equipo de este curso.</source>
        <translation>The video belongs to nobody in this course&apos;s team.</translation>
    </message>
    <message>
        <source>Tenés la verificación en dos pasos activa: ingresá el código para continuar (cerrá sesión y volvé a entrar).</source>
        <translation>Two-step verification is on: enter the code to go on (sign out and sign in again).</translation>
    </message>
    <message>
        <source>Tu sesión se cerró. Volvé a iniciar sesión.</source>
        <translation>Your session has ended. Sign in again.</translation>
    </message>
    <message>
        <source>No tenés permisos para hacer esto.</source>
        <translation>You don&apos;t have permission to do this.</translation>
    </message>
    <message>
        <source>No lo encontramos: puede que ya no exista.</source>
        <translation>It couldn&apos;t be found: it may no longer exist.</translation>
    </message>
    <message>
        <source>Demasiados intentos. Esperá unos minutos antes de reintentar.</source>
        <translation>Too many attempts. Wait a few minutes before you try again.</translation>
    </message>
    <message>
        <source>El código no es correcto. Usá el que muestra ahora tu app (cambia cada 30 segundos) y revisá que la hora de tu celular esté en automático.</source>
        <translation>The code is wrong. Use the one your app shows now (it changes every 30 seconds) and make sure your phone sets its time automatically.</translation>
    </message>
    <message>
        <source>El código venció. Ingresá el código nuevo que muestra tu app.</source>
        <translation>The code has expired. Enter the new one that your app shows.</translation>
    </message>
    <message>
        <source>La verificación en dos pasos no está habilitada en el servidor. Avisá a soporte.</source>
        <translation>Two-step verification isn&apos;t enabled on the server. Let support know.</translation>
    </message>
    <message>
        <source>No encontramos tu app de autenticación registrada. Cerrá sesión y volvé a entrar.</source>
        <translation>Your authenticator app couldn&apos;t be found. Sign out and sign in again.</translation>
    </message>
    <message>
        <source>Ya hay una app de autenticación registrada en tu cuenta. Recargá la pantalla e intentá de nuevo.</source>
        <translation>Your account already has an authenticator app. Reload the screen and try again.</translation>
    </message>
    <message>
        <source>Primero tenés que confirmar con el código de tu app de autenticación.</source>
        <translation>First confirm with the code of your authenticator app.</translation>
    </message>
    <message>
        <source>No hay conexión con el servidor. Revisá tu internet y probá de nuevo.</source>
        <translation>There is no connection to the server. Check your internet and try again.</translation>
    </message>
    <message>
        <source>No se pudo completar la operación. Probá de nuevo.</source>
        <translation>That couldn&apos;t be completed. Try again.</translation>
    </message>
    <message>
        <source>No se pudo conectar con el servidor. Revisá tu conexión y probá de nuevo.</source>
        <translation>We couldn&apos;t reach the server. Check your connection and try again.</translation>
    </message>
    <message>
        <source>No se pudo leer el archivo.</source>
        <translation>The file couldn&apos;t be read.</translation>
    </message>
    <message>
        <source>La transferencia se canceló.</source>
        <translation>The transfer was cancelled.</translation>
    </message>
    <message>
        <source>No tenés permiso sobre esta institución.</source>
        <translation>You have no permission for this institution.</translation>
    </message>
    <message>
        <source>Sesión inválida. Reingresá.</source>
        <translation>Your session isn&apos;t valid. Sign in again.</translation>
    </message>
    <message>
        <source>Esta subida ya no se puede retomar. Volvé a empezar.</source>
        <translation>This upload can no longer be resumed. Start again.</translation>
    </message>
    <message>
        <source>El archivo no existe o fue borrado.</source>
        <translation>The file doesn&apos;t exist or was deleted.</translation>
    </message>
    <message>
        <source>El archivo se usa en un curso. Sacalo del curso antes de borrarlo.</source>
        <translation>The file is used in a course. Take it out of the course before you delete it.</translation>
    </message>
    <message>
        <source>La carpeta no existe o no es tuya.</source>
        <translation>The folder doesn&apos;t exist or isn&apos;t yours.</translation>
    </message>
    <message>
        <source>Solo los instructores tienen biblioteca de Recursos.</source>
        <translation>Only instructors have a Resources library.</translation>
    </message>
    <message>
        <source>El almacenamiento no está configurado. Avisá a soporte.</source>
        <translation>Storage isn&apos;t set up. Let support know.</translation>
    </message>
    <message>
        <source>No se pudo verificar tu sesión. Probá de nuevo en un momento.</source>
        <translation>Your session couldn&apos;t be checked. Try again in a moment.</translation>
    </message>
    <message>
        <source>El archivo no corresponde a la tarea de este curso.</source>
        <translation>The file doesn&apos;t belong to this course&apos;s assignment.</translation>
    </message>
    <message>
        <source>No se pudo completar la operación.</source>
        <translation>The operation couldn&apos;t be completed.</translation>
    </message>
    <message>
        <source>Iniciá sesión para subir archivos.</source>
        <translation>Sign in to upload files.</translation>
    </message>
    <message>
        <source>No se pudo subir el archivo.</source>
        <translation>The file couldn&apos;t be uploaded.</translation>
    </message>
    <message>
        <source>No se pudo generar el enlace de descarga.</source>
        <translation>The download link couldn&apos;t be made.</translation>
    </message>
    <message>
        <source>No se pudo %1: no tenés permisos o el registro ya no existe.</source>
        <translation>Couldn&apos;t %1: you don&apos;t have permission or the record no longer exists.</translation>
    </message>
    <message>
        <source>El servidor tiene un problema. Probá de nuevo en unos minutos.</source>
        <translation>The server has a problem. Try again in a few minutes.</translation>
    </message>
    <message>
        <source>El almacenamiento no tiene más lugar.</source>
        <translation>The storage is full.</translation>
    </message>
    <message>
        <source>El archivo es demasiado grande.</source>
        <translation>The file is too large.</translation>
    </message>
    <message>
        <source>Tu cuenta está suspendida: no podés entrar hasta que Tavello la reactive.</source>
        <translation>Your account is suspended: you can&apos;t sign in until Tavello reactivates it.</translation>
    </message>
</context>
</TS>
