<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>ProductPage</name>
    <message>
        <source>Nivel inicial</source>
        <translation>Beginner level</translation>
    </message>
    <message>
        <source>Nivel intermedio</source>
        <translation>Intermediate level</translation>
    </message>
    <message>
        <source>Nivel avanzado</source>
        <translation>Advanced level</translation>
    </message>
    <message>
        <source>Actualizado el %1</source>
        <translation>Updated on %1</translation>
    </message>
</context>
<context>
    <name>ProductPartDialog</name>
    <message>
        <source>Cursos de este programa</source>
        <translation>Courses of this programme</translation>
    </message>
    <message>
        <source>Este programa todavía no tiene cursos.</source>
        <translation>This programme has no courses yet.</translation>
    </message>
    <message>
        <source>Necesita: %1</source>
        <translation>Requires: %1</translation>
    </message>
</context>
<context>
    <name>ProductScreen</name>
    <message>
        <source>No se pudo cargar el Store</source>
        <translation>The Store couldn&apos;t be loaded</translation>
    </message>
    <message>
        <source>Compartí este enlace: quien lo abra ve el producto en el Store.</source>
        <translation>Share this link: whoever opens it sees the product in the Store.</translation>
    </message>
    <message>
        <source>Este producto no se puede compartir.</source>
        <translation>This product can&apos;t be shared.</translation>
    </message>
    <message>
        <source>No encontramos este producto</source>
        <translation>We didn&apos;t find this product</translation>
    </message>
    <message>
        <source>Puede que la institución lo haya retirado del Store.</source>
        <translation>The institution may have removed it from the Store.</translation>
    </message>
    <message>
        <source>Volver al Store</source>
        <translation>Back to the Store</translation>
    </message>
    <message>
        <source>Gratis</source>
        <translation>Free</translation>
    </message>
    <message>
        <source>Volver</source>
        <translation>Back</translation>
    </message>
    <message>
        <source>Inscribirme</source>
        <translation>Enrol</translation>
    </message>
    <message>
        <source>La inscripción a carreras se hace con la institución. Escribile para empezar.</source>
        <translation>You enrol in degrees directly with the institution. Write to them to begin.</translation>
    </message>
    <message>
        <source>Te vamos a avisar</source>
        <translation>We&apos;ll notify you</translation>
    </message>
    <message>
        <source>No se pudo ver si ya lo tenés: reintentar</source>
        <translation>Whether you already have it couldn&apos;t be checked: try again</translation>
    </message>
    <message>
        <source>Extender el acceso</source>
        <translation>Extend access</translation>
    </message>
    <message>
        <source>Pagar en la institución</source>
        <translation>Pay at the institution</translation>
    </message>
    <message>
        <source>Compartir</source>
        <translation>Share</translation>
    </message>
    <message>
        <source>Programas</source>
        <translation>Programmes</translation>
    </message>
    <message>
        <source>Contenido del curso</source>
        <translation>Course content</translation>
    </message>
    <message>
        <source>Qué incluye</source>
        <translation>What it includes</translation>
    </message>
    <message>
        <source>Todavía no tiene contenido.</source>
        <translation>It has no content yet.</translation>
    </message>
    <message>
        <source>No se pudo cargar el contenido</source>
        <translation>The content couldn&apos;t be loaded</translation>
    </message>
    <message>
        <source>Ver la presentación del curso</source>
        <translation>Watch the course&apos;s trailer</translation>
    </message>
    <message>
        <source>Sobre el curso</source>
        <translation>About the course</translation>
    </message>
    <message>
        <source>Sobre el programa</source>
        <translation>About the programme</translation>
    </message>
    <message>
        <source>Sobre el bundle</source>
        <translation>About the bundle</translation>
    </message>
    <message>
        <source>Sobre la carrera</source>
        <translation>About the degree</translation>
    </message>
    <message>
        <source>Registro de propiedad intelectual: %1</source>
        <translation>Copyright registration: %1</translation>
    </message>
    <message>
        <source>Instructores</source>
        <translation>Instructors</translation>
    </message>
    <message>
        <source>Instructor</source>
        <translation>Instructor</translation>
    </message>
    <message>
        <source>Qué vas a aprender</source>
        <translation>What you&apos;ll learn</translation>
    </message>
    <message>
        <source>Requisitos</source>
        <translation>Requirements</translation>
    </message>
    <message>
        <source>Quitar la marca</source>
        <translation>Remove the mark</translation>
    </message>
    <message>
        <source>Marcar mientras mirás esta página</source>
        <translation>Mark while you look at this page</translation>
    </message>
    <message>
        <source>Marcado mientras estés en esta página.</source>
        <translation>Marked while you are on this page.</translation>
    </message>
    <message>
        <source>Quitamos la marca.</source>
        <translation>We removed the mark.</translation>
    </message>
    <message>
        <source>Este curso es parte del programa “%1”.</source>
        <translation>This course is part of the programme “%1”.</translation>
    </message>
    <message>
        <source>Ver el programa</source>
        <translation>View the programme</translation>
    </message>
    <message>
        <source>Escribirle</source>
        <translation>Write to them</translation>
    </message>
    <message>
        <source>No hay nada que pagar: la institución te inscribe. Escribile para empezar.</source>
        <translation>There is nothing to pay: the institution enrols you. Write to them to begin.</translation>
    </message>
</context>
</TS>
