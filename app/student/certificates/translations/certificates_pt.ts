<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>CertificateCard</name>
    <message>
        <source>Revocado: %1</source>
        <translation>Revogado: %1</translation>
    </message>
    <message>
        <source>Revocado</source>
        <translation>Revogado</translation>
    </message>
    <message>
        <source>Código %1</source>
        <translation>Código %1</translation>
    </message>
    <message>
        <source>Descargar PDF</source>
        <translation>Baixar PDF</translation>
    </message>
    <message>
        <source>Abrir archivo</source>
        <translation>Abrir arquivo</translation>
    </message>
    <message>
        <source>Ver certificado</source>
        <translation>Ver certificado</translation>
    </message>
    <message>
        <source>Copiar el código</source>
        <translation>Copiar o código</translation>
    </message>
    <message>
        <source>Copiamos el código.</source>
        <translation>Código copiado.</translation>
    </message>
</context>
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
        <translation>Quando for aprovado em um curso que certifica, vai encontrá-lo aqui.</translation>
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
<context>
    <name>OpenedCertificate</name>
    <message>
        <source>Guardar certificado</source>
        <translation>Salvar certificado</translation>
    </message>
    <message>
        <source>Guardamos el certificado en %1</source>
        <translation>Salvamos o certificado em %1</translation>
    </message>
    <message>
        <source>No se pudo guardar el certificado.</source>
        <translation>Não foi possível salvar o certificado.</translation>
    </message>
    <message>
        <source>No se pudo abrir el certificado.</source>
        <translation>Não foi possível abrir o certificado.</translation>
    </message>
</context>
</TS>
