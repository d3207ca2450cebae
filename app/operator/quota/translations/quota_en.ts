<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>InstructorQuotaDialog</name>
    <message>
        <source>Cuota de almacenamiento</source>
        <translation>Storage quota</translation>
    </message>
    <message>
        <source>Guardar</source>
        <translation>Save</translation>
    </message>
    <message>
        <source>Cerrar</source>
        <translation>Close</translation>
    </message>
    <message>
        <source>No se pudo leer la cuota.</source>
        <translation>The quota couldn&apos;t be read.</translation>
    </message>
    <message>
        <source>Cuota vigente</source>
        <translation>Quota in force</translation>
    </message>
    <message>
        <source>Consumo actual</source>
        <translation>In use now</translation>
    </message>
    <message>
        <source>  · de video</source>
        <translation>  · by videos</translation>
    </message>
    <message>
        <source>Override</source>
        <translation>Override</translation>
    </message>
    <message>
        <source>Reemplaza al default y no respeta el escalón por publicar: la cuota negociada rige tal cual. Dejalo vacío para volver al default (%1, ya publicó).</source>
        <translation>It replaces the default without the step up for publishing: the negotiated quota holds as it is. Leave it empty to go back to the default (%1, has published).</translation>
    </message>
    <message>
        <source>Reemplaza al default y no respeta el escalón por publicar: la cuota negociada rige tal cual. Dejalo vacío para volver al default (%1, sin publicar).</source>
        <translation>It replaces the default without the step up for publishing: the negotiated quota holds as it is. Leave it empty to go back to the default (%1, hasn&apos;t published).</translation>
    </message>
    <message>
        <source>Cuota en GB</source>
        <translation>Quota in GB</translation>
    </message>
    <message>
        <source>Sin override</source>
        <translation>No override</translation>
    </message>
    <message>
        <source>Ingresá un número de GB mayor que cero.</source>
        <translation>Enter a number of GB above zero.</translation>
    </message>
    <message>
        <source>Volver al default</source>
        <translation>Back to the default</translation>
    </message>
    <message>
        <source>Esa cuota queda por debajo de lo que ya ocupa (%1). No se borra nada ni se le corta el acceso: solo si la superan sus archivos, sin contar los videos, no puede subir más archivos hasta liberar espacio.</source>
        <translation>That quota is below what they already use (%1). Nothing is deleted and they keep their access: only if their files, not counting videos, exceed it can&apos;t they upload more files until they free up space.</translation>
    </message>
</context>
</TS>
