<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>AccreditationEditor</name>
    <message>
        <source>Acreditaciones</source>
        <translation>Accreditations</translation>
    </message>
    <message>
        <source>Si la institución es centro autorizado o partner de alguna empresa, cargalo acá: tipo, empresa, ID, su logo (PNG, versión clara y oscura) y la web del fabricante donde figura el centro. Con todo completo, la institución muestra en el Store el sello de Centro autorizado. Si no subís el logo oscuro, se usa el claro en los dos temas.</source>
        <translation>If the institution is an authorised centre or partner of a company, add it here: type, company, ID, its logo (PNG, a light and a dark version) and the manufacturer&apos;s web page that lists the centre. Once everything is filled in, the institution shows the Authorised centre seal in the Store. Without a dark logo, the light one is used in both themes.</translation>
    </message>
    <message>
        <source>No se pudieron cargar las acreditaciones</source>
        <translation>The accreditations couldn&apos;t be loaded</translation>
    </message>
    <message>
        <source>Alguien más cambió las acreditaciones mientras las editabas. Ya están acá junto a lo tuyo: revisalas y volvé a guardar.</source>
        <translation>Somebody else changed the accreditations while you were editing them. Their changes are here beside yours: check them and save again.</translation>
    </message>
    <message>
        <source>Agregar acreditación</source>
        <translation>Add accreditation</translation>
    </message>
    <message>
        <source>Guardar acreditaciones</source>
        <translation>Save accreditations</translation>
    </message>
    <message>
        <source>Descartar los cambios</source>
        <translation>Discard changes</translation>
    </message>
</context>
<context>
    <name>AccreditationEditorState</name>
    <message>
        <source>Completá tipo y empresa en la fila %1.</source>
        <translation>Fill in type and company in row %1.</translation>
    </message>
    <message>
        <source>La web de verificación de la fila %1 tiene que empezar con https:// y no llevar espacios.</source>
        <translation>The verification page in row %1 has to begin with https:// and have no spaces.</translation>
    </message>
    <message>
        <source>Puede haber hasta %1 acreditaciones. Quitá alguna.</source>
        <translation>There can be up to %1 accreditations. Remove one.</translation>
    </message>
    <message>
        <source>Elegí el logo</source>
        <translation>Choose the logo</translation>
    </message>
    <message>
        <source>Imágenes (*.png)</source>
        <translation>Images (*.png)</translation>
    </message>
    <message>
        <source>Acreditaciones guardadas. Las nuevas o modificadas quedan pendientes de verificación de Tavello.</source>
        <translation>Accreditations saved. New and changed ones await verification by Tavello.</translation>
    </message>
</context>
<context>
    <name>AccreditationFields</name>
    <message>
        <source>Logo oscuro</source>
        <translation>Dark logo</translation>
    </message>
    <message>
        <source>Logo claro</source>
        <translation>Light logo</translation>
    </message>
    <message>
        <source>Acreditación %1</source>
        <translation>Accreditation %1</translation>
    </message>
    <message>
        <source>Tipo</source>
        <translation>Type</translation>
    </message>
    <message>
        <source>Empresa</source>
        <translation>Company</translation>
    </message>
    <message>
        <source>Quitar %1</source>
        <translation>Remove %1</translation>
    </message>
    <message>
        <source>Web de verificación</source>
        <translation>Verification page</translation>
    </message>
    <message>
        <source>https://… (página del fabricante donde figura el centro)</source>
        <translation>https://… (the manufacturer&apos;s page that lists the centre)</translation>
    </message>
    <message>
        <source>Tiene que empezar con https:// y no llevar espacios.</source>
        <translation>It has to begin with https:// and have no spaces.</translation>
    </message>
    <message>
        <source>Nueva: al guardar queda pendiente de verificación de Tavello.</source>
        <translation>New: once saved, it awaits verification by Tavello.</translation>
    </message>
    <message>
        <source>Modificada: al guardar vuelve a verificación de Tavello y el sello se oculta hasta que se apruebe.</source>
        <translation>Changed: once saved, Tavello verifies it again, and the seal is hidden until it is approved.</translation>
    </message>
    <message>
        <source>Incompleta: para el sello faltan ID, logo claro o web.</source>
        <translation>Incomplete: the seal needs the ID, light logo and page.</translation>
    </message>
    <message>
        <source>Se sube al guardar.</source>
        <translation>Uploaded when you save.</translation>
    </message>
</context>
</TS>
