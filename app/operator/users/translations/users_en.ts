<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>LibraryRepair</name>
    <message>
        <source>No tenés permiso para reparar esta biblioteca.</source>
        <translation>You aren&apos;t allowed to repair this library.</translation>
    </message>
    <message>
        <source>El usuario no tiene perfil de instructor.</source>
        <translation>The user has no instructor profile.</translation>
    </message>
    <message>
        <source>El instructor todavía no tiene una biblioteca de videos.</source>
        <translation>The instructor doesn&apos;t have a video library yet.</translation>
    </message>
    <message>
        <source>El servidor de video no devolvió la clave de seguridad. Reintentá en unos minutos.</source>
        <translation>The video server didn&apos;t return the security key. Try again in a few minutes.</translation>
    </message>
    <message>
        <source>El servidor de video falló. Reintentá más tarde.</source>
        <translation>The video server failed. Try again later.</translation>
    </message>
    <message>
        <source>No se pudo guardar la clave de seguridad.</source>
        <translation>The security key couldn&apos;t be saved.</translation>
    </message>
    <message>
        <source>Solicitud inválida.</source>
        <translation>Invalid request.</translation>
    </message>
    <message>
        <source>Sesión inválida. Reingresá.</source>
        <translation>Your session isn&apos;t valid. Sign in again.</translation>
    </message>
    <message>
        <source>No se pudo reparar la biblioteca.</source>
        <translation>The library couldn&apos;t be repaired.</translation>
    </message>
</context>
<context>
    <name>OnlineUsersScreen</name>
    <message>
        <source>Sesiones</source>
        <translation>Sessions</translation>
    </message>
    <message>
        <source>Quiénes tienen Tavello abierto ahora.</source>
        <translation>Who has Tavello open now.</translation>
    </message>
    <message>
        <source>No se pudo actualizar la lista</source>
        <translation>The list couldn&apos;t be updated</translation>
    </message>
    <message>
        <source>No se pudieron cargar las sesiones</source>
        <translation>The sessions couldn&apos;t be loaded</translation>
    </message>
    <message>
        <source>No encontramos a nadie</source>
        <translation>We found nobody</translation>
    </message>
    <message>
        <source>Nadie tiene Tavello abierto ahora</source>
        <translation>Nobody has Tavello open now</translation>
    </message>
</context>
<context>
    <name>OperatorUser</name>
    <message>
        <source>Sin nombre</source>
        <translation>No name</translation>
    </message>
    <message>
        <source>%1 min</source>
        <translation>%1 min</translation>
    </message>
    <message>
        <source>%1 h %2 min</source>
        <translation>%1 h %2 min</translation>
    </message>
</context>
<context>
    <name>OperatorUsersScreen</name>
    <message>
        <source>Usuarios</source>
        <translation>Users</translation>
    </message>
    <message>
        <source>Todas las cuentas de Tavello, de cualquier institución o de ninguna.</source>
        <translation>All Tavello accounts, of any institution or none.</translation>
    </message>
    <message>
        <source>No se pudo actualizar la lista</source>
        <translation>The list couldn&apos;t be updated</translation>
    </message>
    <message>
        <source>No se pudieron cargar los usuarios</source>
        <translation>The users couldn&apos;t be loaded</translation>
    </message>
    <message>
        <source>Institución</source>
        <translation>Institution</translation>
    </message>
    <message>
        <source>Institución: Todas</source>
        <translation>Institution: All</translation>
    </message>
    <message>
        <source>Estado</source>
        <translation>Status</translation>
    </message>
    <message>
        <source>Estado: Activos</source>
        <translation>Status: Active</translation>
    </message>
    <message>
        <source>Estado: Inactivos</source>
        <translation>Status: Inactive</translation>
    </message>
    <message>
        <source>Estado: Todos</source>
        <translation>Status: All</translation>
    </message>
    <message>
        <source>Solo en línea</source>
        <translation>Online only</translation>
    </message>
    <message>
        <source>No encontramos a &quot;%1&quot;</source>
        <translation>We didn&apos;t find &quot;%1&quot;</translation>
    </message>
    <message>
        <source>Limpiar filtros</source>
        <translation>Clear filters</translation>
    </message>
    <message>
        <source>Instituciones sin leer</source>
        <translation>Institutions not read</translation>
    </message>
    <message>
        <source>%L1 en total · %L2 de personal · %L3 alumnos · %L4 invitados · %L5 en línea ahora</source>
        <translation>%L1 in all · %L2 staff · %L3 students · %L4 guests · %L5 online now</translation>
    </message>
    <message>
        <source>No se pudieron cargar los títulos de instructor</source>
        <translation>The instructors&apos; titles couldn&apos;t be loaded</translation>
    </message>
    <message>
        <source>No hay usuarios que coincidan con los filtros aplicados</source>
        <translation>No users match these filters</translation>
    </message>
    <message>
        <source>Solo buscamos entre quienes cumplen los filtros.</source>
        <translation>We only searched among those who match the filters.</translation>
    </message>
    <message>
        <source>Buscar sin filtros</source>
        <translation>Search without filters</translation>
    </message>
</context>
<context>
    <name>OperatorUsersState</name>
    <message>
        <source>Biblioteca de %1 reparada.</source>
        <translation>%1&apos;s library was repaired.</translation>
    </message>
    <message>
        <source>La biblioteca de %1 ya estaba en orden.</source>
        <translation>%1&apos;s library was already in order.</translation>
    </message>
</context>
<context>
    <name>UserSearch</name>
    <message>
        <source>Buscar nombre o email…</source>
        <translation>Search name or email…</translation>
    </message>
</context>
<context>
    <name>UsersTable</name>
    <message>
        <source>Reparar biblioteca</source>
        <translation>Repair library</translation>
    </message>
    <message>
        <source>Ver ficha</source>
        <translation>View details</translation>
    </message>
    <message>
        <source>Cuota de almacenamiento</source>
        <translation>Storage quota</translation>
    </message>
    <message>
        <source>Solo instructores</source>
        <translation>Instructors only</translation>
    </message>
    <message>
        <source>Nombre</source>
        <translation>Name</translation>
    </message>
    <message>
        <source>+%1 más</source>
        <translation>+%1 more</translation>
    </message>
    <message>
        <source>Estado</source>
        <translation>Status</translation>
    </message>
    <message>
        <source>Conexión</source>
        <translation>Connection</translation>
    </message>
    <message>
        <source>En línea</source>
        <translation>Online</translation>
    </message>
    <message>
        <source>Nunca</source>
        <translation>Never</translation>
    </message>
    <message>
        <source>Equipo</source>
        <translation>Computer</translation>
    </message>
    <message>
        <source>Sin versión</source>
        <translation>No version</translation>
    </message>
    <message>
        <source>Ubicación</source>
        <translation>Location</translation>
    </message>
    <message>
        <source>Biblioteca</source>
        <translation>Library</translation>
    </message>
    <message>
        <source>Sesión: %1</source>
        <translation>Session: %1</translation>
    </message>
    <message>
        <source>Rol e institución</source>
        <translation>Role and institution</translation>
    </message>
    <message>
        <source>No se pudo actualizar la lista: %1</source>
        <translation>The list couldn&apos;t be updated: %1</translation>
    </message>
</context>
</TS>
