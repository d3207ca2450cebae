<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>CertificateTemplateCard</name>
    <message>
        <source>No se pudo leer la plantilla</source>
        <translation>Não foi possível ler o modelo</translation>
    </message>
    <message>
        <source>No se pudo cargar</source>
        <translation>Não foi possível carregar</translation>
    </message>
    <message>
        <source>Sin plantilla</source>
        <translation>Sem modelo</translation>
    </message>
    <message>
        <source>Plantilla</source>
        <translation>Modelo</translation>
    </message>
    <message>
        <source>Imagen PNG o JPG, A4 horizontal (recomendado 3508 × 2480 px), hasta 5 MB. Con tu logo, firmas y diseño. Dejá libre la franja central: ahí van el nombre del alumno, lo que completó, la fecha y, abajo, el código del certificado.
Cambiarla no modifica los certificados ya emitidos. Sin plantilla salen con un diseño simple y el nombre de la institución.</source>
        <translation>Imagem PNG ou JPG, A4 horizontal (recomendado 3508 × 2480 px), até 5 MB. Com seu logo, assinaturas e design. Deixe livre a faixa central: ali vão o nome do aluno, o que ele concluiu, a data e, embaixo, o código do certificado.
Trocá-lo não modifica os certificados já emitidos. Sem modelo eles saem com um design simples e o nome da instituição.</translation>
    </message>
    <message>
        <source>Reemplazar</source>
        <translation>Substituir</translation>
    </message>
    <message>
        <source>Subir plantilla</source>
        <translation>Enviar modelo</translation>
    </message>
    <message>
        <source>PDF de ejemplo</source>
        <translation>PDF de exemplo</translation>
    </message>
    <message>
        <source>Quitar plantilla</source>
        <translation>Remover modelo</translation>
    </message>
    <message>
        <source>Los próximos certificados salen con un diseño simple y el nombre de la institución. Los ya emitidos no cambian. Para volver a usar esta plantilla vas a tener que subirla de nuevo.</source>
        <translation>Os próximos certificados saem com um desenho simples e o nome da instituição. Os já emitidos não mudam. Para usar este modelo de novo, será preciso enviá-lo outra vez.</translation>
    </message>
    <message>
        <source>Quitar</source>
        <translation>Remover</translation>
    </message>
</context>
<context>
    <name>CertificateTemplateState</name>
    <message>
        <source>Elegí la plantilla</source>
        <translation>Escolha o modelo</translation>
    </message>
    <message>
        <source>Imágenes (*.png *.jpg *.jpeg)</source>
        <translation>Imagens (*.png *.jpg *.jpeg)</translation>
    </message>
    <message>
        <source>La plantilla puede pesar hasta 5 MB.</source>
        <translation>O modelo pode ter até 5 MB.</translation>
    </message>
    <message>
        <source>Plantilla guardada. Los próximos certificados salen con ella.</source>
        <translation>Modelo salvo. Os próximos certificados saem com ele.</translation>
    </message>
    <message>
        <source>Guardar certificado</source>
        <translation>Salvar certificado</translation>
    </message>
    <message>
        <source>Ejemplo guardado en %1</source>
        <translation>Exemplo salvo em %1</translation>
    </message>
    <message>
        <source>No se pudo armar el ejemplo.</source>
        <translation>Não foi possível montar o exemplo.</translation>
    </message>
    <message>
        <source>Plantilla</source>
        <translation>Modelo</translation>
    </message>
    <message>
        <source>Plantilla: otra, que se subió mientras tanto</source>
        <translation>Modelo: outro, enviado enquanto isso</translation>
    </message>
</context>
<context>
    <name>GivenCertificatesScreen</name>
    <message>
        <source>Revocar certificado</source>
        <translation>Revogar certificado</translation>
    </message>
    <message>
        <source>Motivo</source>
        <translation>Motivo</translation>
    </message>
    <message>
        <source>Revocar</source>
        <translation>Revogar</translation>
    </message>
    <message>
        <source>Certificados</source>
        <translation>Certificados</translation>
    </message>
    <message>
        <source>Agregar certificado</source>
        <translation>Adicionar certificado</translation>
    </message>
    <message>
        <source>No hay una institución seleccionada.</source>
        <translation>Nenhuma instituição selecionada.</translation>
    </message>
    <message>
        <source>Emitidos</source>
        <translation>Emitidos</translation>
    </message>
    <message>
        <source>Buscar por alumno, curso o código</source>
        <translation>Buscar por aluno, curso ou código</translation>
    </message>
    <message>
        <source>Ver revocados</source>
        <translation>Ver revogados</translation>
    </message>
    <message>
        <source>Ver certificado</source>
        <translation>Ver certificado</translation>
    </message>
    <message>
        <source>Alumno</source>
        <translation>Aluno</translation>
    </message>
    <message>
        <source>Certificado</source>
        <translation>Certificado</translation>
    </message>
    <message>
        <source>Código</source>
        <translation>Código</translation>
    </message>
    <message>
        <source>Fecha</source>
        <translation>Data</translation>
    </message>
    <message>
        <source>Estado</source>
        <translation>Status</translation>
    </message>
    <message>
        <source>No se pudieron leer los certificados</source>
        <translation>Não foi possível ler os certificados</translation>
    </message>
    <message>
        <source>Ningún certificado coincide con la búsqueda</source>
        <translation>Nenhum certificado corresponde à busca</translation>
    </message>
    <message>
        <source>Todavía no hay certificados</source>
        <translation>Ainda não há certificados</translation>
    </message>
    <message>
        <source>En el Catálogo, el menú de cada curso, programa y bundle dice qué certificado da y cuándo. Se otorgan solos al cumplirse. También podés emitir a mano o cargar certificados de otras entidades.</source>
        <translation>No Catálogo, o menu de cada curso, programa e pacote diz qual certificado ele dá e quando. São concedidos automaticamente ao cumprir o critério. Você também pode emitir manualmente ou adicionar certificados de outras entidades.</translation>
    </message>
    <message>
        <source>Todos los certificados están revocados</source>
        <translation>Todos os certificados estão revogados</translation>
    </message>
    <message>
        <source>Borrar la búsqueda</source>
        <translation>Limpar a busca</translation>
    </message>
    <message>
        <source>&quot;%1&quot; de %2 deja de valer. En sus certificados lo va a ver como revocado, con este motivo. Queda registrado quién lo revocó.</source>
        <translation>&quot;%1&quot; de %2 deixa de valer. Entre os seus certificados, a pessoa o verá como revogado, com este motivo. Fica registrado quem o revogou.</translation>
    </message>
</context>
<context>
    <name>GivenCertificatesState</name>
    <message>
        <source>Certificado revocado.</source>
        <translation>Certificado revogado.</translation>
    </message>
</context>
</TS>
