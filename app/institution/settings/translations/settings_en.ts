<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>InstitutionLogoSlot</name>
    <message>
        <source>modo claro</source>
        <translation>light mode</translation>
    </message>
    <message>
        <source>modo oscuro</source>
        <translation>dark mode</translation>
    </message>
    <message>
        <source>Eliminar logo</source>
        <translation>Delete logo</translation>
    </message>
    <message>
        <source>¿Eliminar el logo %1?</source>
        <translation>Delete the %1 logo?</translation>
    </message>
    <message>
        <source>Eliminar</source>
        <translation>Delete</translation>
    </message>
    <message>
        <source>Logo modo claro</source>
        <translation>Light mode logo</translation>
    </message>
    <message>
        <source>Logo modo oscuro</source>
        <translation>Dark mode logo</translation>
    </message>
    <message>
        <source>Reemplazar</source>
        <translation>Replace</translation>
    </message>
    <message>
        <source>Subir PNG</source>
        <translation>Upload PNG</translation>
    </message>
    <message>
        <source>No se pudo cargar</source>
        <translation>It couldn&apos;t be loaded</translation>
    </message>
    <message>
        <source>Recortar</source>
        <translation>Crop</translation>
    </message>
</context>
<context>
    <name>InstitutionLogoState</name>
    <message>
        <source>No se pudo subir el logo: %1</source>
        <translation>The logo couldn&apos;t be uploaded: %1</translation>
    </message>
    <message>
        <source>No se pudo recortar: %1</source>
        <translation>It couldn&apos;t be cropped: %1</translation>
    </message>
    <message>
        <source>No se pudo eliminar: %1</source>
        <translation>It couldn&apos;t be deleted: %1</translation>
    </message>
    <message>
        <source>Elegí el logo</source>
        <translation>Choose the logo</translation>
    </message>
    <message>
        <source>Imágenes PNG (*.png)</source>
        <translation>PNG images (*.png)</translation>
    </message>
    <message>
        <source>No se pudo leer el archivo.</source>
        <translation>The file couldn&apos;t be read.</translation>
    </message>
    <message>
        <source>Solo se aceptan archivos PNG.</source>
        <translation>Only PNG files are accepted.</translation>
    </message>
    <message>
        <source>Logo actualizado.</source>
        <translation>Logo updated.</translation>
    </message>
    <message>
        <source>No se pudo recortar: el logo no se pudo descargar.</source>
        <translation>It couldn&apos;t be cropped: the logo couldn&apos;t be downloaded.</translation>
    </message>
    <message>
        <source>No se pudo recortar el logo. Probá con otra imagen.</source>
        <translation>The logo couldn&apos;t be cropped. Try another image.</translation>
    </message>
    <message>
        <source>Logo recortado.</source>
        <translation>Logo cropped.</translation>
    </message>
    <message>
        <source>Logo eliminado.</source>
        <translation>Logo deleted.</translation>
    </message>
    <message>
        <source>Logo</source>
        <translation>Logo</translation>
    </message>
    <message>
        <source>Logo: otro, que se subió mientras tanto</source>
        <translation>Logo: another one, uploaded meanwhile</translation>
    </message>
</context>
<context>
    <name>InstitutionPlanCard</name>
    <message>
        <source>Plan y funciones</source>
        <translation>Plan and features</translation>
    </message>
    <message>
        <source>No se pudo leer el plan</source>
        <translation>The plan couldn&apos;t be read</translation>
    </message>
    <message>
        <source>Plan actual:</source>
        <translation>Current plan:</translation>
    </message>
    <message>
        <source>Tu institución no tiene un plan activo.</source>
        <translation>Your institution has no active plan.</translation>
    </message>
    <message>
        <source>Por contrato</source>
        <translation>By contract</translation>
    </message>
    <message>
        <source>Cambiar plan y facturación</source>
        <translation>Change plan and billing</translation>
    </message>
    <message>
        <source>Ver planes</source>
        <translation>View plans</translation>
    </message>
    <message>
        <source>Precio mensual</source>
        <translation>Monthly price</translation>
    </message>
    <message>
        <source>Anual (por mes)</source>
        <translation>Yearly (per month)</translation>
    </message>
    <message>
        <source>Incluye</source>
        <translation>Includes</translation>
    </message>
    <message>
        <source>Límites de tu institución</source>
        <translation>Your institution&apos;s limits</translation>
    </message>
    <message>
        <source>No se pudieron leer los límites</source>
        <translation>The limits couldn&apos;t be read</translation>
    </message>
</context>
<context>
    <name>InstitutionPlanState</name>
    <message>
        <source>Ilimitado</source>
        <translation>Unlimited</translation>
    </message>
    <message>
        <source>Administradores</source>
        <translation>Administrators</translation>
    </message>
    <message>
        <source>Coordinadores</source>
        <translation>Coordinators</translation>
    </message>
    <message>
        <source>Instructores</source>
        <translation>Instructors</translation>
    </message>
    <message>
        <source>Cursos</source>
        <translation>Courses</translation>
    </message>
    <message>
        <source>Alumnos</source>
        <translation>Students</translation>
    </message>
    <message>
        <source>Video y archivos</source>
        <translation>Video and files</translation>
    </message>
    <message>
        <source>Ilimitado (uso razonable)</source>
        <translation>Unlimited (fair use)</translation>
    </message>
    <message>
        <source>Video</source>
        <translation>Video</translation>
    </message>
    <message>
        <source>Archivos</source>
        <translation>Files</translation>
    </message>
    <message>
        <source>Entrega de video</source>
        <translation>Video delivery</translation>
    </message>
    <message>
        <source>%1/mes</source>
        <translation>%1/month</translation>
    </message>
</context>
<context>
    <name>InstitutionSettingsScreen</name>
    <message>
        <source>Configuración</source>
        <translation>Settings</translation>
    </message>
    <message>
        <source>Datos de la institución, plan asignado y funciones activas.</source>
        <translation>The institution&apos;s details, its plan and its active features.</translation>
    </message>
    <message>
        <source>No tenés una institución asignada</source>
        <translation>You have no institution assigned</translation>
    </message>
    <message>
        <source>Contactá al administrador del sistema para que te asigne una institución.</source>
        <translation>Contact the system&apos;s administrator to have an institution assigned to you.</translation>
    </message>
    <message>
        <source>Cerrar sesión</source>
        <translation>Sign out</translation>
    </message>
    <message>
        <source>Identidad visual</source>
        <translation>Visual identity</translation>
    </message>
    <message>
        <source>Tus alumnos ven estos logos en la ventana del curso mientras estudian. Subí dos versiones, para que se vean bien en modo claro y en modo oscuro.</source>
        <translation>Your students see these logos in the course window while they study. Upload two versions, so that they look right in light mode and in dark mode.</translation>
    </message>
    <message>
        <source>Datos bancarios para transferencias</source>
        <translation>Bank details for transfers</translation>
    </message>
    <message>
        <source>Los datos bancarios que ven tus alumnos al comprar por transferencia se gestionan en Comercial › Medios de pago.</source>
        <translation>The bank details that your students see when they buy by transfer are managed in Sales › Payment methods.</translation>
    </message>
    <message>
        <source>Ir a Medios de pago</source>
        <translation>Go to Payment methods</translation>
    </message>
    <message>
        <source>Aceptar pago en mostrador</source>
        <translation>Accept payment in person</translation>
    </message>
    <message>
        <source>El alumno puede elegir pagar presencialmente en la sucursal. La orden queda pendiente hasta que la registrás en Órdenes.</source>
        <translation>Students can choose to pay in person at your office. The order stays pending until you record it in Orders.</translation>
    </message>
    <message>
        <source>Contenido de los cursos</source>
        <translation>Course content</translation>
    </message>
    <message>
        <source>Permitir carpetas sincronizadas</source>
        <translation>Allow synced folders</translation>
    </message>
    <message>
        <source>Los instructores pueden agregar a un curso una carpeta de Recursos (o de su OneDrive) con sus subcarpetas: lo que cambien en ella les llega solo a los alumnos. El riesgo es que si el instructor borra o reemplaza un archivo, el curso lo pierde. Apagado, solo pueden agregar archivos sueltos; las carpetas que ya estaban siguen. En un préstamo de un instructor no rige: lo decidís al aceptar la propuesta.</source>
        <translation>Instructors can add a folder of Resources (or of their OneDrive) with its subfolders to a course: what they change in it reaches students by itself. The risk is that when the instructor deletes or replaces a file, the course loses it. When this is off they can only add single files; folders that were already there stay. It doesn&apos;t apply to content on loan from an instructor: you decide that when you accept the offer.</translation>
    </message>
    <message>
        <source>No se pudo leer si se permiten</source>
        <translation>It couldn&apos;t be read whether they are allowed</translation>
    </message>
    <message>
        <source>No se pudieron cargar los datos de la institución</source>
        <translation>The institution&apos;s details couldn&apos;t be loaded</translation>
    </message>
    <message>
        <source>Información general</source>
        <translation>General information</translation>
    </message>
    <message>
        <source>ID: %1</source>
        <translation>ID: %1</translation>
    </message>
</context>
<context>
    <name>InstitutionSettingsState</name>
    <message>
        <source>Esta acción pide la verificación en dos pasos. Activala en tu perfil.</source>
        <translation>This action asks for two-step verification. Turn it on in your profile.</translation>
    </message>
    <message>
        <source>Solo un administrador de la institución puede cambiarlo.</source>
        <translation>Only an administrator of the institution can change it.</translation>
    </message>
    <message>
        <source>No se pudo guardar.</source>
        <translation>It couldn&apos;t be saved.</translation>
    </message>
    <message>
        <source>guardar la información de la institución</source>
        <translation>save the institution&apos;s details</translation>
    </message>
    <message>
        <source>guardar la configuración de cobros</source>
        <translation>save the payment settings</translation>
    </message>
</context>
<context>
    <name>LogoCropArea</name>
    <message>
        <source>Parte que queda: %1 × %2 píxeles</source>
        <translation>Part that stays: %1 × %2 pixels</translation>
    </message>
</context>
<context>
    <name>LogoCropDialog</name>
    <message>
        <source>Recortar logo modo claro</source>
        <translation>Crop light mode logo</translation>
    </message>
    <message>
        <source>Recortar logo modo oscuro</source>
        <translation>Crop dark mode logo</translation>
    </message>
    <message>
        <source>Aplicar</source>
        <translation>Apply</translation>
    </message>
    <message>
        <source>Libre</source>
        <translation>Free</translation>
    </message>
    <message>
        <source>1:1 cuadrado</source>
        <translation>1:1 square</translation>
    </message>
    <message>
        <source>3:1 wordmark</source>
        <translation>3:1 wordmark</translation>
    </message>
</context>
</TS>
