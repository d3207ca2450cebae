<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>AssignContentDialog</name>
    <message>
        <source>Asignar contenido</source>
        <translation>Assign content</translation>
    </message>
    <message>
        <source>Asignar</source>
        <translation>Assign</translation>
    </message>
    <message>
        <source>La institución no tiene cursos ni programas publicados para asignar.</source>
        <translation>The institution has no published courses or programmes to assign.</translation>
    </message>
    <message>
        <source>Contenido a asignar a %1:</source>
        <translation>Content to assign to %1:</translation>
    </message>
    <message>
        <source>Curso o programa</source>
        <translation>Course or programme</translation>
    </message>
    <message>
        <source>Medio de pago</source>
        <translation>Payment method</translation>
    </message>
    <message>
        <source>Transferencia bancaria</source>
        <translation>Bank transfer</translation>
    </message>
    <message>
        <source>Pago presencial / en sucursal</source>
        <translation>Payment in person / at the office</translation>
    </message>
    <message>
        <source>Cortesía / Sin cargo</source>
        <translation>Courtesy / free of charge</translation>
    </message>
    <message>
        <source>&quot;%1&quot; no tiene plan de precios: sin precio no se puede cobrar. Asignalo como cortesía o asignale un plan al producto.</source>
        <translation>&quot;%1&quot; has no pricing plan: without a price it can&apos;t be charged. Assign it as a courtesy, or give the product a plan.</translation>
    </message>
    <message>
        <source>La orden nace pendiente: el acceso se otorga al validar el pago en Órdenes.</source>
        <translation>The order starts as pending: access is given when the payment is confirmed in Orders.</translation>
    </message>
    <message>
        <source>Sin cargo (monto $0). Elegí la vigencia del acceso:</source>
        <translation>Free of charge (amount $0). Choose how long the access lasts:</translation>
    </message>
    <message>
        <source>Duración</source>
        <translation>Duration</translation>
    </message>
    <message>
        <source>Unidad</source>
        <translation>Unit</translation>
    </message>
    <message>
        <source>días</source>
        <translation>days</translation>
    </message>
    <message>
        <source>semanas</source>
        <translation>weeks</translation>
    </message>
    <message>
        <source>meses</source>
        <translation>months</translation>
    </message>
    <message>
        <source>años</source>
        <translation>years</translation>
    </message>
    <message>
        <source>Motivo (obligatorio)</source>
        <translation>Reason (required)</translation>
    </message>
    <message>
        <source>Beca, convenio, compensación...</source>
        <translation>Scholarship, agreement, compensation...</translation>
    </message>
</context>
<context>
    <name>AssignContentState</name>
    <message>
        <source>No se pudo cargar el catálogo: %1</source>
        <translation>The catalogue couldn&apos;t be loaded: %1</translation>
    </message>
    <message>
        <source>Elegí el medio de pago.</source>
        <translation>Choose the payment method.</translation>
    </message>
    <message>
        <source>El motivo de la cortesía es obligatorio.</source>
        <translation>A courtesy needs a reason.</translation>
    </message>
    <message>
        <source>Ingresá una duración válida (número mayor a 0).</source>
        <translation>Enter a valid duration (a number above 0).</translation>
    </message>
    <message>
        <source>Cortesía otorgada: %1 ya tiene acceso a &quot;%2&quot;.</source>
        <translation>Courtesy given: %1 now has access to &quot;%2&quot;.</translation>
    </message>
    <message>
        <source>Orden creada (transferencia bancaria). El acceso se otorga al validar el pago en Órdenes.</source>
        <translation>Order created (bank transfer). Access is given when the payment is confirmed in Orders.</translation>
    </message>
    <message>
        <source>Orden creada (pago presencial / en sucursal). El acceso se otorga al validar el pago en Órdenes.</source>
        <translation>Order created (payment in person / at the office). Access is given when the payment is confirmed in Orders.</translation>
    </message>
    <message>
        <source>Cortesía otorgada: %1 entra a &quot;%2&quot; el %3.</source>
        <translation>Courtesy given: %1 gets into “%2” on %3.</translation>
    </message>
</context>
<context>
    <name>AssignedProductRow</name>
    <message>
        <source>Inscripción %1</source>
        <translation>Enrolment: %1</translation>
    </message>
    <message>
        <source>Inscripto: %1</source>
        <translation>Enrolled: %1</translation>
    </message>
    <message>
        <source>Sin vencimiento</source>
        <translation>No end date</translation>
    </message>
    <message>
        <source>Fin: %1</source>
        <translation>End: %1</translation>
    </message>
    <message>
        <source>Vence: %1</source>
        <translation>Ends: %1</translation>
    </message>
    <message>
        <source>Reactivar acceso</source>
        <translation>Resume access</translation>
    </message>
    <message>
        <source>Suspender acceso</source>
        <translation>Suspend access</translation>
    </message>
    <message>
        <source>Quitar acceso</source>
        <translation>Remove access</translation>
    </message>
</context>
<context>
    <name>AssignedProducts</name>
    <message>
        <source>este contenido</source>
        <translation>this content</translation>
    </message>
    <message>
        <source>Quitar acceso</source>
        <translation>Remove access</translation>
    </message>
    <message>
        <source>El alumno deja de acceder a &quot;%1&quot; y la inscripción queda dada de baja. Para devolverle el acceso, asignáselo de nuevo.</source>
        <translation>The student loses access to &quot;%1&quot; and the enrolment is cancelled. To give the access back, assign it again.</translation>
    </message>
    <message>
        <source>Quitar</source>
        <translation>Remove</translation>
    </message>
    <message>
        <source>Suspender acceso</source>
        <translation>Suspend access</translation>
    </message>
    <message>
        <source>El alumno no va a poder entrar a &quot;%1&quot; hasta que lo reactives. El plazo de acceso sigue corriendo.</source>
        <translation>The student won&apos;t be able to open &quot;%1&quot; until you resume it. The access period keeps running.</translation>
    </message>
    <message>
        <source>Suspender</source>
        <translation>Suspend</translation>
    </message>
    <message>
        <source>Reactivar acceso</source>
        <translation>Resume access</translation>
    </message>
    <message>
        <source>El alumno vuelve a acceder a &quot;%1&quot; hasta su fecha de fin.</source>
        <translation>The student gets access to &quot;%1&quot; again, until its end date.</translation>
    </message>
    <message>
        <source>Reactivar</source>
        <translation>Resume</translation>
    </message>
    <message>
        <source>Motivo (opcional, no lo ve el alumno)</source>
        <translation>Reason (optional, the student doesn&apos;t see it)</translation>
    </message>
    <message>
        <source>Contenido asignado</source>
        <translation>Assigned content</translation>
    </message>
    <message>
        <source>Asignar contenido</source>
        <translation>Assign content</translation>
    </message>
    <message>
        <source>Cursos activos</source>
        <translation>Active courses</translation>
    </message>
    <message>
        <source>Este alumno no tiene cursos activos en la institución.</source>
        <translation>This student has no active courses at the institution.</translation>
    </message>
    <message>
        <source>Cursos finalizados</source>
        <translation>Finished courses</translation>
    </message>
    <message>
        <source>La inscripción en &quot;%1&quot; queda dada de baja, pero el alumno sigue accediendo por &quot;%2&quot;.</source>
        <translation>The enrolment in &quot;%1&quot; ends, but the student keeps access through &quot;%2&quot;.</translation>
    </message>
    <message>
        <source>La inscripción en &quot;%1&quot; queda suspendida, pero el alumno sigue accediendo por &quot;%2&quot;.</source>
        <translation>The enrolment in &quot;%1&quot; is suspended, but the student keeps access through &quot;%2&quot;.</translation>
    </message>
</context>
<context>
    <name>StudentActionsButton</name>
    <message>
        <source>Volver a sumar a la institución</source>
        <translation>Add to the institution again</translation>
    </message>
    <message>
        <source>Restaurar acceso a la formación</source>
        <translation>Restore access to the training</translation>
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
        <source>Acciones</source>
        <translation>Actions</translation>
    </message>
    <message>
        <source>Bloquear acceso a la formación</source>
        <translation>Block access to the training</translation>
    </message>
    <message>
        <source>%1 pierde el acceso a los cursos, programas y carreras de esta institución hasta que lo restaures. Sus compras no se borran.</source>
        <translation>%1 loses access to the courses, programmes and degrees of this institution until you restore it. Their purchases aren&apos;t deleted.</translation>
    </message>
    <message>
        <source>Bloquear</source>
        <translation>Block</translation>
    </message>
    <message>
        <source>%1 recupera el acceso a lo que compró en esta institución y vuelve a figurar en Usuarios.</source>
        <translation>%1 gets back the access to what they bought at this institution, and is listed in Users again.</translation>
    </message>
    <message>
        <source>%1 recupera el acceso a lo que compró en esta institución.</source>
        <translation>%1 gets back the access to what they bought at this institution.</translation>
    </message>
    <message>
        <source>Restaurar</source>
        <translation>Restore</translation>
    </message>
    <message>
        <source>Quitar de la institución</source>
        <translation>Remove from the institution</translation>
    </message>
    <message>
        <source>Quitar</source>
        <translation>Remove</translation>
    </message>
    <message>
        <source>%1 pierde el acceso a todo lo que compró en esta institución y deja de figurar en Usuarios. Su cuenta no se borra. Para revertirlo, agregá su email en la base de usuarios.</source>
        <translation>%1 loses access to everything they bought at this institution and is no longer listed under Users. Their account isn&apos;t deleted. To undo it, add their email to the user base.</translation>
    </message>
</context>
<context>
    <name>StudentCertificatesTab</name>
    <message>
        <source>Certificados</source>
        <translation>Certificates</translation>
    </message>
    <message>
        <source>Agregar certificado</source>
        <translation>Add certificate</translation>
    </message>
    <message>
        <source>Se otorgan solos según el certificado de cada curso, programa o bundle. Acá podés emitirlos a mano o cargar uno de otra entidad (archivo o enlace a su portal). El alumno los ve en Certificados.</source>
        <translation>They are awarded automatically, as set for each course, programme or bundle. Here you can issue them by hand, or add one from another organisation (a file or a link to its portal). The student sees them in Certificates.</translation>
    </message>
    <message>
        <source>No se pudieron leer los certificados</source>
        <translation>The certificates couldn&apos;t be read</translation>
    </message>
    <message>
        <source>Este alumno todavía no tiene certificados en tu institución</source>
        <translation>This student has no certificates at your institution yet</translation>
    </message>
</context>
<context>
    <name>StudentDataEditDialog</name>
    <message>
        <source>Editar datos de la ficha</source>
        <translation>Edit the record&apos;s data</translation>
    </message>
    <message>
        <source>Estás editando la copia de TU institución. El perfil global de Tavello del alumno no se modifica.</source>
        <translation>You are editing YOUR institution&apos;s copy. The student&apos;s global Tavello profile isn&apos;t changed.</translation>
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
        <source>Teléfono de contacto</source>
        <translation>Contact phone</translation>
    </message>
    <message>
        <source>WhatsApp de contacto (no verificado)</source>
        <translation>Contact WhatsApp (not verified)</translation>
    </message>
    <message>
        <source>Dirección</source>
        <translation>Address</translation>
    </message>
    <message>
        <source>Localidad</source>
        <translation>City</translation>
    </message>
    <message>
        <source>Provincia</source>
        <translation>State or province</translation>
    </message>
    <message>
        <source>Código postal</source>
        <translation>Postcode</translation>
    </message>
    <message>
        <source>Tipo</source>
        <translation>Type</translation>
    </message>
    <message>
        <source>Nº de identificación</source>
        <translation>Identification no.</translation>
    </message>
</context>
<context>
    <name>StudentDataState</name>
    <message>
        <source>No se pudieron guardar los datos: %1</source>
        <translation>The data couldn&apos;t be saved: %1</translation>
    </message>
    <message>
        <source>Datos de la ficha guardados.</source>
        <translation>The record&apos;s data was saved.</translation>
    </message>
    <message>
        <source>No se pudieron guardar los datos: no tenés permiso, o la ficha ya no existe.</source>
        <translation>The data couldn&apos;t be saved: you have no permission, or the record no longer exists.</translation>
    </message>
    <message>
        <source>Exportar datos del alumno</source>
        <translation>Export the student&apos;s data</translation>
    </message>
    <message>
        <source>Datos exportados (sin biométricos).</source>
        <translation>Data exported (without biometrics).</translation>
    </message>
    <message>
        <source>No se pudo exportar:</source>
        <translation>The export failed:</translation>
    </message>
    <message>
        <source>No se pudieron cargar los datos de la ficha: %1</source>
        <translation>The record&apos;s data couldn&apos;t be loaded: %1</translation>
    </message>
    <message>
        <source>Falta el número.</source>
        <translation>The number is missing.</translation>
    </message>
</context>
<context>
    <name>StudentDataTab</name>
    <message>
        <source>Datos de la institución</source>
        <translation>The institution&apos;s data</translation>
    </message>
    <message>
        <source>Exportar CSV</source>
        <translation>Export CSV</translation>
    </message>
    <message>
        <source>Editar</source>
        <translation>Edit</translation>
    </message>
    <message>
        <source>Copia de tu institución (capturada en la primera compra o cargada por el personal). Editarla no modifica el perfil global de Tavello del alumno. La exportación nunca incluye datos biométricos.</source>
        <translation>Your institution&apos;s copy (taken at the first purchase, or entered by the staff). Editing it doesn&apos;t change the student&apos;s global Tavello profile. The export never includes biometric data.</translation>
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
        <source>Email</source>
        <translation>Email</translation>
    </message>
    <message>
        <source>Teléfono de contacto</source>
        <translation>Contact phone</translation>
    </message>
    <message>
        <source>WhatsApp de contacto</source>
        <translation>Contact WhatsApp</translation>
    </message>
    <message>
        <source>%1  (declarado, no verificado)</source>
        <translation>%1  (as declared, not verified)</translation>
    </message>
    <message>
        <source>Dirección</source>
        <translation>Address</translation>
    </message>
    <message>
        <source>Localidad</source>
        <translation>City</translation>
    </message>
    <message>
        <source>Provincia</source>
        <translation>State or province</translation>
    </message>
    <message>
        <source>Código postal</source>
        <translation>Postcode</translation>
    </message>
    <message>
        <source>Identificación</source>
        <translation>Identification</translation>
    </message>
    <message>
        <source>Sin cargar</source>
        <translation>Not entered</translation>
    </message>
    <message>
        <source>Consentimientos</source>
        <translation>Consents</translation>
    </message>
    <message>
        <source>No se pudieron leer los consentimientos</source>
        <translation>The consents couldn&apos;t be read</translation>
    </message>
    <message>
        <source>Tratamiento de datos</source>
        <translation>Data processing</translation>
    </message>
    <message>
        <source>Sin registro</source>
        <translation>No record</translation>
    </message>
    <message>
        <source>Marketing</source>
        <translation>Marketing</translation>
    </message>
    <message>
        <source>Sin decisión registrada</source>
        <translation>No decision recorded</translation>
    </message>
</context>
<context>
    <name>StudentProfile</name>
    <message>
        <source>No se encontró el perfil del alumno.</source>
        <translation>The student&apos;s profile was not found.</translation>
    </message>
</context>
<context>
    <name>StudentProfileScreen</name>
    <message>
        <source>Alumno</source>
        <translation>Student</translation>
    </message>
    <message>
        <source>Volver a Usuarios</source>
        <translation>Back to Users</translation>
    </message>
    <message>
        <source>Motivo: %1</source>
        <translation>Reason: %1</translation>
    </message>
    <message>
        <source>Desde %1</source>
        <translation>Since %1</translation>
    </message>
    <message>
        <source>Por %1</source>
        <translation>By %1</translation>
    </message>
    <message>
        <source>No se pudo leer el estado.</source>
        <translation>The status couldn&apos;t be read.</translation>
    </message>
    <message>
        <source>Cursos y suscripciones</source>
        <translation>Courses and subscriptions</translation>
    </message>
    <message>
        <source>Datos</source>
        <translation>Data</translation>
    </message>
    <message>
        <source>Historial</source>
        <translation>History</translation>
    </message>
    <message>
        <source>Historial de actividad</source>
        <translation>Activity history</translation>
    </message>
    <message>
        <source>El historial de actividad del alumno estará disponible próximamente.</source>
        <translation>The student&apos;s activity history will be available soon.</translation>
    </message>
    <message>
        <source>No se pudo cargar el detalle del alumno</source>
        <translation>The student&apos;s details couldn&apos;t be loaded</translation>
    </message>
    <message>
        <source>Certificados</source>
        <translation>Certificates</translation>
    </message>
</context>
<context>
    <name>StudentProfileScreenState</name>
    <message>
        <source>Acceso quitado.</source>
        <translation>Access removed.</translation>
    </message>
    <message>
        <source>Acceso suspendido.</source>
        <translation>Access suspended.</translation>
    </message>
    <message>
        <source>Acceso reactivado.</source>
        <translation>Access resumed.</translation>
    </message>
    <message>
        <source>Acceso desde</source>
        <translation>Access from</translation>
    </message>
    <message>
        <source>Acceso hasta</source>
        <translation>Access until</translation>
    </message>
    <message>
        <source>sin vencimiento</source>
        <translation>no end date</translation>
    </message>
    <message>
        <source>ya mismo</source>
        <translation>right away</translation>
    </message>
</context>
<context>
    <name>StudentStandingState</name>
    <message>
        <source>Alumno quitado de la institución.</source>
        <translation>Student removed from the institution.</translation>
    </message>
    <message>
        <source>Acceso a la formación bloqueado.</source>
        <translation>Access to the training blocked.</translation>
    </message>
    <message>
        <source>Acceso restaurado.</source>
        <translation>Access restored.</translation>
    </message>
    <message>
        <source>Estado</source>
        <translation>Status</translation>
    </message>
</context>
</TS>
