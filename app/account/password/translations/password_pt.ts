<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>MailedCode</name>
    <message>
        <source>El código no es válido o expiró.</source>
        <translation>O código não é válido ou expirou.</translation>
    </message>
    <message>
        <source>Tu cuenta ya puede estar activada: volvé al inicio de sesión y entrá con tu contraseña.</source>
        <translation>Sua conta já pode estar ativada: volte ao login e entre com sua senha.</translation>
    </message>
    <message>
        <source>Ese código ya se usó cuando se cortó la conexión. Tocá &quot;Reenviar código&quot; y usá el nuevo.</source>
        <translation>Esse código já foi usado quando a conexão caiu. Toque em &quot;Reenviar código&quot; e use o novo.</translation>
    </message>
</context>
<context>
    <name>MailedCodeField</name>
    <message>
        <source>Código de 8 dígitos</source>
        <translation>Código de 8 dígitos</translation>
    </message>
</context>
<context>
    <name>NewPasswordFields</name>
    <message>
        <source>Nueva contraseña</source>
        <translation>Nova senha</translation>
    </message>
    <message>
        <source>Repetir contraseña</source>
        <translation>Repetir senha</translation>
    </message>
</context>
<context>
    <name>NewPasswordState</name>
    <message>
        <source>La contraseña nueva tiene que ser distinta de la temporal.</source>
        <translation>A nova senha precisa ser diferente da temporária.</translation>
    </message>
    <message>
        <source>Esa contraseña es débil o apareció en filtraciones conocidas. Elegí otra.</source>
        <translation>Essa senha é fraca ou apareceu em vazamentos conhecidos. Escolha outra.</translation>
    </message>
    <message>
        <source>Por seguridad, cerrá sesión y volvé a entrar para elegir tu contraseña.</source>
        <translation>Por segurança, saia e entre de novo para escolher sua senha.</translation>
    </message>
    <message>
        <source>No se pudo guardar la contraseña. Probá de nuevo.</source>
        <translation>Não foi possível salvar a senha. Tente de novo.</translation>
    </message>
    <message>
        <source>La contraseña no cumple con los requisitos.</source>
        <translation>A senha não atende aos requisitos.</translation>
    </message>
    <message>
        <source>Las contraseñas no coinciden</source>
        <translation>As senhas não coincidem</translation>
    </message>
    <message>
        <source>Para cambiar la contraseña necesitás el código de tu app de autenticación.</source>
        <translation>Para alterar a senha, você precisa do código do seu app de autenticação.</translation>
    </message>
</context>
<context>
    <name>PasswordRecoveryWizard</name>
    <message>
        <source>Recuperar contraseña</source>
        <translation>Recuperar senha</translation>
    </message>
    <message>
        <source>Paso %1 de 3</source>
        <translation>Etapa %1 de 3</translation>
    </message>
    <message>
        <source>Volver al inicio de sesión</source>
        <translation>Voltar ao login</translation>
    </message>
    <message>
        <source>Ingresá tu email y te mandamos un código de 8 dígitos para crear una contraseña nueva.</source>
        <translation>Informe seu e-mail e enviaremos um código de 8 dígitos para criar uma nova senha.</translation>
    </message>
    <message>
        <source>Email</source>
        <translation>E-mail</translation>
    </message>
    <message>
        <source>nombre@ejemplo.com</source>
        <translation>nome@exemplo.com</translation>
    </message>
    <message>
        <source>Enviar código</source>
        <translation>Enviar código</translation>
    </message>
    <message>
        <source>Si existe una cuenta con ese email, vas a recibir un código en los próximos minutos.</source>
        <translation>Se existir uma conta com esse e-mail, você receberá um código nos próximos minutos.</translation>
    </message>
    <message>
        <source>Verificar código</source>
        <translation>Verificar código</translation>
    </message>
    <message>
        <source>Reenviar código en %1s</source>
        <translation>Reenviar código em %1s</translation>
    </message>
    <message>
        <source>Reenviar código</source>
        <translation>Reenviar código</translation>
    </message>
    <message>
        <source>Guardar contraseña</source>
        <translation>Salvar senha</translation>
    </message>
</context>
<context>
    <name>PasswordRecoveryWizardState</name>
    <message>
        <source>Escribí un email válido, como nombre@ejemplo.com.</source>
        <translation>Digite um e-mail válido, como nome@exemplo.com.</translation>
    </message>
    <message>
        <source>No se pudo enviar el código. Probá de nuevo en unos minutos.</source>
        <translation>Não foi possível enviar o código. Tente de novo em alguns minutos.</translation>
    </message>
    <message>
        <source>No se pudo completar la verificación de seguridad. Intentá de nuevo.</source>
        <translation>Não foi possível concluir a verificação de segurança. Tente de novo.</translation>
    </message>
    <message>
        <source>No se pudo cambiar la contraseña. Probá con otra o intentá de nuevo en unos minutos.</source>
        <translation>Não foi possível alterar a senha. Tente outra ou tente de novo em alguns minutos.</translation>
    </message>
</context>
<context>
    <name>PasswordStepUpDialog</name>
    <message>
        <source>Verificación en dos pasos</source>
        <translation>Verificação em duas etapas</translation>
    </message>
    <message>
        <source>Tu cuenta tiene la verificación en dos pasos activada. Ingresá el código de tu app de autenticación para cambiar la contraseña.</source>
        <translation>Sua conta tem a verificação em duas etapas ativada. Informe o código do seu app de autenticação para alterar a senha.</translation>
    </message>
    <message>
        <source>Confirmar</source>
        <translation>Confirmar</translation>
    </message>
</context>
<context>
    <name>TemporaryPasswordChangeScreen</name>
    <message>
        <source>Elegí tu contraseña</source>
        <translation>Escolha sua senha</translation>
    </message>
    <message>
        <source>Tu cuenta se creó con una contraseña temporal. Para seguir, elegí una que solo sepas vos.</source>
        <translation>Sua conta foi criada com uma senha temporária. Para continuar, escolha uma que só você saiba.</translation>
    </message>
    <message>
        <source>Guardar contraseña</source>
        <translation>Salvar senha</translation>
    </message>
    <message>
        <source>Guardamos tu contraseña, pero todavía figura como temporal. Elegí otra.</source>
        <translation>Salvamos sua senha, mas ela ainda consta como temporária. Escolha outra.</translation>
    </message>
</context>
</TS>
