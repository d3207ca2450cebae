<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="es_ES" sourcelanguage="es">
<context>
    <name>Publication</name>
    <message numerus="yes">
        <source>%n alumnos inscriptos mantienen el acceso.</source>
        <translation>
            <numerusform>%n alumno inscripto mantiene el acceso.</numerusform>
            <numerusform>%n alumnos inscriptos mantienen el acceso.</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n compras esperan que valides su pago, y para eso hace falta el plan. Validalas o cancelalas en Órdenes; si retirás la publicación, no entran nuevas.</source>
        <translation>
            <numerusform>%n compra espera que valides su pago, y para eso hace falta el plan. Validala o cancelala en Órdenes; si retirás la publicación, no entran nuevas.</numerusform>
            <numerusform>%n compras esperan que valides su pago, y para eso hace falta el plan. Validalas o cancelalas en Órdenes; si retirás la publicación, no entran nuevas.</numerusform>
        </translation>
    </message>
</context>
</TS>
