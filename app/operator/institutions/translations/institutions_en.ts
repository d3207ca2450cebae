<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>CloseInstitutionDialog</name>
    <message>
        <source>Cerrar &quot;%1&quot;</source>
        <translation>Close &quot;%1&quot;</translation>
    </message>
    <message>
        <source>Cerrar institución</source>
        <translation>Close institution</translation>
    </message>
    <message>
        <source>Qué pasa al cerrar</source>
        <translation>What closing does</translation>
    </message>
    <message numerus="yes">
        <source>Pierden el acceso su equipo, con %n admins, y sus alumnos.</source>
        <translation>
            <numerusform>Its team, with one administrator, and its students lose access.</numerusform>
            <numerusform>Its team, with %n administrators, and its students lose access.</numerusform>
        </translation>
    </message>
    <message>
        <source>No hay admins asignados. Sus alumnos pierden el acceso.</source>
        <translation>It has no administrators. Its students lose access.</translation>
    </message>
    <message>
        <source>Queda registrado quién la cerró y por qué.</source>
        <translation>Who closed it, and why, is recorded.</translation>
    </message>
    <message>
        <source>Motivo (queda en el registro)</source>
        <translation>Reason (kept on record)</translation>
    </message>
    <message>
        <source>Ej: cierre de operaciones, falta de pago…</source>
        <translation>E.g. it ceased operations, unpaid bills…</translation>
    </message>
    <message>
        <source>Para confirmar, escribí el nombre de la institución</source>
        <translation>To confirm, type the institution&apos;s name</translation>
    </message>
    <message>
        <source>Escribí &quot;%1&quot;.</source>
        <translation>Type &quot;%1&quot;.</translation>
    </message>
    <message>
        <source>No se borra nada: %1 sigue en el listado y se puede reactivar.</source>
        <translation>Nothing is deleted: %1 stays in the list and can be reactivated.</translation>
    </message>
    <message>
        <source>Cerrar es para una institución que se fue. Si el corte es temporal, usá &quot;Suspender&quot;.</source>
        <translation>Closing is for an institution that has left. For a temporary cut use &quot;Suspend&quot;.</translation>
    </message>
</context>
<context>
    <name>CreateInstitutionDialog</name>
    <message>
        <source>Crear institución</source>
        <translation>Create institution</translation>
    </message>
    <message>
        <source>Nombre</source>
        <translation>Name</translation>
    </message>
    <message>
        <source>Descripción (opcional)</source>
        <translation>Description (optional)</translation>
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
        <source>Dirección</source>
        <translation>Address</translation>
    </message>
    <message>
        <source>No se pudieron cargar los planes</source>
        <translation>The plans couldn&apos;t be loaded</translation>
    </message>
    <message>
        <source>Plan</source>
        <translation>Plan</translation>
    </message>
    <message>
        <source>%1 · %2</source>
        <translation>%1 · %2</translation>
    </message>
    <message>
        <source>Email del admin inicial (opcional)</source>
        <translation>Email of the first administrator (optional)</translation>
    </message>
    <message>
        <source>Sitio web</source>
        <translation>Website</translation>
    </message>
</context>
<context>
    <name>InstitutionStatusActions</name>
    <message>
        <source>Suspender institución</source>
        <translation>Suspend institution</translation>
    </message>
    <message>
        <source>El equipo y los alumnos de %1 pierden el acceso en el momento, hasta que se reactive. No se borra nada.</source>
        <translation>The team and the students of %1 lose access at once, until it is reactivated. Nothing is deleted.</translation>
    </message>
    <message>
        <source>Suspender</source>
        <translation>Suspend</translation>
    </message>
    <message>
        <source>Reactivar</source>
        <translation>Reactivate</translation>
    </message>
    <message>
        <source>Motivo (queda en el registro)</source>
        <translation>Reason (kept on record)</translation>
    </message>
    <message>
        <source>%1 vuelve a funcionar: su equipo y sus alumnos recuperan el acceso en el momento.</source>
        <translation>%1 is back in service: its team and its students regain access at once.</translation>
    </message>
    <message>
        <source>Si la institución se fue, usá &quot;Cerrar institución&quot;: hace lo mismo, pero queda registrado como cierre.</source>
        <translation>If the institution has left, use &quot;Close institution&quot;: it does the same, but is recorded as a closure.</translation>
    </message>
    <message>
        <source>Reactivar &quot;%1&quot;</source>
        <translation>Reactivate &quot;%1&quot;</translation>
    </message>
</context>
<context>
    <name>InstitutionStatusState</name>
    <message>
        <source>No se puede cerrar una operadora. Las operadoras gestionan la plataforma.</source>
        <translation>An operator can&apos;t be closed. Operators run the platform.</translation>
    </message>
    <message>
        <source>La institución no existe.</source>
        <translation>The institution doesn&apos;t exist.</translation>
    </message>
    <message>
        <source>La institución ya está suspendida o cerrada.</source>
        <translation>The institution is suspended or closed already.</translation>
    </message>
    <message>
        <source>La institución ya está cerrada.</source>
        <translation>The institution is closed already.</translation>
    </message>
    <message>
        <source>La institución ya está activa.</source>
        <translation>The institution is active already.</translation>
    </message>
    <message>
        <source>No tenés permisos de operador.</source>
        <translation>You don&apos;t have the operator&apos;s rights.</translation>
    </message>
    <message>
        <source>Acción inválida para el estado de la institución.</source>
        <translation>This can&apos;t be done with the institution&apos;s current status.</translation>
    </message>
    <message>
        <source>Se suspendió %1.</source>
        <translation>%1 was suspended.</translation>
    </message>
    <message>
        <source>Se reactivó %1.</source>
        <translation>%1 was reactivated.</translation>
    </message>
    <message>
        <source>Se cerró %1.</source>
        <translation>%1 was closed.</translation>
    </message>
    <message>
        <source>Paga su plan con tarjeta, y se le sigue cobrando: su equipo no va a poder cancelarlo. Cancelá la suscripción en Stripe.</source>
        <translation>It pays its plan by card, and goes on being charged: its team won&apos;t be able to cancel that. Cancel the subscription in Stripe.</translation>
    </message>
    <message>
        <source>También está suspendida por falta de pago: al reactivarla entra su equipo, y sus alumnos hasta el %1.</source>
        <translation>It is also suspended for not paying: once reactivated its team gets in, and its students until %1.</translation>
    </message>
    <message>
        <source>También está suspendida por falta de pago: al reactivarla entra su equipo, y sus alumnos recién cuando pague.</source>
        <translation>It is also suspended for not paying: once reactivated its team gets in, and its students only once it pays.</translation>
    </message>
    <message>
        <source>Paga con tarjeta y el cobro falló: lo tiene que regularizar su administrador en Plan de la institución.</source>
        <translation>It pays by card, and the charge failed: its administrator has to settle that in Institution plan.</translation>
    </message>
    <message>
        <source>Anotá hasta cuándo pagó: te llevamos a &quot;Pagado hasta&quot;.</source>
        <translation>Note until when it has paid: we take you to &quot;Paid until&quot;.</translation>
    </message>
</context>
<context>
    <name>InstitutionStatusTab</name>
    <message>
        <source>Operadora de Tavello</source>
        <translation>Tavello&apos;s operator</translation>
    </message>
    <message>
        <source>Institución cliente</source>
        <translation>Client institution</translation>
    </message>
    <message>
        <source>Opera la plataforma. Eso es permanente: no se puede cambiar, suspender ni cerrar.</source>
        <translation>It runs the platform. That is permanent: it can&apos;t be changed, suspended or closed.</translation>
    </message>
    <message>
        <source>Sin plan asignado. Asigná uno desde la pestaña Plan.</source>
        <translation>It has no plan. Give it one in the Plan tab.</translation>
    </message>
    <message>
        <source>Plan actual: %1.</source>
        <translation>Current plan: %1.</translation>
    </message>
    <message>
        <source>La institución está activa</source>
        <translation>The institution is active</translation>
    </message>
    <message>
        <source>Suspendela para un corte temporal: su equipo y sus alumnos pierden el acceso hasta que se reactive. No se borra nada.</source>
        <translation>Suspend it for a temporary interruption: its team and students lose access until it is reactivated. Nothing is deleted.</translation>
    </message>
    <message>
        <source>Su equipo y sus alumnos no pueden entrar hasta que se reactive. No se borró nada.</source>
        <translation>Its team and its students can&apos;t get in until it is reactivated. Nothing was deleted.</translation>
    </message>
    <message>
        <source>Suspender institución</source>
        <translation>Suspend institution</translation>
    </message>
    <message>
        <source>Reactivar institución</source>
        <translation>Reactivate institution</translation>
    </message>
    <message>
        <source>Cerrar la institución</source>
        <translation>Close the institution</translation>
    </message>
    <message>
        <source>Para una institución que se fue. Pierde el acceso igual que al suspenderla, y queda registrado como cierre. No se borra nada y se puede reabrir.</source>
        <translation>For an institution that has left. It loses access as when suspended, and this is recorded as a closure. Nothing is deleted and it can be reopened.</translation>
    </message>
    <message>
        <source>Cerrar institución</source>
        <translation>Close institution</translation>
    </message>
    <message>
        <source>La institución está suspendida o cerrada</source>
        <translation>The institution is suspended or closed</translation>
    </message>
    <message>
        <source>La institución está suspendida por falta de pago</source>
        <translation>The institution is suspended for non-payment</translation>
    </message>
    <message>
        <source>Se reactiva apenas paga. Un pago que no es con tarjeta se anota en la pestaña Plan. Si además la suspendés acá, su equipo y sus alumnos pierden el acceso hasta que la reactives.</source>
        <translation>It is reactivated as soon as it pays. A payment that isn&apos;t by card is noted in the Plan tab. If you also suspend it here, its team and students lose access until you reactivate it.</translation>
    </message>
</context>
<context>
    <name>InstitutionsScreen</name>
    <message>
        <source>Instituciones</source>
        <translation>Institutions</translation>
    </message>
    <message>
        <source>Gestioná todas las instituciones de Tavello.</source>
        <translation>Manage all of Tavello&apos;s institutions.</translation>
    </message>
    <message>
        <source>No se pudieron cargar las instituciones</source>
        <translation>The institutions couldn&apos;t be loaded</translation>
    </message>
    <message>
        <source>No se encontraron instituciones para &quot;%1&quot;.</source>
        <translation>No institutions found for &quot;%1&quot;.</translation>
    </message>
    <message>
        <source>Todavía no hay instituciones creadas.</source>
        <translation>There are no institutions yet.</translation>
    </message>
    <message>
        <source>Empezá creando la primera.</source>
        <translation>Begin by creating the first one.</translation>
    </message>
    <message>
        <source>Limpiar</source>
        <translation>Clear</translation>
    </message>
    <message>
        <source>Crear institución</source>
        <translation>Create institution</translation>
    </message>
    <message>
        <source>Buscar por nombre o ID…</source>
        <translation>Search by name or ID…</translation>
    </message>
    <message>
        <source>Ver detalle</source>
        <translation>View details</translation>
    </message>
    <message>
        <source>Suspender</source>
        <translation>Suspend</translation>
    </message>
    <message>
        <source>Reactivar</source>
        <translation>Reactivate</translation>
    </message>
    <message>
        <source>Cerrar institución</source>
        <translation>Close institution</translation>
    </message>
    <message>
        <source>Las operadoras no se pueden cerrar.</source>
        <translation>Operators can&apos;t be closed.</translation>
    </message>
    <message>
        <source>Nombre</source>
        <translation>Name</translation>
    </message>
    <message>
        <source>ID</source>
        <translation>ID</translation>
    </message>
    <message>
        <source>Plan</source>
        <translation>Plan</translation>
    </message>
    <message>
        <source>Operadora</source>
        <translation>Operator</translation>
    </message>
    <message>
        <source>Sin plan</source>
        <translation>No plan</translation>
    </message>
    <message>
        <source>Admins</source>
        <translation>Administrators</translation>
    </message>
    <message>
        <source>Estado</source>
        <translation>Status</translation>
    </message>
    <message>
        <source>Creada</source>
        <translation>Created</translation>
    </message>
    <message>
        <source>Las operadoras no se pueden suspender. Reactivarlas sí.</source>
        <translation>Operators can&apos;t be suspended, only reactivated.</translation>
    </message>
</context>
<context>
    <name>NewInstitutionState</name>
    <message>
        <source>Ya existe una institución con un nombre similar. Usá un nombre distinto.</source>
        <translation>There is an institution with a similar name already. Use another name.</translation>
    </message>
    <message>
        <source>No se pudo crear: revisá el nombre y el plan elegido.</source>
        <translation>It couldn&apos;t be created: check the name and the chosen plan.</translation>
    </message>
    <message>
        <source>No se pudo crear: no tenés permiso para esta acción.</source>
        <translation>It couldn&apos;t be created: you aren&apos;t allowed to do this.</translation>
    </message>
    <message>
        <source>No se pudo confirmar el alta. Probá de nuevo: no se crea dos veces.</source>
        <translation>The creation couldn&apos;t be confirmed. Try again: it won&apos;t be created twice.</translation>
    </message>
    <message>
        <source>Se creó %1 con ID %2.</source>
        <translation>%1 was created with the ID %2.</translation>
    </message>
    <message>
        <source>Se creó %1, pero no se pudo asignar el admin. %2</source>
        <translation>%1 was created, but the administrator couldn&apos;t be assigned. %2</translation>
    </message>
</context>
</TS>
