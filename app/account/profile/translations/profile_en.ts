<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>AppearanceCard</name>
    <message>
        <source>antes del amanecer</source>
        <translation>before dawn</translation>
    </message>
    <message>
        <source>amanecer</source>
        <translation>sunrise</translation>
    </message>
    <message>
        <source>día</source>
        <translation>day</translation>
    </message>
    <message>
        <source>atardecer</source>
        <translation>afternoon</translation>
    </message>
    <message>
        <source>puesta del sol</source>
        <translation>sunset</translation>
    </message>
    <message>
        <source>noche</source>
        <translation>night</translation>
    </message>
    <message>
        <source>Personalización</source>
        <translation>Appearance</translation>
    </message>
    <message>
        <source>Tema</source>
        <translation>Theme</translation>
    </message>
    <message>
        <source>Claro</source>
        <translation>Light</translation>
    </message>
    <message>
        <source>Oscuro</source>
        <translation>Dark</translation>
    </message>
    <message>
        <source>Automático</source>
        <translation>Automatic</translation>
    </message>
    <message>
        <source>Automático: el fondo y el color de énfasis cambian solos según la hora del día.</source>
        <translation>Automatic: the background and the accent colour follow the time of day.</translation>
    </message>
    <message>
        <source>Ahora: %1.</source>
        <translation>Now: %1.</translation>
    </message>
    <message>
        <source>Color de acento</source>
        <translation>Accent colour</translation>
    </message>
    <message>
        <source>En modo Automático el color de énfasis lo pone la hora del día. El que elijas acá vuelve al pasar a Claro u Oscuro.</source>
        <translation>In Automatic mode the time of day sets the accent colour. The one you choose here returns with Light or Dark.</translation>
    </message>
    <message>
        <source>Se aplica como color primario en toda la app. Dejá el predeterminado (rosa en claro, amarillo en oscuro) o elegí uno de los siguientes.</source>
        <translation>Used as the main colour of the whole app. Leave the default (pink in light, yellow in dark) or choose one of these.</translation>
    </message>
    <message>
        <source>Usar el color del tema</source>
        <translation>Use the theme&apos;s colour</translation>
    </message>
    <message>
        <source>Rosa viejo</source>
        <translation>Old rose</translation>
    </message>
    <message>
        <source>Amarillo cálido</source>
        <translation>Warm yellow</translation>
    </message>
    <message>
        <source>Verde oliva</source>
        <translation>Olive green</translation>
    </message>
    <message>
        <source>Azul acero</source>
        <translation>Steel blue</translation>
    </message>
    <message>
        <source>Coral</source>
        <translation>Coral</translation>
    </message>
    <message>
        <source>Violeta suave</source>
        <translation>Soft violet</translation>
    </message>
    <message>
        <source>Azul eléctrico</source>
        <translation>Electric blue</translation>
    </message>
</context>
<context>
    <name>BadgeTile</name>
    <message>
        <source>Imagen para el tema claro</source>
        <translation>Image for the light theme</translation>
    </message>
    <message>
        <source>Imagen para el tema oscuro</source>
        <translation>Image for the dark theme</translation>
    </message>
    <message>
        <source>Quitar versión oscura</source>
        <translation>Remove dark version</translation>
    </message>
    <message>
        <source>Descripción</source>
        <translation>Description</translation>
    </message>
    <message>
        <source>Destacado: es el que se ve en la ficha del curso</source>
        <translation>Featured: the one shown on the course&apos;s page</translation>
    </message>
    <message>
        <source>Destacar: mostrar este en la ficha del curso</source>
        <translation>Feature: show this one on the course&apos;s page</translation>
    </message>
    <message>
        <source>Mover a la izquierda</source>
        <translation>Move left</translation>
    </message>
    <message>
        <source>Mover a la derecha</source>
        <translation>Move right</translation>
    </message>
    <message>
        <source>Quitar badge</source>
        <translation>Remove badge</translation>
    </message>
</context>
<context>
    <name>ForumNoticeEmailPanel</name>
    <message>
        <source>Avisos por email</source>
        <translation>Email notifications</translation>
    </message>
    <message>
        <source>Te escribimos cuando alguien responde en tus foros.</source>
        <translation>We write to you when somebody answers in your forums.</translation>
    </message>
    <message>
        <source>Recibirlos en otro email</source>
        <translation>Receive them at another address</translation>
    </message>
    <message>
        <source>Enviar código</source>
        <translation>Send code</translation>
    </message>
    <message>
        <source>Usar el de mi cuenta</source>
        <translation>Use my account&apos;s</translation>
    </message>
    <message>
        <source>Si lo dejás vacío, llegan a %1.</source>
        <translation>If you leave it empty, they go to %1.</translation>
    </message>
    <message>
        <source>Te mandamos un código de 6 dígitos a %1.</source>
        <translation>We sent a 6-digit code to %1.</translation>
    </message>
    <message>
        <source>Código</source>
        <translation>Code</translation>
    </message>
    <message>
        <source>Confirmar</source>
        <translation>Confirm</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>Cancel</translation>
    </message>
    <message>
        <source>Reintentar</source>
        <translation>Try again</translation>
    </message>
</context>
<context>
    <name>ForumNoticeEmailPanelState</name>
    <message>
        <source>Escribí un email válido.</source>
        <translation>Write a valid email address.</translation>
    </message>
    <message>
        <source>El código no es correcto. Son los 6 dígitos que te mandamos.</source>
        <translation>The code isn&apos;t right. It&apos;s the 6 digits we sent you.</translation>
    </message>
    <message>
        <source>Preferencias guardadas.</source>
        <translation>Preferences saved.</translation>
    </message>
    <message>
        <source>Pediste varios códigos seguidos. Esperá un momento y probá de nuevo.</source>
        <translation>You have asked for several codes in a row. Wait a moment and try again.</translation>
    </message>
    <message>
        <source>El código venció. Pedí uno nuevo.</source>
        <translation>The code has expired. Ask for a new one.</translation>
    </message>
    <message>
        <source>No se pudo enviar el código. Probá de nuevo.</source>
        <translation>The code couldn&apos;t be sent. Try again.</translation>
    </message>
</context>
<context>
    <name>InstructorNamePreview</name>
    <message>
        <source>Tu nombre</source>
        <translation>Your name</translation>
    </message>
    <message numerus="yes">
        <source>%n videos</source>
        <translation>
            <numerusform>%n video</numerusform>
            <numerusform>%n videos</numerusform>
        </translation>
    </message>
</context>
<context>
    <name>InstructorProfileEditorState</name>
    <message>
        <source>Elegí la imagen del badge</source>
        <translation>Choose the badge&apos;s image</translation>
    </message>
    <message>
        <source>Imágenes</source>
        <translation>Images</translation>
    </message>
    <message>
        <source>No se pudo guardar: %1</source>
        <translation>It couldn&apos;t be saved: %1</translation>
    </message>
    <message>
        <source>No se pudo abrir tu perfil. Probá de nuevo.</source>
        <translation>Your profile couldn&apos;t be opened. Try again.</translation>
    </message>
</context>
<context>
    <name>InstructorPublicProfileEditor</name>
    <message>
        <source>Guardado. El título de la ventana queda pendiente hasta que lo verifiquemos; mientras tanto se ve sin la tilde.</source>
        <translation>Saved. The window title stays pending until we verify it; until then it shows without the tick.</translation>
    </message>
    <message>
        <source>Guardado. Así lo ven los alumnos en la ficha de tus cursos.</source>
        <translation>Saved. This is how students see it on your courses&apos; pages.</translation>
    </message>
    <message>
        <source>No se pudo cargar tu perfil de instructor</source>
        <translation>Your instructor profile couldn&apos;t be loaded</translation>
    </message>
    <message>
        <source>Lo que cargues acá se ve en la ficha de tus cursos: tu foto, tus títulos y tus badges. &quot;Ver perfil&quot; muestra todo.</source>
        <translation>What you fill in here shows on your courses&apos; pages: your photo, titles and badges. &quot;View profile&quot; shows everything.</translation>
    </message>
    <message>
        <source>Título de grado</source>
        <translation>Degree</translation>
    </message>
    <message>
        <source>Ej.: Arquitecto, Ingeniero civil</source>
        <translation>E.g. Architect, Civil engineer</translation>
    </message>
    <message>
        <source>Título de instructor</source>
        <translation>Instructor title</translation>
    </message>
    <message>
        <source>Matrícula de instructor</source>
        <translation>Instructor licence</translation>
    </message>
    <message>
        <source>Ej.: MI N° 12345</source>
        <translation>E.g. MI No. 12345</translation>
    </message>
    <message>
        <source>Cómo se ve tu nombre en la ventana del curso</source>
        <translation>How your name looks in the course window</translation>
    </message>
    <message>
        <source>Un título corto debajo de tu nombre en el encabezado de la ventana del curso, de hasta 60 caracteres. La tilde de verificado la agrega la plataforma después de revisarlo. Si lo cambiás, vuelve a revisión.</source>
        <translation>A short title under your name at the top of the course window, up to 60 characters. The platform adds the verified tick after reviewing it. Changing it sends it back to review.</translation>
    </message>
    <message>
        <source>Título en la ventana del curso</source>
        <translation>Title in the course window</translation>
    </message>
    <message>
        <source>Sin guardar: al guardar queda pendiente de verificación.</source>
        <translation>Not saved: once saved it waits for verification.</translation>
    </message>
    <message>
        <source>Verificado.</source>
        <translation>Verified.</translation>
    </message>
    <message>
        <source>No verificado: no se muestra en la ventana.</source>
        <translation>Not verified: it isn&apos;t shown in the window.</translation>
    </message>
    <message>
        <source>Pendiente de verificación: se ve sin la tilde.</source>
        <translation>Waiting for verification: it shows without the tick.</translation>
    </message>
    <message>
        <source>Tu @usuario</source>
        <translation>Your @handle</translation>
    </message>
    <message>
        <source>Aparece debajo de tu nombre en la ficha de tus cursos y en la ventana del curso; tocándolo, el alumno entra a tu perfil. De 3 a 30 caracteres: letras minúsculas, números, punto o guion bajo.</source>
        <translation>It appears under your name on your courses&apos; pages and in the course window; students who click it get to your profile. 3 to 30 characters: lower-case letters, digits, dots or underscores.</translation>
    </message>
    <message>
        <source>Redes sociales</source>
        <translation>Social media</translation>
    </message>
    <message>
        <source>Escribí solo tu usuario de cada red (el comienzo del enlace ya está puesto); también podés pegar el enlace entero. Las que cargues aparecen en tu perfil; las vacías no se muestran.</source>
        <translation>Enter only your user name on each network (the start of the link is already there); you can also paste the whole link. The ones you fill in appear on your profile; empty ones aren&apos;t shown.</translation>
    </message>
    <message>
        <source>Badges de reconocimiento (hasta 10)</source>
        <translation>Recognition badges (up to 10)</translation>
    </message>
    <message>
        <source>Agregar badge</source>
        <translation>Add badge</translation>
    </message>
    <message>
        <source>Describí tu experiencia</source>
        <translation>Describe your experience</translation>
    </message>
    <message>
        <source>Tu trayectoria, proyectos, empresas, lo que quieras publicar.</source>
        <translation>Your career, projects, companies: whatever you want to publish.</translation>
    </message>
    <message>
        <source>Guardar perfil de instructor</source>
        <translation>Save instructor profile</translation>
    </message>
    <message>
        <source>Ver cómo lo ven los alumnos</source>
        <translation>See it as students do</translation>
    </message>
    <message>
        <source>Ej.: Autodesk Certified Instructor</source>
        <translation>E.g. Autodesk Certified Instructor</translation>
    </message>
    <message>
        <source>Ej.: ACI Platinum (Autodesk)</source>
        <translation>E.g. ACI Platinum (Autodesk)</translation>
    </message>
    <message>
        <source>PNG cuadrado, 300 × 300 sugerido (Credly, Autodesk, o el logo de tu certificación). Debajo, una descripción corta. Podés sumar una versión para modo oscuro: si no la cargás, se usa la clara en los dos temas. Con las flechas definís el orden. En la ficha del curso se ve solo el destacado (la estrella); todos aparecen en &quot;Ver perfil&quot;.</source>
        <translation>Square PNG, ideally 300 × 300, with a short description below (Credly, Autodesk, or your certification&apos;s logo). You can add a version for dark mode; without one the light version serves both themes. The arrows set the order. The course&apos;s page shows only the featured one (the star); all of them appear in &quot;View profile&quot;.</translation>
    </message>
    <message>
        <source>Sitio web</source>
        <translation>Website</translation>
    </message>
    <message>
        <source>tu-usuario</source>
        <translation>your-name</translation>
    </message>
</context>
<context>
    <name>PersonalDataDialog</name>
    <message>
        <source>Editar datos personales</source>
        <translation>Edit personal data</translation>
    </message>
    <message>
        <source>Guardar</source>
        <translation>Save</translation>
    </message>
    <message>
        <source>Nombre</source>
        <translation>First name</translation>
    </message>
    <message>
        <source>Apellido</source>
        <translation>Last name</translation>
    </message>
    <message>
        <source>Teléfono</source>
        <translation>Phone</translation>
    </message>
    <message>
        <source>Email</source>
        <translation>Email</translation>
    </message>
</context>
<context>
    <name>PersonalDataDialogState</name>
    <message>
        <source>No se pudieron cargar tus datos: %1</source>
        <translation>Your data couldn&apos;t be loaded: %1</translation>
    </message>
    <message>
        <source>El nombre es obligatorio.</source>
        <translation>The first name is required.</translation>
    </message>
    <message>
        <source>El apellido es obligatorio.</source>
        <translation>The last name is required.</translation>
    </message>
    <message>
        <source>No hay sesión activa.</source>
        <translation>You aren&apos;t signed in.</translation>
    </message>
    <message>
        <source>guardar tus datos</source>
        <translation>save your details</translation>
    </message>
    <message>
        <source>No se pudo guardar: %1</source>
        <translation>It couldn&apos;t be saved: %1</translation>
    </message>
</context>
<context>
    <name>PlanBadge</name>
    <message>
        <source>Sin plan</source>
        <translation>No plan</translation>
    </message>
</context>
<context>
    <name>ProfileCard</name>
    <message>
        <source>Cambiar foto</source>
        <translation>Change photo</translation>
    </message>
    <message>
        <source>Subir foto</source>
        <translation>Upload photo</translation>
    </message>
    <message>
        <source>Quitar</source>
        <translation>Remove</translation>
    </message>
    <message>
        <source>Quitar foto</source>
        <translation>Remove photo</translation>
    </message>
    <message>
        <source>Sin completar</source>
        <translation>Not filled in</translation>
    </message>
    <message>
        <source>Email</source>
        <translation>Email</translation>
    </message>
    <message>
        <source>Teléfono</source>
        <translation>Phone</translation>
    </message>
    <message>
        <source>Miembro desde</source>
        <translation>Member since</translation>
    </message>
    <message>
        <source>Editar perfil</source>
        <translation>Edit profile</translation>
    </message>
</context>
<context>
    <name>ProfileImages</name>
    <message>
        <source>No se pudo guardar la imagen (%1).</source>
        <translation>The image couldn&apos;t be saved (%1).</translation>
    </message>
    <message>
        <source>Iniciá sesión de nuevo.</source>
        <translation>Sign in again.</translation>
    </message>
    <message>
        <source>La imagen es demasiado grande. Elegí una más liviana.</source>
        <translation>The image is too large. Choose a smaller one.</translation>
    </message>
    <message>
        <source>No se pudo subir la imagen. Revisá tu conexión o elegí una más liviana.</source>
        <translation>The image couldn&apos;t be uploaded. Check your connection or choose a smaller one.</translation>
    </message>
</context>
<context>
    <name>ProfilePage</name>
    <message>
        <source>Perfil actualizado.</source>
        <translation>Profile updated.</translation>
    </message>
    <message>
        <source>No se pudo cargar tu perfil</source>
        <translation>Your profile couldn&apos;t be loaded</translation>
    </message>
    <message>
        <source>Puede que estos datos no estén al día</source>
        <translation>This may be out of date</translation>
    </message>
    <message>
        <source>Información personal</source>
        <translation>Personal information</translation>
    </message>
    <message>
        <source>Nombre completo</source>
        <translation>Full name</translation>
    </message>
    <message>
        <source>Email</source>
        <translation>Email</translation>
    </message>
    <message>
        <source>Teléfono</source>
        <translation>Phone</translation>
    </message>
    <message>
        <source>Perfil de instructor</source>
        <translation>Instructor profile</translation>
    </message>
    <message>
        <source>Verificación en dos pasos</source>
        <translation>Two-step verification</translation>
    </message>
    <message>
        <source>Idioma</source>
        <translation>Language</translation>
    </message>
    <message>
        <source>Cuenta operadora de la plataforma</source>
        <translation>Platform operator account</translation>
    </message>
    <message>
        <source>Notificaciones</source>
        <translation>Notifications</translation>
    </message>
    <message>
        <source>Notificaciones por email</source>
        <translation>Email notifications</translation>
    </message>
    <message>
        <source>Recibir actualizaciones por correo</source>
        <translation>Receive updates by email</translation>
    </message>
    <message>
        <source>Recordatorios de clases</source>
        <translation>Class reminders</translation>
    </message>
    <message>
        <source>Notificaciones antes de clases en vivo</source>
        <translation>Notifications before live classes</translation>
    </message>
    <message>
        <source>Si sos docente o instructor y querés crear contenido de tu autoría</source>
        <translation>If you teach and want to create your own content</translation>
    </message>
    <message>
        <source>Convertirte en instructor</source>
        <translation>Become an instructor</translation>
    </message>
    <message>
        <source>Cerrar sesión</source>
        <translation>Sign out</translation>
    </message>
    <message>
        <source>Avisos del foro</source>
        <translation>Forum notifications</translation>
    </message>
    <message>
        <source>Mi perfil</source>
        <translation>My profile</translation>
    </message>
    <message>
        <source>Estas opciones todavía no cambian lo que recibís: van a funcionar más adelante.</source>
        <translation>These options don&apos;t change what you receive yet: they will work later on.</translation>
    </message>
</context>
<context>
    <name>ProfilePageState</name>
    <message>
        <source>Imágenes</source>
        <translation>Images</translation>
    </message>
    <message>
        <source>Elegí tu foto</source>
        <translation>Choose your photo</translation>
    </message>
</context>
<context>
    <name>ProfilePhoto</name>
    <message>
        <source>Cambiar foto</source>
        <translation>Change photo</translation>
    </message>
</context>
<context>
    <name>ReadOnlyField</name>
    <message>
        <source>Sin completar</source>
        <translation>Not filled in</translation>
    </message>
</context>
<context>
    <name>RolesCard</name>
    <message>
        <source>Mis roles</source>
        <translation>My roles</translation>
    </message>
    <message>
        <source>Convertirte en instructor</source>
        <translation>Become an instructor</translation>
    </message>
    <message>
        <source>Vas a ir al formulario de alta de instructor. ¿Continuar?</source>
        <translation>You are about to open the instructor registration form. Continue?</translation>
    </message>
    <message>
        <source>Continuar</source>
        <translation>Continue</translation>
    </message>
    <message>
        <source>Crear tu institución</source>
        <translation>Create your institution</translation>
    </message>
    <message>
        <source>Vas a iniciar el registro de tu institución. ¿Continuar?</source>
        <translation>You are about to register your institution. Continue?</translation>
    </message>
    <message>
        <source>Institución pendiente de plan</source>
        <translation>Institution without a plan</translation>
    </message>
    <message>
        <source>Ya tenés una institución sin plan activo (%1). Para abrir otra institución, primero activá el plan de la existente.</source>
        <translation>You already have an institution without an active plan (%1). To open another one, activate that one&apos;s plan first.</translation>
    </message>
    <message>
        <source>Entendido</source>
        <translation>Got it</translation>
    </message>
    <message>
        <source>Tu usuario puede tener distintos roles con funciones diferentes. Activá o desactivá cada uno: un rol desactivado deja de aparecer en el selector del encabezado. Siempre tenés que mantener al menos un rol activo.</source>
        <translation>You can have several roles, each with its own functions. Turn each one on or off: a role that is off no longer appears in the selector at the top. At least one role must always stay on.</translation>
    </message>
    <message>
        <source>Rol personal</source>
        <translation>Personal role</translation>
    </message>
    <message>
        <source>Vas a poder activar este rol cuando tengas un curso.</source>
        <translation>You can turn this role on once you have a course.</translation>
    </message>
    <message>
        <source>Administrar otra institución</source>
        <translation>Manage another institution</translation>
    </message>
    <message>
        <source>Rol predeterminado</source>
        <translation>Default role</translation>
    </message>
    <message>
        <source>El rol con el que entrás al iniciar sesión.</source>
        <translation>The role you start in when you sign in.</translation>
    </message>
    <message>
        <source>Elegí un rol</source>
        <translation>Choose a role</translation>
    </message>
</context>
<context>
    <name>RolesCardState</name>
    <message>
        <source>No podés desactivar tu rol actual.</source>
        <translation>You can&apos;t turn off the role you are using.</translation>
    </message>
    <message>
        <source>No podés desactivar tu último rol activo.</source>
        <translation>You can&apos;t turn off your last active role.</translation>
    </message>
    <message>
        <source>No se pudo actualizar el rol: %1</source>
        <translation>The role couldn&apos;t be changed: %1</translation>
    </message>
    <message>
        <source>actualizar el rol %1</source>
        <translation>change the role %1</translation>
    </message>
    <message>
        <source>guardar el rol predeterminado</source>
        <translation>save the default role</translation>
    </message>
    <message>
        <source>No se pudo actualizar el rol predeterminado: %1</source>
        <translation>The default role couldn&apos;t be changed: %1</translation>
    </message>
    <message>
        <source>Tu rol predeterminado pasó a %1.</source>
        <translation>Your default role is now %1.</translation>
    </message>
</context>
<context>
    <name>TextSizeCard</name>
    <message>
        <source>Tamaño de texto</source>
        <translation>Text size</translation>
    </message>
    <message>
        <source>Pequeño</source>
        <translation>Small</translation>
    </message>
    <message>
        <source>Mediano</source>
        <translation>Medium</translation>
    </message>
    <message>
        <source>Grande</source>
        <translation>Large</translation>
    </message>
</context>
</TS>
