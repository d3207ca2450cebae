<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="es_ES" sourcelanguage="es">
<context>
    <name>ChapterCard</name>
    <message numerus="yes">
        <source>%1 · %n pasos</source>
        <translation>
            <numerusform>%1 · %n paso</numerusform>
            <numerusform>%1 · %n pasos</numerusform>
        </translation>
    </message>
</context>
<context>
    <name>CourseProgressCard</name>
    <message numerus="yes">
        <source>%n capítulos</source>
        <translation>
            <numerusform>%n capítulo</numerusform>
            <numerusform>%n capítulos</numerusform>
        </translation>
    </message>
</context>
<context>
    <name>CourseScreen</name>
    <message numerus="yes">
        <source>No se pudo guardar tu avance en los últimos %n pasos. Revisá tu conexión y reintentá.</source>
        <translation>
            <numerusform>No se pudo guardar tu avance en el último paso. Revisá tu conexión y reintentá.</numerusform>
            <numerusform>No se pudo guardar tu avance en los últimos %n pasos. Revisá tu conexión y reintentá.</numerusform>
        </translation>
    </message>
</context>
<context>
    <name>CourseScreenState</name>
    <message numerus="yes">
        <source>Completaste %1 de %n pasos obligatorios</source>
        <translation>
            <numerusform>Completaste %1 de %n paso obligatorio</numerusform>
            <numerusform>Completaste %1 de %n pasos obligatorios</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>Completaste %1 de %n pasos</source>
        <translation>
            <numerusform>Completaste %1 de %n paso</numerusform>
            <numerusform>Completaste %1 de %n pasos</numerusform>
        </translation>
    </message>
</context>
<context>
    <name>Grading</name>
    <message numerus="yes">
        <source>Faltan %n trabajos prácticos</source>
        <translation>
            <numerusform>Falta %n trabajo práctico</numerusform>
            <numerusform>Faltan %n trabajos prácticos</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>Venció tu acceso y quedaron %n trabajos prácticos obligatorios sin entregar.</source>
        <translation>
            <numerusform>Venció tu acceso y quedó %n trabajo práctico obligatorio sin entregar.</numerusform>
            <numerusform>Venció tu acceso y quedaron %n trabajos prácticos obligatorios sin entregar.</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n trabajos prácticos obligatorios sin entregar</source>
        <translation>
            <numerusform>%n trabajo práctico obligatorio sin entregar</numerusform>
            <numerusform>%n trabajos prácticos obligatorios sin entregar</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n esperando corrección</source>
        <translation>
            <numerusform>%n esperando corrección</numerusform>
            <numerusform>%n esperando corrección</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n pasos obligatorios sin completar</source>
        <translation>
            <numerusform>%n paso obligatorio sin completar</numerusform>
            <numerusform>%n pasos obligatorios sin completar</numerusform>
        </translation>
    </message>
</context>
</TS>
