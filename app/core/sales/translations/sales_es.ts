<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="es_ES" sourcelanguage="es">
<context>
    <name>AdminOrder</name>
    <message numerus="yes">
        <source>%n alumnos tienen su acceso reservado o en pausa: lo perderían.</source>
        <translation>
            <numerusform>%n alumno tiene su acceso reservado o en pausa: lo perdería.</numerusform>
            <numerusform>%n alumnos tienen su acceso reservado o en pausa: lo perderían.</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n compras esperan su pago: para validarlo vas a tener que asignarle un plan de nuevo.</source>
        <translation>
            <numerusform>%n compra espera su pago: para validarlo vas a tener que asignarle un plan de nuevo.</numerusform>
            <numerusform>%n compras esperan su pago: para validarlo vas a tener que asignarle un plan de nuevo.</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n compras tienen un pago por validar o en proceso: se quedarían sin acceso. Validalas o cancelalas en Órdenes.</source>
        <translation>
            <numerusform>%n compra tiene un pago por validar o en proceso: se quedaría sin acceso. Validala o cancelala en Órdenes.</numerusform>
            <numerusform>%n compras tienen un pago por validar o en proceso: se quedarían sin acceso. Validalas o cancelalas en Órdenes.</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n compras esperan su pago: si alguien ya transfirió, vas a tener que devolverle el pago.</source>
        <translation>
            <numerusform>%n compra espera su pago: si ya te transfirieron, vas a tener que devolver el pago.</numerusform>
            <numerusform>%n compras esperan su pago: si alguien ya transfirió, vas a tener que devolverle el pago.</numerusform>
        </translation>
    </message>
</context>
<context>
    <name>ProductContents</name>
    <message numerus="yes">
        <source>%n videos</source>
        <translation>
            <numerusform>%n video</numerusform>
            <numerusform>%n videos</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n artículos</source>
        <translation>
            <numerusform>%n artículo</numerusform>
            <numerusform>%n artículos</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n cuestionarios</source>
        <translation>
            <numerusform>%n cuestionario</numerusform>
            <numerusform>%n cuestionarios</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n trabajos prácticos</source>
        <translation>
            <numerusform>%n trabajo práctico</numerusform>
            <numerusform>%n trabajos prácticos</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n descargas</source>
        <translation>
            <numerusform>%n descarga</numerusform>
            <numerusform>%n descargas</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n clases en vivo</source>
        <translation>
            <numerusform>%n clase en vivo</numerusform>
            <numerusform>%n clases en vivo</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n pasos</source>
        <translation>
            <numerusform>%n paso</numerusform>
            <numerusform>%n pasos</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n capítulos</source>
        <translation>
            <numerusform>%n capítulo</numerusform>
            <numerusform>%n capítulos</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>Programa de %n cursos</source>
        <translation>
            <numerusform>Programa de %n curso</numerusform>
            <numerusform>Programa de %n cursos</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n programas</source>
        <translation>
            <numerusform>%n programa</numerusform>
            <numerusform>%n programas</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n cursos</source>
        <translation>
            <numerusform>%n curso</numerusform>
            <numerusform>%n cursos</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n años</source>
        <translation>
            <numerusform>%n año</numerusform>
            <numerusform>%n años</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n semestres</source>
        <translation>
            <numerusform>%n semestre</numerusform>
            <numerusform>%n semestres</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n cuatrimestres</source>
        <translation>
            <numerusform>%n cuatrimestre</numerusform>
            <numerusform>%n cuatrimestres</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n meses</source>
        <translation>
            <numerusform>%n mes</numerusform>
            <numerusform>%n meses</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n semanas</source>
        <translation>
            <numerusform>%n semana</numerusform>
            <numerusform>%n semanas</numerusform>
        </translation>
    </message>
</context>
<context>
    <name>StoreProduct</name>
    <message numerus="yes">
        <source>Acceso por %n años</source>
        <translation>
            <numerusform>Acceso anual</numerusform>
            <numerusform>Acceso por %n años</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>Acceso por %n meses</source>
        <translation>
            <numerusform>Acceso mensual</numerusform>
            <numerusform>Acceso por %n meses</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>Acceso por %n semanas</source>
        <translation>
            <numerusform>Acceso semanal</numerusform>
            <numerusform>Acceso por %n semanas</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>Acceso por %n días</source>
        <translation>
            <numerusform>Acceso por %n día</numerusform>
            <numerusform>Acceso por %n días</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n años</source>
        <translation>
            <numerusform>%n año</numerusform>
            <numerusform>%n años</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n meses</source>
        <translation>
            <numerusform>%n mes</numerusform>
            <numerusform>%n meses</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n semanas</source>
        <translation>
            <numerusform>%n semana</numerusform>
            <numerusform>%n semanas</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n días</source>
        <translation>
            <numerusform>%n día</numerusform>
            <numerusform>%n días</numerusform>
        </translation>
    </message>
</context>
</TS>
