<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>AccountMenu</name>
    <message>
        <source>Cuenta de %1</source>
        <translation>%1&apos;s account</translation>
    </message>
    <message>
        <source>Mi perfil</source>
        <translation>My profile</translation>
    </message>
    <message>
        <source>Tema claro</source>
        <translation>Light theme</translation>
    </message>
    <message>
        <source>Tema oscuro</source>
        <translation>Dark theme</translation>
    </message>
    <message>
        <source>Tema automático</source>
        <translation>Automatic theme</translation>
    </message>
    <message>
        <source>Cerrar sesión</source>
        <translation>Sign out</translation>
    </message>
</context>
<context>
    <name>ComingSectionScreen</name>
    <message>
        <source>Esta sección todavía no está disponible.</source>
        <translation>This section isn&apos;t available yet.</translation>
    </message>
</context>
<context>
    <name>HomeShell</name>
    <message>
        <source>Todas las instituciones</source>
        <translation>All institutions</translation>
    </message>
    <message>
        <source>Esta sección va a estar disponible pronto.</source>
        <translation>This section will be available soon.</translation>
    </message>
    <message>
        <source>Probando de nuevo…</source>
        <translation>Trying again…</translation>
    </message>
    <message>
        <source>Ya no tenés el rol %1.</source>
        <translation>You no longer have the role %1.</translation>
    </message>
</context>
<context>
    <name>HomeShellView</name>
    <message>
        <source>No se pudo cargar tu cuenta</source>
        <translation>Your account couldn&apos;t be loaded</translation>
    </message>
    <message>
        <source>%1 tiene el servicio suspendido</source>
        <translation>%1&apos;s service is suspended</translation>
    </message>
    <message>
        <source>Su equipo y sus alumnos no pueden entrar hasta que Tavello lo reactive. No se borró nada.</source>
        <translation>Its team and its students can&apos;t get in until Tavello reactivates it. Nothing was deleted.</translation>
    </message>
    <message>
        <source>%1 tiene el servicio suspendido por falta de pago</source>
        <translation>The service of %1 is suspended for non-payment</translation>
    </message>
    <message>
        <source>Sus cursos vuelven apenas se regularice el pago. No se borró nada.</source>
        <translation>Its courses come back as soon as the payment is settled. Nothing was deleted.</translation>
    </message>
    <message>
        <source>Sus cursos vuelven apenas un administrador regularice el pago. No se borró nada.</source>
        <translation>Its courses come back as soon as an administrator settles the payment. Nothing was deleted.</translation>
    </message>
    <message>
        <source>Ir a Plan de la institución</source>
        <translation>Go to Institution plan</translation>
    </message>
</context>
<context>
    <name>HomeSidebar</name>
    <message>
        <source>Secciones</source>
        <translation>Sections</translation>
    </message>
    <message>
        <source>Soporte</source>
        <translation>Support</translation>
    </message>
    <message>
        <source>Contraer el menú</source>
        <translation>Collapse the menu</translation>
    </message>
    <message>
        <source>Expandir el menú</source>
        <translation>Expand the menu</translation>
    </message>
    <message>
        <source>No se pudo cargar todo. Reintentar</source>
        <translation>Not everything could be loaded. Try again</translation>
    </message>
</context>
<context>
    <name>HomeTopBar</name>
    <message>
        <source>Texto más chico</source>
        <translation>Smaller text</translation>
    </message>
    <message>
        <source>Texto más grande</source>
        <translation>Larger text</translation>
    </message>
</context>
<context>
    <name>InstitutionChooser</name>
    <message>
        <source>Institución</source>
        <translation>Institution</translation>
    </message>
</context>
<context>
    <name>LeaveQuestion</name>
    <message>
        <source>Hay cambios sin guardar</source>
        <translation>There are unsaved changes</translation>
    </message>
    <message>
        <source>Si salís ahora, se pierden.</source>
        <translation>If you leave now, they are lost.</translation>
    </message>
    <message>
        <source>Salir sin guardar</source>
        <translation>Leave without saving</translation>
    </message>
    <message>
        <source>Seguir editando</source>
        <translation>Keep editing</translation>
    </message>
    <message>
        <source>Todavía se está guardando</source>
        <translation>It is still being saved</translation>
    </message>
    <message>
        <source>Si salís ahora, puede que no se guarde.</source>
        <translation>If you leave now, it may not be saved.</translation>
    </message>
    <message>
        <source>Salir igual</source>
        <translation>Leave anyway</translation>
    </message>
    <message>
        <source>Esperar</source>
        <translation>Wait</translation>
    </message>
</context>
<context>
    <name>PostLoginRouter</name>
    <message>
        <source>No se pudo cargar tu cuenta</source>
        <translation>Your account couldn&apos;t be loaded</translation>
    </message>
</context>
<context>
    <name>RoleChooser</name>
    <message>
        <source>Tu rol</source>
        <translation>Your role</translation>
    </message>
</context>
<context>
    <name>SidebarButton</name>
    <message>
        <source>Abierto</source>
        <translation>Open</translation>
    </message>
    <message>
        <source>Cerrado</source>
        <translation>Closed</translation>
    </message>
</context>
<context>
    <name>SidebarMenus</name>
    <message>
        <source>Inicio</source>
        <translation>Home</translation>
    </message>
    <message>
        <source>Planes de la plataforma</source>
        <translation>Platform plans</translation>
    </message>
    <message>
        <source>Seguridad</source>
        <translation>Security</translation>
    </message>
    <message>
        <source>Sesiones</source>
        <translation>Sessions</translation>
    </message>
    <message>
        <source>Administración</source>
        <translation>Administration</translation>
    </message>
    <message>
        <source>Instituciones</source>
        <translation>Institutions</translation>
    </message>
    <message>
        <source>Usuarios</source>
        <translation>Users</translation>
    </message>
    <message>
        <source>Entrega de video</source>
        <translation>Video delivery</translation>
    </message>
    <message>
        <source>Catálogo</source>
        <translation>Catalogue</translation>
    </message>
    <message>
        <source>Carreras</source>
        <translation>Degrees</translation>
    </message>
    <message>
        <source>Programas</source>
        <translation>Programmes</translation>
    </message>
    <message>
        <source>Cursos</source>
        <translation>Courses</translation>
    </message>
    <message>
        <source>Recursos de los cursos</source>
        <translation>Course resources</translation>
    </message>
    <message>
        <source>Comercial</source>
        <translation>Sales</translation>
    </message>
    <message>
        <source>Planes de precios</source>
        <translation>Pricing plans</translation>
    </message>
    <message>
        <source>Órdenes</source>
        <translation>Orders</translation>
    </message>
    <message>
        <source>Contenido</source>
        <translation>Content</translation>
    </message>
    <message>
        <source>Contenido propio</source>
        <translation>Own content</translation>
    </message>
    <message>
        <source>Contenido externo</source>
        <translation>External content</translation>
    </message>
    <message>
        <source>Cambios pendientes</source>
        <translation>Pending changes</translation>
    </message>
    <message>
        <source>Equipo</source>
        <translation>Team</translation>
    </message>
    <message>
        <source>Base de usuarios</source>
        <translation>User base</translation>
    </message>
    <message>
        <source>Usuarios activos</source>
        <translation>Active users</translation>
    </message>
    <message>
        <source>Usuarios inactivos</source>
        <translation>Inactive users</translation>
    </message>
    <message>
        <source>Certificados</source>
        <translation>Certificates</translation>
    </message>
    <message>
        <source>Soporte</source>
        <translation>Support</translation>
    </message>
    <message>
        <source>Marketing</source>
        <translation>Marketing</translation>
    </message>
    <message>
        <source>Campañas</source>
        <translation>Campaigns</translation>
    </message>
    <message>
        <source>Comunidad</source>
        <translation>Community</translation>
    </message>
    <message>
        <source>Foros</source>
        <translation>Forums</translation>
    </message>
    <message>
        <source>Negocio</source>
        <translation>Business</translation>
    </message>
    <message>
        <source>Plan de negocio</source>
        <translation>Business plan</translation>
    </message>
    <message>
        <source>Plan de la institución</source>
        <translation>Institution plan</translation>
    </message>
    <message>
        <source>Configuración</source>
        <translation>Settings</translation>
    </message>
    <message>
        <source>Cursos y contenido</source>
        <translation>Courses and content</translation>
    </message>
    <message>
        <source>Recursos</source>
        <translation>Resources</translation>
    </message>
    <message>
        <source>Alumnos y entregas</source>
        <translation>Students and grades</translation>
    </message>
    <message>
        <source>Trabajos prácticos</source>
        <translation>Assignments</translation>
    </message>
    <message>
        <source>Clases en vivo</source>
        <translation>Live classes</translation>
    </message>
    <message>
        <source>Mi formación</source>
        <translation>My learning</translation>
    </message>
    <message>
        <source>Resumen</source>
        <translation>Overview</translation>
    </message>
    <message>
        <source>Compras</source>
        <translation>Purchases</translation>
    </message>
    <message>
        <source>Evaluaciones</source>
        <translation>Assessments</translation>
    </message>
    <message>
        <source>Cuestionarios</source>
        <translation>Quizzes</translation>
    </message>
    <message>
        <source>Foro</source>
        <translation>Forum</translation>
    </message>
    <message>
        <source>Estadísticas</source>
        <translation>Statistics</translation>
    </message>
    <message>
        <source>Entregas</source>
        <translation>Submissions</translation>
    </message>
    <message>
        <source>Bundles</source>
        <translation>Bundles</translation>
    </message>
    <message>
        <source>Moderación del Store</source>
        <translation>Store moderation</translation>
    </message>
    <message>
        <source>Vínculos</source>
        <translation>My institutions</translation>
    </message>
    <message>
        <source>Mis cursos</source>
        <translation>My courses</translation>
    </message>
    <message>
        <source>Mis videos</source>
        <translation>My videos</translation>
    </message>
    <message>
        <source>Mis alumnos</source>
        <translation>My students</translation>
    </message>
    <message>
        <source>Capítulos</source>
        <translation>Chapters</translation>
    </message>
    <message>
        <source>Registro de ingresos</source>
        <translation>Income record</translation>
    </message>
    <message>
        <source>Medios de pago</source>
        <translation>Payment methods</translation>
    </message>
    <message>
        <source>Personal</source>
        <translation>Staff</translation>
    </message>
    <message>
        <source>Solicitud de datos</source>
        <translation>Data requests</translation>
    </message>
    <message>
        <source>Mensajes</source>
        <translation>Messages</translation>
    </message>
    <message>
        <source>Mensajes con Tavello</source>
        <translation>Messages with Tavello</translation>
    </message>
    <message>
        <source>General</source>
        <translation>General</translation>
    </message>
</context>
<context>
    <name>StorageDetailsDialog</name>
    <message>
        <source>Tu espacio</source>
        <translation>Your space</translation>
    </message>
    <message>
        <source>Superado</source>
        <translation>Exceeded</translation>
    </message>
    <message>
        <source>Video</source>
        <translation>Video</translation>
    </message>
    <message>
        <source>Tenés más material del que permite tu espacio. No vas a poder subir archivos nuevos hasta liberar espacio o publicar un curso con una institución.</source>
        <translation>You have more material than your space allows. You can&apos;t upload new files until you free up space or publish a course with an institution.</translation>
    </message>
    <message>
        <source>Tenés más material del que permite tu espacio. No vas a poder subir archivos nuevos hasta liberar espacio.</source>
        <translation>You have more material than your space allows. You can&apos;t upload new files until you free up space.</translation>
    </message>
    <message>
        <source>Tu video todavía no descuenta de este espacio — lo estamos midiendo antes de aplicar el límite. Por ahora podés seguir subiendo.</source>
        <translation>Your video doesn&apos;t count against this space yet — we are measuring it before we apply the limit. For now you can go on uploading.</translation>
    </message>
    <message>
        <source>Publicá tu primer curso con una institución y tu espacio pasa a %1.</source>
        <translation>Publish your first course with an institution and your space grows to %1.</translation>
    </message>
    <message>
        <source>EN INSTITUCIONES</source>
        <translation>IN INSTITUTIONS</translation>
    </message>
    <message>
        <source>Al ceder o prestar un curso a una institución, su material pasa a ocupar el espacio de esa institución.</source>
        <translation>When you transfer or lend a course to an institution, its material takes up that institution&apos;s space.</translation>
    </message>
</context>
<context>
    <name>StorageQuotaPanel</name>
    <message>
        <source>%1 de %2</source>
        <translation>%1 of %2</translation>
    </message>
    <message>
        <source>Tu espacio — %1</source>
        <translation>Your space — %1</translation>
    </message>
    <message>
        <source>(superado)</source>
        <translation>(exceeded)</translation>
    </message>
    <message>
        <source>Superaste tu espacio</source>
        <translation>You have exceeded your space</translation>
    </message>
    <message>
        <source>Tu espacio</source>
        <translation>Your space</translation>
    </message>
    <message>
        <source>TU ESPACIO</source>
        <translation>YOUR SPACE</translation>
    </message>
</context>
</TS>
