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
    <message>
        <source>Hoy, %1</source>
        <translation>Today, %1</translation>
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
        <translation>The email program couldn&apos;t be opened</translation>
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
    <name>ZoomableImage</name>
    <message>
        <source>Ver la imagen</source>
        <translation>View the image</translation>
    </message>
</context>
</TS>
