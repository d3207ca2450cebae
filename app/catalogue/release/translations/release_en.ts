<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>ReleaseBadge</name>
    <message>
        <source>Preventa · %1</source>
        <translation>Presale · %1</translation>
    </message>
</context>
<context>
    <name>ReleaseSettings</name>
    <message>
        <source>No se pudo leer la fecha de acceso</source>
        <translation>The access date couldn&apos;t be read</translation>
    </message>
    <message>
        <source>Acceso desde</source>
        <translation>Access from</translation>
    </message>
    <message>
        <source>Elegir fecha</source>
        <translation>Choose a date</translation>
    </message>
    <message>
        <source>Permitir compra anticipada</source>
        <translation>Allow buying in advance</translation>
    </message>
    <message>
        <source>Precio de prelanzamiento</source>
        <translation>Presale price</translation>
    </message>
    <message>
        <source>Mostrar el precio antes</source>
        <translation>Show the price before</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>Cancel</translation>
    </message>
    <message>
        <source>Guardar</source>
        <translation>Save</translation>
    </message>
    <message>
        <source>Abrir hoy</source>
        <translation>Open today</translation>
    </message>
    <message>
        <source>Quienes lo reservaron entran apenas lo guardes, y se les avisa. Mientras alguien tenga acceso no se le puede volver a poner una fecha.</source>
        <translation>Whoever reserved it gets in as soon as you save, and is told. As long as anybody has access it can&apos;t be given a date again.</translation>
    </message>
    <message>
        <source>Su plan es gratuito: no hay nada que reservar.</source>
        <translation>Its plan is free: there is nothing to reserve.</translation>
    </message>
</context>
<context>
    <name>ReleaseSettingsState</name>
    <message>
        <source>La institución tiene el servicio suspendido.</source>
        <translation>The institution&apos;s service is suspended.</translation>
    </message>
    <message>
        <source>Guardado.</source>
        <translation>Saved.</translation>
    </message>
    <message numerus="yes">
        <source>Guardado. Se corrió el acceso de %n alumnos y se les avisó.</source>
        <translation>
            <numerusform>Saved. The access of %n student was moved, and they were told.</numerusform>
            <numerusform>Saved. The access of %n students was moved, and they were told.</numerusform>
        </translation>
    </message>
    <message>
        <source>En el Store: &quot;Disponible el %1&quot; y &quot;Reservar ahora&quot; por %2.</source>
        <translation>In the Store: &quot;Available on %1&quot; and &quot;Reserve now&quot; for %2.</translation>
    </message>
    <message>
        <source>En el Store: &quot;Disponible el %1&quot; y &quot;Reservar ahora&quot;.</source>
        <translation>In the Store: &quot;Available on %1&quot; and &quot;Reserve now&quot;.</translation>
    </message>
    <message>
        <source>En el Store: &quot;Disponible el %1&quot;, con el precio del plan y &quot;Avisarme&quot;. No se vende hasta esa fecha.</source>
        <translation>In the Store: &quot;Available on %1&quot;, with the plan&apos;s price and &quot;Notify me&quot;. It isn&apos;t sold until then.</translation>
    </message>
    <message>
        <source>En el Store: &quot;Disponible el %1&quot;, sin precio y &quot;Avisarme&quot;. No se vende hasta esa fecha.</source>
        <translation>In the Store: &quot;Available on %1&quot;, without a price and &quot;Notify me&quot;. It isn&apos;t sold until then.</translation>
    </message>
    <message>
        <source>La fecha de acceso ya no está: la quitaron o ya pasó. Elegí otra si querés guardar esto.</source>
        <translation>The access date is gone: it was removed or has passed. Choose another one if you want to save this.</translation>
    </message>
</context>
</TS>
