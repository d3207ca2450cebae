<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>TakenCourseRow</name>
    <message>
        <source>Conviene hacer antes %1</source>
        <translation>Best done after %1</translation>
    </message>
</context>
<context>
    <name>TakenProductCard</name>
    <message>
        <source>No se pudieron cargar los cursos</source>
        <translation>The courses couldn&apos;t be loaded</translation>
    </message>
    <message>
        <source>Todavía no tiene cursos.</source>
        <translation>It has no courses yet.</translation>
    </message>
    <message>
        <source>Inscripto el %1</source>
        <translation>Enrolled on %1</translation>
    </message>
    <message>
        <source>%1 %</source>
        <translation>%1%</translation>
    </message>
    <message>
        <source>Seguís con %1</source>
        <translation>Next: %1</translation>
    </message>
    <message>
        <source>Continuar</source>
        <translation>Continue</translation>
    </message>
    <message>
        <source>No se pudo ver qué cursos ya podés abrir</source>
        <translation>Couldn&apos;t check which courses you can open</translation>
    </message>
    <message>
        <source>Repasar</source>
        <translation>Review</translation>
    </message>
</context>
<context>
    <name>TakenProductsScreen</name>
    <message>
        <source>Carreras</source>
        <translation>Degrees</translation>
    </message>
    <message>
        <source>Programas</source>
        <translation>Programmes</translation>
    </message>
    <message>
        <source>Tus carreras, programa por programa.</source>
        <translation>Your degrees, programme by programme.</translation>
    </message>
    <message>
        <source>Tus programas y el orden de sus cursos.</source>
        <translation>Your programmes and the order of their courses.</translation>
    </message>
    <message>
        <source>No se pudo cargar lo que estás cursando</source>
        <translation>What you&apos;re learning couldn&apos;t be loaded</translation>
    </message>
    <message>
        <source>Todavía no estás en una carrera</source>
        <translation>You aren&apos;t in a degree yet</translation>
    </message>
    <message>
        <source>Todavía no tenés programas</source>
        <translation>You have no programmes yet</translation>
    </message>
    <message>
        <source>Cuando te inscribas, lo vas a encontrar acá.</source>
        <translation>When you enrol, you&apos;ll find it here.</translation>
    </message>
    <message>
        <source>Actualizar</source>
        <translation>Refresh</translation>
    </message>
    <message>
        <source>Bundles</source>
        <translation>Bundles</translation>
    </message>
    <message>
        <source>Los bundles que compraste, con todo lo que incluyen.</source>
        <translation>The bundles you bought, with everything they include.</translation>
    </message>
    <message>
        <source>Todavía no tenés bundles</source>
        <translation>You have no bundles yet</translation>
    </message>
</context>
</TS>
