<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>TotpEnrolmentDialog</name>
    <message>
        <source>Activar verificación en dos pasos</source>
        <translation>Ativar a verificação em duas etapas</translation>
    </message>
    <message>
        <source>Activar</source>
        <translation>Ativar</translation>
    </message>
    <message>
        <source>1. Escaneá el código</source>
        <translation>1. Escaneie o código</translation>
    </message>
    <message>
        <source>Escaneá el código con Duo Mobile, Google Authenticator o Microsoft Authenticator.</source>
        <translation>Escaneie o código com o Duo Mobile, o Google Authenticator ou o Microsoft Authenticator.</translation>
    </message>
    <message>
        <source>Código QR para tu app de autenticación</source>
        <translation>Código QR para o seu app de autenticação</translation>
    </message>
    <message>
        <source>¿No podés escanearlo? Ingresá esta clave a mano:</source>
        <translation>Não consegue escanear? Digite esta chave:</translation>
    </message>
    <message>
        <source>Clave</source>
        <translation>Chave</translation>
    </message>
    <message>
        <source>Copiada</source>
        <translation>Copiada</translation>
    </message>
    <message>
        <source>Copiar clave</source>
        <translation>Copiar chave</translation>
    </message>
    <message>
        <source>2. Ingresá el código</source>
        <translation>2. Informe o código</translation>
    </message>
    <message>
        <source>Escribí el código de 6 dígitos que muestra la app.</source>
        <translation>Digite o código de 6 dígitos que o app mostra.</translation>
    </message>
</context>
<context>
    <name>TwoStepSignInScreen</name>
    <message>
        <source>Verificación en dos pasos</source>
        <translation>Verificação em duas etapas</translation>
    </message>
    <message>
        <source>Ingresá el código de tu app de autenticación</source>
        <translation>Informe o código do seu app de autenticação</translation>
    </message>
    <message>
        <source>Verificar</source>
        <translation>Verificar</translation>
    </message>
</context>
<context>
    <name>TwoStepVerificationSection</name>
    <message>
        <source>Activada</source>
        <translation>Ativada</translation>
    </message>
    <message>
        <source>Desactivada</source>
        <translation>Desativada</translation>
    </message>
    <message>
        <source>Cada vez que inicies sesión te pedimos, además de tu contraseña, el código de 6 dígitos de tu app de autenticación.</source>
        <translation>A cada login pedimos, além da sua senha, o código de 6 dígitos do seu app de autenticação.</translation>
    </message>
    <message>
        <source>Sumá un segundo paso al iniciar sesión: además de tu contraseña, te vamos a pedir un código de 6 dígitos de una app de autenticación (Duo Mobile, Google Authenticator o Microsoft Authenticator). Recomendado para administradores e instructores.</source>
        <translation>Adicione uma segunda etapa ao login: além da sua senha, pediremos um código de 6 dígitos de um app de autenticação (Duo Mobile, Google Authenticator ou Microsoft Authenticator). Recomendado para administradores e instrutores.</translation>
    </message>
    <message>
        <source>Desactivar</source>
        <translation>Desativar</translation>
    </message>
    <message>
        <source>Activar</source>
        <translation>Ativar</translation>
    </message>
    <message>
        <source>¿Desactivar la verificación en dos pasos?</source>
        <translation>Desativar a verificação em duas etapas?</translation>
    </message>
    <message>
        <source>Tu cuenta va a quedar protegida solo con la contraseña. Para confirmar te vamos a pedir un código de tu app de autenticación.</source>
        <translation>Sua conta ficará protegida apenas pela senha. Para confirmar, pediremos um código do seu app de autenticação.</translation>
    </message>
    <message>
        <source>Confirmá con tu código</source>
        <translation>Confirme com o seu código</translation>
    </message>
    <message>
        <source>Ingresá el código de 6 dígitos que muestra tu app de autenticación para desactivar la verificación en dos pasos.</source>
        <translation>Informe o código de 6 dígitos que o seu app de autenticação mostra para desativar a verificação em duas etapas.</translation>
    </message>
</context>
<context>
    <name>TwoStepVerificationSectionState</name>
    <message>
        <source>No se pudo generar el código QR. Probá de nuevo.</source>
        <translation>Não foi possível gerar o código QR. Tente de novo.</translation>
    </message>
    <message>
        <source>Listo: la verificación en dos pasos quedó activada. La próxima vez que inicies sesión te vamos a pedir el código de tu app.</source>
        <translation>Pronto: a verificação em duas etapas está ativada. No próximo login, pediremos o código do seu app.</translation>
    </message>
    <message>
        <source>La verificación en dos pasos quedó desactivada.</source>
        <translation>A verificação em duas etapas foi desativada.</translation>
    </message>
</context>
</TS>
