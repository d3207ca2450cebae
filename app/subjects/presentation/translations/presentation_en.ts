<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>PresentationEditor</name>
    <message>
        <source>Sin indicar</source>
        <translation>Not specified</translation>
    </message>
    <message>
        <source>Inicial</source>
        <translation>Beginner</translation>
    </message>
    <message>
        <source>Intermedio</source>
        <translation>Intermediate</translation>
    </message>
    <message>
        <source>Avanzado</source>
        <translation>Advanced</translation>
    </message>
    <message>
        <source>Volver</source>
        <translation>Back</translation>
    </message>
    <message>
        <source>No se pudo cargar la presentación</source>
        <translation>The presentation couldn&apos;t be loaded</translation>
    </message>
    <message>
        <source>Cambios sin guardar</source>
        <translation>Unsaved changes</translation>
    </message>
    <message>
        <source>Guardar</source>
        <translation>Save</translation>
    </message>
    <message>
        <source>Imágenes</source>
        <translation>Images</translation>
    </message>
    <message>
        <source>Se guardan al elegirlas. Cada una puede pesar hasta 3 MB, y el video hasta 30 MB.</source>
        <translation>They are saved as you choose them. Each can be up to 3 MB, and the video up to 30 MB.</translation>
    </message>
    <message>
        <source>Banner horizontal</source>
        <translation>Wide banner</translation>
    </message>
    <message>
        <source>Póster vertical</source>
        <translation>Tall poster</translation>
    </message>
    <message>
        <source>Ícono</source>
        <translation>Icon</translation>
    </message>
    <message>
        <source>Título como imagen</source>
        <translation>Title as an image</translation>
    </message>
    <message>
        <source>En lugar del nombre. PNG o WEBP.</source>
        <translation>In place of the name. PNG or WEBP.</translation>
    </message>
    <message>
        <source>Video del banner</source>
        <translation>Banner video</translation>
    </message>
    <message>
        <source>MP4, sin sonido</source>
        <translation>MP4, without sound</translation>
    </message>
    <message>
        <source>Textos</source>
        <translation>Texts</translation>
    </message>
    <message>
        <source>Frase principal</source>
        <translation>Tagline</translation>
    </message>
    <message>
        <source>Lo primero que se lee debajo del nombre.</source>
        <translation>The first thing people read below the name.</translation>
    </message>
    <message>
        <source>Categoría</source>
        <translation>Category</translation>
    </message>
    <message>
        <source>Nivel</source>
        <translation>Level</translation>
    </message>
    <message>
        <source>Duración en horas</source>
        <translation>Duration in hours</translation>
    </message>
    <message>
        <source>Qué se aprende</source>
        <translation>What people learn</translation>
    </message>
    <message>
        <source>Un punto por línea.</source>
        <translation>One point per line.</translation>
    </message>
    <message>
        <source>Requisitos</source>
        <translation>Requirements</translation>
    </message>
    <message>
        <source>Registro de propiedad intelectual</source>
        <translation>Copyright registration</translation>
    </message>
    <message>
        <source>Póster</source>
        <translation>Poster</translation>
    </message>
    <message>
        <source>Otro título en el póster</source>
        <translation>Another title on the poster</translation>
    </message>
    <message>
        <source>En lugar del nombre. Si lo dejás vacío, se ve el título como imagen.</source>
        <translation>In place of the name. If you leave it empty, the title image is shown.</translation>
    </message>
    <message>
        <source>Título del póster</source>
        <translation>Poster title</translation>
    </message>
    <message>
        <source>Primera línea debajo del título</source>
        <translation>First line below the title</translation>
    </message>
    <message>
        <source>Segunda línea debajo del título</source>
        <translation>Second line below the title</translation>
    </message>
    <message>
        <source>Tráiler</source>
        <translation>Trailer</translation>
    </message>
    <message>
        <source>Un video que ya no está en tu biblioteca</source>
        <translation>A video that is no longer in your library</translation>
    </message>
    <message>
        <source>Cambiar</source>
        <translation>Change</translation>
    </message>
    <message>
        <source>Elegir un video</source>
        <translation>Choose a video</translation>
    </message>
    <message>
        <source>Quitar el tráiler</source>
        <translation>Remove the trailer</translation>
    </message>
    <message>
        <source>Elegir el tráiler</source>
        <translation>Choose the trailer</translation>
    </message>
    <message>
        <source>Elegir</source>
        <translation>Choose</translation>
    </message>
    <message>
        <source>Presentación en el Store</source>
        <translation>Presentation in the Store</translation>
    </message>
    <message>
        <source>Un video de tu biblioteca, de hasta 3 minutos, que cualquiera puede ver en el Store.</source>
        <translation>A video from your library, of up to 3 minutes, that anybody can watch in the Store.</translation>
    </message>
    <message>
        <source>Ofreciste este curso a una institución: hasta que responda, o canceles el envío, no cambia nada.</source>
        <translation>You have offered this course to an institution: until it answers, or you withdraw the offer, nothing changes.</translation>
    </message>
    <message>
        <source>Descartar los cambios</source>
        <translation>Discard changes</translation>
    </message>
</context>
<context>
    <name>PresentationEditorState</name>
    <message>
        <source>La duración tiene que ser un número de horas.</source>
        <translation>The length has to be a number of hours.</translation>
    </message>
    <message>
        <source>Presentación guardada. Ya se ve así en el Store.</source>
        <translation>Presentation saved. The Store now shows it.</translation>
    </message>
    <message>
        <source>Todavía no se sabe cuánto dura ese video. Probá cuando termine de procesarse.</source>
        <translation>It isn&apos;t known yet how long that video is. Try once it is processed.</translation>
    </message>
    <message>
        <source>El tráiler puede durar hasta 3 minutos, y ese video dura %1:%2.</source>
        <translation>The trailer can be up to 3 minutes long, and that video is %1:%2.</translation>
    </message>
    <message>
        <source>Presentación guardada. Ya la ve así quien tiene el enlace.</source>
        <translation>Presentation saved. Whoever has the link already sees it like this.</translation>
    </message>
    <message>
        <source>Presentación guardada. Se va a ver así cuando esté a la venta.</source>
        <translation>Presentation saved. It will look like this once it is on sale.</translation>
    </message>
</context>
<context>
    <name>PresentationSlot</name>
    <message>
        <source>Quitar: %1</source>
        <translation>Remove: %1</translation>
    </message>
    <message>
        <source>Se borra al instante. Para volver a usar el archivo vas a tener que elegirlo de nuevo.</source>
        <translation>It is deleted at once. To use the file again you will have to choose it anew.</translation>
    </message>
    <message>
        <source>Quitar</source>
        <translation>Remove</translation>
    </message>
</context>
</TS>
