<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>VideoDeliveryReportState</name>
    <message>
        <source>Sin tope</source>
        <translation>No limit</translation>
    </message>
    <message>
        <source>Solo un operador puede ver este resumen.</source>
        <translation>Only an operator can see this summary.</translation>
    </message>
</context>
<context>
    <name>VideoDeliveryScreen</name>
    <message>
        <source>nunca</source>
        <translation>never</translation>
    </message>
    <message>
        <source>Entrega de video</source>
        <translation>Video delivery</translation>
    </message>
    <message>
        <source>No se pudo leer el consumo.</source>
        <translation>The usage couldn&apos;t be read.</translation>
    </message>
    <message>
        <source>Actualizar</source>
        <translation>Refresh</translation>
    </message>
    <message>
        <source>Entregado en %1</source>
        <translation>Delivered in %1</translation>
    </message>
    <message>
        <source>Proyección: %1</source>
        <translation>Projection: %1</translation>
    </message>
    <message>
        <source>Costo de entrega estimado</source>
        <translation>Estimated delivery cost</translation>
    </message>
    <message>
        <source>Sin atribuir</source>
        <translation>Unattributed</translation>
    </message>
    <message>
        <source>Todavía no se entregó video este mes</source>
        <translation>No video has been delivered this month yet</translation>
    </message>
    <message>
        <source>Institución</source>
        <translation>Institution</translation>
    </message>
    <message>
        <source>Plan</source>
        <translation>Plan</translation>
    </message>
    <message>
        <source>Sin plan</source>
        <translation>No plan</translation>
    </message>
    <message>
        <source>Entregado</source>
        <translation>Delivered</translation>
    </message>
    <message>
        <source>Incluido</source>
        <translation>Included</translation>
    </message>
    <message>
        <source>Uso</source>
        <translation>Used</translation>
    </message>
    <message>
        <source>Proyección</source>
        <translation>Projection</translation>
    </message>
    <message>
        <source>Costo</source>
        <translation>Cost</translation>
    </message>
    <message>
        <source>Todavía no corrió: la primera lectura aparece a los pocos minutos de que un alumno mire un video.</source>
        <translation>It hasn&apos;t run yet: the first reading appears a few minutes after a student watches a video.</translation>
    </message>
    <message>
        <source>Zona %1 · última corrida %2 · contado hasta %3</source>
        <translation>Zone %1 · last run %2 · counted until %3</translation>
    </message>
    <message>
        <source>Video entregado a los alumnos de cada institución en el mes (UTC), contra lo incluido en su plan. Se mide cada 5 minutos desde los logs de Bunny.</source>
        <translation>Video delivered to each institution&apos;s students this month (UTC), against what its plan includes. Measured every 5 minutes from Bunny&apos;s logs.</translation>
    </message>
    <message>
        <source>Bunny Volume, US$ 0,005 por GB</source>
        <translation>Bunny Volume, US$ 0.005 per GB</translation>
    </message>
    <message>
        <source>Firmas sin institución (vista previa, pruebas)</source>
        <translation>Signed links without an institution (previews, tests)</translation>
    </message>
    <message>
        <source>Medidor por pull zone</source>
        <translation>Meter by pull zone</translation>
    </message>
    <message>
        <source>error: %1</source>
        <translation>error: %1</translation>
    </message>
</context>
</TS>
