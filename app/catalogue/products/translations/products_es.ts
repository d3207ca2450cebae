<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="es_ES" sourcelanguage="es">
<context>
    <name>Composition</name>
    <message numerus="yes">
        <source>%n de ellos lo pagaron.</source>
        <translation>
            <numerusform>%n de ellos lo pagó.</numerusform>
            <numerusform>%n de ellos lo pagaron.</numerusform>
        </translation>
    </message>
</context>
<context>
    <name>ProductPartRow</name>
    <message numerus="yes">
        <source>Programa, %n cursos</source>
        <translation>
            <numerusform>Programa, %n curso</numerusform>
            <numerusform>Programa, %n cursos</numerusform>
        </translation>
    </message>
</context>
<context>
    <name>ProductPartsPanel</name>
    <message numerus="yes">
        <source>%n cursos en total, sin repetir</source>
        <translation>
            <numerusform>%n curso en total, sin repetir</numerusform>
            <numerusform>%n cursos en total, sin repetir</numerusform>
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
        <source>%n programas</source>
        <translation>
            <numerusform>%n programa</numerusform>
            <numerusform>%n programas</numerusform>
        </translation>
    </message>
</context>
<context>
    <name>ProductPartsState</name>
    <message numerus="yes">
        <source>%n inscriptos</source>
        <translation>
            <numerusform>%n inscripto</numerusform>
            <numerusform>%n inscriptos</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n cursos agregados al programa.</source>
        <translation>
            <numerusform>%n curso agregado al programa.</numerusform>
            <numerusform>%n cursos agregados al programa.</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n programas agregados a la carrera.</source>
        <translation>
            <numerusform>%n programa agregado a la carrera.</numerusform>
            <numerusform>%n programas agregados a la carrera.</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>El programa tiene %n alumnos inscriptos: dejan de tener acceso a este curso (salvo que lo tengan por otra inscripción).</source>
        <translation>
            <numerusform>El programa tiene %n alumno inscripto: deja de tener acceso a este curso (salvo que lo tenga por otra inscripción).</numerusform>
            <numerusform>El programa tiene %n alumnos inscriptos: dejan de tener acceso a este curso (salvo que lo tengan por otra inscripción).</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>La carrera tiene %n alumnos inscriptos: dejan de tener acceso a este programa (salvo que lo tengan por otra inscripción).</source>
        <translation>
            <numerusform>La carrera tiene %n alumno inscripto: deja de tener acceso a este programa (salvo que lo tenga por otra inscripción).</numerusform>
            <numerusform>La carrera tiene %n alumnos inscriptos: dejan de tener acceso a este programa (salvo que lo tengan por otra inscripción).</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>El bundle tiene %n alumnos inscriptos: dejan de tener acceso a esto (salvo que lo tengan por otra inscripción).</source>
        <translation>
            <numerusform>El bundle tiene %n alumno inscripto: deja de tener acceso a esto (salvo que lo tenga por otra inscripción).</numerusform>
            <numerusform>El bundle tiene %n alumnos inscriptos: dejan de tener acceso a esto (salvo que lo tengan por otra inscripción).</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>También lo prometen los bundles fijos que lo incluyen: %n (%1).</source>
        <translation>
            <numerusform>También lo promete un bundle fijo que lo incluye: %1.</numerusform>
            <numerusform>También lo prometen %n bundles fijos que lo incluyen: %1.</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n compras esperan que valides su pago, y cuentan con esto.</source>
        <translation>
            <numerusform>%n compra espera que valides su pago, y cuenta con esto.</numerusform>
            <numerusform>%n compras esperan que valides su pago, y cuentan con esto.</numerusform>
        </translation>
    </message>
</context>
<context>
    <name>ProductsScreenState</name>
    <message numerus="yes">
        <source>%n alumnos pierden el acceso que les da (no el que tengan por otra compra).</source>
        <translation>
            <numerusform>%n alumno pierde el acceso que le da (no el que tenga por otra compra).</numerusform>
            <numerusform>%n alumnos pierden el acceso que les da (no el que tengan por otra compra).</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>Este programa se usa en %n carreras (%1). Si lo eliminás, se desvincula automáticamente.</source>
        <translation>
            <numerusform>Este programa se usa en %n carrera (%1). Si lo eliminás, se desvincula automáticamente.</numerusform>
            <numerusform>Este programa se usa en %n carreras (%1). Si lo eliminás, se desvincula automáticamente.</numerusform>
        </translation>
    </message>
</context>
</TS>
