<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>BlogScreen</name>
    <message>
        <source>Notas de quienes dictan los cursos.</source>
        <translation>Artigos de quem ministra os cursos.</translation>
    </message>
    <message>
        <source>Buscar en las notas</source>
        <translation>Buscar nos artigos</translation>
    </message>
    <message>
        <source>Estas notas son inventadas.</source>
        <translation>Estes artigos são inventados.</translation>
    </message>
    <message>
        <source>Ninguna nota coincide con la búsqueda</source>
        <translation>Nenhum artigo corresponde à busca</translation>
    </message>
    <message>
        <source>Todavía no hay notas</source>
        <translation>Ainda não há artigos</translation>
    </message>
    <message>
        <source>Borrar la búsqueda</source>
        <translation>Limpar a busca</translation>
    </message>
</context>
<context>
    <name>CommunityScreen</name>
    <message>
        <source>Comunidad</source>
        <translation>Comunidade</translation>
    </message>
    <message>
        <source>Los grupos de tu institución.</source>
        <translation>Os grupos da sua instituição.</translation>
    </message>
    <message>
        <source>Todavía no hay comunidades</source>
        <translation>Ainda não há comunidades</translation>
    </message>
    <message>
        <source>Cuando tu institución abra una, la vas a ver acá.</source>
        <translation>Quando sua instituição abrir uma, você a verá aqui.</translation>
    </message>
    <message>
        <source>Cuando te sumes a una institución vas a ver las suyas acá.</source>
        <translation>Quando você entrar em uma instituição, verá as dela aqui.</translation>
    </message>
    <message>
        <source>Ir al foro</source>
        <translation>Ir ao fórum</translation>
    </message>
</context>
<context>
    <name>SampleNotice</name>
    <message>
        <source>Esto es un ejemplo</source>
        <translation>Isto é um exemplo</translation>
    </message>
</context>
</TS>
