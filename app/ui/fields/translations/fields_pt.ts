<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>Calendar</name>
    <message>
        <source>Elegir otro mes u otro año</source>
        <translation>Escolher outro mês ou ano</translation>
    </message>
    <message>
        <source>Anterior</source>
        <translation>Anterior</translation>
    </message>
    <message>
        <source>Siguiente</source>
        <translation>Próximo</translation>
    </message>
    <message>
        <source>Hoy</source>
        <translation>Hoje</translation>
    </message>
    <message>
        <source>Sin fecha</source>
        <translation>Sem data</translation>
    </message>
</context>
<context>
    <name>DateField</name>
    <message>
        <source>DD/MM/AAAA</source>
        <translation>DD/MM/AAAA</translation>
    </message>
    <message>
        <source>Abrir el calendario</source>
        <translation>Abrir o calendário</translation>
    </message>
    <message>
        <source>Elegí una fecha.</source>
        <translation>Escolha uma data.</translation>
    </message>
    <message>
        <source>No es una fecha como %1.</source>
        <translation>Não é uma data como %1.</translation>
    </message>
    <message>
        <source>Tiene que ser desde el %1.</source>
        <translation>Tem que ser a partir de %1.</translation>
    </message>
    <message>
        <source>Tiene que ser hasta el %1.</source>
        <translation>Tem que ser até %1.</translation>
    </message>
</context>
<context>
    <name>PeriodField</name>
    <message>
        <source>Período</source>
        <translation>Período</translation>
    </message>
    <message>
        <source>Hoy</source>
        <translation>Hoje</translation>
    </message>
    <message>
        <source>Esta semana</source>
        <translation>Esta semana</translation>
    </message>
    <message>
        <source>Este mes</source>
        <translation>Este mês</translation>
    </message>
    <message>
        <source>Este año</source>
        <translation>Este ano</translation>
    </message>
    <message>
        <source>Rango personalizado</source>
        <translation>Período personalizado</translation>
    </message>
    <message>
        <source>Desde</source>
        <translation>De</translation>
    </message>
    <message>
        <source>Hasta</source>
        <translation>Até</translation>
    </message>
    <message>
        <source>Es anterior al comienzo.</source>
        <translation>É anterior ao início.</translation>
    </message>
</context>
<context>
    <name>TimeField</name>
    <message>
        <source>Elegir una hora</source>
        <translation>Escolher um horário</translation>
    </message>
    <message>
        <source>Elegí una hora.</source>
        <translation>Escolha um horário.</translation>
    </message>
    <message>
        <source>No es una hora como 18:30.</source>
        <translation>Não é um horário como 18:30.</translation>
    </message>
</context>
</TS>
