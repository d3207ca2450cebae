<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>UserDetail</name>
    <message>
        <source>Suspensión</source>
        <translation>Suspension</translation>
    </message>
    <message>
        <source>Reactivación</source>
        <translation>Reactivation</translation>
    </message>
</context>
<context>
    <name>UserDetailDialog</name>
    <message>
        <source>Suspender cuenta</source>
        <translation>Suspend account</translation>
    </message>
    <message>
        <source>Reactivar cuenta</source>
        <translation>Reactivate account</translation>
    </message>
    <message>
        <source>%1 pierde el acceso a todos sus cursos en toda la plataforma y se cierran sus sesiones abiertas. No puede volver a entrar hasta que reactives la cuenta. No se borra nada.</source>
        <translation>%1 loses access to all their courses on the whole platform, and their open sessions end. They can&apos;t sign in again until you reactivate the account. Nothing is deleted.</translation>
    </message>
    <message>
        <source>%1 puede volver a entrar y recupera el acceso a sus cursos.</source>
        <translation>%1 can sign in again and gets back access to their courses.</translation>
    </message>
    <message>
        <source>Motivo</source>
        <translation>Reason</translation>
    </message>
    <message>
        <source>Mínimo %1 caracteres. Queda registrado.</source>
        <translation>At least %1 characters. It is kept on record.</translation>
    </message>
    <message>
        <source>Actualizar</source>
        <translation>Refresh</translation>
    </message>
    <message>
        <source>No se pudo actualizar la ficha.</source>
        <translation>The details couldn&apos;t be refreshed.</translation>
    </message>
    <message>
        <source>No se pudo cargar la ficha.</source>
        <translation>The details couldn&apos;t be loaded.</translation>
    </message>
    <message>
        <source>No se pudo leer el estado de la cuenta.</source>
        <translation>The account&apos;s status couldn&apos;t be read.</translation>
    </message>
    <message>
        <source>Resumen</source>
        <translation>Summary</translation>
    </message>
    <message>
        <source>Sesiones</source>
        <translation>Sessions</translation>
    </message>
    <message>
        <source>Sin sesiones en los últimos 90 días.</source>
        <translation>No sessions in the last 90 days.</translation>
    </message>
    <message>
        <source>Inicio</source>
        <translation>Start</translation>
    </message>
    <message>
        <source>Duración</source>
        <translation>Duration</translation>
    </message>
    <message>
        <source>Estado</source>
        <translation>Status</translation>
    </message>
    <message>
        <source>Equipo</source>
        <translation>Computer</translation>
    </message>
    <message>
        <source>Sistema</source>
        <translation>System</translation>
    </message>
    <message>
        <source>Pantalla</source>
        <translation>Screen</translation>
    </message>
    <message>
        <source>App</source>
        <translation>App</translation>
    </message>
    <message>
        <source>Ubicación</source>
        <translation>Location</translation>
    </message>
    <message>
        <source>IP</source>
        <translation>IP</translation>
    </message>
</context>
<context>
    <name>UserDetailState</name>
    <message>
        <source>El motivo tiene que tener al menos 20 caracteres.</source>
        <translation>The reason needs at least 20 characters.</translation>
    </message>
    <message>
        <source>No podés suspender tu propia cuenta.</source>
        <translation>You can&apos;t suspend your own account.</translation>
    </message>
    <message>
        <source>La cuenta de un operador no se puede suspender.</source>
        <translation>An operator&apos;s account can&apos;t be suspended.</translation>
    </message>
    <message>
        <source>La cuenta ya está suspendida.</source>
        <translation>The account is already suspended.</translation>
    </message>
    <message>
        <source>La cuenta no está suspendida.</source>
        <translation>The account isn&apos;t suspended.</translation>
    </message>
    <message>
        <source>Hace falta la verificación en dos pasos.</source>
        <translation>Two-step verification is needed.</translation>
    </message>
    <message>
        <source>Solo un operador puede hacer esto.</source>
        <translation>Only the platform&apos;s operator can do this.</translation>
    </message>
    <message>
        <source>El usuario no existe.</source>
        <translation>The user doesn&apos;t exist.</translation>
    </message>
    <message>
        <source>Falta indicar si se suspende o se reactiva.</source>
        <translation>Say whether to suspend or reactivate it.</translation>
    </message>
    <message>
        <source>No se pudo completar la operación.</source>
        <translation>The operation couldn&apos;t be completed.</translation>
    </message>
    <message>
        <source>Cuenta suspendida.</source>
        <translation>Account suspended.</translation>
    </message>
    <message>
        <source>Cuenta reactivada.</source>
        <translation>Account reactivated.</translation>
    </message>
    <message>
        <source>Motivo</source>
        <translation>Reason</translation>
    </message>
</context>
<context>
    <name>UserSummary</name>
    <message>
        <source>Activa</source>
        <translation>Active</translation>
    </message>
    <message>
        <source>Suspendida desde %1</source>
        <translation>Suspended since %1</translation>
    </message>
    <message>
        <source>Suspendida desde %1 hasta %2</source>
        <translation>Suspended from %1 to %2</translation>
    </message>
    <message>
        <source>Estado en la plataforma</source>
        <translation>Status on the platform</translation>
    </message>
    <message>
        <source>Último movimiento</source>
        <translation>Last change</translation>
    </message>
    <message>
        <source>Institución</source>
        <translation>Institution</translation>
    </message>
    <message>
        <source>%1 (inactivo)</source>
        <translation>%1 (inactive)</translation>
    </message>
    <message>
        <source>Cuenta</source>
        <translation>Account</translation>
    </message>
    <message>
        <source>Presencia</source>
        <translation>Presence</translation>
    </message>
    <message>
        <source>Estado</source>
        <translation>Status</translation>
    </message>
    <message>
        <source>En línea ahora</source>
        <translation>Online now</translation>
    </message>
    <message>
        <source>Desconectado</source>
        <translation>Offline</translation>
    </message>
    <message>
        <source>Última conexión</source>
        <translation>Last seen</translation>
    </message>
    <message>
        <source>Duración última sesión</source>
        <translation>Last session&apos;s duration</translation>
    </message>
    <message>
        <source>Últimos 30 días</source>
        <translation>Last 30 days</translation>
    </message>
    <message numerus="yes">
        <source>%n sesiones</source>
        <translation>
            <numerusform>%n session</numerusform>
            <numerusform>%n sessions</numerusform>
        </translation>
    </message>
    <message>
        <source>Alta en Tavello</source>
        <translation>Joined Tavello</translation>
    </message>
    <message>
        <source>Compras e instituciones</source>
        <translation>Purchases and institutions</translation>
    </message>
    <message>
        <source>Tipo de usuario</source>
        <translation>Kind of user</translation>
    </message>
    <message>
        <source>Invitado (sin cursos ni institución)</source>
        <translation>Guest (no courses or institution)</translation>
    </message>
    <message>
        <source>Accesos activos</source>
        <translation>Active enrolments</translation>
    </message>
    <message>
        <source>%1 (de %2 en total)</source>
        <translation>%1 (of %2 in all)</translation>
    </message>
    <message>
        <source>Equipo</source>
        <translation>Computer</translation>
    </message>
    <message>
        <source>App</source>
        <translation>App</translation>
    </message>
    <message>
        <source>Sistema</source>
        <translation>System</translation>
    </message>
    <message>
        <source>Pantalla</source>
        <translation>Screen</translation>
    </message>
    <message>
        <source>Ubicación</source>
        <translation>Location</translation>
    </message>
    <message>
        <source>Lugar</source>
        <translation>Place</translation>
    </message>
    <message>
        <source>IP</source>
        <translation>IP</translation>
    </message>
</context>
</TS>
