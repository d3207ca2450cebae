<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>BlogScreen</name>
    <message>
        <source>Notas de quienes dictan los cursos.</source>
        <translation>Articles by those who teach the courses.</translation>
    </message>
    <message>
        <source>Buscar en las notas</source>
        <translation>Search the articles</translation>
    </message>
    <message>
        <source>Estas notas son inventadas.</source>
        <translation>These articles are made up.</translation>
    </message>
    <message>
        <source>Ninguna nota coincide con la búsqueda</source>
        <translation>No article matches the search</translation>
    </message>
    <message>
        <source>Todavía no hay notas</source>
        <translation>There are no articles yet</translation>
    </message>
    <message>
        <source>Borrar la búsqueda</source>
        <translation>Clear the search</translation>
    </message>
</context>
<context>
    <name>CommunityScreen</name>
    <message>
        <source>Comunidad</source>
        <translation>Community</translation>
    </message>
    <message>
        <source>Los grupos de tu institución.</source>
        <translation>The groups of your institution.</translation>
    </message>
    <message>
        <source>Todavía no hay comunidades</source>
        <translation>There are no communities yet</translation>
    </message>
    <message>
        <source>Cuando tu institución abra una, la vas a ver acá.</source>
        <translation>When your institution opens one, you&apos;ll see it here.</translation>
    </message>
    <message>
        <source>Cuando te sumes a una institución vas a ver las suyas acá.</source>
        <translation>Once you join an institution you&apos;ll see its communities here.</translation>
    </message>
    <message>
        <source>Ir al foro</source>
        <translation>Go to the forum</translation>
    </message>
</context>
<context>
    <name>SampleNotice</name>
    <message>
        <source>Esto es un ejemplo</source>
        <translation>This is an example</translation>
    </message>
</context>
</TS>
