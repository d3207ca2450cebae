<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>AccreditationEditor</name>
    <message>
        <source>Acreditaciones</source>
        <translation>Acreditações</translation>
    </message>
    <message>
        <source>Si la institución es centro autorizado o partner de alguna empresa, cargalo acá: tipo, empresa, ID, su logo (PNG, versión clara y oscura) y la web del fabricante donde figura el centro. Con todo completo, la institución muestra en el Store el sello de Centro autorizado. Si no subís el logo oscuro, se usa el claro en los dos temas.</source>
        <translation>Se a instituição é centro autorizado ou parceira de alguma empresa, cadastre aqui: tipo, empresa, ID, o logo (PNG, versão clara e escura) e a página do fabricante em que o centro aparece. Com tudo completo, a instituição mostra na Store o selo de Centro autorizado. Sem o logo escuro, o claro é usado nos dois temas.</translation>
    </message>
    <message>
        <source>No se pudieron cargar las acreditaciones</source>
        <translation>Não foi possível carregar as acreditações</translation>
    </message>
    <message>
        <source>Alguien más cambió las acreditaciones mientras las editabas. Ya están acá junto a lo tuyo: revisalas y volvé a guardar.</source>
        <translation>Outra pessoa alterou as acreditações enquanto você as editava. As alterações já estão aqui junto das suas: revise e salve de novo.</translation>
    </message>
    <message>
        <source>Agregar acreditación</source>
        <translation>Adicionar acreditação</translation>
    </message>
    <message>
        <source>Guardar acreditaciones</source>
        <translation>Salvar acreditações</translation>
    </message>
    <message>
        <source>Descartar los cambios</source>
        <translation>Descartar alterações</translation>
    </message>
</context>
<context>
    <name>AccreditationEditorState</name>
    <message>
        <source>Completá tipo y empresa en la fila %1.</source>
        <translation>Preencha tipo e empresa na linha %1.</translation>
    </message>
    <message>
        <source>La web de verificación de la fila %1 tiene que empezar con https:// y no llevar espacios.</source>
        <translation>A página de verificação da linha %1 precisa começar com https:// e não ter espaços.</translation>
    </message>
    <message>
        <source>Puede haber hasta %1 acreditaciones. Quitá alguna.</source>
        <translation>Pode haver até %1 acreditações. Remova alguma.</translation>
    </message>
    <message>
        <source>Elegí el logo</source>
        <translation>Escolha o logo</translation>
    </message>
    <message>
        <source>Imágenes (*.png)</source>
        <translation>Imagens (*.png)</translation>
    </message>
    <message>
        <source>Acreditaciones guardadas. Las nuevas o modificadas quedan pendientes de verificación de Tavello.</source>
        <translation>Acreditações salvas. As novas ou alteradas ficam pendentes de verificação pelo Tavello.</translation>
    </message>
</context>
<context>
    <name>AccreditationFields</name>
    <message>
        <source>Logo oscuro</source>
        <translation>Logo escuro</translation>
    </message>
    <message>
        <source>Logo claro</source>
        <translation>Logo claro</translation>
    </message>
    <message>
        <source>Acreditación %1</source>
        <translation>Acreditação %1</translation>
    </message>
    <message>
        <source>Tipo</source>
        <translation>Tipo</translation>
    </message>
    <message>
        <source>Empresa</source>
        <translation>Empresa</translation>
    </message>
    <message>
        <source>Quitar %1</source>
        <translation>Remover %1</translation>
    </message>
    <message>
        <source>Web de verificación</source>
        <translation>Página de verificação</translation>
    </message>
    <message>
        <source>https://… (página del fabricante donde figura el centro)</source>
        <translation>https://… (página do fabricante em que o centro aparece)</translation>
    </message>
    <message>
        <source>Tiene que empezar con https:// y no llevar espacios.</source>
        <translation>Precisa começar com https:// e não ter espaços.</translation>
    </message>
    <message>
        <source>Nueva: al guardar queda pendiente de verificación de Tavello.</source>
        <translation>Nova: ao salvar, fica pendente de verificação pelo Tavello.</translation>
    </message>
    <message>
        <source>Modificada: al guardar vuelve a verificación de Tavello y el sello se oculta hasta que se apruebe.</source>
        <translation>Alterada: ao salvar, volta para verificação pelo Tavello e o selo fica oculto até ser aprovada.</translation>
    </message>
    <message>
        <source>Incompleta: para el sello faltan ID, logo claro o web.</source>
        <translation>Incompleta: para o selo faltam ID, logo claro ou página.</translation>
    </message>
    <message>
        <source>Se sube al guardar.</source>
        <translation>É enviado ao salvar.</translation>
    </message>
</context>
</TS>
