<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>PublishedFileRow</name>
    <message>
        <source>En uso en el curso</source>
        <translation>Used in the course</translation>
    </message>
    <message>
        <source>Los usa el curso en sus capítulos. Quedan bloqueados: el instructor no los puede borrar mientras el curso los use.</source>
        <translation>The course uses them in its chapters. They are locked: the instructor can&apos;t delete them while the course uses them.</translation>
    </message>
    <message>
        <source>En la carpeta del curso, sin usar</source>
        <translation>In the course&apos;s folder, not used</translation>
    </message>
    <message>
        <source>El instructor los guardó para este curso pero ningún capítulo los usa. No están bloqueados.</source>
        <translation>The instructor keeps them for this course, but no chapter uses them. They aren&apos;t locked.</translation>
    </message>
    <message>
        <source>Adjuntos del foro</source>
        <translation>Forum attachments</translation>
    </message>
    <message>
        <source>Archivos que se subieron en las consultas del foro del curso.</source>
        <translation>Files that were uploaded with questions in the course&apos;s forum.</translation>
    </message>
    <message>
        <source>Fuera de la carpeta del curso</source>
        <translation>Outside the course&apos;s folder</translation>
    </message>
    <message>
        <source>Consulta: %1</source>
        <translation>Question: %1</translation>
    </message>
    <message>
        <source>Ver</source>
        <translation>View</translation>
    </message>
    <message>
        <source>Descargar</source>
        <translation>Download</translation>
    </message>
</context>
<context>
    <name>PublishedFilesScreen</name>
    <message>
        <source>Descargando %1…</source>
        <translation>Downloading %1…</translation>
    </message>
    <message>
        <source>Recursos de los cursos</source>
        <translation>Course resources</translation>
    </message>
    <message>
        <source>Los cursos publicados, agrupados como en el Store. De cada uno: los recursos que usa, lo que hay en su carpeta y los adjuntos del foro.</source>
        <translation>The published courses, grouped as in the Store. Of each: the resources it uses, what is in its folder and the forum attachments.</translation>
    </message>
    <message>
        <source>No se pudieron cargar los cursos</source>
        <translation>The courses couldn&apos;t be loaded</translation>
    </message>
    <message>
        <source>Todavía no hay cursos publicados.</source>
        <translation>There are no published courses yet.</translation>
    </message>
    <message>
        <source>No se pudieron leer las carreras, los programas y los bundles</source>
        <translation>The degrees, programmes and bundles couldn&apos;t be read</translation>
    </message>
    <message>
        <source>Curso individual</source>
        <translation>Single course</translation>
    </message>
    <message numerus="yes">
        <source>%n cursos</source>
        <translation>
            <numerusform>%n course</numerusform>
            <numerusform>%n courses</numerusform>
        </translation>
    </message>
    <message>
        <source>Elegí un curso para ver sus recursos.</source>
        <translation>Choose a course to see its resources.</translation>
    </message>
    <message>
        <source>No se pudieron leer los recursos del curso.</source>
        <translation>The course&apos;s resources couldn&apos;t be read.</translation>
    </message>
    <message>
        <source>Este curso no usa recursos y su carpeta está vacía.</source>
        <translation>This course uses no resources and its folder is empty.</translation>
    </message>
</context>
</TS>
