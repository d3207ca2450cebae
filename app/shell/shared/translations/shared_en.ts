<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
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
</context>
<context>
    <name>StudentPickerDialog</name>
    <message>
        <source>Elegí el alumno</source>
        <translation>Choose the student</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>Cancel</translation>
    </message>
    <message>
        <source>Buscar por nombre o mail</source>
        <translation>Search by name or email</translation>
    </message>
    <message>
        <source>No se pudo leer la lista de alumnos.</source>
        <translation>The list of students couldn&apos;t be read.</translation>
    </message>
    <message>
        <source>Ningún alumno coincide.</source>
        <translation>No student matches.</translation>
    </message>
    <message>
        <source>Todavía no hay alumnos registrados.</source>
        <translation>There are no registered students yet.</translation>
    </message>
</context>
<context>
    <name>SuspendedInstitutionNotices</name>
    <message>
        <source>%1 tiene el servicio suspendido. Sus cursos vuelven cuando se reactive: no se borró nada.</source>
        <translation>The service of %1 is suspended. Its courses are back once it is reactivated: nothing was deleted.</translation>
    </message>
    <message>
        <source>%1 tiene el servicio suspendido y tu acceso a sus cursos está bloqueado.</source>
        <translation>%1&apos;s service is suspended and your access to its courses is blocked.</translation>
    </message>
    <message>
        <source>%1 tiene el servicio suspendido. Por ahora podés seguir con tus cursos.</source>
        <translation>%1&apos;s service is suspended. You can go on with your courses for now.</translation>
    </message>
    <message>
        <source>%1 tiene el servicio suspendido. Podés seguir con tus cursos hasta el %2.</source>
        <translation>%1&apos;s service is suspended. You can go on with your courses until %2.</translation>
    </message>
</context>
</TS>
