<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>CertificatesScreen</name>
    <message>
        <source>Certificados</source>
        <translation>Certificados</translation>
    </message>
    <message>
        <source>Los que ya tenés, y lo que te falta para los próximos.</source>
        <translation>Os que você já tem e o que falta para os próximos.</translation>
    </message>
    <message>
        <source>No se pudieron cargar tus certificados</source>
        <translation>Não foi possível carregar seus certificados</translation>
    </message>
    <message>
        <source>Buscar por título o institución</source>
        <translation>Buscar por título ou instituição</translation>
    </message>
    <message>
        <source>No se pudo ver cuánto te falta</source>
        <translation>Não foi possível ver quanto falta</translation>
    </message>
    <message>
        <source>Todavía no tenés certificados</source>
        <translation>Você ainda não tem certificados</translation>
    </message>
    <message>
        <source>Cuando apruebes un curso que certifica, lo vas a encontrar acá.</source>
        <translation>Quando for aprovado em um curso com certificado, vai encontrá-lo aqui.</translation>
    </message>
    <message>
        <source>En camino</source>
        <translation>Em andamento</translation>
    </message>
    <message>
        <source>Emitidos</source>
        <translation>Emitidos</translation>
    </message>
    <message>
        <source>Otros certificados</source>
        <translation>Outros certificados</translation>
    </message>
    <message>
        <source>Ningún certificado coincide con la búsqueda</source>
        <translation>Nenhum certificado corresponde à busca</translation>
    </message>
    <message>
        <source>Borrar la búsqueda</source>
        <translation>Limpar a busca</translation>
    </message>
</context>
</TS>
