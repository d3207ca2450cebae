<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>BrowserReturn</name>
    <message>
        <source>Aprender y enseñar, a tu ritmo</source>
        <translation>Aprender e ensinar, no seu ritmo</translation>
    </message>
    <message>
        <source>Inicio de sesión exitoso</source>
        <translation>Login realizado</translation>
    </message>
    <message>
        <source>No se completó el inicio de sesión</source>
        <translation>O login não foi concluído</translation>
    </message>
    <message>
        <source>Ya podés cerrar esta ventana y volver a Tavello.</source>
        <translation>Você já pode fechar esta janela e voltar ao Tavello.</translation>
    </message>
    <message>
        <source>No se pudo abrir el navegador</source>
        <translation>Não foi possível abrir o navegador</translation>
    </message>
    <message>
        <source>Tiempo agotado. Intentá de nuevo.</source>
        <translation>O tempo acabou. Tente de novo.</translation>
    </message>
    <message>
        <source>No se recibió código de autorización</source>
        <translation>Nenhum código de autorização chegou</translation>
    </message>
    <message>
        <source>En el navegador no se dio permiso para iniciar sesión.</source>
        <translation>No navegador não foi dada permissão para entrar.</translation>
    </message>
</context>
<context>
    <name>CaptchaCheck</name>
    <message>
        <source>Reintentar</source>
        <translation>Tentar de novo</translation>
    </message>
</context>
<context>
    <name>CaptchaCheckState</name>
    <message>
        <source>No se pudo verificar. Revisá tu conexión e intentá de nuevo.</source>
        <translation>Não foi possível verificar. Confira sua conexão e tente de novo.</translation>
    </message>
    <message>
        <source>La verificación venció. Intentá de nuevo.</source>
        <translation>A verificação expirou. Tente de novo.</translation>
    </message>
</context>
<context>
    <name>CaptchaDialog</name>
    <message>
        <source>Verificación de seguridad</source>
        <translation>Verificação de segurança</translation>
    </message>
    <message>
        <source>Un segundo: comprobamos que no sos un robot.</source>
        <translation>Um segundo: estamos verificando que você não é um robô.</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>Cancelar</translation>
    </message>
</context>
<context>
    <name>PasswordSignInDialog</name>
    <message>
        <source>Iniciar sesión</source>
        <translation>Entrar</translation>
    </message>
    <message>
        <source>Contraseña</source>
        <translation>Senha</translation>
    </message>
    <message>
        <source>Recordarme</source>
        <translation>Lembrar de mim</translation>
    </message>
    <message>
        <source>¿Olvidaste tu contraseña?</source>
        <translation>Esqueceu a senha?</translation>
    </message>
    <message>
        <source>Un segundo: comprobamos que no sos un robot.</source>
        <translation>Um segundo: estamos verificando que você não é um robô.</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>Cancelar</translation>
    </message>
</context>
<context>
    <name>PasswordSignInDialogState</name>
    <message>
        <source>No se pudo completar la verificación de seguridad. Intentá de nuevo.</source>
        <translation>Não foi possível concluir a verificação de segurança. Tente de novo.</translation>
    </message>
    <message>
        <source>Email o contraseña incorrectos.</source>
        <translation>E-mail ou senha incorretos.</translation>
    </message>
</context>
<context>
    <name>SignInScreen</name>
    <message>
        <source>Continuar</source>
        <translation>Continuar</translation>
    </message>
    <message>
        <source>Continuar con Google</source>
        <translation>Continuar com o Google</translation>
    </message>
    <message>
        <source>Continuar con Apple</source>
        <translation>Continuar com a Apple</translation>
    </message>
    <message>
        <source>o</source>
        <translation>ou</translation>
    </message>
    <message>
        <source>nombre@ejemplo.com</source>
        <translation>nome@exemplo.com</translation>
    </message>
    <message>
        <source>Terminá de ingresar en tu navegador. Te esperamos acá.</source>
        <translation>Conclua o login no seu navegador. Esperamos por você aqui.</translation>
    </message>
    <message>
        <source>Iniciar sesión</source>
        <translation>Entrar</translation>
    </message>
    <message>
        <source>Al continuar, aceptás los Términos de uso y la Política de monitoreo y protección de contenido de Tavello.</source>
        <translation>Ao continuar, você aceita os Termos de uso e a Política de monitoramento e proteção de conteúdo do Tavello.</translation>
    </message>
    <message>
        <source>Crear cuenta</source>
        <translation>Criar conta</translation>
    </message>
    <message>
        <source>Email</source>
        <translation>E-mail</translation>
    </message>
</context>
<context>
    <name>SignInScreenState</name>
    <message>
        <source>Escribí un email válido, como nombre@ejemplo.com.</source>
        <translation>Digite um e-mail válido, como nome@exemplo.com.</translation>
    </message>
    <message>
        <source>No se pudo completar el inicio de sesión</source>
        <translation>Não foi possível concluir o login</translation>
    </message>
</context>
</TS>
