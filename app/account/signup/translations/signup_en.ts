<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>AccountBar</name>
    <message>
        <source>Volver</source>
        <translation>Back</translation>
    </message>
</context>
<context>
    <name>CountedTextArea</name>
    <message>
        <source>Mínimo %1 caracteres</source>
        <translation>At least %1 characters</translation>
    </message>
</context>
<context>
    <name>EmailVerificationScreen</name>
    <message>
        <source>Activá tu cuenta</source>
        <translation>Activate your account</translation>
    </message>
    <message>
        <source>Tu cuenta todavía no está activada. Ingresá el código que te llegó por email; si no lo tenés, pedí uno nuevo.</source>
        <translation>Your account isn&apos;t active yet. Enter the code that came by email; if you don&apos;t have it, ask for a new one.</translation>
    </message>
    <message>
        <source>Te enviamos un código a %1. Ingresalo para activar tu cuenta.</source>
        <translation>We sent a code to %1. Enter it to activate your account.</translation>
    </message>
    <message>
        <source>Verificar código</source>
        <translation>Verify code</translation>
    </message>
    <message>
        <source>Reenviar código en %1s</source>
        <translation>Resend code in %1s</translation>
    </message>
    <message>
        <source>Reenviar código</source>
        <translation>Resend code</translation>
    </message>
    <message>
        <source>Volver al inicio de sesión</source>
        <translation>Back to sign-in</translation>
    </message>
</context>
<context>
    <name>EmailVerificationScreenState</name>
    <message>
        <source>No se pudo enviar el código. Probá de nuevo en unos minutos.</source>
        <translation>The code couldn&apos;t be sent. Try again in a few minutes.</translation>
    </message>
</context>
<context>
    <name>InstitutionCreatedScreen</name>
    <message>
        <source>Tu organización quedó creada</source>
        <translation>Your organisation has been created</translation>
    </message>
    <message>
        <source>El equipo de Tavello se va a contactar con vos para activar el plan. Si no querés esperar, elegilo ahora en &quot;Plan de la institución&quot;.</source>
        <translation>The Tavello team will contact you to activate the plan. If you don&apos;t want to wait, choose it now in &quot;Institution plan&quot;.</translation>
    </message>
    <message>
        <source>Ir al panel</source>
        <translation>Go to the dashboard</translation>
    </message>
</context>
<context>
    <name>InstitutionSetupForm</name>
    <message>
        <source>Datos de tu organización</source>
        <translation>Your organisation&apos;s details</translation>
    </message>
    <message>
        <source>Con esto creamos tu institución y te dejamos a cargo.</source>
        <translation>We use this to create your institution and put you in charge.</translation>
    </message>
    <message>
        <source>Identidad</source>
        <translation>Identity</translation>
    </message>
    <message>
        <source>Nombre comercial</source>
        <translation>Trade name</translation>
    </message>
    <message>
        <source>Ej. Academia del Puerto</source>
        <translation>E.g. Harbour Academy</translation>
    </message>
    <message>
        <source>Razón social</source>
        <translation>Legal name</translation>
    </message>
    <message>
        <source>Ej. Academia del Puerto S.A.</source>
        <translation>E.g. Harbour Academy Ltd.</translation>
    </message>
    <message>
        <source>Si trabajás por tu cuenta, poné tu nombre completo.</source>
        <translation>If you work on your own, enter your full name.</translation>
    </message>
    <message>
        <source>ID fiscal</source>
        <translation>Tax ID</translation>
    </message>
    <message>
        <source>País</source>
        <translation>Country</translation>
    </message>
    <message>
        <source>Ej. Argentina</source>
        <translation>E.g. Argentina</translation>
    </message>
    <message>
        <source>Dirección</source>
        <translation>Address</translation>
    </message>
    <message>
        <source>Calle, número, ciudad</source>
        <translation>Street, number, city</translation>
    </message>
    <message>
        <source>Responsable</source>
        <translation>Representative</translation>
    </message>
    <message>
        <source>Nombre del responsable</source>
        <translation>Representative&apos;s name</translation>
    </message>
    <message>
        <source>Nombre y apellido</source>
        <translation>First and last name</translation>
    </message>
    <message>
        <source>ID del responsable</source>
        <translation>Representative&apos;s ID</translation>
    </message>
    <message>
        <source>DNI / Pasaporte</source>
        <translation>ID card / Passport</translation>
    </message>
    <message>
        <source>Contacto</source>
        <translation>Contact</translation>
    </message>
    <message>
        <source>Email de contacto</source>
        <translation>Contact email</translation>
    </message>
    <message>
        <source>contacto@ejemplo.com</source>
        <translation>contact@example.com</translation>
    </message>
    <message>
        <source>Teléfono</source>
        <translation>Phone</translation>
    </message>
    <message>
        <source>Sitio web (opcional)</source>
        <translation>Website (optional)</translation>
    </message>
    <message>
        <source>Leer los Términos de uso</source>
        <translation>Read the Terms of Use</translation>
    </message>
    <message>
        <source>Ahora no</source>
        <translation>Not now</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>Cancel</translation>
    </message>
    <message>
        <source>Crear organización</source>
        <translation>Create organisation</translation>
    </message>
    <message>
        <source>Podés completarlo después: tu cuenta queda creada y te lo volvemos a pedir al entrar.</source>
        <translation>You can complete this later: your account is created and we&apos;ll ask you again when you sign in.</translation>
    </message>
    <message>
        <source>https://ejemplo.com</source>
        <translation>https://example.com</translation>
    </message>
</context>
<context>
    <name>InstitutionSetupFormState</name>
    <message>
        <source>Declaro que puedo representar a esta institución y que, en su nombre, acepto los Términos de uso de la plataforma.</source>
        <translation>I declare that I may represent this institution and that, on its behalf, I accept the platform&apos;s Terms of Use.</translation>
    </message>
    <message>
        <source>El email no es válido.</source>
        <translation>The email isn&apos;t valid.</translation>
    </message>
    <message>
        <source>Ingresá el nombre comercial.</source>
        <translation>Enter the trade name.</translation>
    </message>
    <message>
        <source>Ingresá la razón social.</source>
        <translation>Enter the legal name.</translation>
    </message>
    <message>
        <source>Ingresá el ID fiscal.</source>
        <translation>Enter the tax ID.</translation>
    </message>
    <message>
        <source>Ingresá el país.</source>
        <translation>Enter the country.</translation>
    </message>
    <message>
        <source>Ingresá la dirección.</source>
        <translation>Enter the address.</translation>
    </message>
    <message>
        <source>Ingresá el nombre del responsable.</source>
        <translation>Enter the representative&apos;s name.</translation>
    </message>
    <message>
        <source>Ingresá el ID del responsable.</source>
        <translation>Enter the representative&apos;s ID.</translation>
    </message>
    <message>
        <source>Ingresá el email de contacto.</source>
        <translation>Enter the contact email.</translation>
    </message>
    <message>
        <source>Ingresá el teléfono.</source>
        <translation>Enter the phone number.</translation>
    </message>
    <message>
        <source>Para crear la organización tenés que aceptar los Términos de uso en su nombre.</source>
        <translation>To create the organisation you have to accept the Terms of Use on its behalf.</translation>
    </message>
    <message>
        <source>guardar tus datos</source>
        <translation>save your details</translation>
    </message>
</context>
<context>
    <name>InstructorAboutStep</name>
    <message>
        <source>Sobre vos</source>
        <translation>About you</translation>
    </message>
    <message>
        <source>Breve descripción de tu perfil profesional</source>
        <translation>A short description of your professional profile</translation>
    </message>
    <message>
        <source>Experiencia profesional</source>
        <translation>Professional experience</translation>
    </message>
    <message>
        <source>Detallá tu experiencia en los campos donde vas a crear contenido</source>
        <translation>Describe your experience in the fields you&apos;ll create content for</translation>
    </message>
</context>
<context>
    <name>InstructorExpertiseStep</name>
    <message>
        <source>Áreas de expertise</source>
        <translation>Areas of expertise</translation>
    </message>
    <message>
        <source>Seleccioná al menos una categoría.</source>
        <translation>Select at least one category.</translation>
    </message>
    <message>
        <source>Sub-áreas específicas</source>
        <translation>Specific sub-areas</translation>
    </message>
    <message>
        <source>Agregá sub-áreas específicas dentro de tus categorías (opcional). Ejemplos: &quot;BIM Revit&quot;, &quot;Gestión de Proyectos AEC&quot;, &quot;React&quot;.</source>
        <translation>Add specific sub-areas within your categories (optional). Examples: &quot;BIM Revit&quot;, &quot;AEC Project Management&quot;, &quot;React&quot;.</translation>
    </message>
    <message>
        <source>Agregar sub-área…</source>
        <translation>Add a sub-area…</translation>
    </message>
    <message>
        <source>Agregar</source>
        <translation>Add</translation>
    </message>
    <message>
        <source>%1/%2 sub-áreas</source>
        <translation>%1/%2 sub-areas</translation>
    </message>
</context>
<context>
    <name>InstructorRegistrationWizard</name>
    <message>
        <source>¿Seguro que querés cancelar?</source>
        <translation>Are you sure you want to cancel?</translation>
    </message>
    <message>
        <source>Perderás los datos ingresados.</source>
        <translation>You&apos;ll lose what you have entered.</translation>
    </message>
    <message>
        <source>Sí, cancelar</source>
        <translation>Yes, cancel</translation>
    </message>
    <message>
        <source>No, seguir</source>
        <translation>No, go on</translation>
    </message>
    <message>
        <source>Registro de instructor</source>
        <translation>Instructor registration</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>Cancel</translation>
    </message>
    <message>
        <source>Atrás</source>
        <translation>Back</translation>
    </message>
    <message>
        <source>Confirmar y registrarme</source>
        <translation>Confirm and register</translation>
    </message>
    <message>
        <source>Siguiente</source>
        <translation>Next</translation>
    </message>
</context>
<context>
    <name>InstructorRegistrationWizardState</name>
    <message>
        <source>Arquitectura, Ingeniería y Construcción (AEC)</source>
        <translation>Architecture, Engineering and Construction (AEC)</translation>
    </message>
    <message>
        <source>Tecnología</source>
        <translation>Technology</translation>
    </message>
    <message>
        <source>Negocios y Finanzas</source>
        <translation>Business and Finance</translation>
    </message>
    <message>
        <source>Salud y Bienestar</source>
        <translation>Health and Wellbeing</translation>
    </message>
    <message>
        <source>Educación</source>
        <translation>Education</translation>
    </message>
    <message>
        <source>Arte y Diseño</source>
        <translation>Art and Design</translation>
    </message>
    <message>
        <source>Derecho</source>
        <translation>Law</translation>
    </message>
    <message>
        <source>Otros</source>
        <translation>Others</translation>
    </message>
    <message>
        <source>Confirmo que todo el contenido que cree en Tavello será de mi autoría. No subiré material protegido por derechos de autor de terceros sin la autorización correspondiente.</source>
        <translation>I confirm that all the content I create on Tavello will be my own work. I will not upload third parties&apos; copyrighted material without their permission.</translation>
    </message>
    <message>
        <source>Acepto los Términos de uso de Tavello.</source>
        <translation>I accept the Tavello Terms of Use.</translation>
    </message>
    <message>
        <source>No se pudo registrar: %1</source>
        <translation>The registration couldn&apos;t be completed: %1</translation>
    </message>
    <message>
        <source>No hay usuario autenticado.</source>
        <translation>Nobody is signed in.</translation>
    </message>
    <message>
        <source>no se pudo guardar tu declaración. Probá de nuevo.</source>
        <translation>we couldn&apos;t save your declaration. Try again.</translation>
    </message>
    <message>
        <source>No se pudo aceptar la invitación: sigue entre tus avisos.</source>
        <translation>The invitation couldn&apos;t be accepted: it is still among your notifications.</translation>
    </message>
</context>
<context>
    <name>InstructorSummaryStep</name>
    <message>
        <source>Resumen de tu registro</source>
        <translation>Summary of your registration</translation>
    </message>
    <message>
        <source>Bio</source>
        <translation>Bio</translation>
    </message>
    <message>
        <source>Experiencia</source>
        <translation>Experience</translation>
    </message>
    <message>
        <source>Categorías</source>
        <translation>Categories</translation>
    </message>
    <message>
        <source>Sub-áreas</source>
        <translation>Sub-areas</translation>
    </message>
    <message>
        <source>Leer los Términos de uso</source>
        <translation>Read the Terms of Use</translation>
    </message>
</context>
<context>
    <name>InstructorWelcomePage</name>
    <message>
        <source>¡Bienvenido como instructor!</source>
        <translation>Welcome as an instructor!</translation>
    </message>
    <message>
        <source>Ya formás parte del ecosistema de creadores de Tavello.</source>
        <translation>You are now part of Tavello&apos;s community of creators.</translation>
    </message>
    <message>
        <source>Desde el panel podés crear tus cursos, vincularte a una institución o crear la tuya.</source>
        <translation>From the dashboard you can create your courses, join an institution or create your own.</translation>
    </message>
    <message>
        <source>Ir al panel</source>
        <translation>Go to the dashboard</translation>
    </message>
</context>
<context>
    <name>InvitationNotice</name>
    <message>
        <source>Verificando invitación...</source>
        <translation>Checking the invitation...</translation>
    </message>
    <message>
        <source>Invitación de %1</source>
        <translation>Invitation from %1</translation>
    </message>
    <message>
        <source>La invitación no es válida o venció. Podés registrarte igual.</source>
        <translation>The invitation isn&apos;t valid or has expired. You can sign up all the same.</translation>
    </message>
</context>
<context>
    <name>Onboarding</name>
    <message>
        <source>guardar tu perfil</source>
        <translation>save your profile</translation>
    </message>
</context>
<context>
    <name>OnboardingChoicePage</name>
    <message>
        <source>¡Te damos la bienvenida!</source>
        <translation>Welcome!</translation>
    </message>
    <message>
        <source>Contanos qué te trae por acá y preparamos tu inicio.</source>
        <translation>Tell us what brings you here and we&apos;ll set things up for you.</translation>
    </message>
    <message>
        <source>Gratis</source>
        <translation>Free</translation>
    </message>
    <message>
        <source>Enseñá a tu ritmo</source>
        <translation>Teach at your own pace</translation>
    </message>
</context>
<context>
    <name>RoleChoice</name>
    <message>
        <source>Estudiante</source>
        <translation>Student</translation>
    </message>
    <message>
        <source>Quiero aprender: tomar cursos, practicar y obtener mis certificados.</source>
        <translation>I want to learn: take courses, practise and earn my certificates.</translation>
    </message>
    <message>
        <source>Instructor</source>
        <translation>Instructor</translation>
    </message>
    <message>
        <source>Quiero enseñar: crear mis cursos y acompañar a quienes los toman.</source>
        <translation>I want to teach: create my courses and support those who take them.</translation>
    </message>
    <message>
        <source>Institución</source>
        <translation>Institution</translation>
    </message>
    <message>
        <source>Academia, escuela o empresa</source>
        <translation>Academy, school or company</translation>
    </message>
    <message>
        <source>Quiero llevar mi organización: sus cursos, su equipo y sus estudiantes.</source>
        <translation>I want to run my organisation: its courses, its team and its students.</translation>
    </message>
    <message>
        <source>Para equipos</source>
        <translation>For teams</translation>
    </message>
    <message>
        <source>Continuar</source>
        <translation>Continue</translation>
    </message>
</context>
<context>
    <name>RoleChoicePage</name>
    <message>
        <source>¿Cómo querés usar Tavello?</source>
        <translation>How do you want to use Tavello?</translation>
    </message>
    <message>
        <source>Elegí por dónde empezar. Después podés sumar otros roles.</source>
        <translation>Choose where to start. You can add other roles later.</translation>
    </message>
    <message>
        <source>Empezá gratis</source>
        <translation>Start for free</translation>
    </message>
</context>
<context>
    <name>SignInLink</name>
    <message>
        <source>¿Ya tenés una cuenta?</source>
        <translation>Already have an account?</translation>
    </message>
    <message>
        <source>Iniciá sesión</source>
        <translation>Sign in</translation>
    </message>
</context>
<context>
    <name>SignUpScreen</name>
    <message>
        <source>Crear cuenta</source>
        <translation>Create account</translation>
    </message>
    <message>
        <source>Registrate para comenzar</source>
        <translation>Sign up to get started</translation>
    </message>
    <message>
        <source>Leí y acepto los %1.</source>
        <translation>I have read and accept the %1.</translation>
    </message>
    <message>
        <source>Términos de uso</source>
        <translation>Terms of Use</translation>
    </message>
    <message>
        <source>Leí la %1 y entiendo cómo se tratan mis datos.</source>
        <translation>I have read the %1 and understand how my data is handled.</translation>
    </message>
    <message>
        <source>Política de privacidad</source>
        <translation>Privacy Policy</translation>
    </message>
    <message>
        <source>Registrarse con Google</source>
        <translation>Sign up with Google</translation>
    </message>
    <message>
        <source>Registrarse con Apple</source>
        <translation>Sign up with Apple</translation>
    </message>
    <message>
        <source>Terminá de registrarte en tu navegador. Te esperamos acá.</source>
        <translation>Finish signing up in your browser. We&apos;ll be waiting here.</translation>
    </message>
    <message>
        <source>Para vincular la invitación de %1, registrate con %2.</source>
        <translation>To link the invitation from %1, sign up with %2.</translation>
    </message>
    <message>
        <source>o</source>
        <translation>or</translation>
    </message>
    <message>
        <source>Fecha de nacimiento</source>
        <translation>Date of birth</translation>
    </message>
    <message>
        <source>Tenés que ser mayor de 18 años para crear una cuenta.</source>
        <translation>You must be at least 18 years old to create an account.</translation>
    </message>
    <message>
        <source>nombre@ejemplo.com</source>
        <translation>name@example.com</translation>
    </message>
    <message>
        <source>Email de la invitación — no editable.</source>
        <translation>The invitation&apos;s email — can&apos;t be edited.</translation>
    </message>
    <message>
        <source>Contraseña</source>
        <translation>Password</translation>
    </message>
    <message>
        <source>Confirmar contraseña</source>
        <translation>Confirm password</translation>
    </message>
    <message>
        <source>Email</source>
        <translation>Email</translation>
    </message>
</context>
<context>
    <name>SignUpScreenState</name>
    <message>
        <source>Para crear la cuenta tenés que aceptar los Términos de uso y leer la Política de privacidad.</source>
        <translation>To create the account you have to accept the Terms of Use and read the Privacy Policy.</translation>
    </message>
    <message>
        <source>Completá todos los campos</source>
        <translation>Fill in all the fields</translation>
    </message>
    <message>
        <source>La contraseña no cumple con los requisitos.</source>
        <translation>The password doesn&apos;t meet the requirements.</translation>
    </message>
    <message>
        <source>Las contraseñas no coinciden</source>
        <translation>The passwords don&apos;t match</translation>
    </message>
    <message>
        <source>No se pudo completar el registro</source>
        <translation>The sign-up couldn&apos;t be completed</translation>
    </message>
    <message>
        <source>Ya hay una cuenta con este email: iniciá sesión.</source>
        <translation>There is already an account with this email: sign in.</translation>
    </message>
</context>
</TS>
