<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en" sourcelanguage="es">
<context>
    <name>Dates</name>
    <message>
        <source>d &apos;de&apos; MMMM &apos;de&apos; yyyy</source>
        <translation>d MMMM yyyy</translation>
    </message>
</context>
<context>
    <name>FormRow</name>
    <message>
        <source>sí</source>
        <translation>yes</translation>
    </message>
    <message>
        <source>no</source>
        <translation>no</translation>
    </message>
    <message>
        <source>vacío</source>
        <translation>empty</translation>
    </message>
    <message>
        <source>Esto cambió mientras lo editabas, y ahora dice:
%1
Guardá de nuevo para dejar lo tuyo.</source>
        <translation>This changed while you were editing it, and now says:
%1
Save again to keep yours.</translation>
    </message>
    <message>
        <source>Esto cambió mientras lo mirabas, y ahora dice:
%1
Revisalo y confirmá de nuevo.</source>
        <translation>This changed while you were looking at it, and now says:
%1
Check it and confirm again.</translation>
    </message>
    <message>
        <source>%1 (ya no está)</source>
        <translation>%1 (no longer there)</translation>
    </message>
</context>
<context>
    <name>Money</name>
    <message>
        <source>No se entiende: escribilo como %1, con dos decimales como mucho.</source>
        <translation>That isn&apos;t clear: write it like %1, with at most two decimals.</translation>
    </message>
    <message>
        <source>Ingresá un precio válido (≥ 0).</source>
        <translation>Enter a valid price (≥ 0).</translation>
    </message>
</context>
<context>
    <name>States</name>
    <message>
        <source>Borrador</source>
        <translation>Draft</translation>
    </message>
    <message>
        <source>En revisión</source>
        <translation>In review</translation>
    </message>
    <message>
        <source>Cambios pedidos</source>
        <translation>Changes requested</translation>
    </message>
    <message>
        <source>Aprobado</source>
        <translation>Approved</translation>
    </message>
    <message>
        <source>Pendiente publicación</source>
        <translation>Not yet published</translation>
    </message>
    <message>
        <source>Privado</source>
        <translation>Private</translation>
    </message>
    <message>
        <source>Publicado</source>
        <translation>Published</translation>
    </message>
    <message>
        <source>En el Store</source>
        <translation>In the Store</translation>
    </message>
    <message>
        <source>En catálogo</source>
        <translation>In the catalogue</translation>
    </message>
    <message>
        <source>Archivado</source>
        <translation>Archived</translation>
    </message>
    <message>
        <source>En la papelera</source>
        <translation>In the trash</translation>
    </message>
    <message>
        <source>Desactivado</source>
        <translation>Disabled</translation>
    </message>
    <message>
        <source>Cambios sin enviar</source>
        <translation>Changes not sent</translation>
    </message>
    <message>
        <source>Cambios en revisión</source>
        <translation>Changes in review</translation>
    </message>
    <message>
        <source>Enviado · esperando respuesta</source>
        <translation>Sent · waiting for an answer</translation>
    </message>
    <message>
        <source>Institucional</source>
        <translation>Institution&apos;s own</translation>
    </message>
    <message>
        <source>Cesión</source>
        <translation>Transferred</translation>
    </message>
    <message>
        <source>Préstamo</source>
        <translation>On loan</translation>
    </message>
    <message>
        <source>Pendiente de pago</source>
        <translation>Awaiting payment</translation>
    </message>
    <message>
        <source>Pago reportado</source>
        <translation>Payment reported</translation>
    </message>
    <message>
        <source>Pagada</source>
        <translation>Paid</translation>
    </message>
    <message>
        <source>Vencida</source>
        <translation>Expired</translation>
    </message>
    <message>
        <source>Cancelada</source>
        <translation>Cancelled</translation>
    </message>
    <message>
        <source>Devuelta</source>
        <translation>Refunded</translation>
    </message>
    <message>
        <source>Aceptado</source>
        <translation>Accepted</translation>
    </message>
    <message>
        <source>Rechazado</source>
        <translation>Rejected</translation>
    </message>
    <message>
        <source>Esperando comprobante</source>
        <translation>Waiting for the receipt</translation>
    </message>
    <message>
        <source>Comprobante en revisión</source>
        <translation>Receipt in review</translation>
    </message>
    <message>
        <source>Activo</source>
        <translation>Active</translation>
    </message>
    <message>
        <source>Suspendido</source>
        <translation>Suspended</translation>
    </message>
    <message>
        <source>Vencido</source>
        <translation>Ended</translation>
    </message>
    <message>
        <source>Dado de baja</source>
        <translation>Removed</translation>
    </message>
    <message>
        <source>No activo</source>
        <translation>Inactive</translation>
    </message>
    <message>
        <source>Invitado</source>
        <translation>Invited</translation>
    </message>
    <message>
        <source>Invitación vencida</source>
        <translation>Invitation expired</translation>
    </message>
    <message>
        <source>Registrado</source>
        <translation>Registered</translation>
    </message>
    <message>
        <source>Sin cuenta</source>
        <translation>No account</translation>
    </message>
    <message>
        <source>Pendiente</source>
        <translation>Pending</translation>
    </message>
    <message>
        <source>Aprobada</source>
        <translation>Approved</translation>
    </message>
    <message>
        <source>Rechazada</source>
        <translation>Declined</translation>
    </message>
    <message>
        <source>Disponible</source>
        <translation>Available</translation>
    </message>
    <message>
        <source>Reservado</source>
        <translation>Reserved</translation>
    </message>
    <message>
        <source>Completado</source>
        <translation>Completed</translation>
    </message>
    <message>
        <source>Quedan trabajos prácticos por aprobar</source>
        <translation>Some assignments aren&apos;t passed yet</translation>
    </message>
    <message>
        <source>Sin entregar</source>
        <translation>Not handed in</translation>
    </message>
    <message>
        <source>Entregado</source>
        <translation>Handed in</translation>
    </message>
    <message>
        <source>Desaprobado</source>
        <translation>Failed</translation>
    </message>
    <message>
        <source>A corregir</source>
        <translation>To be corrected</translation>
    </message>
    <message>
        <source>Devuelto</source>
        <translation>Returned</translation>
    </message>
    <message>
        <source>Para admitir</source>
        <translation>To accept</translation>
    </message>
    <message>
        <source>Para calificar</source>
        <translation>To grade</translation>
    </message>
    <message>
        <source>No aceptado</source>
        <translation>Not accepted</translation>
    </message>
    <message>
        <source>En curso</source>
        <translation>In progress</translation>
    </message>
    <message>
        <source>No completado</source>
        <translation>Not completed</translation>
    </message>
    <message>
        <source>No aprobado</source>
        <translation>Not passed</translation>
    </message>
    <message>
        <source>Abierta</source>
        <translation>Open</translation>
    </message>
    <message>
        <source>Sin respuesta</source>
        <translation>Unanswered</translation>
    </message>
    <message>
        <source>Respondida</source>
        <translation>Answered</translation>
    </message>
    <message>
        <source>Resuelta</source>
        <translation>Resolved</translation>
    </message>
    <message>
        <source>Cerrada</source>
        <translation>Closed</translation>
    </message>
    <message>
        <source>Esperando respuesta</source>
        <translation>Waiting for an answer</translation>
    </message>
    <message>
        <source>Respondido</source>
        <translation>Answered</translation>
    </message>
    <message>
        <source>Cerrado</source>
        <translation>Closed</translation>
    </message>
    <message>
        <source>Sin responder</source>
        <translation>Unanswered</translation>
    </message>
    <message>
        <source>Esperando al alumno</source>
        <translation>Waiting for the student</translation>
    </message>
    <message>
        <source>Emitido</source>
        <translation>Issued</translation>
    </message>
    <message>
        <source>Revocado</source>
        <translation>Revoked</translation>
    </message>
    <message>
        <source>Verificada</source>
        <translation>Verified</translation>
    </message>
    <message>
        <source>No verificada</source>
        <translation>Not verified</translation>
    </message>
    <message>
        <source>Verificado</source>
        <translation>Verified</translation>
    </message>
    <message>
        <source>No verificado</source>
        <translation>Not verified</translation>
    </message>
    <message>
        <source>Activa</source>
        <translation>Active</translation>
    </message>
    <message>
        <source>Suspendida</source>
        <translation>Suspended</translation>
    </message>
    <message>
        <source>Inactivo</source>
        <translation>Inactive</translation>
    </message>
    <message>
        <source>Al día</source>
        <translation>Up to date</translation>
    </message>
    <message>
        <source>En prueba</source>
        <translation>On trial</translation>
    </message>
    <message>
        <source>Pago vencido</source>
        <translation>Payment overdue</translation>
    </message>
    <message>
        <source>Sin pagar</source>
        <translation>Unpaid</translation>
    </message>
    <message>
        <source>En cola</source>
        <translation>Waiting</translation>
    </message>
    <message>
        <source>Subiendo…</source>
        <translation>Uploading…</translation>
    </message>
    <message>
        <source>Conectando con servidor…</source>
        <translation>Waiting for the server…</translation>
    </message>
    <message>
        <source>Esperando subida</source>
        <translation>Waiting for its upload</translation>
    </message>
    <message>
        <source>Procesando</source>
        <translation>Processing</translation>
    </message>
    <message>
        <source>Listo</source>
        <translation>Ready</translation>
    </message>
    <message>
        <source>No disponible</source>
        <translation>Not available</translation>
    </message>
    <message>
        <source>Error</source>
        <translation>Error</translation>
    </message>
    <message>
        <source>Conectado</source>
        <translation>Connected</translation>
    </message>
    <message>
        <source>Sin conectar</source>
        <translation>Not connected</translation>
    </message>
    <message>
        <source>Acceso a la formación bloqueado</source>
        <translation>Access to the training blocked</translation>
    </message>
    <message>
        <source>Quitado de la institución</source>
        <translation>Removed from the institution</translation>
    </message>
    <message>
        <source>Principal</source>
        <translation>Main</translation>
    </message>
    <message>
        <source>Inactiva</source>
        <translation>Inactive</translation>
    </message>
    <message>
        <source>Sin acceso</source>
        <translation>No access</translation>
    </message>
    <message>
        <source>En línea</source>
        <translation>Online</translation>
    </message>
    <message>
        <source>Desplazada por otro equipo</source>
        <translation>Replaced by another computer</translation>
    </message>
    <message>
        <source>Override</source>
        <translation>Override</translation>
    </message>
    <message>
        <source>Default · publicó</source>
        <translation>Default · has published</translation>
    </message>
    <message>
        <source>Default · inicial</source>
        <translation>Default · initial</translation>
    </message>
    <message>
        <source>En orden</source>
        <translation>In order</translation>
    </message>
    <message>
        <source>A reparar</source>
        <translation>To be repaired</translation>
    </message>
    <message>
        <source>Reparando…</source>
        <translation>Repairing…</translation>
    </message>
    <message>
        <source>Cursando</source>
        <translation>Studying</translation>
    </message>
    <message>
        <source>Ex alumno</source>
        <translation>Former student</translation>
    </message>
    <message>
        <source>Sin empezar</source>
        <translation>Not started</translation>
    </message>
    <message>
        <source>Aprobado</source>
        <comment>a grade</comment>
        <translation>Passed</translation>
    </message>
    <message>
        <source>Cancelada</source>
        <comment>an order</comment>
        <translation>Cancelled</translation>
    </message>
    <message>
        <source>Aceptado</source>
        <comment>a withdrawal</comment>
        <translation>Accepted</translation>
    </message>
    <message>
        <source>Rechazado</source>
        <comment>a withdrawal</comment>
        <translation>Rejected</translation>
    </message>
    <message>
        <source>Suspendida por falta de pago</source>
        <translation>Suspended for non-payment</translation>
    </message>
    <message>
        <source>Más adelante</source>
        <translation>Later on</translation>
    </message>
    <message>
        <source>Pausado</source>
        <translation>Paused</translation>
    </message>
    <message>
        <source>Pago en proceso</source>
        <translation>Payment in process</translation>
    </message>
</context>
<context>
    <name>UpdateGate</name>
    <message>
        <source>No se pudo descargar la actualización. Probá de nuevo.</source>
        <translation>The update couldn&apos;t be downloaded. Please try again.</translation>
    </message>
    <message>
        <source>No se pudo comprobar quién firmó la actualización, así que no se instaló.</source>
        <translation>The signature of the update couldn&apos;t be checked, so it wasn&apos;t installed.</translation>
    </message>
    <message>
        <source>No se pudo abrir el instalador de la actualización.</source>
        <translation>The update&apos;s installer couldn&apos;t be opened.</translation>
    </message>
</context>
</TS>
