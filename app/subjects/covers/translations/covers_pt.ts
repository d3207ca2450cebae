<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>CoverImageSlot</name>
    <message>
        <source>Cambiar</source>
        <translation>Mudar</translation>
    </message>
    <message>
        <source>Elegir</source>
        <translation>Escolher</translation>
    </message>
    <message>
        <source>Elegir de Recursos</source>
        <translation>Escolher de Recursos</translation>
    </message>
    <message>
        <source>Quitar</source>
        <translation>Remover</translation>
    </message>
</context>
<context>
    <name>CoverImages</name>
    <message>
        <source>Iniciá sesión de nuevo.</source>
        <translation>Entre de novo.</translation>
    </message>
    <message>
        <source>No se pudo guardar la imagen (%1).</source>
        <translation>Não foi possível salvar a imagem (%1).</translation>
    </message>
    <message>
        <source>Elegí un video</source>
        <translation>Escolha um vídeo</translation>
    </message>
    <message>
        <source>Elegí una imagen</source>
        <translation>Escolha uma imagem</translation>
    </message>
    <message>
        <source>Videos (*.mp4)</source>
        <translation>Vídeos (*.mp4)</translation>
    </message>
    <message>
        <source>Imágenes (*.png *.webp)</source>
        <translation>Imagens (*.png *.webp)</translation>
    </message>
    <message>
        <source>Imágenes (*.png *.jpg *.jpeg *.webp)</source>
        <translation>Imagens (*.png *.jpg *.jpeg *.webp)</translation>
    </message>
    <message>
        <source>Pesa más de 30 MB. Exportalo más liviano (1920 × 800 o 1280 × 534, H.264) y probá de nuevo.</source>
        <translation>Tem mais de 30 MB. Exporte um mais leve (1920 × 800 ou 1280 × 534, H.264) e tente de novo.</translation>
    </message>
    <message>
        <source>Pesa más de 3 MB. Exportala más liviana (JPG al 80 % suele alcanzar) y probá de nuevo.</source>
        <translation>Tem mais de 3 MB. Exporte uma mais leve (JPG a 80% costuma bastar) e tente de novo.</translation>
    </message>
    <message>
        <source>Tiene que ser PNG o WEBP.</source>
        <translation>Precisa ser PNG ou WEBP.</translation>
    </message>
    <message>
        <source>Tiene que ser PNG, JPG o WEBP.</source>
        <translation>Precisa ser PNG, JPG ou WEBP.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; pesa más de 3 MB.</source>
        <translation>&quot;%1&quot; tem mais de 3 MB.</translation>
    </message>
    <message>
        <source>No se pudo guardar la imagen. Probá de nuevo.</source>
        <translation>Não foi possível salvar a imagem. Tente de novo.</translation>
    </message>
</context>
</TS>
