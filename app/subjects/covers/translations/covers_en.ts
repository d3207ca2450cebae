<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>CoverImageSlot</name>
    <message>
        <source>Cambiar</source>
        <translation>Change</translation>
    </message>
    <message>
        <source>Elegir</source>
        <translation>Choose</translation>
    </message>
    <message>
        <source>Elegir de Recursos</source>
        <translation>Choose from Resources</translation>
    </message>
    <message>
        <source>Quitar</source>
        <translation>Remove</translation>
    </message>
</context>
<context>
    <name>CoverImages</name>
    <message>
        <source>Iniciá sesión de nuevo.</source>
        <translation>Sign in again.</translation>
    </message>
    <message>
        <source>No se pudo guardar la imagen (%1).</source>
        <translation>The image couldn&apos;t be saved (%1).</translation>
    </message>
    <message>
        <source>Elegí un video</source>
        <translation>Choose a video</translation>
    </message>
    <message>
        <source>Elegí una imagen</source>
        <translation>Choose an image</translation>
    </message>
    <message>
        <source>Videos (*.mp4)</source>
        <translation>Videos (*.mp4)</translation>
    </message>
    <message>
        <source>Imágenes (*.png *.webp)</source>
        <translation>Images (*.png *.webp)</translation>
    </message>
    <message>
        <source>Imágenes (*.png *.jpg *.jpeg *.webp)</source>
        <translation>Images (*.png *.jpg *.jpeg *.webp)</translation>
    </message>
    <message>
        <source>Pesa más de 30 MB. Exportalo más liviano (1920 × 800 o 1280 × 534, H.264) y probá de nuevo.</source>
        <translation>It is over 30 MB. Export a lighter one (1920 × 800 or 1280 × 534, H.264) and try again.</translation>
    </message>
    <message>
        <source>Pesa más de 3 MB. Exportala más liviana (JPG al 80 % suele alcanzar) y probá de nuevo.</source>
        <translation>It is over 3 MB. Export a lighter one (JPG at 80% is usually enough) and try again.</translation>
    </message>
    <message>
        <source>Tiene que ser PNG o WEBP.</source>
        <translation>It has to be PNG or WEBP.</translation>
    </message>
    <message>
        <source>Tiene que ser PNG, JPG o WEBP.</source>
        <translation>It has to be PNG, JPG or WEBP.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; pesa más de 3 MB.</source>
        <translation>&quot;%1&quot; is over 3 MB.</translation>
    </message>
    <message>
        <source>No se pudo guardar la imagen. Probá de nuevo.</source>
        <translation>The image couldn&apos;t be saved. Try again.</translation>
    </message>
</context>
</TS>
