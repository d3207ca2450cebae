<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>Calendar</name>
    <message>
        <source>Elegir otro mes u otro año</source>
        <translation>Choose another month or year</translation>
    </message>
    <message>
        <source>Anterior</source>
        <translation>Previous</translation>
    </message>
    <message>
        <source>Siguiente</source>
        <translation>Next</translation>
    </message>
    <message>
        <source>Hoy</source>
        <translation>Today</translation>
    </message>
    <message>
        <source>Sin fecha</source>
        <translation>No date</translation>
    </message>
</context>
<context>
    <name>DateField</name>
    <message>
        <source>DD/MM/AAAA</source>
        <translation>DD/MM/YYYY</translation>
    </message>
    <message>
        <source>Abrir el calendario</source>
        <translation>Open the calendar</translation>
    </message>
    <message>
        <source>Elegí una fecha.</source>
        <translation>Choose a date.</translation>
    </message>
    <message>
        <source>No es una fecha como %1.</source>
        <translation>This isn&apos;t a date like %1.</translation>
    </message>
    <message>
        <source>Tiene que ser desde el %1.</source>
        <translation>It has to be %1 or later.</translation>
    </message>
    <message>
        <source>Tiene que ser hasta el %1.</source>
        <translation>It has to be %1 or earlier.</translation>
    </message>
</context>
<context>
    <name>PeriodField</name>
    <message>
        <source>Período</source>
        <translation>Period</translation>
    </message>
    <message>
        <source>Hoy</source>
        <translation>Today</translation>
    </message>
    <message>
        <source>Esta semana</source>
        <translation>This week</translation>
    </message>
    <message>
        <source>Este mes</source>
        <translation>This month</translation>
    </message>
    <message>
        <source>Este año</source>
        <translation>This year</translation>
    </message>
    <message>
        <source>Rango personalizado</source>
        <translation>Custom range</translation>
    </message>
    <message>
        <source>Desde</source>
        <translation>From</translation>
    </message>
    <message>
        <source>Hasta</source>
        <translation>To</translation>
    </message>
    <message>
        <source>Es anterior al comienzo.</source>
        <translation>It is before the start.</translation>
    </message>
</context>
<context>
    <name>TimeField</name>
    <message>
        <source>Elegir una hora</source>
        <translation>Choose a time</translation>
    </message>
    <message>
        <source>Elegí una hora.</source>
        <translation>Choose a time.</translation>
    </message>
    <message>
        <source>No es una hora como 18:30.</source>
        <translation>This isn&apos;t a time like 18:30.</translation>
    </message>
</context>
</TS>
