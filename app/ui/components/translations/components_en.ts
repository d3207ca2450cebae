<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>BirthDateSelector</name>
    <message>
        <source>Día</source>
        <translation>Day</translation>
    </message>
    <message>
        <source>Mes</source>
        <translation>Month</translation>
    </message>
    <message>
        <source>Enero</source>
        <translation>January</translation>
    </message>
    <message>
        <source>Febrero</source>
        <translation>February</translation>
    </message>
    <message>
        <source>Marzo</source>
        <translation>March</translation>
    </message>
    <message>
        <source>Abril</source>
        <translation>April</translation>
    </message>
    <message>
        <source>Mayo</source>
        <translation>May</translation>
    </message>
    <message>
        <source>Junio</source>
        <translation>June</translation>
    </message>
    <message>
        <source>Julio</source>
        <translation>July</translation>
    </message>
    <message>
        <source>Agosto</source>
        <translation>August</translation>
    </message>
    <message>
        <source>Septiembre</source>
        <translation>September</translation>
    </message>
    <message>
        <source>Octubre</source>
        <translation>October</translation>
    </message>
    <message>
        <source>Noviembre</source>
        <translation>November</translation>
    </message>
    <message>
        <source>Diciembre</source>
        <translation>December</translation>
    </message>
    <message>
        <source>Año</source>
        <translation>Year</translation>
    </message>
</context>
<context>
    <name>BrandHeader</name>
    <message>
        <source>Aprender y enseñar,
a tu ritmo</source>
        <translation>Learn and teach
at your own pace</translation>
    </message>
</context>
<context>
    <name>CertificateProgressCard</name>
    <message>
        <source>%1 %</source>
        <translation>%1%</translation>
    </message>
    <message>
        <source>Avance hacia el certificado</source>
        <translation>Progress towards the certificate</translation>
    </message>
    <message>
        <source>Te falta</source>
        <translation>Still to do</translation>
    </message>
    <message numerus="yes">
        <source>%1 de %n cursos</source>
        <translation>
            <numerusform>%1 of %n course</numerusform>
            <numerusform>%1 of %n courses</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%1 de %n pasos</source>
        <translation>
            <numerusform>%1 of %n step</numerusform>
            <numerusform>%1 of %n steps</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%1 de %n trabajos prácticos</source>
        <translation>
            <numerusform>%1 of %n assignment</numerusform>
            <numerusform>%1 of %n assignments</numerusform>
        </translation>
    </message>
    <message>
        <source>En manos de tu instructor</source>
        <translation>With your instructor</translation>
    </message>
</context>
<context>
    <name>ContentLabels</name>
    <message numerus="yes">
        <source>%n lecciones</source>
        <translation>
            <numerusform>%n lesson</numerusform>
            <numerusform>%n lessons</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n trabajos prácticos</source>
        <translation>
            <numerusform>%n assignment</numerusform>
            <numerusform>%n assignments</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n clases en vivo</source>
        <translation>
            <numerusform>%n live class</numerusform>
            <numerusform>%n live classes</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n evaluaciones</source>
        <translation>
            <numerusform>%n quiz</numerusform>
            <numerusform>%n quizzes</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n materiales</source>
        <translation>
            <numerusform>%n material</numerusform>
            <numerusform>%n materials</numerusform>
        </translation>
    </message>
    <message>
        <source>Nivel inicial</source>
        <translation>Beginner level</translation>
    </message>
    <message>
        <source>Nivel intermedio</source>
        <translation>Intermediate level</translation>
    </message>
    <message>
        <source>Nivel avanzado</source>
        <translation>Advanced level</translation>
    </message>
    <message>
        <source>%1 h</source>
        <translation>%1 h</translation>
    </message>
</context>
<context>
    <name>ContentModelBadge</name>
    <message>
        <source>Evolutivo</source>
        <translation>Evolving</translation>
    </message>
    <message>
        <source>Fijo</source>
        <translation>Fixed</translation>
    </message>
    <message>
        <source>Contenido evolutivo</source>
        <translation>Evolving content</translation>
    </message>
    <message>
        <source>Contenido fijo</source>
        <translation>Fixed content</translation>
    </message>
    <message>
        <source>Se actualiza con el tiempo: vas a ver lo nuevo mientras tengas acceso.</source>
        <translation>It is updated over time: you see what is new for as long as you have access.</translation>
    </message>
    <message>
        <source>Queda como está publicado: lo que ves al inscribirte es lo que vas a cursar.</source>
        <translation>It stays as published: what you see when you enrol is what you&apos;ll study.</translation>
    </message>
</context>
<context>
    <name>ContentModelSelector</name>
    <message>
        <source>Modelo de contenido</source>
        <translation>Content model</translation>
    </message>
    <message>
        <source>Fijo</source>
        <translation>Fixed</translation>
    </message>
    <message>
        <source>El contenido no cambia después de publicarlo.</source>
        <translation>The content doesn&apos;t change once it is published.</translation>
    </message>
    <message>
        <source>Evolutivo</source>
        <translation>Evolving</translation>
    </message>
    <message>
        <source>Podés sumar y actualizar contenido cuando quieras.</source>
        <translation>You can add and update content whenever you like.</translation>
    </message>
    <message>
        <source>Ya hay alumnos inscriptos: el modelo de contenido no se puede cambiar.</source>
        <translation>There are enrolled students already: the content model can&apos;t be changed.</translation>
    </message>
    <message>
        <source>Elegilo con cuidado: cuando el programa tenga alumnos ya no se puede cambiar.</source>
        <translation>Choose with care: it can&apos;t be changed once the program has students.</translation>
    </message>
    <message>
        <source>Elegilo con cuidado: cuando la carrera tenga alumnos ya no se puede cambiar.</source>
        <translation>Choose with care: it can&apos;t be changed once the degree has students.</translation>
    </message>
    <message>
        <source>Elegilo con cuidado: cuando el bundle tenga alumnos ya no se puede cambiar.</source>
        <translation>Choose with care: it can&apos;t be changed once the bundle has students.</translation>
    </message>
    <message>
        <source>Elegilo con cuidado: cuando el curso tenga alumnos ya no se puede cambiar.</source>
        <translation>Choose with care: it can&apos;t be changed once the course has students.</translation>
    </message>
</context>
<context>
    <name>DashboardSectionHeader</name>
    <message>
        <source>Ver en %1</source>
        <translation>View in %1</translation>
    </message>
</context>
<context>
    <name>Fact</name>
    <message>
        <source>Sin completar</source>
        <translation>Not filled in</translation>
    </message>
</context>
<context>
    <name>FileDownloads</name>
    <message>
        <source>No se pudo descargar. Revisá tu conexión.</source>
        <translation>It couldn&apos;t be downloaded. Check your connection.</translation>
    </message>
    <message>
        <source>%1 guardado en Descargas.</source>
        <translation>%1 saved to Downloads.</translation>
    </message>
    <message>
        <source>No se pudo descargar el archivo.</source>
        <translation>The file couldn&apos;t be downloaded.</translation>
    </message>
</context>
<context>
    <name>GeneratedCredentialsDialog</name>
    <message>
        <source>Password</source>
        <translation>Password</translation>
    </message>
    <message>
        <source>Si se pierde, podés generar una nueva desde la ficha del usuario.</source>
        <translation>If it gets lost, you can generate a new one on the user&apos;s page.</translation>
    </message>
    <message>
        <source>Copiar credenciales</source>
        <translation>Copy credentials</translation>
    </message>
    <message>
        <source>Email</source>
        <translation>Email</translation>
    </message>
    <message>
        <source>Credenciales copiadas.</source>
        <translation>Credentials copied.</translation>
    </message>
    <message>
        <source>Credenciales generadas</source>
        <translation>Generated credentials</translation>
    </message>
    <message>
        <source>Compartila de forma segura con el usuario. Al entrar por primera vez va a elegir una contraseña propia.</source>
        <translation>Share it with the user in a safe way. They will choose a password of their own when they first sign in.</translation>
    </message>
    <message>
        <source>Cerrar</source>
        <translation>Close</translation>
    </message>
</context>
<context>
    <name>ImageViewer</name>
    <message>
        <source>Alejar</source>
        <translation>Zoom out</translation>
    </message>
    <message>
        <source>Acercar</source>
        <translation>Zoom in</translation>
    </message>
    <message>
        <source>Tamaño original</source>
        <translation>Original size</translation>
    </message>
    <message>
        <source>Cerrar</source>
        <translation>Close</translation>
    </message>
</context>
<context>
    <name>LoadingCover</name>
    <message>
        <source>Cargando</source>
        <translation>Loading</translation>
    </message>
</context>
<context>
    <name>OutsideLinks</name>
    <message>
        <source>No se pudo abrir el enlace.</source>
        <translation>The link couldn&apos;t be opened.</translation>
    </message>
</context>
<context>
    <name>PasswordRuleChecklist</name>
    <message>
        <source>Al menos 10 caracteres</source>
        <translation>At least 10 characters</translation>
    </message>
    <message>
        <source>Al menos una letra</source>
        <translation>At least one letter</translation>
    </message>
    <message>
        <source>Al menos un número</source>
        <translation>At least one number</translation>
    </message>
</context>
<context>
    <name>PastTime</name>
    <message>
        <source>Recién</source>
        <translation>Just now</translation>
    </message>
    <message>
        <source>Hace %1 min</source>
        <translation>%1 min ago</translation>
    </message>
    <message>
        <source>Hace %1 h</source>
        <translation>%1 h ago</translation>
    </message>
    <message>
        <source>Ayer</source>
        <translation>Yesterday</translation>
    </message>
    <message>
        <source>Hace %1 días</source>
        <translation>%1 days ago</translation>
    </message>
    <message>
        <source>Hace más de un año</source>
        <translation>Over a year ago</translation>
    </message>
    <message>
        <source>Hace 1 mes</source>
        <translation>1 month ago</translation>
    </message>
    <message>
        <source>Hace %1 meses</source>
        <translation>%1 months ago</translation>
    </message>
</context>
<context>
    <name>PersonNameFields</name>
    <message>
        <source>Nombre</source>
        <translation>First name</translation>
    </message>
    <message>
        <source>%1 es obligatorio.</source>
        <translation>%1 is required.</translation>
    </message>
    <message>
        <source>Apellido</source>
        <translation>Last name</translation>
    </message>
</context>
<context>
    <name>Pictures</name>
    <message>
        <source>Elegí una imagen PNG, JPG o WEBP.</source>
        <translation>Choose a PNG, JPG or WEBP image.</translation>
    </message>
    <message>
        <source>La imagen tiene %1 × %2 píxeles. Achicala a menos de 100 megapíxeles y probá de nuevo.</source>
        <translation>The image has %1 × %2 pixels. Make it smaller than 100 megapixels and try again.</translation>
    </message>
    <message>
        <source>La imagen está dañada. Guardala de nuevo o elegí otra.</source>
        <translation>The image is damaged. Save it again or choose another one.</translation>
    </message>
    <message>
        <source>La imagen es demasiado grande. Elegí una más liviana.</source>
        <translation>The image is too large. Choose a smaller one.</translation>
    </message>
</context>
<context>
    <name>PlanDialogHost</name>
    <message>
        <source>Ver planes</source>
        <translation>View plans</translation>
    </message>
    <message>
        <source>Cerrar</source>
        <translation>Close</translation>
    </message>
    <message>
        <source>Llegaste al límite de tu plan</source>
        <translation>You have reached the limit of your plan</translation>
    </message>
    <message>
        <source>Para seguir sumando alumnos, necesitás un plan con más capacidad.</source>
        <translation>To add more students you need a plan with more room.</translation>
    </message>
    <message>
        <source>Para seguir sumando instructores, necesitás un plan con más capacidad.</source>
        <translation>To add more instructors you need a plan with more room.</translation>
    </message>
    <message>
        <source>Para seguir sumando coordinadores, necesitás un plan con más capacidad.</source>
        <translation>To add more coordinators you need a plan with more room.</translation>
    </message>
    <message>
        <source>Para seguir sumando administradores, necesitás un plan con más capacidad.</source>
        <translation>To add more administrators you need a plan with more room.</translation>
    </message>
    <message>
        <source>Para seguir sumando cursos, necesitás un plan con más capacidad.</source>
        <translation>To add more courses you need a plan with more room.</translation>
    </message>
    <message>
        <source>Para seguir sumando elementos, necesitás un plan con más capacidad.</source>
        <translation>To add more you need a plan with more room.</translation>
    </message>
    <message>
        <source>Se desbloquea con el plan %1.</source>
        <translation>The %1 plan unlocks it.</translation>
    </message>
    <message>
        <source>No se puede con el plan actual</source>
        <translation>Not possible with the current plan</translation>
    </message>
</context>
<context>
    <name>PlanDialogs</name>
    <message>
        <source>Se desbloquea con el plan %1.</source>
        <translation>The %1 plan unlocks it.</translation>
    </message>
    <message>
        <source>Tu plan no incluye esta acción.</source>
        <translation>Your plan doesn&apos;t include this action.</translation>
    </message>
</context>
<context>
    <name>PlanLimitedAction</name>
    <message>
        <source>Llegaste al límite de tu plan.</source>
        <translation>You have reached your plan&apos;s limit.</translation>
    </message>
</context>
<context>
    <name>ProductHeroBanner</name>
    <message>
        <source>MÁS</source>
        <translation>MORE</translation>
    </message>
</context>
<context>
    <name>ProductShareSheet</name>
    <message>
        <source>Compartir</source>
        <translation>Share</translation>
    </message>
    <message>
        <source>Link</source>
        <translation>Link</translation>
    </message>
    <message>
        <source>Link copiado</source>
        <translation>Link copied</translation>
    </message>
    <message>
        <source>Copiar link</source>
        <translation>Copy link</translation>
    </message>
    <message>
        <source>Email</source>
        <translation>Email</translation>
    </message>
    <message>
        <source>No se pudo obtener el enlace. Probá de nuevo.</source>
        <translation>The link couldn&apos;t be obtained. Try again.</translation>
    </message>
</context>
<context>
    <name>Sharing</name>
    <message>
        <source>Hola, te comparto &quot;%1&quot; en Tavello.</source>
        <translation>Hi, I&apos;m sharing &quot;%1&quot; on Tavello with you.</translation>
    </message>
    <message>
        <source>Te comparto &quot;%1&quot; en Tavello:</source>
        <translation>I&apos;m sharing &quot;%1&quot; on Tavello with you:</translation>
    </message>
    <message>
        <source>No se pudo abrir WhatsApp</source>
        <translation>WhatsApp couldn&apos;t be opened</translation>
    </message>
    <message>
        <source>No se pudo abrir el programa de correo</source>
        <translation>The mail program couldn&apos;t be opened</translation>
    </message>
</context>
<context>
    <name>SixDigitCodeField</name>
    <message>
        <source>Código de seis dígitos</source>
        <translation>Six-digit code</translation>
    </message>
</context>
<context>
    <name>SkeletonShimmer</name>
    <message>
        <source>Cargando</source>
        <translation>Loading</translation>
    </message>
</context>
<context>
    <name>SnackBarHost</name>
    <message>
        <source>Tecla F6</source>
        <translation>F6 key</translation>
    </message>
</context>
<context>
    <name>StepIndicator</name>
    <message>
        <source>Paso %1 de %2</source>
        <translation>Step %1 of %2</translation>
    </message>
</context>
<context>
    <name>ThemeModeSwitch</name>
    <message>
        <source>Claro</source>
        <translation>Light</translation>
    </message>
    <message>
        <source>Oscuro</source>
        <translation>Dark</translation>
    </message>
    <message>
        <source>Auto</source>
        <translation>Auto</translation>
    </message>
</context>
<context>
    <name>UpdateAvailableCard</name>
    <message>
        <source>Hay una nueva versión de Tavello.</source>
        <translation>There is a new version of Tavello.</translation>
    </message>
    <message>
        <source>Más tarde</source>
        <translation>Later</translation>
    </message>
    <message>
        <source>Actualizar</source>
        <translation>Update</translation>
    </message>
    <message>
        <source>Descargando la actualización…</source>
        <translation>Downloading the update…</translation>
    </message>
</context>
<context>
    <name>UpdateRequiredPrompt</name>
    <message>
        <source>Actualización obligatoria</source>
        <translation>Update required</translation>
    </message>
    <message>
        <source>Esta versión de Tavello ya no está habilitada. Instalá la nueva versión para continuar.</source>
        <translation>This version of Tavello is no longer enabled. Install the new version to continue.</translation>
    </message>
    <message>
        <source>Actualizar ahora</source>
        <translation>Update now</translation>
    </message>
    <message>
        <source>Descargando la actualización…</source>
        <translation>Downloading the update…</translation>
    </message>
</context>
<context>
    <name>VerifiedTitleSeal</name>
    <message>
        <source>Título verificado por Tavello</source>
        <translation>Title verified by Tavello</translation>
    </message>
</context>
<context>
    <name>ZoomableImage</name>
    <message>
        <source>Ver la imagen</source>
        <translation>View the image</translation>
    </message>
</context>
</TS>
