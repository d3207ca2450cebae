<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="es_ES" sourcelanguage="es">
<context>
    <name>UnlinkQuestion</name>
    <message numerus="yes">
        <source>y %n más</source>
        <translation>
            <numerusform>y %n más</numerusform>
            <numerusform>y %n más</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>Seguís a cargo de %n cursos, con sus alumnos y sus trabajos, hasta que los dé otra persona: %1.</source>
        <translation>
            <numerusform>Seguís a cargo de %n curso, con sus alumnos y sus trabajos, hasta que lo dé otra persona: %1.</numerusform>
            <numerusform>Seguís a cargo de %n cursos, con sus alumnos y sus trabajos, hasta que los dé otra persona: %1.</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>Sigue a cargo de %n cursos, con sus alumnos y sus trabajos, hasta que los dé otra persona: %1.</source>
        <translation>
            <numerusform>Sigue a cargo de %n curso, con sus alumnos y sus trabajos, hasta que lo dé otra persona: %1.</numerusform>
            <numerusform>Sigue a cargo de %n cursos, con sus alumnos y sus trabajos, hasta que los dé otra persona: %1.</numerusform>
        </translation>
    </message>
</context>
</TS>
