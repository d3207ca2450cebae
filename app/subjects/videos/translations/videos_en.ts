<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>LibraryVideoDialog</name>
    <message>
        <source>Insertar video de mis videos</source>
        <translation>Insert a video of mine</translation>
    </message>
    <message>
        <source>Insertar</source>
        <translation>Insert</translation>
    </message>
    <message>
        <source>Buscar por nombre…</source>
        <translation>Search by name…</translation>
    </message>
    <message>
        <source>No tenés videos en tu biblioteca. Subí uno desde Mis videos.</source>
        <translation>You have no videos in your library. Upload one in My videos.</translation>
    </message>
    <message>
        <source>Ningún video coincide con la búsqueda.</source>
        <translation>No video matches the search.</translation>
    </message>
    <message>
        <source>Ver todos</source>
        <translation>Show all</translation>
    </message>
</context>
<context>
    <name>LibraryVideoDialogState</name>
    <message>
        <source>Todas las carpetas</source>
        <translation>All folders</translation>
    </message>
    <message>
        <source>Sin carpeta</source>
        <translation>No folder</translation>
    </message>
</context>
<context>
    <name>LibraryVideoList</name>
    <message>
        <source>Buscar en mi biblioteca (%1)</source>
        <translation>Search my library (%1)</translation>
    </message>
    <message>
        <source>Videos</source>
        <translation>Videos</translation>
    </message>
    <message>
        <source>Ningún video coincide con la búsqueda.</source>
        <translation>No video matches the search.</translation>
    </message>
</context>
<context>
    <name>VideoDeliveryCard</name>
    <message>
        <source>Entrega de video · %1</source>
        <translation>Video delivery · %1</translation>
    </message>
    <message>
        <source>Entrega de video · este mes</source>
        <translation>Video delivery · this month</translation>
    </message>
    <message>
        <source>Actualizar</source>
        <translation>Refresh</translation>
    </message>
    <message>
        <source>No se pudo leer el consumo.</source>
        <translation>The usage couldn&apos;t be read.</translation>
    </message>
    <message>
        <source>Proyección a fin de mes: %1 · Mes anterior: %2</source>
        <translation>Expected by the end of the month: %1 · Last month: %2</translation>
    </message>
    <message>
        <source>%1 GB</source>
        <translation>%1 GB</translation>
    </message>
    <message>
        <source>Ver planes</source>
        <translation>View plans</translation>
    </message>
</context>
<context>
    <name>VideoDeliveryState</name>
    <message>
        <source>No tenés permiso para ver el consumo de esta institución.</source>
        <translation>You may not see this institution&apos;s usage.</translation>
    </message>
    <message>
        <source>No se pudo leer el consumo.</source>
        <translation>The usage couldn&apos;t be read.</translation>
    </message>
    <message>
        <source>de %1 incluidos · %2</source>
        <translation>of %1 included · %2</translation>
    </message>
    <message>
        <source>entregados este mes · sin tope</source>
        <translation>delivered this month · no limit</translation>
    </message>
    <message>
        <source>Tus alumnos ya usaron la entrega incluida en tu plan. El video sigue funcionando. Si pasa seguido, te conviene el plan siguiente.</source>
        <translation>Your students have used the delivery that your plan includes. Video goes on working. If this happens often, the next plan suits you better.</translation>
    </message>
    <message>
        <source>Llevás más del 80 % de la entrega incluida este mes.</source>
        <translation>You have used more than 80% of this month&apos;s included delivery.</translation>
    </message>
    <message>
        <source>Con el ritmo actual vas a pasar la entrega incluida antes de fin de mes.</source>
        <translation>At this pace you will exceed the included delivery before the month ends.</translation>
    </message>
    <message>
        <source>Actualizado el %1. Se cuenta el video entregado a tus alumnos; no cuenta la subida ni la vista previa.</source>
        <translation>Updated %1. What counts is the video delivered to your students, not uploads or previews.</translation>
    </message>
    <message>
        <source>La medición empieza a registrarse en los próximos minutos.</source>
        <translation>Measuring begins within the next minutes.</translation>
    </message>
    <message>
        <source>%1 %</source>
        <translation>%1%</translation>
    </message>
</context>
</TS>
