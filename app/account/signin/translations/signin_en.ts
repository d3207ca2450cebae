<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>BrowserReturn</name>
    <message>
        <source>Aprender y enseñar, a tu ritmo</source>
        <translation>Learn and teach, at your own pace</translation>
    </message>
    <message>
        <source>Inicio de sesión exitoso</source>
        <translation>You are signed in</translation>
    </message>
    <message>
        <source>No se completó el inicio de sesión</source>
        <translation>The sign-in wasn&apos;t completed</translation>
    </message>
    <message>
        <source>Ya podés cerrar esta ventana y volver a Tavello.</source>
        <translation>You can close this window and go back to Tavello.</translation>
    </message>
    <message>
        <source>No se pudo abrir el navegador</source>
        <translation>The browser couldn&apos;t be opened</translation>
    </message>
    <message>
        <source>Tiempo agotado. Intentá de nuevo.</source>
        <translation>Time is up. Try again.</translation>
    </message>
    <message>
        <source>No se recibió código de autorización</source>
        <translation>No authorisation code arrived</translation>
    </message>
    <message>
        <source>En el navegador no se dio permiso para iniciar sesión.</source>
        <translation>Permission to sign in wasn&apos;t given in the browser.</translation>
    </message>
</context>
<context>
    <name>CaptchaCheck</name>
    <message>
        <source>Reintentar</source>
        <translation>Try again</translation>
    </message>
</context>
<context>
    <name>CaptchaCheckState</name>
    <message>
        <source>No se pudo verificar. Revisá tu conexión e intentá de nuevo.</source>
        <translation>The check failed. Look at your connection and try again.</translation>
    </message>
    <message>
        <source>La verificación venció. Intentá de nuevo.</source>
        <translation>The check has expired. Try again.</translation>
    </message>
</context>
<context>
    <name>CaptchaDialog</name>
    <message>
        <source>Verificación de seguridad</source>
        <translation>Security check</translation>
    </message>
    <message>
        <source>Un segundo: comprobamos que no sos un robot.</source>
        <translation>One second: we are checking that you aren&apos;t a robot.</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>Cancel</translation>
    </message>
</context>
<context>
    <name>PasswordSignInDialog</name>
    <message>
        <source>Iniciar sesión</source>
        <translation>Sign in</translation>
    </message>
    <message>
        <source>Contraseña</source>
        <translation>Password</translation>
    </message>
    <message>
        <source>Recordarme</source>
        <translation>Remember me</translation>
    </message>
    <message>
        <source>¿Olvidaste tu contraseña?</source>
        <translation>Forgot your password?</translation>
    </message>
    <message>
        <source>Un segundo: comprobamos que no sos un robot.</source>
        <translation>One second: we are checking that you aren&apos;t a robot.</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>Cancel</translation>
    </message>
</context>
<context>
    <name>PasswordSignInDialogState</name>
    <message>
        <source>No se pudo completar la verificación de seguridad. Intentá de nuevo.</source>
        <translation>The security check couldn&apos;t be completed. Try again.</translation>
    </message>
    <message>
        <source>Email o contraseña incorrectos.</source>
        <translation>Wrong email or password.</translation>
    </message>
</context>
<context>
    <name>SignInScreen</name>
    <message>
        <source>Continuar</source>
        <translation>Continue</translation>
    </message>
    <message>
        <source>Continuar con Google</source>
        <translation>Continue with Google</translation>
    </message>
    <message>
        <source>Continuar con Apple</source>
        <translation>Continue with Apple</translation>
    </message>
    <message>
        <source>o</source>
        <translation>or</translation>
    </message>
    <message>
        <source>nombre@ejemplo.com</source>
        <translation>name@example.com</translation>
    </message>
    <message>
        <source>Terminá de ingresar en tu navegador. Te esperamos acá.</source>
        <translation>Finish signing in in your browser. We&apos;ll wait here.</translation>
    </message>
    <message>
        <source>Iniciar sesión</source>
        <translation>Sign in</translation>
    </message>
    <message>
        <source>Al continuar, aceptás los Términos de uso y la Política de monitoreo y protección de contenido de Tavello.</source>
        <translation>By continuing, you accept Tavello&apos;s Terms of Use and its Policy on Monitoring and Content Protection.</translation>
    </message>
    <message>
        <source>Crear cuenta</source>
        <translation>Create account</translation>
    </message>
    <message>
        <source>Email</source>
        <translation>Email</translation>
    </message>
</context>
<context>
    <name>SignInScreenState</name>
    <message>
        <source>Escribí un email válido, como nombre@ejemplo.com.</source>
        <translation>Enter a valid email, such as name@example.com.</translation>
    </message>
    <message>
        <source>No se pudo completar el inicio de sesión</source>
        <translation>The sign-in couldn&apos;t be completed</translation>
    </message>
</context>
</TS>
