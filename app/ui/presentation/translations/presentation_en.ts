<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>CoverImages</name>
    <message>
        <source>Iniciá sesión de nuevo.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>No se pudo guardar la imagen (%1).</source>
        <translation type="unfinished"></translation>
    </message>
</context>
<context>
    <name>PresentationEditor</name>
    <message>
        <source>Sin indicar</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Inicial</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Intermedio</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Avanzado</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Presentación en la tienda</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Volver</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>No pudimos cargar la presentación</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Cambios sin guardar</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Guardar</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Imágenes</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Se guardan al elegirlas. Cada una puede pesar hasta 3 MB, y el video hasta 30 MB.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Banner horizontal</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Póster vertical</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Ícono</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Título como imagen</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>En lugar del nombre. PNG o WEBP.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Video del banner</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>MP4, sin sonido</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Textos</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Frase principal</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Lo primero que se lee debajo del nombre.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Categoría</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Nivel</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Duración en horas</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Qué se aprende</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Un punto por línea.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Requisitos</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Registro de propiedad intelectual</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Póster</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Otro título en el póster</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>En lugar del nombre. Si lo dejás vacío, se ve el título como imagen.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Título del póster</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Primera línea debajo del título</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Segunda línea debajo del título</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Tráiler</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Un video de tu biblioteca, de hasta 3 minutos, que cualquiera puede ver en la tienda.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Un video que ya no está en tu biblioteca</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Cambiar</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Elegir un video</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Quitar el tráiler</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Elegir el tráiler</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Elegir</source>
        <translation type="unfinished"></translation>
    </message>
</context>
<context>
    <name>PresentationEditorState</name>
    <message>
        <source>La duración tiene que ser un número de horas.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Presentación guardada. Ya se ve así en la tienda.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Elegí un video</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Elegí una imagen</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Videos (*.mp4)</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Imágenes (*.png *.webp)</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Imágenes (*.png *.jpg *.jpeg *.webp)</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Pesa más de 30 MB. Exportalo más liviano (1920 × 800 o 1280 × 534, H.264) y probá de nuevo.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Pesa más de 3 MB. Exportala más liviana (JPG al 80 % suele alcanzar) y probá de nuevo.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Todavía no se sabe cuánto dura ese video. Probá cuando termine de procesarse.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>El tráiler puede durar hasta 3 minutos, y ese video dura %1:%2.</source>
        <translation type="unfinished"></translation>
    </message>
</context>
<context>
    <name>PresentationSlot</name>
    <message>
        <source>Cambiar</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Elegir</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Quitar</source>
        <translation type="unfinished"></translation>
    </message>
</context>
</TS>
